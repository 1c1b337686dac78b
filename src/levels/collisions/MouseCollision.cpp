#include "levels/collisions/MouseCollision.h"

#include "entities/Entity.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/collisions/CritterSprites.h"

namespace {
using MouseLook = MouseCollisionSprite;

constexpr double kWalkingSpeed = 2, kRunningSpeed = 6, kAtHome = 0.3;
}  // namespace

MouseCollision::MouseCollision(Level& level, double x, double y, double radius, int facing)
    : Critter(level, x, y, radius, facing ? Entity::RIGHT : Entity::LEFT, std::make_unique<MouseLook>()),
      ORIGINAL_DIRECTION(DIRECTION) {
  stateMachine = {
      {{IS_STANDING_STATE, WALK_ACTION, IS_WALKING_STATE},
       {IS_STANDING_STATE, TURN_ACTION, IS_TURNING_STATE},
       {IS_STANDING_STATE, RAISE_ACTION, IS_RAISING_STATE},
       {IS_WALKING_STATE, STOP_ACTION, IS_STANDING_STATE},
       {IS_TURNING_STATE, END_ACTION, IS_WALKING_STATE},
       {IS_RAISING_STATE, END_ACTION, IS_STANDING_STATE},
       {IS_HIDING_STATE, END_ACTION, IS_HIDDEN_STATE}},
      {{IS_STANDING_STATE, [this] { standingAnimation(); }},
       {IS_WALKING_STATE, [this] { walkingAnimation(); }},
       {IS_TURNING_STATE, [this] { turningAnimation(); }},
       {IS_RAISING_STATE, [this] { play(MouseLook::raise), counter1 = Chance::between(60, 120); }},
       {IS_HIDING_STATE, [this] { play(MouseLook::walk), DIRECTION = ORIGINAL_DIRECTION; }},
       {IS_HIDDEN_STATE, [this] { sprite->visible = false; }}}};
  for (const State out : {IS_STANDING_STATE, IS_WALKING_STATE, IS_RAISING_STATE})
    stateMachine.setRule(out, HIDE_ACTION, IS_HIDING_STATE);
  stateMachine.setState(Chance::of(kAtHome) ? IS_HIDDEN_STATE : IS_STANDING_STATE);
}

void MouseCollision::update() {
  if (is(IS_STANDING_STATE)) {
    if (idle()) perform(Chance::oneOf({WALK_ACTION, WALK_ACTION, RAISE_ACTION, TURN_ACTION}));
  } else if (is(IS_WALKING_STATE)) {
    walk();
  } else if (is(IS_RAISING_STATE)) {
    if (counter1-- < 0) perform(END_ACTION);
  } else if (is(IS_HIDING_STATE)) {
    run();
  }
}

void MouseCollision::checkEntitiesCollision() {
  if (isHeroNear({xPos, yPos})) perform(HIDE_ACTION);
}

void MouseCollision::walkingAnimation() {
  play(MouseLook::walk);
  targetXPos = Chance::between(originalXPos - RADIUS, originalXPos);
  DIRECTION = targetXPos > xPos ? Entity::RIGHT : Entity::LEFT;
}

void MouseCollision::walk() {
  xPos += kWalkingSpeed * forward();
  if ((targetXPos - xPos) * forward() > 0) return;
  xPos = targetXPos;
  perform(STOP_ACTION);
}

void MouseCollision::run() {
  xPos += kRunningSpeed * forward();
  const double probe = DIRECTION == Entity::RIGHT ? xPos : xPos + 16;
  if (level.levelData->getTileValueAt(probe / Utils::TILE_WIDTH, (yPos + 8) / Utils::TILE_HEIGHT) != 0)
    perform(END_ACTION);
}
