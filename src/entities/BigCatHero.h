#pragma once

#include "entities/Hero.h"

// Ru Veru is slower, and the ground shakes where he lands.
class BigCatHero : public Hero {
 public:
  BigCatHero(Level& level, double x, double y, int direction);

  void update() override;
  void groundCollision() override;

 private:
  int victory_counter_1 = 0;  // stomps so far
};
