#pragma once

#include "game_utils/StateMachine.h"
#include "levels/collisions/BlockCollision.h"

// It flickers as a warning, and a second later it glows for two and hurts. A late one takes turns with the
// others.
class HotBrickCollision : public BlockCollision {
 public:
  HotBrickCollision(Level& level, double x, double y, bool isBig = false, bool isLate = false);

  StateMachine stateMachine;

  void update() override;
  void checkEntitiesCollision() override;
  void reset() override { stateMachine.setState(IS_NORMAL_STATE); }

 private:
  void play(int clip);
};
