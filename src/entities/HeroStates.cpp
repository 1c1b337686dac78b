// What the hero does: its states, what leads from one to another, and their animations.
#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "game_utils/LevelTimer.h"
#include "interfaces/Hud.h"
#include "interfaces/SoundHud.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/collisions/CannonHeroCollision.h"

// Which state follows which.
static constexpr std::initializer_list<Rule> kRules = {
    {IS_LEVEL_START_STATE, END_ACTION, IS_STANDING_STATE},

    {IS_STANDING_STATE, INCREASE_VEL_ACTION, IS_WALKING_STATE},
    {IS_STANDING_STATE, SAME_KEY_ACTION, IS_RUNNING_STATE},
    {IS_STANDING_STATE, OPPOSITE_VEL_ACTION, IS_TURNING_STATE},
    {IS_STANDING_STATE, NO_GROUND_ACTION, IS_FALLING_STATE},
    {IS_STANDING_STATE, LEVEL_COMPLETE_ACTION, IS_LEVEL_COMPLETE_STATE},
    {IS_TURNING_STATE, END_ACTION, IS_STANDING_STATE},
    {IS_TURNING_STATE, LEVEL_COMPLETE_ACTION, IS_LEVEL_COMPLETE_STATE},

    {IS_WALKING_STATE, ZERO_X_VEL_ACTION, IS_STANDING_STATE},
    {IS_WALKING_STATE, SAME_KEY_ACTION, IS_RUNNING_STATE},
    {IS_WALKING_STATE, OPPOSITE_VEL_ACTION, IS_TURNING_WALKING_STATE},
    {IS_WALKING_STATE, CLIMB_ACTION, IS_CLIMBING_STATE},
    {IS_WALKING_STATE, NO_GROUND_ACTION, IS_FALLING_STATE},
    {IS_WALKING_STATE, LEVEL_COMPLETE_ACTION, IS_LEVEL_COMPLETE_STATE},
    {IS_TURNING_WALKING_STATE, END_ACTION, IS_WALKING_STATE},
    {IS_TURNING_WALKING_STATE, LEVEL_COMPLETE_ACTION, IS_LEVEL_COMPLETE_STATE},

    {IS_RUNNING_STATE, ZERO_X_VEL_ACTION, IS_WALKING_STATE},
    {IS_RUNNING_STATE, OPPOSITE_VEL_ACTION, IS_BRAKING_STATE},
    {IS_RUNNING_STATE, CLIMB_ACTION, IS_CLIMBING_STATE},
    {IS_RUNNING_STATE, WALL_COLLISION_ACTION, IS_HEAD_POUND_STATE},
    {IS_RUNNING_STATE, JUMP_ACTION, IS_JUMPING_STATE},
    {IS_RUNNING_STATE, NO_GROUND_ACTION, IS_FALLING_STATE},
    {IS_RUNNING_STATE, LEVEL_COMPLETE_ACTION, IS_LEVEL_COMPLETE_STATE},
    {IS_BRAKING_STATE, END_ACTION, IS_STANDING_STATE},
    {IS_BRAKING_STATE, KEY_RELEASE_ACTION, IS_WALKING_STATE},
    {IS_BRAKING_STATE, NO_GROUND_ACTION, IS_FALLING_STATE},
    {IS_BRAKING_STATE, LEVEL_COMPLETE_ACTION, IS_LEVEL_COMPLETE_STATE},
    {IS_HEAD_POUND_STATE, GROUND_COLLISION_ACTION, IS_STANDING_STATE},

    {IS_JUMPING_STATE, POSITIVE_Y_VEL_ACTION, IS_FALLING_RUNNING_STATE},
    {IS_JUMPING_STATE, CLIMB_ACTION, IS_CLIMBING_STATE},
    {IS_JUMPING_STATE, ROPE_COLLISION_ACTION, IS_ROPE_CLIMBING_STATE},
    {IS_FALLING_RUNNING_STATE, ZERO_X_VEL_ACTION, IS_FALLING_STATE},
    {IS_FALLING_RUNNING_STATE, GROUND_COLLISION_ACTION, IS_RUNNING_STATE},
    {IS_FALLING_RUNNING_STATE, CLIMB_ACTION, IS_CLIMBING_STATE},
    {IS_FALLING_RUNNING_STATE, BOUNCE_ACTION, IS_BOUNCING_STATE},
    {IS_FALLING_RUNNING_STATE, ROPE_COLLISION_ACTION, IS_ROPE_CLIMBING_STATE},
    {IS_FALLING_STATE, GROUND_COLLISION_ACTION, IS_STANDING_STATE},
    {IS_FALLING_STATE, CLIMB_ACTION, IS_CLIMBING_STATE},
    {IS_FALLING_STATE, BOUNCE_ACTION, IS_BOUNCING_STATE},
    {IS_FALLING_STATE, ROPE_COLLISION_ACTION, IS_ROPE_CLIMBING_STATE},
    {IS_BOUNCING_STATE, POSITIVE_Y_VEL_ACTION, IS_FALLING_STATE},

    {IS_CLIMBING_STATE, HOP_ACTION, IS_HOPPING_STATE},
    {IS_CLIMBING_STATE, END_ACTION, IS_DRIFTING_STATE},
    {IS_CLIMBING_STATE, CEIL_COLLISION_ACTION, IS_DRIFTING_STATE},
    {IS_CLIMBING_STATE, KEY_RELEASE_ACTION, IS_SLIDING_STATE},
    {IS_CLIMBING_STATE, OPPOSITE_KEY_ACTION, IS_WALL_JUMPING_STATE},
    {IS_DRIFTING_STATE, POSITIVE_Y_VEL_ACTION, IS_SLIDING_STATE},
    {IS_DRIFTING_STATE, KEY_RELEASE_ACTION, IS_SLIDING_STATE},
    {IS_DRIFTING_STATE, OPPOSITE_KEY_ACTION, IS_WALL_JUMPING_STATE},
    {IS_SLIDING_STATE, INCREASE_VEL_ACTION, IS_CLIMBING_STATE},
    {IS_SLIDING_STATE, GROUND_COLLISION_ACTION, IS_STANDING_STATE},
    {IS_SLIDING_STATE, NO_WALL_ACTION, IS_FALLING_STATE},
    {IS_SLIDING_STATE, OPPOSITE_KEY_ACTION, IS_WALL_JUMPING_STATE},
    {IS_HOPPING_STATE, POSITIVE_Y_VEL_ACTION, IS_FALLING_STATE},
    {IS_HOPPING_STATE, ROPE_COLLISION_ACTION, IS_ROPE_CLIMBING_STATE},
    {IS_WALL_JUMPING_STATE, POSITIVE_Y_VEL_ACTION, IS_FALLING_STATE},
    {IS_WALL_JUMPING_STATE, CLIMB_ACTION, IS_CLIMBING_STATE},
    {IS_WALL_JUMPING_STATE, ROPE_COLLISION_ACTION, IS_ROPE_CLIMBING_STATE},

    {IS_ROPE_CLIMBING_STATE, KEY_RELEASE_ACTION, IS_ROPE_SLIDING_STATE},
    {IS_ROPE_CLIMBING_STATE, OPPOSITE_VEL_ACTION, IS_ROPE_TURNING_STATE},
    {IS_ROPE_CLIMBING_STATE, SAME_KEY_ACTION, IS_HOPPING_STATE},
    {IS_ROPE_SLIDING_STATE, INCREASE_VEL_ACTION, IS_ROPE_CLIMBING_STATE},
    {IS_ROPE_SLIDING_STATE, OPPOSITE_VEL_ACTION, IS_ROPE_TURNING_STATE},
    {IS_ROPE_SLIDING_STATE, SAME_KEY_ACTION, IS_HOPPING_STATE},
    {IS_ROPE_SLIDING_STATE, END_ACTION, IS_FALLING_STATE},
    {IS_ROPE_TURNING_STATE, END_ACTION, IS_ROPE_CLIMBING_STATE},

    {IS_FLOATING_STATE, INPUT_ACTION, IS_JUMPING_WATER_STATE},
    {IS_FLOATING_STATE, GROUND_COLLISION_ACTION, IS_STANDING_WATER_STATE},
    {IS_STANDING_WATER_STATE, INPUT_ACTION, IS_JUMPING_WATER_STATE},
    {IS_STANDING_WATER_STATE, NO_GROUND_ACTION, IS_FLOATING_STATE},
    {IS_STANDING_WATER_STATE, LEVEL_COMPLETE_ACTION, IS_LEVEL_COMPLETE_STATE},
    {IS_JUMPING_WATER_STATE, INPUT_ACTION, IS_JUMPING_WATER_STATE},
    {IS_JUMPING_WATER_STATE, POSITIVE_Y_VEL_ACTION, IS_FLOATING_STATE},

    {IS_STUN_STATE, GROUND_COLLISION_ACTION, IS_STANDING_STATE},
    {IS_STUN_WATER_STATE, END_ACTION, IS_FLOATING_STATE}};

