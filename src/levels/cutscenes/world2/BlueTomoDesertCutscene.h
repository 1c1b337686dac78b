#pragma once

#include "levels/cutscenes/Cutscene.h"

// The blue tomo plays his tune for the spirit of the desert. So far the scene is over as soon as it begins.
class BlueTomoDesertCutscene : public Cutscene {
 public:
  using Cutscene::Cutscene;
  void update() override { stateMachine.performAction(END_ACTION); }
};
