#pragma once

#include "entities/enemies/FluffEnemy.h"
#include "entities/enemies/Snore.h"
#include "sprites/enemies/FluffEnemySprites.h"

// A seed that sleeps on the ground, or rides up and down its path under a spinning leaf.
class SmallPollenEnemy : public FluffEnemy {
 public:
  enum Ai { kAsleep, kFloating };
  SmallPollenEnemy(Level& level, double x, double y, int direction, int ai);

  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void sleep();
  void drift();
  void spinLeaf();

  SmallPollenLeafSprite leaf_;
  double leaf_frame = 0, leaf_speed = 0;
  bool go_up = false;
  double puff_charge = 0;  // what its leaf has gathered towards the next puff of air
  Snore snore_ = Snore::outOfStep();
};
