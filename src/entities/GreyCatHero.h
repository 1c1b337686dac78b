#pragma once

#include "entities/Hero.h"

// Alex climbs higher than the others and cheers four times.
class GreyCatHero : public Hero {
 public:
  GreyCatHero(Level& level, double x, double y, int direction);

  void update() override;

 private:
  int victory_counter_1 = 0, victory_counter_2 = 0;
};
