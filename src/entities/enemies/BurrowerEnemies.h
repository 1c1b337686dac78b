#pragma once

#include "entities/enemies/StrollerEnemy.h"

struct BurrowerEnemySprite;

// Strolls about. It may wait in the ground first, and pop out half a second after the hero has come near.
class BurrowerEnemy : public StrollerEnemy {
 public:
  enum Ai { kWalker, kBuried, kArmed };

 protected:
  // It throws up `soil` when it comes out. The subclass calls start().
  BurrowerEnemy(Level& level, double x, double y, int direction, double unhideDistance,
                std::unique_ptr<BurrowerEnemySprite> look, const ParticleKind& soil);

  virtual bool noticesHero() const;
  virtual void stir();  // in each update from then on, until it comes out

  int awake_time = 0;  // updates since it noticed the hero

 private:
  void lurk();
  void popOut(const ParticleKind& soil);

  const double unhide_distance;
};

// These two have no arms: all but the walker start in the ground.
class TurnipEnemy : public BurrowerEnemy {
 public:
  TurnipEnemy(Level& level, double x, double y, int direction, int ai, double unhideDistance);
};

class SandWormEnemy : public BurrowerEnemy {
 public:
  SandWormEnemy(Level& level, double x, double y, int direction, int ai, double unhideDistance);

 private:
  void stir() override;
};

// The big cat has to charge an armed one from behind.
class SandCastleEnemy : public BurrowerEnemy {
 public:
  SandCastleEnemy(Level& level, double x, double y, int direction, int ai, double unhideDistance);

 private:
  bool noticesHero() const override;
  bool allowCatAttack() const override { return !IS_ARMED || isOpenToHero(); }
  void crumble();

  const bool IS_ARMED;
};
