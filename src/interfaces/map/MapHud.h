#pragma once

#include "interfaces/panels/CounterPanels.h"
#include "platform/Button.h"

class WorldMap;

// What stays in the corners of the screen while the page scrolls: the bells, and the pause button.
class MapHud {
 public:
  explicit MapHud(const WorldMap& worldMap);

  Button pauseButton;
  Image plate{"bell_map_plate"_hud};  // on which the bells are read over houses and snow
  MapItemsPanel mapItemsPanel;

  void enableInput() { pauseButton.touchable = true; }
  void disableInput() { pauseButton.touchable = false; }

 private:
  Subscription triggers_;
};
