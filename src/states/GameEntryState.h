#pragma once

#include "Game.h"
#include "states/IState.h"

// The first frames: nothing but the stage's colour.
class GameEntryState : public IState {
 public:
  void enterState(Game& game) override { game.enterGameEntryState(); }
  void updateState(Game& game) override { game.updateGameEntryState(); }
  void exitState(Game&) override {}
};
