#pragma once

#include "Utils.h"
#include "interfaces/panels/Panel.h"

// What the panels over a room tell the room's state.

struct PausePanel : Panel {
  bool QUIT_FLAG = false;    // to the map
  bool REPEAT_FLAG = false;  // the room again

  void popUp() override {
    Panel::popUp();
    CONTINUE_FLAG = true;
  }
  void continuePanel() { GET_OUT_FLAG = CONTINUE_FLAG = true; }
};

struct CatPanel : Panel {
  int CAT_INDEX = static_cast<int>(Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT]);
};

struct HelperPanel : Panel {
  int HELPER_INDEX = 0;  // the chosen item, 0 for none
  void updateButtons() {}
};

struct ShopPanel : Panel {};
struct RatePanel : Panel {};
struct GameOverPanel : Panel {};  // CONTINUE_FLAG: the video was watched to its end
