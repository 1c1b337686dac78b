#include "entities/npcs/WalkingActorNPC.h"

#include "levels/Level.h"
#include "levels/LevelPhysics.h"
#include "sprites/npcs/NPCSprite.h"

WalkingActorNPC::WalkingActorNPC(Level& level, double x, double y, int direction, int stringId)
    : NPC(level, x, y, direction, stringId) {
  addStates({{IS_STANDING_STATE, WALK_ACTION, IS_WALKING_STATE},
             {IS_WALKING_STATE, STOP_ACTION, IS_STANDING_STATE}},
            {{IS_WALKING_STATE, [this] { walkingAnimation(); }}});
}

void WalkingActorNPC::update() {
  NPC::update();
  updateState();
  yVel += gravity();
  xVel *= x_friction;
  xPos += xVel, yPos += yVel;
  level.levelPhysics->collisionDetectionMap(*this);
}

void WalkingActorNPC::updateState() {
  if (is(IS_TURNING_STATE))
    finishTurn();
  else if (is(IS_WALKING_STATE))
    push();
}

void WalkingActorNPC::walkingAnimation() {
  playClip(NPCSprite::walk);
  speed = 0.25;
  x_friction = kFriction;
}
