/*
 * Drives a cat through a state machine: the constructor lists which action leads from one state to
 * another and what happens on entering a state, and updateState() does the work of the current
 * state in each update. Subclasses add states with addStates(), handle them in their own
 * updateState() and pass the rest on to this one. States share counters and velocity, so entry
 * actions set what their state counts with.
 */
#include "entities/npcs/cats/StoryCatNPC.h"

#include "entities/npcs/Lines.h"
#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "sprites/cats/CatSprite.h"

static constexpr int kWidestYawn = 2;  // the frame in which it shakes

StoryCatNPC::StoryCatNPC(Level& level, double x, double y, int direction, int stringId)
    : NPC(level, x, y, direction, stringId) {
  lines = Lines::acorn;
  speed = 2;
  stunHandler = std::make_unique<StunHandler>(*this);
  // This table gives IS_JUMPING_STATE no way out: the jump goes on, without a tile test, until
  // another state is set.
  addStates({{IS_STANDING_STATE, WALK_ACTION, IS_WALKING_STATE},
             {IS_WALKING_STATE, STOP_ACTION, IS_STANDING_STATE},
             {IS_STANDING_STATE, RUN_ACTION, IS_RUNNING_STATE},
             {IS_RUNNING_STATE, STOP_ACTION, IS_STANDING_STATE},
             {IS_RUNNING_STATE, JUMP_ACTION, IS_JUMPING_STATE},
             {IS_WALKING_STATE, NO_GROUND_ACTION, IS_FALLING_STATE},
             {IS_FALLING_STATE, GROUND_COLLISION_ACTION, IS_STANDING_STATE},
             {IS_SLEEPING_STATE, WAKE_UP_ACTION, IS_WAKING_UP_STATE},
             {IS_WAKING_UP_STATE, END_ACTION, IS_YAWNING_STATE},
             {IS_YAWNING_STATE, END_ACTION, IS_STANDING_STATE},
             {IS_HURT_STATE, GROUND_COLLISION_ACTION, IS_STUNNED_STATE},
             {IS_STUNNED_STATE, END_ACTION, IS_STANDING_STATE},
             {IS_BACK_STATE, END_ACTION, IS_STANDING_STATE}},
            {{IS_WALKING_STATE, [this] { walkingAnimation(); }},
             {IS_RUNNING_STATE, [this] { runningAnimation(); }},
             {IS_JUMPING_STATE, [this] { pose(CatClip::jump, 0.5); }},
             {IS_FALLING_STATE, [this] { pose(CatClip::fall, 0.25), x_friction = 0.9; }},
             {IS_SLEEPING_STATE, [this] { playClip(sleepClip), counter1 = 60; }},
             {IS_WAKING_UP_STATE, [this] { playClip(wakeUpClip); }},
             {IS_YAWNING_STATE, [this] { yawningAnimation(); }},
             {IS_BACK_STATE, [this] { playClip(backClip); }},
             {IS_HURT_STATE, [this] { pose(CatClip::hurt, 0.5), stun(); }},
             {IS_STUNNED_STATE, [this] { holdClip(sleepClip); }}});
}

void StoryCatNPC::update() {
  NPC::update();
  if (IS_HOPPING && clip().isComplete()) finishHop();
  updateState();
}

void StoryCatNPC::updateState() {
  switch (stateMachine.currentState) {
    case IS_STANDING_STATE:
    case IS_BACK_STATE: return blink();
    case IS_TURNING_STATE: return finishTurn();
    case IS_WALKING_STATE: return walk(gravity_friction);
    // Walking uses gravity_friction as it is, a run turns it into 1 or 0. Counting from 15, the
    // run spends 16 updates on the spot before the counter is below 0.
    case IS_RUNNING_STATE: return walk(gravity_friction > 0, run_drift_time-- < 0);
    case IS_JUMPING_STATE: return fall();
    case IS_FALLING_STATE: return fall(), collideIfHeavy();
    // Tests the tiles even without gravity, since GROUND_COLLISION_ACTION is what leads from here
    // to the stun.
    case IS_HURT_STATE: return fall(), level.levelPhysics->collisionDetectionMap(*this);
    case IS_STUNNED_STATE:
      if (!stunHandler->IS_STUNNED) stateMachine.performAction(END_ACTION);
      return;
    case IS_SLEEPING_STATE: return snore({WIDTH, -2});
    case IS_WAKING_UP_STATE: return finishClip();
    case IS_YAWNING_STATE:
      if (clip().currentFrame() == kWidestYawn && passes(counter1, 2)) tremble(originalXPos);
      return finishClip();
    default: return;
  }
}

void StoryCatNPC::turningAnimation() { playClip(CatClip::turn); }

void StoryCatNPC::walkingAnimation() { pose(CatClip::walk, 1); }

void StoryCatNPC::runningAnimation() {
  playClip(CatClip::run);
  counter1 = 0;
  speed = 3;
  run_drift_time = 15;
}

void StoryCatNPC::yawningAnimation() {
  playClip(yawnClip);
  counter1 = 0;
}

void StoryCatNPC::pose(int clipNumber, double gravityFriction) {
  playClip(clipNumber);
  gravity_friction = gravityFriction;
}

void StoryCatNPC::fall() {
  yVel += level.levelPhysics->gravity * gravity_friction;
  xPos += xVel, yPos += yVel;
}

void StoryCatNPC::collideIfHeavy() {
  if (gravity_friction > 0) level.levelPhysics->collisionDetectionMap(*this);
}

void StoryCatNPC::walk(double gravityFactor, bool getsAhead) {
  // Set even while the cat runs on the spot, so xVel is no proof of movement. A factor of 0 adds
  // no gravity, but a yVel left from before still moves the cat.
  xVel = forward() * speed;
  yVel += level.levelPhysics->gravity * gravityFactor;
  if (getsAhead) xPos += xVel;
  yPos += yVel;
  collideIfHeavy();
}

void StoryCatNPC::hop() {
  // A second call during a hop must not save the walk picture as the one to return to.
  if (!IS_HOPPING) LAST_FRAME_BEFORE_HOPPING = sprite->gfxHandle().frame;
  IS_HOPPING = true;
  playClip(CatClip::walk);
  // Without the loop the clip can complete, which is what update() waits for.
  clip().loop = false;
}

void StoryCatNPC::finishHop() {
  IS_HOPPING = false;
  GameSprite& poses = sprite->gfxHandle();
  // Shows the walk first, so that clip() is the one whose loop hop() turned off; the saved frame
  // comes back after that.
  poses.gotoAndStop(CatClip::walk);
  clip().loop = true;
  poses.gotoAndStop(LAST_FRAME_BEFORE_HOPPING);
}
