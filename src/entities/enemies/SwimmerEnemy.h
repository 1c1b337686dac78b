#pragma once

#include "entities/enemies/Enemy.h"

struct SwimmerEnemySprite;

// Swims to and fro on its path, and bobs at the height where it was put.
class SwimmerEnemy : public Enemy {
 protected:
  // The subclass says how it is knocked out, and calls start().
  SwimmerEnemy(Level& level, double x, double y, int direction, int ai,
               std::unique_ptr<SwimmerEnemySprite> look, int screenInset = 32, bool fliesInFront = true);

  virtual void swim();
  virtual void beatFins();
  void integratePositionAndCollisionDetection() override;

  double speed_multiplier = 1;  // on the time of its strokes
};
