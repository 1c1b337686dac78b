#pragma once

#include "interfaces/panels/BluePanel.h"
#include "interfaces/panels/CounterPanels.h"
#include "interfaces/panels/ItemRow.h"
#include "interfaces/texts/TimeText.h"

// What the pause panel tells, as it is when the pause begins.

// In a room: the level's special items, the time of this run and the best one.
struct ItemsAndTimerPanel : BluePanel {
  ItemsAndTimerPanel(int width, int height);
  ItemRow items;
  TimeText time, best;
};

// On the map: coins, bells and keys.
struct InventoryPanel : BluePanel {
  InventoryPanel(int width, int height);
  CoinsPanel coins;
  SingleItemPanel bells, keys;
};
