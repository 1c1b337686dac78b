#pragma once

#include "Utils.h"
#include "levels/Level.h"
#include "levels/cutscenes/Cutscene.h"

// The hero leaves the room.
class LevelOutroCutscene : public Cutscene {
 public:
  explicit LevelOutroCutscene(Level& level) : Cutscene(level) { IS_BLACK_BANDS = false; }

  void update() override {
    if (++counter1 != 30) return;
    const bool toMap = Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] == 0;
    (toMap ? level.EXIT_FLAG : level.CHANGE_ROOM_FLAG) = true;
  }

 protected:
  bool isShowHideCatButtonCutscene() const override { return false; }
};
