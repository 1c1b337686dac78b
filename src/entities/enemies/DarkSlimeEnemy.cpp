#include "entities/enemies/DarkSlimeEnemy.h"

#include "sprites/enemies/SlimeEnemySprites.h"

namespace {
using Look = DarkSlimeEnemySprite;
constexpr EnemyBody kBody{.size = {16, 10},
                          .contact = {1, -1, 14, 13},
                          .tiles = {0, 3, 16, 10},
                          .energy = 2,
                          .fliesInFront = false};
constexpr double kGlide = 1.6;
constexpr int kRestsFor = 31;
}  // namespace

DarkSlimeEnemy::DarkSlimeEnemy(Level& level, double x, double y, int direction)
    : Enemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);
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
  blinkOutState(Look::hurt).holds().shotproof();
  start(IS_STANDING_STATE);
}

void DarkSlimeEnemy::rest() {
  if (state_time >= kRestsFor || stateMachine.lastState == IS_TURNING_STATE)
    perform(isAtPathEnd() ? TURN_ACTION : WALK_ACTION);
}

void DarkSlimeEnemy::glide() {
  xVel = kGlide * forward();
  if (!isAtPathEnd()) return;
  xPos = pathEnd();
  perform(END_ACTION);
}
