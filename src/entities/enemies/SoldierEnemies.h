#pragma once

#include "entities/enemies/TinEnemy.h"

struct SoldierEnemySprite;

// One of the troop. A cutscene may force it to walk, and then set its speed.
class SoldierEnemy : public TinEnemy {
 public:
  enum Ai { kPatrol, kGuard };

 protected:
  SoldierEnemy(Level& level, double x, double y, int direction, bool patrols,
               std::unique_ptr<SoldierEnemySprite> look, double pace);
};

// Hops for joy now and then.
class TinSoldierEnemy : public SoldierEnemy {
 public:
  TinSoldierEnemy(Level& level, double x, double y, int direction, int ai);

 private:
  int small_jump_counter;  // updates of walking until then
};

// Stops to let its stove throw sparks.
class FireSoldierEnemy : public SoldierEnemy {
 public:
  FireSoldierEnemy(Level& level, double x, double y, int direction, int ai);

 private:
  void spray();
  void smokeParticles() const;

  int attack_counter = 0;  // updates of walking since the last time
};

// Its lid stops the big cat.
class TankSoldierEnemy : public SoldierEnemy {
 public:
  TankSoldierEnemy(Level& level, double x, double y, int direction, int ai);

 private:
  bool allowCatAttack() const override { return isOpenToHero(); }
};
