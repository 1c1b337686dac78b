#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// The flute wakes Baburo at the bottom of the sea. He has been lying on a bell.
class BaburoFluteCutscene : public StoryCutscene {
 public:
  static constexpr Point kBell{728, 1472};  // beside him
  static constexpr int kBellSlot = 2;

  using StoryCutscene::StoryCutscene;

 private:
  void initState() override;
  Script play() override;
  void overState() override;

  void showFlute();
  void leaveBell();
};
