/*
 * Moves the soldier by setting its vertical speed on each walking update until it reaches the end
 * it is heading for, where a turn reverses it. Positions are integrated without collision
 * detection, so only the path bounds its climb.
 */
#include "entities/enemies/WallSoldierEnemy.h"

#include "sprites/enemies/SoldierEnemySprites.h"

namespace {
using Look = WallSoldierEnemySprite;
constexpr double kPace = 0.5;
}  // namespace

WallSoldierEnemy::WallSoldierEnemy(Level& level, double x, double y, int direction, int goesUp)
    : TinEnemy(level, direction == LEFT ? x + 1 : x - 1, y, direction), IS_GOING_UP(goesUp > 0) {
  appear(std::make_unique<Look>(),
         {.contact = {direction == LEFT ? -1.0 : -7.0, -6, 8, 12}, .tiles = {1, 0, 0, 0}});
  state(IS_STANDING_STATE, Look::stand).stops().on(WALK_ACTION, IS_WALKING_STATE);
  state(IS_WALKING_STATE, Look::walk)
      .stops()
      .step([this] { climb(); })
      .on(STOP_ACTION, IS_STANDING_STATE)
      .on(TURN_ACTION, IS_TURNING_STATE);
  // The way flips only once the turn has played out, so the next climb already heads for the other
  // end.
  state(IS_TURNING_STATE, Look::turn)
      .stops()
      .playsOut([this] { IS_GOING_UP = !IS_GOING_UP; })
      .then(IS_WALKING_STATE);
  knockOutState(Look::hurt);
  start(path_start_y != 0 ? IS_WALKING_STATE : IS_STANDING_STATE);
}

void WallSoldierEnemy::climb() {
  yVel = IS_GOING_UP ? -kPace : kPace;
  // Only the end ahead is tested, so it doesn't turn again while leaving the one behind. A
  // path_start_y of 0 means no path.
  if (path_start_y != 0 && (IS_GOING_UP ? yPos <= path_start_y : yPos >= path_end_y)) perform(TURN_ACTION);
}

// It flies the way it faces, wherever the blow came from.
void WallSoldierEnemy::setHitVariables() {
  // The base sets the knock-back first. The facing must be restored before forward() is used to
  // give the push its sign.
  TinEnemy::setHitVariables();
  DIRECTION = ORIGINAL_DIRECTION;
  t_hurt_diff.x = std::abs(t_hurt_diff.x) * forward();
}
