#pragma once

#include "levels/cutscenes/StoryCutscene.h"

// The cat stands before the pyramid without Laal's key. Nothing is remembered of it.
class DoorLockedGiantPyramidCutscene : public StoryCutscene {
 public:
  static constexpr double kHeroX = 736;  // it begins here, and here the cat stays

  using StoryCutscene::StoryCutscene;
  void update() override;

 private:
  Script play() override;
};
