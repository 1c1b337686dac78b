#pragma once

#include "levels/cutscenes/FluteCutscene.h"

// The flute wakes a guest of the tavern, who pays before he is quite awake.
class BarCustomerFluteCutscene : public FluteCutscene {
 public:
  static constexpr double kFirstX = 344, kLastX = 424;  // from here it is heard

  using FluteCutscene::FluteCutscene;

 private:
  Script play() override;
};
