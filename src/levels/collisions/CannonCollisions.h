#pragma once

#include "levels/collisions/Mechanism.h"

// Sits in a wall and spits slow fireballs.
class WallCannonCollision : public Mechanism {
 public:
  WallCannonCollision(Level& level, double x, double y, int right = 0);

  void update() override;

 private:
  const bool IS_RIGHT;
  bool hasFired = false;  // in this round
};

// Stands on a floor or hangs from a ceiling, and fires snowballs. With ai 0 it swings round after each.
class CannonCollision : public Mechanism {
 public:
  CannonCollision(Level& level, double x, double y, int flipX, int flipY, int ai);

  void update() override;

 private:
  void shoot(int forward);

  const int flip_y, ai_index;
};
