#pragma once

#include "entities/enemies/Enemy.h"

// Weighs next to nothing, and comes apart when it is beaten.
class FluffEnemy : public Enemy {
 public:
  double getMidXPos() const override { return xPos; }

 protected:
  FluffEnemy(Level& level, double x, double y, int direction, int ai = 0)
      : Enemy(level, x, y, direction, ai) {
    gravity_friction = 0;
  }
  void pollenParticle(int side) const;  // -1 to the left
};
