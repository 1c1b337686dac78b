#pragma once

#include "entities/enemies/FishEnemy.h"

// A fish of the river. Besides swimming its path, it may come down a waterfall, or stand against the current.
class RiverFishEnemy : public FishEnemy {
 public:
  enum Ai { kOnPath, kDownTheFalls, kAgainstTheCurrent };
  RiverFishEnemy(Level& level, double x, double y, int direction, int jumpCounter, int ai);

  void groundCollision() override;

 private:
  bool allowScubaMaskAttack() const override { return !isStranded(); }
  bool canFlop() const override { return IS_ON_GROUND; }
  void swim() override;
  void flop() override;
  void beatFins() override;
  void applyGravity() override;
  void surge();
  void slipIntoWater();
  void sink();

  bool IS_ON_GROUND = false;
  bool IS_SWIMMING = true;  // in a burst; else it glides
  double swim_counter;      // updates until that changes
};
