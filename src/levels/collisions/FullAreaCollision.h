#pragma once

#include "levels/collisions/Collision.h"

// A solid box that pushes the hero out. Whoever makes one may move it and switch it off. Most are walls,
// which may reach far out of their group, so they never sleep.
class FullAreaCollision : public Collision {
 public:
  FullAreaCollision(Level& level, double x, double y, double width, double height);

  bool ENABLED = true;

  void cover(const Rectangle& area);  // of the room, from now on
  void deactivate() override {}
  void checkPostUpdateEntitiesCollision() override;
};
