#pragma once

#include "levels/Level.h"
#include "levels/cutscenes/Cutscene.h"

// The hero enters the room.
class LevelIntroCutscene : public Cutscene {
 public:
  LevelIntroCutscene(Level& level, int /*entryType*/) : Cutscene(level) { IS_BLACK_BANDS = false; }

  void update() override { stateMachine.performAction(END_ACTION); }

 protected:
  void overState() override {
    Cutscene::overState();
    level.levelStart();
  }
  bool isShowHideCatButtonCutscene() const override { return false; }
};
