/*
 * Gallops along a path, jumps or drops where the ground changes, and skids before it turns round.
 * In the walking state gallop() sets the velocity first, then watchTheGround() picks the action
 * that leads to a brake, a jump or a fall. Both air states come back to walking by way of a
 * landing. initial_friction links the states: a brake puts it back to the first share, while a
 * landing leaves it as it was. A knockout also throws off the rider, as an enemy of its own.
 */
#include "entities/enemies/MountainGoatEnemy.h"

#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/TravelerEnemy.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/TileCode.h"
#include "sprites/enemies/MountainGoatEnemySprite.h"

namespace {
using Look = MountainGoatEnemySprite;
constexpr EnemyBody kBody{.size = {16, 10},
                          .contact = {1, -1, 14, 13},
                          .tiles = {0, 3, 16, 10},
                          .maxYVel = INFINITY,
                          .energyAfterReset = 2,
                          .fliesInFront = false};
constexpr double kGallop = 2.5, kAmble = 0.8, kFirstShare = 0.1;
constexpr int kCreepsFor = 16;
constexpr double kLowJump = -2, kHighJump = -3.5, kRiddenJump = -3;
}  // namespace

MountainGoatEnemy::MountainGoatEnemy(Level& level, double x, double y, int direction, int ai)
    : Enemy(level, x, y, direction, ai) {
  appear(std::make_unique<Look>(HAS_MINION), kBody);
  // With gravity_friction at 0 the steps add their own pull: 0.2 an update at a gallop, 0.1 in the
  // air.
  gravity_friction = 0, initial_friction = kFirstShare;
  speed = ai_index == kAlone || HAS_MINION ? kGallop : kAmble;
  // In the air it moves at full speed, whatever share it had gathered on the ground.
  const auto fly = [this] { xVel = speed * forward(), yVel += 0.1; };
  state(IS_WALKING_STATE, Look::walk)
      .enter([this] {
        if (stateMachine.lastState == IS_BRAKING_STATE) initial_friction = kFirstShare;
        hold(Look::walk, 1 + frame_counter);
        smoke_time = 0, x_friction = 0.8;
      })
      .step([this] { gallop(); })
      .step([this] { watchTheGround(); })
      .on(BRAKE_ACTION, IS_BRAKING_STATE)
      .on(JUMP_ACTION, IS_JUMPING_STATE);
  state(IS_BRAKING_STATE, Look::brake)
      .enter([this] { x_friction = 0.92; })
      .step([this] { brake(); })
      .then(IS_WALKING_STATE);
  state(IS_JUMPING_STATE, Look::jump)
      .enter([this] {
        playSoundInView("enemy_jump");
        // Upwards is negative. An empty tile here takes the low jump; otherwise the goat jumps at
        // -3 with a rider and -3.5 without.
        yVel = getTileAhead(-1, false) == 0 ? kLowJump : HAS_MINION ? kRiddenJump : kHighJump;
        x_friction = 0.7;
      })
      .step(fly)
      .when([this] { return yVel > 0; }, FALL_ACTION, IS_FALLING_STATE);
  state(IS_FALLING_STATE, Look::fall).step(fly).lands(IS_WALKING_STATE);
  knockOutState(Look::hurt).enter([this] {
    if (HAS_MINION) throwOffRider();
  });
  start(IS_WALKING_STATE);
}

// Its legs are fastest while it hardly moves.
void MountainGoatEnemy::gallop() {
  xVel = speed * initial_friction * forward(), yVel += 0.2;
  // From 0.1 the share grows by a fifth an update and reaches 1 after 13 of them, so a gallop of
  // 2.5 begins at 0.25.
  if (state_time > kCreepsFor) initial_friction = std::min(1.0, initial_friction * 1.2);
  frame_counter = std::fmod(frame_counter + 0.2 + (1 - initial_friction) * 0.05, 3);
  hold(Look::walk, 1 + frame_counter);
  if (smoke_time++ <= 6) return;
  // A start below zero varies the gap: the next puff comes 8 to 11 updates later.
  smoke_time = -Chance::between(0, 3);
  kickUpSmoke();
}

void MountainGoatEnemy::watchTheGround() {
  constexpr int kBelly = 9, kRow = Utils::TILE_HEIGHT;
  // The checks below still run after this.
  if (isAtPathEnd()) perform(BRAKE_ACTION);
  const bool meetsStep =
      getTileBeside(kBelly) == TileCode::solid && getTileAt({8, kBelly}) == TileCode::empty;
  // No step in the way and ground beside the feet: nothing to do. What passes is either a step up
  // or a gap.
  if (!meetsStep && getTileBeside(kBelly + kRow) != 0) return;
  if (getTileBeside(kBelly + 2 * kRow) == 0)
    stateMachine.setState(IS_FALLING_STATE);  // also out of a brake
  else
    perform(JUMP_ACTION);
}

void MountainGoatEnemy::brake() {
  playSoundInView("enemy_brake");
  if (smoke_time++ > 3) smoke_time = 0, kickUpSmoke();
  if (std::abs(xVel) >= 0.5) return;
  // It turns before END_ACTION, so that the walk starts off facing back along the path.
  changeDirection();
  perform(END_ACTION);
}

void MountainGoatEnemy::wallCollision(int) {
  // Outside a brake the speed is kept, because a step is something to jump, not a place to stop.
  if (is(IS_BRAKING_STATE)) xVel = 0;
}

void MountainGoatEnemy::throwOffRider() {
  auto& rider = level.make<TravelerEnemy>(xPos, yPos - 24, DIRECTION, TravelerEnemy::kWalker);
  rider.updateScreenPosition(*level.camera);
  level.enemiesManager->enemies.push_back(rider);
  // The rider takes the same hit source as the goat.
  rider.hit(hit_source_x, hit_source_y);
}
