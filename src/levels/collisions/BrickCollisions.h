#pragma once

#include "levels/collisions/BlockCollision.h"

// The hero smashes it at a run, or out of a cannon. Look 1 is never a wall.
class SmallBrickCollision : public BlockCollision {
 public:
  SmallBrickCollision(Level& level, double x, double y, int look = 0, bool topOnly = false);

  using BlockCollision::explode;
  void checkEntitiesCollision() override;
};

// Cutscenes wall a boss's arena in with these, and blow them up again. Look 0 is iron, 1 and 2 are masonry.
class BigBrickCollision : public BlockCollision {
 public:
  BigBrickCollision(Level& level, double x, double y, bool topOnly = false, int look = 0);

  using BlockCollision::explode;
  bool isBulletCollision(const Bullet& bullet) override;
  void bulletCollision(Bullet& bullet) override;
};
