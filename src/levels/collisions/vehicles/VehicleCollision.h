#pragma once

#include "levels/collisions/Collision.h"

// Something that the hero gets into and steers.
class VehicleCollision : public Collision {
 public:
  using Collision::Collision;
};
