#pragma once

#include "entities/enemies/MoleEnemy.h"

// Ambles along until it sees the hero, and from then on runs from wall to wall.
class CanyonWalkingMoleEnemy : public MoleEnemy {
 public:
  CanyonWalkingMoleEnemy(Level& level, double x, double y, int direction);

  void bulletImpact(const Bullet& bullet) override;
  void wallCollision(int) override { perform(TURN_ACTION); }

 private:
  void stand();
  void walk();
  void run();

  int wait_time = 0, run_time = 0;
};
