// What the player wants: the presses, and the direction that is held.
#include "SoundSystem.h"
#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/collisions/CannonHeroCollision.h"
#include "levels/collisions/vehicles/VehicleCollision.h"
#include "platform/Runtime.h"

void Hero::pressed(int direction) {
  if (isInsideVehicle()) {
    noticeDoubleTap(lastVehiclePress[direction]);
    if (direction == LEFT)
      vehicleCollision->leftInputStart();
    else
      vehicleCollision->rightInputStart();
    remember(lastVehiclePress, direction);
    return;
  }
  if (is(IS_CANNON_INSIDE_STATE)) cannonCollision->heroInput();
  if (IS_IN_WATER) return stroke(direction);
  if (DIRECTION != direction) stateMachine.performAction(OPPOSITE_KEY_ACTION);
  noticeDoubleTap(lastPush[direction]);
}

// A second press soon after the direction was let go.
void Hero::noticeDoubleTap(int last) {
  const int gap = Runtime::milliseconds() - last;
  if (last >= 0 && gap >= Utils::DOUBLE_TAP_MIN && gap <= Utils::DOUBLE_TAP_MAX * Utils::DOUBLE_TAP_RATIO)
    same_key_counter = 30;
}

void Hero::remember(std::array<int, 2>& times, int direction) {
  times[direction] = Runtime::milliseconds();
  times[!direction] = -1;
}

void Hero::stroke(int direction) {
  const bool stillStrokes = is(IS_JUMPING_WATER_STATE) && !shownClip().isComplete();
  if (timeInsideWater < 5 || is(IS_STUN_WATER_STATE) || stillStrokes) return;
  DIRECTION = direction;
  stateMachine.performAction(INPUT_ACTION);
  xVel = traits.strokeSpeed * forward();
  yVel = -traits.strokeSpeed;
  SoundSystem::PlaySound("water");
}

// The player holds a direction, or a jump keeps its own. In water only presses count.
void Hero::steer() {
  const auto goes = [&](int direction, bool isHeld) {
    return !IS_IN_WATER && (LOCK_SPEED == -1 ? isHeld : LOCK_SPEED == direction);
  };
  if (goes(LEFT, level.leftPressed))
    push(LEFT);
  else if (goes(RIGHT, level.rightPressed))
    push(RIGHT);
  else
    coast();
}

void Hero::push(int direction) {
  if (DIRECTION == direction) {
    if (is(IS_CLIMBING_STATE)) {
      yVel -= 0.1;
    } else if (is(IS_SLIDING_STATE)) {
      if (slide_counter >= 50) stateMachine.performAction(INCREASE_VEL_ACTION);
    } else if (!is(IS_BRAKING_STATE, IS_HEAD_POUND_STATE, IS_STUN_STATE)) {
      accelerate();
    }
    if (IS_IN_MUD) wade();
    removeGroundFriction();
  } else if (is(IS_CLIMBING_STATE)) {
    stateMachine.performAction(OPPOSITE_KEY_ACTION);
  } else if (IS_IN_AIR) {
    changeDirection();
    if (is(IS_ROPE_SLIDING_STATE) && slide_counter >= 6) stateMachine.performAction(INCREASE_VEL_ACTION);
  } else {
    stateMachine.performAction(OPPOSITE_VEL_ACTION);
    ground_friction_tick = 0;
  }
  remember(lastPush, direction);
}

void Hero::accelerate() {
  stateMachine.performAction(INCREASE_VEL_ACTION);
  if (is(IS_JUMPING_STATE, IS_FALLING_RUNNING_STATE, IS_WALL_JUMPING_STATE, IS_FALLING_STATE)) {
    ground_friction = 1;
    const bool holdsAgainst = DIRECTION == LEFT ? level.rightPressed : level.leftPressed;
    if (holdsAgainst) speed *= 0.9;
  }
  xVel += forward() * speed * ground_friction;
}

// Mud carries who walks in it up to its surface.
void Hero::wade() {
  if (yPos + HEIGHT > Utils::MUD_LEVEL) {
    if (is(IS_WALKING_STATE)) yVel -= 0.05;
  } else if (!is(IS_CLIMBING_STATE, IS_HOPPING_STATE)) {  // those leave it
    yPos = Utils::MUD_LEVEL - HEIGHT;
  }
}

void Hero::coast() {
  const double pace = std::abs(xVel);
  if (is(IS_RUNNING_STATE) ? pace < 1 : slips() || (pace < 0.1 && walking_counter > 12))
    stateMachine.performAction(ZERO_X_VEL_ACTION);
  addGroundFriction();
}
