#pragma once

#include "entities/enemies/Enemy.h"
#include "entities/enemies/Trail.h"

// Flies to and fro in a gentle wave, and now and then drops an egg.
class CrowEnemy : public Enemy {
 public:
  CrowEnemy(Level& level, double x, double y, int direction, int firstEggDelay);

  void reset() override;

 private:
  void fly();
  void layEgg();

  Trail trail_{*this};
  const int firstEggDelay_;
  int shooting_counter = firstEggDelay_;  // updates of flight until the next egg
};
