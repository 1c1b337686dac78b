/*
 * Gives its subclasses a ready set of stand, walk and turn states, with their clips passed in.
 * stroll_ decides when to change between standing and walking, and the path ends decide when to
 * turn.
 */
#include "entities/enemies/StrollerEnemy.h"

constexpr double kPush = 0.8;

void StrollerEnemy::strollStates(int standClip, int walkClip, int turnClip) {
  x_friction = 0.8;
  state(IS_STANDING_STATE, standClip)
      .halts()
      .when([this] { return stroll_.isTimeToWalk(); }, WALK_ACTION, IS_WALKING_STATE);
  state(IS_WALKING_STATE, walkClip)
      .halts()
      .enter([this] { stride(0), gravity_friction = 1; })
      .step([this] { walk(); })
      .on(STOP_ACTION, IS_STANDING_STATE)
      .on(TURN_ACTION, IS_TURNING_STATE);
  state(IS_TURNING_STATE, turnClip).halts().turnsAbout().then(IS_WALKING_STATE);
}

void StrollerEnemy::walk() {
  // Low vertical speed stands for being on the ground.
  const bool isOnGround = std::abs(yVel) < 0.1;
  stride(isOnGround ? 0.2 : 0.4);
  if (stroll_.isTimeToStop()) perform(STOP_ACTION);
  xVel = isOnGround ? xVel + kPush * forward() : 0;
  turnAtPathEnds();
}
