/*
 * Shows a chapter's summed level times on a balloon, and tells whether the chapter is finished.
 */
#include "interfaces/map/MapTimeRecord.h"

#include <numeric>

#include "TextureManager.h"
#include "Utils.h"
#include "interfaces/map/WorldMap.h"

namespace {
constexpr int kLevelsInChapter = 8;
}

MapTimeRecord::MapTimeRecord(int chapter)
    : balloon("time_balloon"_hud), text(std::to_string(getTimeAmount(chapter)), GameText::TYPE_SMALL_DARK) {
  text.pivotX = text.WIDTH / 2;
  text.moveTo(30, Utils::EnableFontStrings ? 1 : 5);
  addChild(balloon);
  addChild(text);
}

// Chapter 1 is earned once level 9 is open.
bool MapTimeRecord::isEarned(int chapter) { return WorldMap::isOpened(chapter * kLevelsInChapter + 1); }

int MapTimeRecord::getTimeAmount(int chapter) {
  // Levels count from 1 but the list from 0: chapter 2 sums entries 8 to 15.
  const auto first = Utils::Slot.levelTime.begin() + (chapter - 1) * kLevelsInChapter;
  return std::accumulate(first, first + kLevelsInChapter, 0);
}
