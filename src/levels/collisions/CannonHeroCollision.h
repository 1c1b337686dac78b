#pragma once

#include "levels/collisions/Collision.h"

// A barrel that shoots the hero.
class CannonHeroCollision : public Collision {
 public:
  using Collision::Collision;

  int cannon_frame = 0;  // where it points: 0 up, 2 right, 4 down, 6 left; it turns through the others

  virtual void setHeroInside(bool /*inside*/) {}
  virtual void heroInput() {}  // fires as soon as it rests
};
