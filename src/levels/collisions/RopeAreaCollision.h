#pragma once

#include "levels/collisions/Collision.h"

// A rope that the hero can climb. It hangs there whether its group is awake or not.
class RopeAreaCollision : public Collision {
 public:
  RopeAreaCollision(Level& level, double x, double y, double width, double height);

  void deactivate() override {}
  void checkEntitiesCollision() override;
};
