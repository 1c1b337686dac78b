#pragma once

#include <gtest/gtest.h>

#include "interfaces/panels/Panel.h"
#include "levels/Level.h"
#include "play/Play.h"
#include "states/LevelState.h"

// The real game in a room, for working the panels over it with fingers and keys.
struct PanelRoom : Play {
  static constexpr int kSlide = 18;  // frames: enough for a panel to come or go

  explicit PanelRoom(RuntimeOptions options = {}) : Play(options) {
    enterRoom("TestMap");
    until([&] { return room()->stateMachine.currentState == IS_PLAYING_STATE; });
  }

  const LevelState& levelState() { return dynamic_cast<const LevelState&>(*game().state()); }
  template <class Kind>
  Kind& open(bool& flag, int wait = kSlide) {
    flag = true;
    frames(wait);
    return dynamic_cast<Kind&>(*levelState().panel);
  }
  bool isClosed() {
    frames(kSlide);
    return !Utils::isPanelOpen() && !levelState().panel;
  }

  void keys(std::initializer_list<int> codes) {
    for (const int code : codes) press(code), frames(10);
  }
};
