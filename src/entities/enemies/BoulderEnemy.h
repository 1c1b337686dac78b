#pragma once

#include "entities/enemies/Enemy.h"

// Walks up to the end of its path that it first faces, curls up there and bounces down again, for ever.
// While it is a ball nothing harms it.
class BoulderEnemy : public Enemy {
 public:
  BoulderEnemy(Level& level, double x, double y, int direction);

  void groundCollision() override;
  bool isInsideScreen() const override;

 private:
  bool allowCatAttack() const override { return !is(IS_SLIDING_STATE, IS_IMPACT_STATE, IS_ROLLING_STATE); }
  void walk();
  void slide();
  void rest();
  void thud(double power);
  bool isAtTheTop() const;

  double slide_y_pos = 0;  // where it began to slide
  int bounce_amount = 0;
};
