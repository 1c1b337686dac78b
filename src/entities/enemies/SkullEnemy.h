#pragma once

#include "entities/enemies/Enemy.h"

// Harmless while it lies asleep. Woken, it scuttles the way of the hero, up steps and back from walls.
class SkullEnemy : public Enemy {
 public:
  SkullEnemy(Level& level, double x, double y, int direction);

  void wallCollision(int tile = 1) override;
  bool isTargetable() const override {
    return is(IS_WALKING_STATE, IS_TURNING_STATE) && Enemy::isTargetable();
  }

 private:
  bool isHeroNear() const;
  void rattle();
  void walk();

  const int wait_time;  // rattles more than the least, so that neighbours do not wake as one
  int pace_time = 0;    // until its speed changes
};
