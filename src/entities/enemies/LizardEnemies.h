#pragma once

#include "entities/enemies/Enemy.h"

struct LizardEnemySprite;

// Paces from end to end of its path, and spits at a hero before it. After that it keeps watching: it spits
// again every second, and follows one who slips past.
class LizardEnemy : public Enemy {
 protected:
  LizardEnemy(Level& level, double x, double y, int direction, std::unique_ptr<LizardEnemySprite> look);

  virtual void spit(double x, double shotXVel) = 0;

 private:
  void stand();

  bool MOVE_ASAP = false;  // it has turned, and is about to walk
  bool HAS_SEEN_HERO = false;
  int stand_time = 0;      // while it has not seen the hero
  int attack_counter = 0;  // standing updates until it may aim again
};

class FireLizardEnemy : public LizardEnemy {
 public:
  FireLizardEnemy(Level& level, double x, double y, int direction);

 private:
  void spit(double x, double shotXVel) override;
};

class IceLizardEnemy : public LizardEnemy {
 public:
  IceLizardEnemy(Level& level, double x, double y, int direction);

 private:
  void spit(double x, double shotXVel) override;
};
