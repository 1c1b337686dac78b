#pragma once

#include "entities/enemies/Enemy.h"

// Laughs at the hero, and runs off once the hero is nearer than `alarmDistance`. The thrower pelts it
// with baseballs instead, keeps facing the hero, and only runs from one who gets above it.
class MonkeyEnemy : public Enemy {
 public:
  enum Ai { kLaugher, kThrower };
  MonkeyEnemy(Level& level, double x, double y, int direction, int ai, int alarmDistance);

  const bool IS_ATTACKING;

  void wallCollision(int = 1) override { hopUpStep(); }

 private:
  void throwerStates();
  void flightStates();
  void updateState() override;
  void laugh();
  void catchBreath();
  void pester();
  void walk();
  void toss();
  void stare();
  bool isBesideView() const;
  bool isWounded() const;

  const int alarm_distance;
  bool MOVE_ASAP = false;  // it has turned after the hero, and is about to follow
  int laugh_time = 0;
  int attack_counter = 0;  // laughing updates until it may aim again
  bool hasBlinked = false;
};
