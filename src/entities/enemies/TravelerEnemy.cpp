// How a traveler gets about. TravelerPastimes.cpp has what else it does.
#include "entities/enemies/TravelerEnemy.h"

#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/TileCode.h"
#include "levels/cameras/ScreenCamera.h"
#include "sprites/enemies/TravelerEnemySprite.h"

namespace {
using Look = TravelerEnemySprite;
constexpr EnemyBody kBody{.contact = {2, 0, 12, 11}, .tiles = {1, 0, 14, 13}, .maxXVel = 2, .screenInset = 0};
constexpr double kPace = 0.8, kSlide = 1.75;
constexpr Point kHop{1.5, -1};
constexpr int kCrouchesFor = 17;
}  // namespace

// The walking states come first because they are common to each ai; the chosen pastime is added to
// them afterwards.
TravelerEnemy::TravelerEnemy(Level& level, double x, double y, int direction, int ai, int wakeDistance)
    : LeaperEnemy(level, x, y, direction) {
  appear(std::make_unique<Look>(), kBody);
  // Must be set before post() is asked below, since that chooses by it.
  ai_index = ai;
  walkerStates();
  knockOutState(Look::hurt);
  if (ai == kSleeper) sleeperStates(wakeDistance);
  if (ai == kFisher) fisherStates();
  if (ai == kSkater) skaterStates();
  if (ai == kThrower) throwerStates();
  // The thrower starts out walking, though its post is to stand: it goes to its path end and stops
  // there.
  start(ai == kThrower ? IS_WALKING_STATE : post(), NO_STATE);
}

State TravelerEnemy::post() const {
  switch (ai_index) {
    case kWalker: return IS_WALKING_STATE;
    case kFisher: return IS_FISHING_STATE;
    case kSkater: return IS_ICE_WALKING_STATE;
    // The sleeper and the thrower both come here.
    default: return IS_STANDING_STATE;
  }
}

void TravelerEnemy::walkerStates() {
  state(IS_STANDING_STATE)
      .halts()
      .enter([this] { play(HAS_SNOW ? Look::snowStand : Look::stand); })
      .on(WALK_ACTION, IS_WALKING_STATE)
      .on(TURN_ACTION, IS_TURNING_STATE);
  state(IS_TURNING_STATE)
      .halts()
      .enter([this] { play(HAS_SNOW ? Look::snowTurn : Look::turn); })
      .turnsAbout()
      .then(IS_WALKING_STATE);
  state(IS_WALKING_STATE)
      .halts()
      .enter([this] {
        // The clip is held because stride() moves its frames by hand.
        hold(HAS_SNOW ? Look::snowWalk : Look::walk), stride(0);
        gravity_friction = 1, x_friction = 0.8;
      })
      .step([this] { walk(); })
      .on(STOP_ACTION, IS_STANDING_STATE)
      .on(TURN_ACTION, IS_TURNING_STATE)
      .on(SLIDE_ACTION, IS_SLIDING_STATE)
      .on(JUMP_ACTION, IS_READY_TO_JUMP_STATE);
  state(IS_SLIDING_STATE)
      .enter([this] { hold(Look::jump, 2), x_friction = 0.95, puff_time = 0; })
      .step([this] { slide(); })
      .then(IS_WALKING_STATE);
  state(IS_READY_TO_JUMP_STATE, Look::jump).holds().halts().lasts(kCrouchesFor).then(IS_JUMPING_STATE);
  leapStates(Look::jump, Look::stand, IS_WALKING_STATE);
  // Adds the sound, the pose and the launch to the jumping state that leapStates() has set up.
  state(IS_JUMPING_STATE).enter([this] {
    playSoundNearView("enemy_jump");
    hold(Look::jump, 2), launch(kHop);
  });
}

// Only the thrower keeps to a path. In the air it drops straight down, kicking.
void TravelerEnemy::walk() {
  // Vertical speed stands for being in the air; below 0.25 it counts as walking.
  const bool falls = std::abs(yVel) >= 0.25;
  xVel = falls ? 0 : kPace * forward();
  stride(falls ? 0.4 : 0.2);
  if (ai_index == kThrower && isAtPathEnd()) perform(STOP_ACTION);
  // A tile of 0 ahead is a gap, which it hops over or into from a crouch.
  if (getTileAhead(1) == 0) perform(JUMP_ACTION);
  if (isFacingDownSlope()) perform(SLIDE_ACTION);
}

bool TravelerEnemy::isFacingDownSlope() const {
  const int tile = getTileAhead(1);
  // A slope that rises to the right leads down for one who faces left, so the test depends on the
  // direction.
  return DIRECTION == LEFT ? TileCode::isRising(tile) : TileCode::isFalling(tile);
}

void TravelerEnemy::slide() {
  if (std::abs(xVel) > 0.5) playSoundInView("enemy_brake");
  // On the slope the speed is set anew on each update. Past it friction alone works, and from 1.75
  // at 0.95 an update it takes about 56 updates to fall below 0.1 and walk again.
  if (isFacingDownSlope())
    xVel = kSlide * forward();
  else if (std::abs(xVel) < 0.1)
    perform(END_ACTION);
  // The question itself counts the update, so it must be asked exactly once in each.
  if (isTimeForPuff()) kickUpSmoke();
}

// Every 4 to 8 updates.
bool TravelerEnemy::isTimeForPuff() {
  if (puff_time++ <= 2) return false;
  // From 0 the counts 0, 1 and 2 say no and 3 says yes, which makes 4 updates; a draw of 4 starts
  // at -4 and makes 8.
  puff_time = -Chance::oneOf({0, 1, 2, 3, 4});
  return true;
}

void TravelerEnemy::updateScreenPosition(const ScreenCamera& camera) {
  Enemy::updateScreenPosition(camera);
  // The line hangs from a fixed offset to the body, which does not depend on the direction.
  const Point tipOfRod = camera.place(xPos + 21, yPos + 14);
  fishString.moveTo(tipOfRod.x, tipOfRod.y);
}

void TravelerEnemy::reset() {
  Enemy::reset();
  // After the base reset, so that the post has the last word. The thrower thus stands after a
  // reset, where at its creation it walked.
  stateMachine.setState(post());
}
