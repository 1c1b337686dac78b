#pragma once

#include "entities/enemies/Enemy.h"
#include "entities/enemies/Snore.h"

// Sleeps on a float that bobs and drifts with the water. A touch throws it off, and the float stays.
class MonkeyRedEnemy : public Enemy {
 public:
  MonkeyRedEnemy(Level& level, double x, double y, int direction, int color);

  bool isDead() const override { return dead || is(IS_MISSING_STATE); }

 private:
  void updateState() override;
  void fallOff();

  double lighter_y_diff = 0;  // the empty float rides higher
  double oldShift = Utils::SEA_X_SHIFT;
  Snore snore_;
};
