/*
 * Stuns a large enemy with one blow and knocks it out with the next. A touch goes to hit() first,
 * and the state found afterwards decides whether the hero is hurt, bounces off or completes an
 * attack. updateState() ties IS_HURT_STATE to the stun handler, so that the state ends when the
 * stun does.
 */
#include "entities/enemies/GiantEnemy.h"

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"

namespace {
constexpr int kCoolOff = 5;
constexpr double kArcFactor = 1.25;
}  // namespace

GiantEnemy::GiantEnemy(Level& level, double x, double y, int direction, int ai)
    : Enemy(level, x, y, direction, ai) {
  struck_state = IS_HURT_STATE;
  stunHandler = std::make_unique<StunHandler>(*this);
  stunHandler->stun_x_offset = 0, stunHandler->stun_y_offset = -9;
}

EnemyState& GiantEnemy::stunState(int clip) {
  return state(IS_HURT_STATE, clip).enter([this] { stun(); }).on(HIT_ACTION, IS_HIT_STATE);
}

void GiantEnemy::updateState() {
  if (hero_collision_detection_cool_off_counter > 0) --hero_collision_detection_cool_off_counter;
  if (is(IS_HIT_STATE)) stunHandler->unstun();
  if (is(IS_HURT_STATE) && !stunHandler->IS_STUNNED) perform(END_ACTION);
  Enemy::updateState();
}

void GiantEnemy::checkHeroCollisionDetection(Hero& hero) {
  if (hero_collision_detection_cool_off_counter > 0 || !isTouchedBy(hero)) return;
  const bool isAttack = isChargedBy(hero) || (hero.isInsideVehicle() && allowCatAttack());
  hit(hero.getMidXPos(), hero.getMidYPos(), isAttack);
  // Without this pause the same overlap could count again on the next update, and the charge that
  // stuns could also deliver the second blow.
  hero_collision_detection_cool_off_counter = kCoolOff;
  if (!isAttack)
    hero.hurt(getMidXPos(), getMidYPos(), this);
  else if (is(IS_HIT_STATE))
    hero.attack(getMidXPos(), getMidYPos(), *this);
  else
    hero.stateMachine.performAction(WALL_COLLISION_ACTION);
}

void GiantEnemy::setHitVariables() {
  Enemy::setHitVariables();
  // Distance and time grow by the same 1.25, so their ratio stays as Enemy set it.
  t_hurt_diff.x *= kArcFactor, t_hurt_diff.y *= kArcFactor, t_hurt_time *= kArcFactor;
}

void GiantEnemy::flash() {
  level.particlesManager->pushParticle(EnemyBigHurtParticleSprite, getMidXPos(), getMidYPos());
}