// What the hero does when it enters a state, and then in each frame.
struct Hero::StateActions {
  State state;
  void (Hero::*enter)();
  void (Hero::*update)() = nullptr;
};
const Hero::StateActions Hero::kStates[] = {
    {IS_LEVEL_START_STATE, &Hero::levelStartAnimation, &Hero::finishGreeting},
    {IS_STANDING_STATE, &Hero::standingAnimation, &Hero::idle},
    {IS_TURNING_STATE, &Hero::turningAnimation, &Hero::turn},
    {IS_WALKING_STATE, &Hero::walkingAnimation, &Hero::walk},
    {IS_TURNING_WALKING_STATE, &Hero::turningAnimation, &Hero::turn},
    {IS_RUNNING_STATE, &Hero::runningAnimation, &Hero::run},
    {IS_BRAKING_STATE, &Hero::brakingAnimation, &Hero::brake},
    {IS_HEAD_POUND_STATE, &Hero::headPoundAnimation},
    {IS_JUMPING_STATE, &Hero::jumpingAnimation, &Hero::rise},
    {IS_FALLING_RUNNING_STATE, &Hero::fallingRunningAnimation, &Hero::fallRunning},
    {IS_FALLING_STATE, &Hero::fallingAnimation},
    {IS_BOUNCING_STATE, &Hero::bouncingAnimation, &Hero::rise},
    {IS_CLIMBING_STATE, &Hero::climbingAnimation, &Hero::climb},
    {IS_DRIFTING_STATE, &Hero::driftingAnimation, &Hero::drift},
    {IS_SLIDING_STATE, &Hero::slidingAnimation, &Hero::slide},
    {IS_HOPPING_STATE, &Hero::hoppingAnimation, &Hero::rise},
    {IS_WALL_JUMPING_STATE, &Hero::wallJumpingAnimation, &Hero::rise},
    {IS_ROPE_CLIMBING_STATE, &Hero::ropeClimbingAnimation, &Hero::climbRope},
    {IS_ROPE_SLIDING_STATE, &Hero::ropeSlidingAnimation, &Hero::slideDownRope},
    {IS_ROPE_TURNING_STATE, &Hero::ropeTurningAnimation, &Hero::finishTurn},
    {IS_FLOATING_STATE, &Hero::floatingAnimation},
    {IS_STANDING_WATER_STATE, &Hero::standingWaterAnimation, &Hero::idle},
    {IS_JUMPING_WATER_STATE, &Hero::jumpingWaterAnimation, &Hero::rise},
    {IS_STUN_STATE, &Hero::stunAnimation, &Hero::recoverInAir},
    {IS_STUN_WATER_STATE, &Hero::stunAnimation, &Hero::recoverInWater},
    {IS_GAME_OVER_STATE, &Hero::gameOverAnimation},
    {IS_INSIDE_VEHICLE_STATE, nullptr, &Hero::idle},
    {IS_CANNON_INSIDE_STATE, &Hero::cannonInsideAnimation, &Hero::settleInCannon},
    {IS_CANNON_SHOOT_STATE, &Hero::cannonShootAnimation, &Hero::flyFromCannon},
    {IS_LEVEL_COMPLETE_STATE, &Hero::levelCompleteAnimation, &Hero::celebrate},
};

