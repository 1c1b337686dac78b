#pragma once

#include "levels/collisions/Collision.h"

// A patch of mud or deep snow, in which the hero wades. Mud bubbles.
class MudAreaCollision : public Collision {
 public:
  MudAreaCollision(Level& level, double x, double y, double width, double height, int type = 0);

  void update() override;
  void checkEntitiesCollision() override;

 private:
  const int type;          // 0 mud, 1 snow
  bool holdsHero = false;  // only the patch that took it in lets it out
  int bubbleCounter;
  int last_segment = 0;  // where the last bubble rose
};
