/*
 * Moves the frog by a cycle of standing, jumping, falling and landing, in which jump() counts
 * where it is in the rhythm. While it falls, each step compares its middle with the sea level, and
 * setInsideWater() then takes it out of the cycle into swimming. There swim() floats it like a
 * spring and kicks at intervals, and walls turn it round.
 */
#include "entities/enemies/FrogEnemy.h"

#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "sprites/enemies/FrogEnemySprite.h"

namespace {
using Look = FrogEnemySprite;
constexpr EnemyBody kBody{.contact = {2, 0, 12, 11}, .tiles = {1, 0, 14, 13}, .maxXVel = 2, .screenInset = 0};
constexpr Point kHop{1, -0.5}, kLeap{1.5, -2.5}, kKick{1.5, -2};
constexpr int kKickEvery = 61;
}  // namespace

FrogEnemy::FrogEnemy(Level& level, double x, double y, int direction) : LeaperEnemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);
  state(IS_STANDING_STATE, Look::stand)
      .halts()
      .step([this] {
        turnAtPathEnds();
        perform(JUMP_ACTION);
      })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(JUMP_ACTION, IS_JUMPING_STATE);
  state(IS_TURNING_STATE, Look::turn).halts().turnsAbout().then(IS_STANDING_STATE);
  leapStates(Look::ground, Look::stand, IS_STANDING_STATE);
  state(IS_JUMPING_STATE, Look::jump)
      .holds()
      .enter([this] { jump(); })
      .when([this] { return yVel > 0; }, POSITIVE_Y_VEL_ACTION, IS_FALLING_STATE);
  state(IS_FALLING_STATE, Look::fall)
      .holds()
      .step([this] {
        if (Utils::SEA_LEVEL > 0 && getMidYPos() > Utils::SEA_LEVEL) setInsideWater();
      })
      .on(INTO_WATER_ACTION, IS_SWIMMING_STATE)
      .lands(IS_GROUND_IMPACT_STATE);
  state(IS_SWIMMING_STATE, Look::jump).holds().enter([this] { x_friction = 0.95; }).step([this] { swim(); });
  knockOutState(Look::hurt);
  start(IS_STANDING_STATE);
}

// The counter is read before it advances: 0 and 1 hop, 2 leaps, then it is 0 again.
void FrogEnemy::jump() {
  const bool leaps = jump_counter == 2;
  jump_counter = (jump_counter + 1) % 3;
  if (leaps) playSoundInView("frog");
  launch(leaps ? kLeap : kHop);
}

void FrogEnemy::swim() {
  // A damped spring towards 6 above the sea level: at rest 10 pixels too deep, it gets (0 - 1) *
  // 0.8 = -0.8, upwards.
  yVel = (yVel + (Utils::SEA_LEVEL - 6 - yPos) * 0.1) * 0.8;
  // The kick at 0 shows the falling pose; from 31 to 60 the legs are drawn in for the next.
  if (state_time % kKickEvery > 30) hold(Look::jump);
  if (state_time % kKickEvery) return;
  hold(Look::fall);
  launch(kKick);
  playSoundInView("enemy_water");
  level.particlesManager->pushParticle(SplashParticleSprite, getMidXPos(), yPos);
}

// Only a swimmer reacts here; on land it turns at the ends of its path.
void FrogEnemy::wallCollision(int) {
  if (!is(IS_SWIMMING_STATE)) return;
  xVel = 0;
  changeDirection();
}

void FrogEnemy::setInsideWater() {
  perform(INTO_WATER_ACTION);
  Enemy::setInsideWater();
}

void FrogEnemy::reset() {
  Enemy::reset();
  // A fresh start begins with the two small hops.
  jump_counter = 0;
}
