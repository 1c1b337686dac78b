#pragma once

#include "levels/cutscenes/FluteCutscene.h"

// The flute wakes the guard of a roof in Ramal. He makes sure that it is still there, and sleeps on.
class GreyTomoFluteCutscene : public FluteCutscene {
 public:
  using FluteCutscene::FluteCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void moveView(State area);
};
