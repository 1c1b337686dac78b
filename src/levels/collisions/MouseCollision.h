#pragma once

#include "levels/collisions/Critter.h"

// A mouse runs to its hole, on the side that its marker faces, and stays there. Some are not out at all.
class MouseCollision : public Critter {
 public:
  MouseCollision(Level& level, double x, double y, double radius, int facing);

  void update() override;
  void checkEntitiesCollision() override;

 private:
  void walkingAnimation(), walk();
  void run();

  const int ORIGINAL_DIRECTION;
  double targetXPos = 0;
};
