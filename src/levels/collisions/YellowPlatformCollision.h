#pragma once

#include "game_utils/StateMachine.h"
#include "interfaces/TimedMove.h"
#include "levels/collisions/CarrierCollision.h"
#include "levels/collisions/PlatformTrack.h"

// A platform that goes to and fro on its track, with a rest at each end.
class YellowPlatformCollision : public CarrierCollision {
 public:
  YellowPlatformCollision(Level& level, double x, double y);

  StateMachine stateMachine;

  void destroy() override;
  void update() override;
  void checkEntitiesCollision() override;
  void checkHeroPlatformCollision() override { checkEntitiesCollision(); }
  void updateScreenPosition(const ScreenCamera& camera) override;
  void reset() override;

 private:
  void initPath();
  void move();

  PlatformTrack track;
  TimedMove leg{1};
  bool IS_A_TO_B = true;  // the next leg leads to the right or down
  bool startsAToB = true;
};
