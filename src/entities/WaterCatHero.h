#pragma once

#include "entities/Hero.h"

// Shinji swims like a fish, and skips over the water like a stone.
class WaterCatHero : public Hero {
 public:
  WaterCatHero(Level& level, double x, double y, int direction);

  void update() override;
  void setInsideWater() override;

 private:
  bool isCheering = false;
};
