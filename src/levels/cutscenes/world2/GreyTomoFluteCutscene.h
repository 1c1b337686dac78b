#pragma once

#include "levels/cutscenes/Cutscene.h"

// The flute wakes the guard of the roof for a moment. So far the scene is over as soon as it begins.
class GreyTomoFluteCutscene : public Cutscene {
 public:
  using Cutscene::Cutscene;
  void update() override { stateMachine.performAction(END_ACTION); }
};
