/*
 * Builds the two bodies a pause can show, placing everything once in the constructors from the
 * width and height they are given. Nothing here refreshes the figures afterwards.
 */
#include "interfaces/panels/PauseBodies.h"

#include "game_utils/LevelItems.h"
#include "levels/RoomIds.h"

// A secret room passes -1 in place of a time. Levels count from 1 and their best times from 0, so
// level 1 reads entry 0.
ItemsAndTimerPanel::ItemsAndTimerPanel(int width, int height)
    : BluePanel(width, height),
      items(width * 0.28),
      time("time"_text, RoomIds::isSecret(Utils::CurrentLevel) ? -1 : Utils::PauseTimeToDisplay),
      best("best"_text, Utils::Slot.levelTime[Utils::CurrentLevel - 1]) {
  divideAt(height * 0.5 - 2);
  items.showItemsOfThisRun();
  items.moveTo(width / 2, height / 4);
  time.moveTo(width / 2, height * 3 / 4 - 8);
  best.moveTo(width / 2, height * 3 / 4 + 8);
  addChild(items);
  addChild(time);
  addChild(best);
}

InventoryPanel::InventoryPanel(int width, int height)
    : BluePanel(width, height), bells(LevelItems::ITEM_BELL), keys(LevelItems::ITEM_KEY) {
  const int strip = height * 0.3, apart = (width - 2 * kMargin) / 4;
  divideAt(strip - 2);
  coins.moveTo(kMargin * 1.5, strip / 2 - CoinsPanel::HEIGHT / 2);
  bells.moveTo(width / 2 - apart, int(height * 0.65));
  keys.moveTo(width / 2 + apart, bells.y);
  addChild(coins);
  addChild(bells);
  addChild(keys);
}
