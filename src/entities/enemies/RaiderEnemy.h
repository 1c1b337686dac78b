#pragma once

#include "entities/enemies/Enemy.h"
#include "entities/enemies/Stroll.h"

// A bandit of the desert. The lookout leaps away when a cat comes; the others throw bones, on their beat or
// from the top of a jump.
class RaiderEnemy : public Enemy {
 public:
  enum Ai { kLookout, kThrower, kJumper };
  RaiderEnemy(Level& level, double x, double y, int direction, int ai, int jumpPhase = 0);

  void wallCollision(int = 1) override { hopUpStep(); }
  void reset() override;

 private:
  void lookoutStates();
  void throwerStates();
  void jumperStates();
  void runAway();
  void keepWatch();
  void walk();
  void throwBone(double downwards) const;
  bool isHeroAboveSand() const;

  Stroll stroll_;
  int attack_counter = 0;
  const int jumpPhase_;
  int jump_delay = jumpPhase_;
};
