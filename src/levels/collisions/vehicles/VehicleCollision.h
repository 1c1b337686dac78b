#pragma once

#include "levels/collisions/Collision.h"

// Something that the hero drives.
class VehicleCollision : public Collision {
 public:
  using Collision::Collision;

  bool godMode = false;                         // nothing harms it for a while
  double stun_x_offset = 0, stun_y_offset = 0;  // of the stars over a stunned driver

  // What the player does.
  virtual void leftInputStart() {}
  virtual void rightInputStart() {}
  virtual void doubleKeyInputStart() {}

  virtual void setGodMode(bool on = true) { godMode = on; }
  virtual void explosionParticle() {}
};
