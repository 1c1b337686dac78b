/*
 * Sets up three slimes. The red one seeps along its path and surfaces facing back; the dark one
 * does likewise without gravity or collisions, and turns while it is up; the yellow one jumps
 * between floor and ceiling. The constructors fill in the states and call start() last, and small
 * methods pick the actions. For the yellow slime two flags carry the motion: isGravityDown changes
 * at take-off and isTopDown at landing.
 */
#include "entities/enemies/SlimeEnemies.h"

#include "sprites/enemies/SlimeEnemySprites.h"

namespace {
constexpr EnemyBody kGoo{.contact = {2, 0, 12, 11},
                         .tiles = {1, 0, 14, 13},
                         .maxXVel = 2,
                         .screenInset = 0,
                         .fliesInFront = false};
constexpr EnemyBody kDark{.size = {16, 10},
                          .contact = {1, -1, 14, 13},
                          .tiles = {0, 3, 16, 10},
                          .energy = 2,
                          .fliesInFront = false};
constexpr EnemyBody kYellow{
    .contact = {0, 3, 16, 10}, .tiles = {0, 3, 16, 10}, .maxYVel = INFINITY, .fliesInFront = false};
constexpr double kGlide = 1.6;
constexpr int kGooRestsFor = 62, kDarkRestsFor = 31;
constexpr int kYellowSitsFor = 60, kYellowShakesFor = 40, kYellowPausesFor = 15;
constexpr double kYellowPull = 0.2, kYellowJump = 0.5;
}  // namespace

RedGooEnemy::RedGooEnemy(Level& level, double x, double y, int direction) : Enemy(level, x, y, direction) {
  using Look = RedGooEnemySprite;
  appear(std::make_unique<Look>(), kGoo);
  const auto squelch = [this] { playSoundInView("mud"); };
  state(IS_STANDING_STATE, Look::stand).halts().lasts(kGooRestsFor).then(IS_HIDING_STATE);
  state(IS_HIDING_STATE, Look::hide).enter(squelch).playsOut().then(IS_WALKING_STATE);
  // Harmless while melted; the rest before it and the hiding clip can still hurt.
  state(IS_WALKING_STATE, Look::walk)
      .harmless()
      .step([this] {
        xVel = kGlide * forward();
        turnAtPathEnds();
      })
      .on(TURN_ACTION, IS_UNHIDING_STATE);
  state(IS_UNHIDING_STATE, Look::unhide)
      .harmless()
      .halts()
      .enter(squelch)
      .enter([this] { changeDirection(); })
      .playsOut()
      .then(IS_STANDING_STATE);
  knockOutState(Look::hurt);
  start(IS_STANDING_STATE);
}

DarkSlimeEnemy::DarkSlimeEnemy(Level& level, double x, double y, int direction)
    : Enemy(level, x, y, direction) {
  using Look = DarkSlimeEnemySprite;
  appear(std::make_unique<Look>(), kDark);
  // Nothing but the path holds it up or stops it, so the two ends below must be usable.
  gravity_friction = 0, AVOID_COLLISION_DETECTION = true;
  if (path_end_x == 0) path_start_x = x, path_end_x = x + WIDTH;  // without a path it stays
  path_start_x = std::max(path_start_x, 1.0);                     // 0 would be no end at all
  state(IS_STANDING_STATE, Look::stand)
      .holds()
      .step([this] { rest(); })
      .on(WALK_ACTION, IS_SUBMERGING_STATE)
      .on(TURN_ACTION, IS_TURNING_STATE);
  state(IS_SUBMERGING_STATE, Look::submerge).harmless().playsOut().then(IS_WALKING_STATE);
  state(IS_WALKING_STATE, Look::walk).harmless().step([this] { glide(); }).then(IS_EMERGING_STATE);
  state(IS_EMERGING_STATE, Look::emerge).harmless().halts().playsOut().then(IS_STANDING_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_STANDING_STATE);
  blinkOutState(Look::hit).holds().shotproof();
  start(IS_STANDING_STATE);
}

void DarkSlimeEnemy::rest() {
  // A normal rest lasts 31 updates. At the path's end it then turns, and since the last state is
  // now the turn, it sets off at once instead of resting twice.
  if (state_time >= kDarkRestsFor || stateMachine.lastState == IS_TURNING_STATE)
    perform(isAtPathEnd() ? TURN_ACTION : WALK_ACTION);
}

void DarkSlimeEnemy::glide() {
  xVel = kGlide * forward();
  if (!isAtPathEnd()) return;
  // Steps of 1.6 seldom land on the end exactly, so it is put there, and errors do not build up
  // from one trip to the next.
  xPos = pathEnd();
  perform(END_ACTION);
}

YellowSlimeEnemy::YellowSlimeEnemy(Level& level, double x, double y, int direction, int upsideDown, int ai)
    : Enemy(level, x, y, direction), original_isTopDown(upsideDown > 0) {
  appear(std::make_unique<YellowSlimeEnemySprite>(), kYellow);
  // The still one gets no other state, not even one for being hurt, and so it has to be
  // invulnerable.
  if (ai == kStill)
    state(IS_STANDING_STATE, YellowSlimeEnemySprite::stand).holds().invulnerable();
  else
    jumpingStates();
  start(IS_STANDING_STATE);
}

void YellowSlimeEnemy::jumpingStates() {
  using Look = YellowSlimeEnemySprite;
  state(IS_STANDING_STATE, Look::stand).lasts(kYellowSitsFor).then(IS_READY_TO_JUMP_STATE);
  state(IS_READY_TO_JUMP_STATE, Look::ready).playsOut().then(IS_SHAKING_STATE);
  state(IS_SHAKING_STATE, Look::shake).lasts(kYellowShakesFor).then(IS_PAUSE_STATE);
  // Holds the landing pose as a last pause before the jump.
  state(IS_PAUSE_STATE, Look::land).holds().lasts(kYellowPausesFor).then(IS_JUMPING_STATE);
  state(IS_JUMPING_STATE, Look::jump)
      .enter([this] {
        // Pull and first speed must point the same way. From the floor, gravity turns upwards and
        // yVel becomes -0.5, which applyGravity() then feeds by 0.2 an update.
        isGravityDown = !isGravityDown;
        yVel = isGravityDown ? kYellowJump : -kYellowJump;
      })
      .on(LANDED_ACTION, IS_LANDING_STATE);
  state(IS_LANDING_STATE, Look::land)
      .enter([this] { isTopDown = !isTopDown; })
      .playsOut()
      .then(IS_STANDING_STATE);
  blinkOutState(Look::hurt);
}

// Replaces the usual gravity altogether, because the pull may point upwards.
void YellowSlimeEnemy::applyGravity() { yVel += isGravityDown ? kYellowPull : -kYellowPull; }

void YellowSlimeEnemy::groundCollision() {
  // Contact counts on the side it is falling to. The surface it has just left may still touch it,
  // and would otherwise end the jump at once.
  if (isGravityDown) perform(LANDED_ACTION);
}

void YellowSlimeEnemy::ceilCollision() {
  if (!isGravityDown) perform(LANDED_ACTION);
}

void YellowSlimeEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  // Follows isTopDown, so the picture flips with the landing.
  sprite->gfxHandle().scaleY = isTopDown ? -1 : 1;
}

void YellowSlimeEnemy::reset() {
  Enemy::reset();
  // At rest the two flags are opposites: hanging from the ceiling goes with an upward pull. Both
  // are set again, since a reset may come in mid jump, when they agree.
  isTopDown = original_isTopDown, isGravityDown = !isTopDown;
}
