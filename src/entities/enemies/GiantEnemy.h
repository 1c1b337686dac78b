#pragma once

#include "entities/enemies/Enemy.h"

// One that takes two blows: the first stuns it (IS_HURT_STATE), a second one during the stun knocks it out.
class GiantEnemy : public Enemy {
 public:
  GiantEnemy(Level& level, double x, double y, int direction, int ai = 0);

  void checkHeroCollisionDetection(Hero& hero) override;
  void bulletImpact(const Bullet& bullet) override { takeShot(bullet); }

 protected:
  EnemyState& stunState(int clip);  // IS_HURT_STATE; it ends with the stun

  void updateState() override;
  void setHitVariables() override;
  void flash() override;

  int hero_collision_detection_cool_off_counter = 0;  // updates until a touch counts again
};
