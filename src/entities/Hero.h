#pragma once

#include "entities/Entity.h"

// The cat that the player steers.
class Hero : public Entity {
 public:
  Hero(Level& level, double x, double y, int direction);

  void update() override;
  void updateFreeze() {}
  void revive() {}

  // A new press of that direction.
  void leftPressed() {}
  void rightPressed() {}

  void setInvisible();
  virtual bool fitsSmallPassages() const { return false; }
};
