#pragma once

#include "entities/enemies/Enemy.h"

// Spits fire to both sides every five seconds or so, but hides in the ground from a hero who comes close.
class FirePlantEnemy : public Enemy {
 public:
  FirePlantEnemy(Level& level, double x, double y, int direction);

  void bulletImpact(const Bullet& bullet) override;

 private:
  void stand();
  void shootBullets();
  bool isHeroClose() const;
  void integratePositionAndCollisionDetection() override {}
};
