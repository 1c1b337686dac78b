#pragma once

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
  void followFinger();
  void glide();
  void setButtonsEnabled(bool on);

  GameText titlePanel;
  CoinsPanel coinsPanel;
  Container window, itemsContainer;
  double lastRest_;  // xPos with the last tile at the right edge
  bool IS_PRESSED = false;
  int finger_ = 0;  // the one that drags
  double xPosWhenTouched = 0;
  double x_key = 0, x_new = 0;  // the finger: as far as it has been followed, and where it is
  double x_diff = 0;            // the speed
  double wayLeft_ = 0;          // to a tile that the keyboard has chosen
  Subscription touches_;
};
