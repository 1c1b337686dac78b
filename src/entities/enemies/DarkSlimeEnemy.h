#pragma once

#include "entities/enemies/Enemy.h"

// Glides to and fro in the floor, and comes up at the ends of its path to rest and turn. It minds neither
// walls nor gaps.
class DarkSlimeEnemy : public Enemy {
 public:
  DarkSlimeEnemy(Level& level, double x, double y, int direction);

 private:
  void rest();
  void glide();
};
