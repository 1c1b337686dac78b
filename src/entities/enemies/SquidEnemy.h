#pragma once

#include "entities/enemies/Enemy.h"

// Gets on in pushes. The third takes it up two tiles, from where it glides down in a wave.
class SquidEnemy : public Enemy {
 public:
  SquidEnemy(Level& level, double x, double y, int direction);

 private:
  void updateState() override;
  void beginPush();
  void push();
  void fly();
  void fall();
  void carryOn();

  int pushes = 0;
  double start_y = 0;    // of its rise, and then of its wave
  double fell_at_x = 0;  // where its fall began
};
