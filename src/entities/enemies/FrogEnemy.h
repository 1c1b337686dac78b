#pragma once

#include "entities/enemies/LeaperEnemy.h"

// Two small hops, one big leap. Once it has fallen into the water it swims for good.
class FrogEnemy : public LeaperEnemy {
 public:
  FrogEnemy(Level& level, double x, double y, int direction);

  void reset() override;
  void wallCollision(int tile = 1) override;
  void setInsideWater() override;

 private:
  bool allowScubaMaskAttack() const override { return IS_IN_WATER; }
  void jump();
  void swim();

  int jump_counter = 0;  // its place in the rhythm
};
