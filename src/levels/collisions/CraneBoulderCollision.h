#pragma once

#include "levels/Paths.h"
#include "levels/collisions/CraneCollision.h"

class FullAreaCollision;

// A crane with a wrecking ball, which is solid for a cat on foot. With ai 0 it drops by itself, and between
// two drops it goes to the other end of its path, if it has one. Otherwise it waits for the boss.
class CraneBoulderCollision : public CraneCollision, private Paths {
 public:
  CraneBoulderCollision(Level& level, double x, double y, int ai = 0);

  bool AVOID_FULL_COLLISION = false;

  void postInit() override;
  void update() override;
  void reset() override;

 private:
  bool isNoticed() const override { return isInsideInnerScreen(); }
  Rectangle solidBox() const { return {xPos + 12, yPos + 14, 24, 24}; }

  const int ai_index;
  bool movesNext = false;
  FullAreaCollision* collisionArea = nullptr;
};
