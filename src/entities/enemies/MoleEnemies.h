#pragma once

#include "entities/enemies/Enemy.h"

// What the two moles of the canyon share: a short sight, and a start at what they see.
class MoleEnemy : public Enemy {
 public:
  bool isOnHeroPlatform() const override;  // it sees the hero along the ground

 protected:
  using Enemy::Enemy;

  bool isHeroBeforeIt() const;  // near enough, whatever lies between
  GameSprite& glimpse(Point at);
};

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

// Ambles along until it sees the hero, and from then on runs from wall to wall.
class CanyonWalkingMoleEnemy : public MoleEnemy {
 public:
  CanyonWalkingMoleEnemy(Level& level, double x, double y, int direction);

  void bulletImpact(const Bullet& bullet) override;
  void wallCollision(int) override { perform(TURN_ACTION); }

 private:
  void stand();
  void walk();
  void run();

  int wait_time = 0, run_time = 0;
};
