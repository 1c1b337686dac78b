#pragma once

#include "entities/enemies/Enemy.h"

// Sits on the ground or hangs from the ceiling, too prickly even for the big cat. Its position is its middle.
class SeaUrchinEnemy : public Enemy {
 public:
  SeaUrchinEnemy(Level& level, double x, double y, int direction, int topDown, int ai);

 private:
  bool allowCatAttack() const override { return false; }
  void integratePositionAndCollisionDetection() override {}
};
