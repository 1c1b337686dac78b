#pragma once

#include "entities/enemies/Enemy.h"

// Paws the ground, gallops its path up and down the steps, and skids to a halt at the end.
class MountainGoatEnemy : public Enemy {
 public:
  enum Ai { kAlone, kRidden };
  MountainGoatEnemy(Level& level, double x, double y, int direction, int ai);

  void wallCollision(int tile = 1) override;

 private:
  void gallop();
  void watchTheGround();
  void brake();
  void throwOffRider();

  const bool HAS_MINION = ai_index == kRidden;
  double initial_friction = 0;  // the share of its speed that it has gathered
  double smoke_time = 0;
};
