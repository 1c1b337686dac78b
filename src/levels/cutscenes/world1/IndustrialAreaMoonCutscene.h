#pragma once

#include "levels/cutscenes/StoryCutscene.h"

class LunaCatNPC;

// On the roof of the works a cat that glows looks at the moon, turns round and walks off into thin air.
class IndustrialAreaMoonCutscene : public StoryCutscene {
 public:
  IndustrialAreaMoonCutscene(Level& level, LunaCatNPC& luna) : StoryCutscene(level), lunaNPC(luna) {}

 private:
  Script play() override;
  void overState() override;

  void sparkle();

  LunaCatNPC& lunaNPC;
  int untilSparkle_ = 2;  // frames
};
