#pragma once

#include "levels/collisions/Collision.h"

// Unseen. It tells whether one of the game's numbered secrets has been found in this run.
class MisteryCollision : public Collision {
 public:
  MisteryCollision(Level& level, double x, double y, double size, int index);

  bool isConditionReached();  // a place where the hero is seen once counts from then on

 private:
  int getBricksAmount(const Rectangle& area) const;

  const int index;
  bool conditionReached = false;
};
