#include "entities/Hero.h"

#include "levels/Level.h"
#include "levels/LevelPhysics.h"

Hero::Hero(Level& level, double x, double y, int direction) : Entity(level, x, y, direction) {
  WIDTH = HEIGHT = 16;
  MAX_Y_VEL = 7;
  show(std::make_unique<GameSprite>());
  stunHandler = std::make_unique<StunHandler>(*this);
  stateMachine.setState(IS_STANDING_STATE);
}

void Hero::update() {
  Entity::update();
  xVel = level.rightPressed - level.leftPressed;
  if (xVel != 0) DIRECTION = xVel < 0 ? LEFT : RIGHT;
  yVel = std::min(yVel + LevelPhysics::gravity * gravity_friction, MAX_Y_VEL);
  oldXPos = xPos, oldYPos = yPos;
  xPos += xVel, yPos += yVel;
  level.levelPhysics->collisionDetectionMap(*this);
}

void Hero::setInvisible() {
  sprite->visible = false;
  stunHandler->sprite.visible = false;
}
