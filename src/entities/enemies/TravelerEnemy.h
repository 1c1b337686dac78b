#pragma once

#include "entities/enemies/LeaperEnemy.h"
#include "entities/enemies/Snore.h"
#include "platform/Image.h"

// A guest of the snow lands, with five pastimes.
class TravelerEnemy : public LeaperEnemy {
 public:
  enum Ai { kWalker, kSleeper, kFisher, kSkater, kThrower };
  TravelerEnemy(Level& level, double x, double y, int direction, int ai, int wakeDistance = 0);

  void updateScreenPosition(const ScreenCamera& camera) override;
  void wallCollision(int = 1) override { perform(TURN_ACTION); }
  void reset() override;

 private:
  State post() const;  // where a reset puts it

  // TravelerEnemy.cpp
  void walkerStates();
  void walk();
  void slide();
  bool isFacingDownSlope() const;
  bool isTimeForPuff();

  // TravelerPastimes.cpp
  void sleeperStates(double wakeDistance);
  void fisherStates();
  void skaterStates();
  void throwerStates();
  void skate();
  void keepWatch();

  Image fishString;
  Snore snore_;
  int puff_time = 0;
  int watch_time = 0;     // updates that the thrower will go on standing
  double drift_tick = 0;  // seconds since the skater's turn, up to 1
  int ice_jump_counter = 0;
  bool HAS_SNOW = false;
};
