#pragma once

#include "entities/enemies/Enemy.h"

struct FishEnemySprite;

// Swims to and fro on its path. One that is put above the water flops about: twice a little, then high.
class FishEnemy : public Enemy {
 protected:
  FishEnemy(Level& level, double x, double y, int direction, int jumpCounter, int ai,
            std::unique_ptr<FishEnemySprite> look);

  virtual void swim();
  virtual void flop();
  virtual bool canFlop() const { return true; }
  virtual void beatFins();
  bool isStranded() const { return is(IS_STUCK_STATE, IS_STUCK_JUMPING_STATE); }
  bool isBigFlopDue() const { return jump_counter >= 2; }
  void startWhereItIs();

  double speed_multiplier = 1;  // on the time of its strokes

 private:
  void integratePositionAndCollisionDetection() override;

  int jump_counter;
};

class SeaFishEnemy : public FishEnemy {
 public:
  SeaFishEnemy(Level& level, double x, double y, int direction, int jumpCounter);
};
