#pragma once

#include <gtest/gtest.h>

#include "Utils.h"
#include "game_utils/SaveManager.h"
#include "interfaces/map/MapCamera.h"
#include "interfaces/map/MapLevels.h"
#include "interfaces/map/WorldMap.h"
#include "play/Play.h"
#include "states/MapState.h"

// The real game on its world map, at 320 × 180 logical pixels.
struct MapVisit : testing::Test {
  Play play;
  GameSlot& slot = Utils::Slot;
  const GameSlot& stored = SaveManager::LocalData.slot[0];

  // The story so far: the levels up to this one are open and revealed, and no other.
  void reach(int level) {
    for (int i = 0; i < 253; ++i) slot.levelSeqUnlocked[i] = slot.levelUnlocked[i] = i < level;
  }
  void visit(int page = 0, double cameraX = 0) {
    slot.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID] = page;
    slot.gameVariables[GameSlot::VARIABLE_MAP] = cameraX;
    play.game().enterMap();
  }
  // With the level in sight, once the fade is gone.
  void visitLevel(int level) {
    const int page = level > 250 ? level - 251 : (level - 1) / 8;
    visit(page);
    camera().centerOn(button(level).xPos);
    play.frames(25);
  }

  const MapState* state() { return dynamic_cast<const MapState*>(play.game().state()); }
  WorldMap& map() { return *state()->worldMap; }
  MapCamera& camera() { return *map().mapCamera; }
  MapLevelButton& button(int level) {
    for (MapLevelButton* button : map().mapLevels->buttons)
      if (button->index == level) return *button;
    throw std::out_of_range("no button " + std::to_string(level));
  }

  void tap(const DisplayObject& button) {
    const Point middle = button.localToGlobal({16, 16});
    play.tap(middle.x, middle.y);
  }
  void touch(TouchPhase phase, double x, double y = 170, int finger = 0) {
    Utils::rootStage->touch(finger, phase, {x * Utils::GFX_SCALE, y * Utils::GFX_SCALE});
  }
  // How many frames it takes until the player may act again.
  int watch() {
    return play.until([&] { return map().takesInput(); });
  }
};
