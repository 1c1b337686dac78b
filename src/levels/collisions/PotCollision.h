#pragma once

#include "levels/collisions/Collision.h"
#include "sprites/collisions/GroundCollisionSprites.h"

// It simmers on its fire, and that is all.
struct PotCollision : Collision {
  PotCollision(Level& level, double x, double y) : Collision(level, x, y) {
    aabb = {0, 0, 32, 24};
    show(std::make_unique<PotCollisionSprite>(), Utils::topWorld);
  }
};
