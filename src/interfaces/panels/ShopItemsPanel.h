#pragma once

#include "interfaces/Drag.h"
#include "interfaces/buttons/ShopItemButton.h"
#include "interfaces/panels/BluePanel.h"
#include "interfaces/panels/CounterPanels.h"

// The shop's list: a strip of tiles behind a window. It follows a finger, glides on and springs back.
class ShopItemsPanel : public BluePanel {
 public:
  ShopItemsPanel(int width, int height);

  void update();
  void updateListAndCoins();
  void resetMenus() { xPos = kMargin; }
  void bringIntoView(const Button& tile);  // ignores other buttons
  Button& nearestInView(const Button& tile);

  std::deque<ShopItemButton> itemButtons;  // as kHelpers
  double xPos = kMargin;                   // of the strip

 private:
  void touch(const Touch& touch);
  void setButtonsEnabled(bool on);

  GameText titlePanel;
  CoinsPanel coinsPanel;
  Container window, itemsContainer;
  double lastRest_;  // xPos with the last tile at the right edge
  Drag drag_;
  double xPosWhenTouched = 0;
  double wayLeft_ = 0;  // to a tile that the keyboard has chosen
  Subscription touches_;
};
