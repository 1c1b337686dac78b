#include "entities/enemies/FishEnemy.h"

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "sprites/enemies/FishEnemySprites.h"

namespace {
using Look = FishEnemySprite;
constexpr EnemyBody kBody{
    .size = {16, 10}, .contact = {0, -3, 16, 14}, .tiles = {0, -3, 16, 10}, .maxXVel = 1};
constexpr double kStrandedHeight = 13;  // of what touches the tiles
constexpr double kPush = 0.03;
constexpr int kLiesFor = 17;
}  // namespace

FishEnemy::FishEnemy(Level& level, double x, double y, int direction, int jumpCounter, int ai,
                     std::unique_ptr<FishEnemySprite> look)
    : Enemy(level, x, y, direction, ai), jump_counter(jumpCounter) {
  appear(std::move(look), kBody);
  state(IS_WALKING_STATE, Look::swim)
      .enter([this] { x_friction = 1; })
      .step([this] { swim(); })
      .on(TURN_ACTION, IS_TURNING_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_WALKING_STATE);
  state(IS_STUCK_STATE, Look::stuck)
      .enter([this] { counter1 = 0, gravity_friction = 0.4; })
      .step([this] {
        if (canFlop() && ++counter1 >= kLiesFor) perform(JUMP_ACTION);
      })
      .on(JUMP_ACTION, IS_STUCK_JUMPING_STATE);
  state(IS_STUCK_JUMPING_STATE).enter([this] { flop(); }).lands(IS_STUCK_STATE);
  knockOutState(Look::hurt);
}

void FishEnemy::startWhereItIs() {
  start(Utils::SEA_LEVEL > 0 && yPos < Utils::SEA_LEVEL ? IS_STUCK_STATE : IS_WALKING_STATE, NO_STATE);
}

// Without a path it makes for the left edge of the room.
void FishEnemy::swim() {
  xVel += kPush * forward();
  if (DIRECTION == LEFT ? xPos <= path_start_x : xPos + WIDTH >= path_end_x) perform(TURN_ACTION);
}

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

// Faster while it is carried backwards.
void FishEnemy::beatFins() { speed_multiplier += xVel * forward() >= 0 ? 0.01 : -0.02; }

void FishEnemy::integratePositionAndCollisionDetection() {
  beatFins();
  speed_multiplier = std::clamp(speed_multiplier, 0.25, 0.5);
  if (sprite->gfxHandle().frame == Look::swim)
    for (int frame = 0; const double seconds : Look::kStrokes)
      shownClip().setFrameDuration(frame++, seconds * speed_multiplier);

  aabbPhysics.height = isStranded() ? kStrandedHeight : kBody.tiles.height;
  applyGravity();
  integratePosition();
  if (is(IS_WALKING_STATE, IS_TURNING_STATE)) bob(1.5, 0.1);
  level.levelPhysics->collisionDetectionMap(*this);
}

SeaFishEnemy::SeaFishEnemy(Level& level, double x, double y, int direction, int jumpCounter)
    : FishEnemy(level, x, y, direction, jumpCounter, 0, std::make_unique<SeaFishEnemySprite>()) {
  MAX_Y_VEL = INFINITY;
  state(IS_WALKING_STATE).enter([this] { xVel *= 0.8; });
  startWhereItIs();
}
