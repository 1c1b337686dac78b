#pragma once

#include "levels/cutscenes/FluteCutscene.h"

// The flute wakes Baburo at the bottom of the sea. He has been lying on a bell.
class BaburoFluteCutscene : public FluteCutscene {
 public:
  static constexpr Point kBell{728, 1472};  // beside him
  static constexpr int kBellSlot = 2;

  using FluteCutscene::FluteCutscene;

 private:
  Script play() override;
  void overState() override;
};
