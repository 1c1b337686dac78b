#pragma once

#include "entities/enemies/Enemy.h"

// Melts into the floor, seeps to the other end of its path, and comes up facing back.
class RedGooEnemy : public Enemy {
 public:
  RedGooEnemy(Level& level, double x, double y, int direction);
};
