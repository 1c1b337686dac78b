/*
 * Builds the card's heading from the level number, with a picture in place of the house sign where
 * the device's font is used, and slides the level's name in below it. The heading is made by free
 * and static functions because the base class needs it before any member here exists.
 */
#include "states/fading/LevelIntroFadeState.h"

#include "levels/RoomIds.h"

namespace {
constexpr int kLevelsInAWorld = 8, kTown = 5;
constexpr char kHouse = '*';  // in the big font
constexpr int kIntroHoldFrames = 60;

// The device's font has no house, so there it is a picture behind the text.
bool needsHousePicture() {
  return Utils::EnableFontStrings && LevelIntroFadeState::numberOf(Utils::CurrentLevel).ends_with(kHouse);
}

std::string headingText() {
  std::string text =
      std::string("level_world"_text) + " " + LevelIntroFadeState::numberOf(Utils::CurrentLevel);
  if (needsHousePicture()) text.pop_back();
  return text;
}
}  // namespace

// Levels count from 1, eight to a world: 13 gives 12 / 8 + 1 = 2 and 12 % 8 + 1 = 5, the town, so
// "2-*"; 24 gives "3-8".
std::string LevelIntroFadeState::numberOf(int level) {
  if (RoomIds::isSecret(level)) return std::to_string(level - RoomIds::kFirstSecretLevel + 1) + "-?";
  const int world = (level - 1) / kLevelsInAWorld + 1, number = (level - 1) % kLevelsInAWorld + 1;
  return std::to_string(world) + "-" + (number == kTown ? std::string{kHouse} : std::to_string(number));
}

LevelIntroFadeState::LevelIntroFadeState()
    : LevelCard(RedPanel::LEFT_RIGHT, headingText(), "best_time"_text,
                Utils::Slot.levelTime[Utils::CurrentLevel - 1]),
      levelTitleText("level_name_{1..24,251..253}"_text(Utils::CurrentLevel), GameText::TYPE_SMALL_WHITE) {
  if (needsHousePicture()) {
    houseImage.picture = "titleFont_42"_hud;
    houseImage.moveTo(heading.WIDTH, -4);
    heading.addChild(houseImage);
  }
  // Moves the heading up by half the height of the pair, so that both lines together sit around
  // its former place.
  heading.y -= (heading.HEIGHT + 4 + levelTitleText.HEIGHT + 2) / 2;
  levelTitleText.pivotX = levelTitleText.WIDTH / 2;
  levelTitleText.y = heading.y + heading.HEIGHT + 4;
  addSliding(levelTitleText, 0.2);
}

bool LevelIntroFadeState::hasHeldLongEnough() const { return delayCounter > kIntroHoldFrames; }
