/*
 * Fills the card with the results of the run just played and makes the time blink for a record.
 * The blinking is counted here, while LevelCard does the moving.
 */
#include "states/fading/LevelCompleteFadeState.h"

namespace {
constexpr int kCompleteHoldFrames = 30, kRecordFrames = 180;
constexpr int kBlinkOn = 20, kBlinkOff = 10;
}  // namespace

LevelCompleteFadeState::LevelCompleteFadeState()
    : LevelCard(RedPanel::RIGHT_LEFT, "level_clear"_text, "time"_text, Utils::GetLevelTimeSeconds()),
      perfectText("perfect"_text, GameText::TYPE_SMALL_WHITE, {.key = true}) {
  heading.y -= heading.HEIGHT - Font::of(Font::TYPE_BIG).height;  // the device's taller letters grow upwards
  itemsPanel.showItemsOfThisRun();
  perfectText.centerAt(time.x, time.y + time.label.HEIGHT + 4);
  details.addChild(perfectText);
}

void LevelCompleteFadeState::updateState(Game& game) {
  // The counter has to exceed the limit, so the time shows for 21 updates and is hidden for 11.
  if (Utils::IS_NEW_RECORD && ++record_counter1 > (time.value.visible ? kBlinkOn : kBlinkOff)) {
    record_counter1 = 0;
    time.value.visible = !time.value.visible;
  }
  perfectText.visible = Utils::PERFECT_GAME;
  LevelCard::updateState(game);
}

// delayCounter restarts with the new state but total_time does not, so a record's 180 updates
// include the covering.
bool LevelCompleteFadeState::hasHeldLongEnough() const {
  return delayCounter >= kCompleteHoldFrames && (total_time >= kRecordFrames || !Utils::IS_NEW_RECORD);
}
