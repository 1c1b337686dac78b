/*
 * Sends the slime between floor and ceiling by turning its gravity round. One flag tells which way
 * it is pulled and changes at the jump; the other tells which way up it is drawn and changes at
 * the landing, so the two disagree during the flight.
 */
#include "entities/enemies/YellowSlimeEnemy.h"

#include "sprites/enemies/SlimeEnemySprites.h"

namespace {
using Look = YellowSlimeEnemySprite;
// Without a limit on its vertical speed it goes on accelerating until it lands.
constexpr EnemyBody kBody{
    .contact = {0, 3, 16, 10}, .tiles = {0, 3, 16, 10}, .maxYVel = INFINITY, .fliesInFront = false};
constexpr int kSitsFor = 60, kShakesFor = 40, kPausesFor = 15;
constexpr double kPull = 0.2, kJump = 0.5;
}  // namespace

YellowSlimeEnemy::YellowSlimeEnemy(Level& level, double x, double y, int direction, int upsideDown, int ai)
    : Enemy(level, x, y, direction), original_isTopDown(upsideDown > 0) {
  appear(std::make_unique<Look>(), kBody);
  if (ai == kStill)
    state(IS_STANDING_STATE, Look::stand).holds().invulnerable();
  else
    jumpingStates();
  start(IS_STANDING_STATE);
}

void YellowSlimeEnemy::jumpingStates() {
  state(IS_STANDING_STATE, Look::stand).lasts(kSitsFor).then(IS_READY_TO_JUMP_STATE);
  state(IS_READY_TO_JUMP_STATE, Look::ready).playsOut().then(IS_SHAKING_STATE);
  state(IS_SHAKING_STATE, Look::shake).lasts(kShakesFor).then(IS_PAUSE_STATE);
  state(IS_PAUSE_STATE, Look::land).holds().lasts(kPausesFor).then(IS_JUMPING_STATE);
  state(IS_JUMPING_STATE, Look::jump)
      .enter([this] {
        // Gravity flips first, and the push then goes the new way. From the floor yVel becomes
        // -0.5, and each update adds another -0.2.
        isGravityDown = !isGravityDown;
        yVel = isGravityDown ? kJump : -kJump;
      })
      .on(LANDED_ACTION, IS_LANDING_STATE);
  state(IS_LANDING_STATE, Look::land)
      .enter([this] { isTopDown = !isTopDown; })
      .playsOut()
      .then(IS_STANDING_STATE);
  blinkOutState(Look::hurt);
}

void YellowSlimeEnemy::applyGravity() { yVel += isGravityDown ? kPull : -kPull; }

// Only a touch on the side it is pulled towards counts as a landing. Contact with the side it has
// just left is ignored.
void YellowSlimeEnemy::groundCollision() {
  if (isGravityDown) perform(LANDED_ACTION);
}

void YellowSlimeEnemy::ceilCollision() {
  if (!isGravityDown) perform(LANDED_ACTION);
}

void YellowSlimeEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  sprite->gfxHandle().scaleY = isTopDown ? -1 : 1;
}

void YellowSlimeEnemy::reset() {
  Enemy::reset();
  // Both flags are restored together; otherwise a slime reset in flight would be pulled away from
  // its starting side.
  isTopDown = original_isTopDown, isGravityDown = !isTopDown;
}
