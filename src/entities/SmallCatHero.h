#pragma once

#include "entities/Hero.h"

// Amy creeps through small passages.
class SmallCatHero : public Hero {
 public:
  SmallCatHero(Level& level, double x, double y, int direction);

  void update() override;
  bool fitsSmallPassages() const override { return true; }

 private:
  int walk_hole_counter1 = 0;  // frames since she crept in
};
