#pragma once

#include "entities/enemies/Enemy.h"

// Scoots to and fro, perhaps after it has come flying as a snowball; or jumps on the spot and drops.
class SnowmanEnemy : public Enemy {
 public:
  enum Ai { kWalker, kSnowball, kJumper };
  SnowmanEnemy(Level& level, double x, double y, int direction, int ai, int startsLate = 0);

  void reset() override;

 private:
  bool allowCatAttack() const override { return !is(IS_FALLING_STATE) || yVel <= 0; }
  void walkerStates();
  void jumperStates();
  void emerge();
  void scoot();
  void gather();

  const int startDelay_;
  int jump_counter = -startDelay_;  // updates that it has stood
};
