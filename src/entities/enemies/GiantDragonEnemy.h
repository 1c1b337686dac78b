#pragma once

#include "entities/enemies/Enemy.h"
#include "sprites/enemies/GiantDragonEnemySprite.h"

// The ice dragon swings up and down its hall and sneezes big snowballs at the cat, until one of them comes
// back. A scene flies it in (WALK_ACTION, STOP_ACTION) and begins the fight by setting IS_STANDING_STATE.
class GiantDragonEnemy : public Enemy {
 public:
  GiantDragonEnemy(Level& level, double x, double y, int direction);

  void checkHeroCollisionDetection(Hero& hero) override;
  void hit(double = 0, double = 0, bool = false) override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  bool fearsBigSnowballs() const override { return true; }

 private:
  void integratePositionAndCollisionDetection() override;
  void moveRoutine();
  void shoot();

  GiantDragonWingSprite sxWing, dxWing;
  double yShift = 0;  // of its picture
  bool IS_GOING_UP = true;
  int attack_counter = 120;  // updates at rest
};
