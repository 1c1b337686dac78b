#pragma once

#include "entities/Entity.h"

// A shot. One without a picture waits for its turn.
struct Bullet : Entity {
  using Entity::Entity;

  bool allowPlatformCollision(const Collision&) const override { return yVel >= 0; }
};
