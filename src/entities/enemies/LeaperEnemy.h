#pragma once

#include "entities/enemies/Enemy.h"

// Its leaps are floaty: after half a second it hardly gets further, and where it lands it needs a moment.
class LeaperEnemy : public Enemy {
 protected:
  using Enemy::Enemy;

  // IS_JUMPING_STATE, in which the subclass launches it, and IS_GROUND_IMPACT_STATE, which leads to `next`.
  void leapStates(int crouchClip, int standClip, State next) {
    constexpr int kBrakesFrom = 32, kGetsUpAt = 5, kImpactFor = 20;
    state(IS_JUMPING_STATE)
        .enter([this] { x_friction = 0.98, gravity_friction = 0.2; })
        .step([this] {
          if (state_time >= kBrakesFrom) xVel *= 0.8;
        })
        .lands(IS_GROUND_IMPACT_STATE);
    state(IS_GROUND_IMPACT_STATE, crouchClip)
        .holds()
        .halts()
        .at(kGetsUpAt, [this, standClip] { play(standClip); })
        .lasts(kImpactFor)
        .then(next);
  }
};
