#pragma once

#include "entities/enemies/SwimmerEnemy.h"

struct FishEnemySprite;

// A swimmer that flops about when it is put above the water: twice a little, then high.
class FishEnemy : public SwimmerEnemy {
 protected:
  FishEnemy(Level& level, double x, double y, int direction, int jumpCounter, int ai,
            std::unique_ptr<FishEnemySprite> look);

  virtual void flop();
  virtual bool canFlop() const { return true; }
  bool isStranded() const { return is(IS_STUCK_STATE, IS_STUCK_JUMPING_STATE); }
  bool isBigFlopDue() const { return jump_counter >= 2; }
  void startWhereItIs();

 private:
  void integratePositionAndCollisionDetection() override;

  int jump_counter;  // its place in the rhythm
  int lying_time = 0;
};

class SeaFishEnemy : public FishEnemy {
 public:
  SeaFishEnemy(Level& level, double x, double y, int direction, int jumpCounter);
};
