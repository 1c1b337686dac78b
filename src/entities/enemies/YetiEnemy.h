#pragma once

#include "entities/enemies/Enemy.h"

// Lumbers to and fro; one kind leaps up before a cat and pulls a face. One that starts in ice waits for the
// thaw. Only its front gives way to a charge.
class YetiEnemy : public Enemy {
 public:
  enum Ai { kWalker, kLeaper };
  // A leaper never comes below a floor that is not 0.
  YetiEnemy(Level& level, double x, double y, int direction, int floorY, int ai);

  void postInit() override;
  void reset() override;

 private:
  bool allowCatAttack() const override { return is(IS_TURNING_STATE) || facesHero(); }
  void integratePositionAndCollisionDetection() override;
  void leapStates();
  void iceStates();
  void stand();
  void walk();
  void jumpCheck();
  void hover();
  void thaw();

  const double floorY_;
  const Collision* iceBlock = nullptr;
  bool WALK_FLAG = false;  // it has thawed, and waits to walk
  int walk_counter = 0, hover_time = 0, jump_cool_down_counter = 0;
  double jumpAtYPos = 0;
};
