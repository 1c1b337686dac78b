#include "entities/enemies/JellyfishEnemy.h"

#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"
#include "sprites/enemies/SeaEnemySprites.h"

namespace {
using Look = JellyfishEnemySprite;
constexpr EnemyBody kBody{
    .contact = {2, -2, 12, 11}, .tiles = {1, 0, 14, 13}, .maxXVel = 2, .screenInset = 0};
constexpr int kWatchesFor = 16, kPushesFor = 16;
constexpr double kPulse = 0.75, kDrag = 0.95, kStill = 0.1;
constexpr double kTurnsAt = 8;  // when the cat is further behind it
}  // namespace

JellyfishEnemy::JellyfishEnemy(Level& level, double x, double y, int direction)
    : Enemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);
  gravity_friction = 0;
  state(IS_STANDING_STATE, Look::stand)
      .step([this] { watch(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(SWIM_ACTION, IS_SWIMMING_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_STANDING_STATE);
  state(IS_SWIMMING_STATE, Look::pulse)
      .enter([this] { yVel = IS_GOING_UP ? -kPulse : kPulse; })
      .step([this] { glide(); })
      .then(IS_STANDING_STATE);
  knockOutState(Look::hurt);
  state(IS_DEAD_STATE).enter([this] {
    this->level.particlesManager->createClusterBubbles(getMidXPos(), getMidYPos());
  });
  start(IS_STANDING_STATE);
}

void JellyfishEnemy::updateState() {
  if (isPastPathEnd()) yVel *= kDrag;
  Enemy::updateState();
}

void JellyfishEnemy::watch() {
  if (state_time > kWatchesFor) {
    if (path_start_y != 0 && isPastPathEnd()) IS_GOING_UP = !IS_GOING_UP;
    perform(SWIM_ACTION);
  } else if (heroAhead() < -kTurnsAt) {
    perform(TURN_ACTION);
  }
}

void JellyfishEnemy::glide() {
  if (state_time > kPushesFor) yVel *= kDrag;
  if (std::abs(yVel) < kStill) perform(END_ACTION);
}

void JellyfishEnemy::reset() {
  Enemy::reset();
  IS_GOING_UP = startsLow();
}
