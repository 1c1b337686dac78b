#pragma once

#include "entities/enemies/MoleEnemy.h"

// Keeps watch from its hole, and ducks when it sees the hero. Beaten, it leaves the hole empty.
class CanyonMoleEnemy : public MoleEnemy {
 public:
  enum Side { floor, ceiling, leftFace, rightFace };  // of the rock in which its hole lies

  CanyonMoleEnemy(Level& level, double x, double y, int direction, int side);

  void bulletImpact(const Bullet& bullet) override;
  bool isOnHeroPlatform() const override;
  bool isInsideInnerScreen() const override;
  double getMidXPos() const override { return SIDE == leftFace ? xPos : xPos + 8; }
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void watch();
  void peek();
  void startle();
  int downward() const { return SIDE == leftFace ? -forward() : forward(); }  // its gaze along a wall
  void integratePositionAndCollisionDetection() override {}

  const Side SIDE;
};
