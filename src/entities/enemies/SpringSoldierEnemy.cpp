/*
 * Runs the round of standing, trembling, leaping and landing, with turns at the path ends while it
 * stands. jump_delay holds back the first leap only, while counter1 times each stand. A forced
 * floor is checked both in the leap, to end it, and after each update, to hold the body up where
 * there may be no tiles.
 */
#include "entities/enemies/SpringSoldierEnemy.h"

#include "sprites/enemies/SoldierEnemySprites.h"

namespace {
using Look = SpringSoldierEnemySprite;
constexpr EnemyBody kBody{
    .size = {16, 10}, .contact = {1, -1, 14, 13}, .tiles = {0, 3, 16, 10}, .fliesInFront = false};
constexpr Point kLeap{0.5, -1.8};
constexpr int kStandsFor = 17, kTremblesFor = 16, kImpactFor = 6;
}  // namespace

SpringSoldierEnemy::SpringSoldierEnemy(Level& level, double x, double y, int direction, int ai, int delay,
                                       int floor)
    : TinEnemy(level, x, y, direction, ai), jump_delay_original_value(delay), floor_forced_y(floor) {
  appear(std::make_unique<Look>(), kBody);
  state(IS_STANDING_STATE, Look::stand)
      .holds()
      .enter([this] { counter1 = 0, x_friction = 0.8; })
      .step([this] { wait(); })
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(JUMP_ACTION, IS_READY_TO_JUMP_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_STANDING_STATE);
  state(IS_READY_TO_JUMP_STATE, Look::ground)
      .holds()
      .enter([this] { pre_jump_x_pos = xPos; })
      .step([this] { tremble(); })
      .lasts(kTremblesFor)
      .then(IS_JUMPING_STATE);
  state(IS_JUMPING_STATE, Look::jump)
      .enter([this] { leap(); })
      .step([this] {
        // No tile need report a landing on the forced floor, so the state reports it itself.
        if (isBelowFloor()) groundCollision();
      })
      .lands(IS_GROUND_IMPACT_STATE);
  state(IS_GROUND_IMPACT_STATE, Look::ground)
      .holds()
      .enter([this] { gravity_friction = 1, x_friction = 0.8; })
      .lasts(kImpactFor)
      .then(IS_STANDING_STATE);
  knockOutState(Look::hurt);
  start(IS_STANDING_STATE);
}

void SpringSoldierEnemy::wait() {
  // The one that keeps still never gets as far as the count. For the others a delay of 10 uses up
  // 11 updates, and once it is below 0 it no longer holds anything back.
  if (ai_index == kStill || jump_delay-- >= 0) return;
  // Sixteen updates look for the path end, and the 17th leaps.
  ++counter1 < kStandsFor ? turnAtPathEnds() : perform(JUMP_ACTION);
}

void SpringSoldierEnemy::tremble() {
  // Shifts by 0 or 1 pixel from the stored place: 0 at state_time 0, 1 at 3, 0 at 6.
  if (state_time % 3 == 0) xPos = pre_jump_x_pos + state_time / 3 % 2;
}

void SpringSoldierEnemy::leap() {
  playSoundInView("enemy_metal_jump");
  // Takes back the last tremble, which could otherwise shift it by a pixel with each leap.
  xPos = pre_jump_x_pos;
  launch({ai_index == kForward ? kLeap.x : 0, kLeap.y});
  // Light gravity and no loss of sideways speed while in the air; the impact state sets both back.
  gravity_friction = 0.1, x_friction = 1;
}

void SpringSoldierEnemy::updateState() {
  TinEnemy::updateState();
  // Only while it falls, so that the start of a leap is not cut short. With a floor at 100 and a
  // box that ends 13 below yPos, yPos becomes 87.
  if (yVel > 0 && isBelowFloor()) yPos = floor_forced_y - aabbPhysics.bottom(), yVel = 0;
}

void SpringSoldierEnemy::reset() {
  TinEnemy::reset();
  jump_delay = jump_delay_original_value;
}
