/*
 * Adds life out of the water to a swimmer: the fish lies for a while, flops, lands and lies again.
 * flop() takes its height from a counter that the caller seeds, so neighbouring fish can start at
 * different points of the rhythm. A derived constructor calls startWhereItIs() last, once its own
 * states are described.
 */
#include "entities/enemies/FishEnemy.h"

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/FishEnemySprites.h"

namespace {
using Look = FishEnemySprite;
constexpr double kSwimmingHeight = 10, kStrandedHeight = 13;  // of what touches the tiles
constexpr int kLiesFor = 17;
}  // namespace

FishEnemy::FishEnemy(Level& level, double x, double y, int direction, int jumpCounter, int ai,
                     std::unique_ptr<FishEnemySprite> look)
    : SwimmerEnemy(level, x, y, direction, ai, std::move(look)), jump_counter(jumpCounter) {
  // The && matters: time spent lying counts only in steps where canFlop() agrees, and each landing
  // starts the count again.
  state(IS_STUCK_STATE, Look::stuck)
      .enter([this] { lying_time = 0, gravity_friction = 0.4; })
      .when([this] { return canFlop() && ++lying_time >= kLiesFor; }, JUMP_ACTION, IS_STUCK_JUMPING_STATE);
  state(IS_STUCK_JUMPING_STATE).enter([this] { flop(); }).lands(IS_STUCK_STATE);
  knockOutState(Look::hurt);
}

// Smaller y is higher, so a fish above a positive sea level starts stranded; a level of 0 or less
// means it swims.
void FishEnemy::startWhereItIs() {
  start(Utils::SEA_LEVEL > 0 && yPos < Utils::SEA_LEVEL ? IS_STUCK_STATE : IS_WALKING_STATE, NO_STATE);
}

// The height is chosen before the counter moves on: 0 and 1 give small flops, 2 gives the big one
// and wraps back to 0.
void FishEnemy::flop() {
  if (isBigFlopDue()) {
    level.particlesManager->createDewDroplets(xPos + 8, yPos + 10);
    yVel = -2.75, gravity_friction = 0.2;
  } else {
    yVel = -Chance::between(1, 2), gravity_friction = 0.4;
  }
  if (++jump_counter > 2) jump_counter = 0;
  if (Chance::of(0.5)) changeDirection();
}

void FishEnemy::integratePositionAndCollisionDetection() {
  // Set before the base call, so that this update's collision already uses the height that fits
  // the state.
  aabbPhysics.height = isStranded() ? kStrandedHeight : kSwimmingHeight;
  SwimmerEnemy::integratePositionAndCollisionDetection();
}

SeaFishEnemy::SeaFishEnemy(Level& level, double x, double y, int direction, int jumpCounter)
    : FishEnemy(level, x, y, direction, jumpCounter, 0, std::make_unique<SeaFishEnemySprite>()) {
  MAX_Y_VEL = INFINITY;
  // Added to what the swimmer does on entry; it scales the speed that is set by then.
  state(IS_WALKING_STATE).enter([this] { xVel *= 0.8; });
  startWhereItIs();
}