void Hero::declareStates() {
  stateMachine = {kRules, {}};
  for (const StateActions& actions : kStates)
    if (actions.enter) stateMachine.setFunctionToState(actions.state, [&] { (this->*actions.enter)(); });
}

void Hero::updateState() {
  const auto actions = std::ranges::find(kStates, stateMachine.currentState, &StateActions::state);
  if (actions != std::end(kStates) && actions->update) (this->*actions->update)();
}

// Standing.

void Hero::levelStartAnimation() {
  play(CatClip::levelStart, kUpright);
  level.blockInput();
  if (!level.hud->IS_DARK_FADE_ON || traits.greetsInTheDark) SoundSystem::PlaySound(traits.greeting);
}

void Hero::finishGreeting() {
  if (shownClip().isComplete()) stateMachine.performAction(END_ACTION);
}

void Hero::standingAnimation() {
  play(CatClip::stand, kUpright);
  lastRope = nullptr;
  leaveCannon();
  x_friction = 0.7;
  gravity_friction = 1;
  LOCK_SPEED = -1;
  MAX_X_VEL = traits.walkSpeed;
  speed = 0.1;
  counter1 = 0;
}

// Stirs every few seconds.
void Hero::idle() {
  if (!shownClip().isComplete()) return;
  shownClip().setFrameDuration(0, 2 + Chance::below(4));
  shownClip().gotoAndPlay(1);
}

