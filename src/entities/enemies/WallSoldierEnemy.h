#pragma once

#include "entities/enemies/TinEnemy.h"

// Climbs up and down its path on the wall that it faces. Without a path it hangs still.
class WallSoldierEnemy : public TinEnemy {
 public:
  WallSoldierEnemy(Level& level, double x, double y, int direction, int goesUp);

 private:
  void climb();
  void integratePositionAndCollisionDetection() override { integratePosition(); }
  void setHitVariables() override;

  bool IS_GOING_UP;
};
