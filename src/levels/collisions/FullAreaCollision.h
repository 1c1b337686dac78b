#pragma once

#include "levels/collisions/Collision.h"

// A solid box that pushes the hero out. Whoever makes one may move it and switch it off.
class FullAreaCollision : public Collision {
 public:
  FullAreaCollision(Level& level, double x, double y, double width, double height);

  bool ENABLED = true;

  void cover(const Rectangle& area);  // of the room, from now on
  void checkPostUpdateEntitiesCollision() override;
};