void Hero::turningAnimation() {
  play(CatClip::turn, kUpright);
  gravity_friction = 1;
}

void Hero::turn() {
  xVel *= 0.9;
  const int tapped = same_key_counter;
  finishTurn();
  same_key_counter = tapped;  // after a double tap the cat runs as soon as it has turned
}

void Hero::finishTurn() {
  if (!shownClip().isComplete()) return;
  changeDirection();
  stateMachine.performAction(END_ACTION);
}

// Walking and running.

void Hero::walkingAnimation() {
  play(CatClip::walk, kUpright);
  x_friction = 0.9;
  gravity_friction = 1;
  MAX_X_VEL = traits.walkSpeed;
  speed = 0.1;
  same_key_counter = walking_counter = 0;
  counter1 = counter2 = 0;
  frame_counter = frame_speed = 0;
}

void Hero::walk() {
  if (std::abs(xVel) > (IS_ON_ICE ? 0.05 : 0.25)) {
    ++counter1;
    if (counter2++ > 4 && counter1 < 30) {
      counter2 = 0;
      level.particlesManager->groundSmokeParticles(*this);
    }
  }
  frame_speed = MAX_X_VEL * 8 / 60 + (1 - ground_friction) * 0.4;
  frame_counter += IS_IN_MUD ? frame_speed / 2 : frame_speed;
  if (frame_counter > 5) frame_counter -= 5;
}

void Hero::runningAnimation() {
  play(CatClip::run, kUpright);
  x_friction = 0.96;
  gravity_friction = 2;
  MAX_X_VEL = traits.runSpeed;
  speed = 1.5;
  counter1 = counter2 = 0;
  const State last = stateMachine.lastState;
  if (last == IS_BRAKING_STATE || last == IS_FALLING_STATE) return;
  if (last != IS_FALLING_RUNNING_STATE && level.stateMachine.currentState != IS_CUTSCENE_STATE)
    playSound("run");
  ground_friction = ground_friction_tick = 0;
  frame_counter = frame_speed = 0;
}

void Hero::run() {
  if (counter2++ > 2) {
    counter2 = -Chance::below(5);
    level.particlesManager->groundSmokeParticles(*this);
  }
  frame_speed = 16 / 60.0 + (1 - ground_friction) * 0.2;
  frame_counter += frame_speed;
  if (frame_counter >= 4) frame_counter -= 4;
}

void Hero::brakingAnimation() {
  play(CatClip::brake, kUpright);
  counter2 = 0;
}

void Hero::brake() {
  playSound("brake");
  if (counter2++ > 4) {
    counter2 = 0;
    level.particlesManager->groundSmokeParticles(*this);
  }
  x_friction *= 0.99;  // it grips harder and harder
  if (std::abs(xVel) < 0.25) {
    changeDirection();
    stateMachine.performAction(END_ACTION);
  } else if (!holdsKey()) {
    stateMachine.performAction(KEY_RELEASE_ACTION);
  }
}

void Hero::headPoundAnimation() {
  play(CatClip::hurt, kAirborne);
  x_friction = 0.65;
  gravity_friction = 0.25;
  xVel = -forward();
  yVel = -2;
  level.headPound();
  SoundSystem::PlaySound("cat_headbutt");
}

// In the air.

void Hero::jumpingAnimation() {
  play(CatClip::jump, kAirborne);
  x_friction = traits.jumpFriction;
  gravity_friction = 0.25;
  LOCK_SPEED = DIRECTION;
  yVel = -3;
  jumped_at_y = getMidYPos();
  playSound("jump");
}

