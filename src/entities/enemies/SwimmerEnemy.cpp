/*
 * Moves a swimmer by small pushes while its state is walking, and turns it at the path ends. The
 * integration step first sets the speed of the fin strokes from the motion so far, then moves the
 * body, adds the bobbing and checks the tiles last, so that the check sees the final position.
 */
#include "entities/enemies/SwimmerEnemy.h"

#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "sprites/enemies/FishEnemySprites.h"

namespace {
using Look = SwimmerEnemySprite;
constexpr double kPush = 0.03;
}  // namespace

SwimmerEnemy::SwimmerEnemy(Level& level, double x, double y, int direction, int ai,
                           std::unique_ptr<SwimmerEnemySprite> look, int screenInset, bool fliesInFront)
    : Enemy(level, x, y, direction, ai) {
  appear(std::move(look), {.size = {16, 10},
                           .contact = {0, -3, 16, 14},
                           .tiles = {0, -3, 16, 10},
                           .maxXVel = 1,
                           .screenInset = screenInset,
                           .fliesInFront = fliesInFront});
  state(IS_WALKING_STATE, Look::swim)
      .enter([this] { x_friction = 1; })
      .step([this] { swim(); })
      .on(TURN_ACTION, IS_TURNING_STATE);
  state(IS_TURNING_STATE, Look::turn).turnsAbout().then(IS_WALKING_STATE);
}

// Without a path it makes for the left edge of the room.
void SwimmerEnemy::swim() {
  // After a turn the old speed has to be worked off first: from 1, at 0.03 an update, it drifts
  // backwards for about 34 updates.
  xVel += kPush * forward();
  if (reachesPathEnd()) perform(TURN_ACTION);
}

// Faster while it is carried backwards.
void SwimmerEnemy::beatFins() { speed_multiplier += xVel * forward() >= 0 ? 0.01 : -0.02; }

void SwimmerEnemy::integratePositionAndCollisionDetection() {
  beatFins();
  // Bounded here and not in beatFins(), so that an override is held to the range too. The initial
  // 1 drops to 0.5 on the first update.
  speed_multiplier = std::clamp(speed_multiplier, 0.25, 0.5);
  if (sprite->gfxHandle().frame == Look::swim)
    for (int frame = 0; const double seconds : Look::kStrokes)
      shownClip().setFrameDuration(frame++, seconds * speed_multiplier);

  applyGravity();
  integratePosition();
  if (is(IS_WALKING_STATE, IS_TURNING_STATE)) bob(1.5, 0.1);
  level.levelPhysics->collisionDetectionMap(*this);
}
