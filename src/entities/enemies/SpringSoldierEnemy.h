#pragma once

#include "entities/enemies/TinEnemy.h"

// Crouches on its spring, trembles and leaps, again and again.
class SpringSoldierEnemy : public TinEnemy {
 public:
  enum Ai { kOnTheSpot, kStill, kForward };
  // Its feet never come below a floor that is not 0, tiles or no tiles.
  SpringSoldierEnemy(Level& level, double x, double y, int direction, int ai, int delay, int floor = 0);

  void reset() override;

 private:
  void wait();
  void tremble();
  void leap();
  void updateState() override;
  bool isBelowFloor() const { return floor_forced_y > 0 && getAABBPhysics().bottom() > floor_forced_y; }

  const int jump_delay_original_value;
  int jump_delay = jump_delay_original_value;  // before its first leap
  const double floor_forced_y;
  double pre_jump_x_pos = 0;
};