void Hero::rise() {
  if (yVel > 0) stateMachine.performAction(POSITIVE_Y_VEL_ACTION);
  if (IS_SUPER_WALL_JUMP) superWallJumpParticles();
}

void Hero::fallingRunningAnimation() {
  play(CatClip::fallRun, kAirborne);
  GameMovieClip& clip = shownClip();
  clip.gotoAndStop(1);
  x_friction = traits.jumpFriction;
  gravity_friction = 0.25;
  if (LevelItems::IsEquipped(LevelItems::ITEM_FEATHER)) {  // it glides, and flaps in frames 2 and 3
    for (int i = 0; i < clip.numFrames(); ++i) clip.setFrameDuration(i, i == 0 ? 0 : 0.1);
    clip.gotoAndPlay(2);
  }
  sprite->updateScreenPosition();
}

void Hero::fallRunning() {
  if (std::abs(xVel) < 1.5) stateMachine.performAction(ZERO_X_VEL_ACTION);
}

void Hero::fallingAnimation() {
  play(CatClip::fall, kAirborne);
  gravity_friction = 0.25;
  lastRope = nullptr;
  switch (stateMachine.lastState) {
    case IS_WALL_JUMPING_STATE: x_friction = 0.3; break;
    case IS_HOPPING_STATE: xVel *= 0.5; break;
    case IS_FALLING_RUNNING_STATE: break;
    case IS_BOUNCING_STATE: IS_IN_AIR = false; break;
    case IS_RUNNING_STATE:
    case IS_SLIDING_STATE:
    case IS_ROPE_SLIDING_STATE: speed = 0.1; [[fallthrough]];
    default: x_friction = 0.9;
  }
  xPos += forward();
}

void Hero::bouncingAnimation() {
  play(CatClip::jump);
  x_friction = 0.65;
  gravity_friction = 0.175;
  yVel = -5;
  MAX_X_VEL = 2;
  IS_IN_AIR = true;
  playSound("super_jump");
}

// On a wall.

void Hero::climbingAnimation() {
  play(CatClip::climb);
  const State last = stateMachine.lastState;
  const int row = getTileY(0);
  // Who climbs on from a slide counts from where the climb began.
  if (last != IS_SLIDING_STATE || row > climb_y_t) climb_y_t = row;
  lastRope = nullptr;
  gravity_friction = 0;
  setZeroVelocity();
  const bool comesFast =
      last == IS_WALKING_STATE || last == IS_WALL_JUMPING_STATE || last == IS_RUNNING_STATE;
  if (comesFast && isTimeToHop(yPos + 8)) stateMachine.performAction(HOP_ACTION);
  AABB_TYPE = kOnWall;
}

void Hero::climb() {
  const int rows = std::abs(climb_y_t - getTileY(0));
  if (isTimeToHop(yPos + 16))
    stateMachine.performAction(HOP_ACTION);
  else if (rows >= (slips() ? 2 : traits.climbRows))
    stateMachine.performAction(END_ACTION);
  else if (!holdsKey())
    stateMachine.performAction(KEY_RELEASE_ACTION);
  yVel = std::max(yVel, -2.0);
  xVel = 0;
}

// Coasts up the wall after the climb.
void Hero::driftingAnimation() {
  const int shown = shownClip().currentFrame();
  sprite->gfxHandle().gotoAndStop(CatClip::climb);
  shownClip().gotoAndStop(shown + 1);
  drift_counter = 0;
  gravity_friction = 0;
  lastRope = nullptr;
  frame_counter = shown;
  frame_speed = 0.3333;
  AABB_TYPE = kOnWall;
}

void Hero::drift() {
  frame_speed = std::min(frame_speed * 1.02, 0.6);
  frame_counter += frame_speed;
  if (frame_counter >= 6) frame_counter -= 6;
  if (IS_ON_ICE) playIceSlideSound();
  yVel *= 0.89;
  if (yVel >= -0.1 && drift_counter++ > 20) stateMachine.performAction(POSITIVE_Y_VEL_ACTION);
  if (!holdsKey()) stateMachine.performAction(KEY_RELEASE_ACTION);
  xVel = 0;
}

void Hero::slidingAnimation() {
  play(CatClip::slide, kOnWall);
  gravity_friction = 0.1;
  lastRope = nullptr;
  slide_counter = 0;
  counter2 = 0;
}

void Hero::slide() {
  xVel = 0;
  if (slide_counter++ < kClinging) {
    yVel = 0;
  } else {
    playSound("brake");
    if (counter2++ > 4) {
      counter2 = -Chance::between(0, 3);
      if (IS_ON_ICE)
        level.particlesManager->wallIceParticles(*this);
      else
        level.particlesManager->wallSmokeParticles(*this);
    }
  }
  const int tile = level.levelData->getTileValueAt(getTileX(8) + forward(), getTileY(8));
  if (TileCode::isFree(tile)) stateMachine.performAction(NO_WALL_ACTION);
}

void Hero::hoppingAnimation() {
  play(CatClip::hop, kAirborne);
  playSound("hop");
  LOCK_SPEED = DIRECTION;
  yVel = -2;
  x_friction = 0.9;
  gravity_friction = 0.25;
  ground_friction = 1;
  const State last = stateMachine.lastState;
  if (last == IS_ROPE_CLIMBING_STATE || last == IS_ROPE_SLIDING_STATE) {
    xVel = 2 * forward();
    MAX_X_VEL = 2.5;
  } else {
    speed = 0.15;
    MAX_X_VEL = 2;
  }
}

void Hero::wallJumpingAnimation() {
  play(CatClip::hop, kAirborne);
  // Who leaves the wall at once jumps twice as hard.
  IS_SUPER_WALL_JUMP = stateMachine.lastState == IS_CLIMBING_STATE && current_state_timer < 5;
  if (IS_SUPER_WALL_JUMP)
    playSound("super_jump");
  else if (stateMachine.lastState != IS_JUMPING_WATER_STATE)
    playSound("jump");
  const int strength = IS_SUPER_WALL_JUMP ? 2 : 1;
  x_friction = 0.5;
  gravity_friction = 0.25;
  ground_friction = 1;
  MAX_X_VEL = IS_SUPER_WALL_JUMP ? 2.75 : 1.75;
  speed = IS_SUPER_WALL_JUMP ? 3.5 : 2.5;
  changeDirection();
  LOCK_SPEED = DIRECTION;
  xVel = 5 * strength * forward();
  yVel = -4 * strength;
  counter1 = 0;
  if (!IS_IN_WATER) level.particlesManager->createWallJumpParticle(xPos + 8, yPos + 8, DIRECTION);
}

// On a rope.

void Hero::ropeClimbingAnimation() {
  sprite->gfxHandle().gotoAndStop(traits.ropeHangClip);
  IS_ON_ICE = false;
  same_key_counter = 0;
  rope_counter_1 = 0;
  gravity_friction = 0;
  setZeroVelocity();
  xPos = ropeMidX - 8;
}

// Pulls itself up, hand over hand.
void Hero::climbRope() {
  setZeroVelocity();
  if (++rope_counter_1 >= 10 && counter2++ > 6 && yPos > ropeTopY) {
    counter2 = 0;
    yPos -= 6;
    const bool reaches = shownClip().currentFrame() == 0;
    shownClip().gotoAndStop(reaches ? 2 : 1);
    if (reaches) playSound("hop");
  }
  yPos = std::max(yPos, ropeTopY);
  if (!holdsKey()) stateMachine.performAction(KEY_RELEASE_ACTION);
}

void Hero::ropeSlidingAnimation() {
  same_key_counter = 0;
  gravity_friction = 0.075;
  slide_counter = 0;
  counter2 = 0;
}

void Hero::slideDownRope() {
  xVel = 0;
  if (slide_counter++ < kClinging)
    yVel = 0;
  else
    playSound("brake");
  if (yPos >= ropeEndY) stateMachine.performAction(END_ACTION);
}

void Hero::ropeTurningAnimation() { play(traits.ropeTurnClip, kUpright); }

// In water.

void Hero::floatingAnimation() { play(CatClip::fall, kAirborne); }

void Hero::standingWaterAnimation() {
  play(CatClip::stand, kUpright);
  setZeroVelocity();
  counter1 = 0;
  gravity_friction = 0.075;
  x_friction = 0.98;
}

void Hero::jumpingWaterAnimation() { play(CatClip::swim, kAirborne); }
