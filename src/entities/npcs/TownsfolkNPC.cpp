#include "entities/npcs/TownsfolkNPC.h"

#include "entities/Hero.h"
#include "levels/Level.h"

TownsfolkNPC::TownsfolkNPC(Level& level, double x, double y, int direction, int stringId,
                           std::unique_ptr<GameSprite> look, TextName lines)
    : NPC(level, x, y, direction, stringId) {
  this->lines = lines;
  appear(std::move(look));
}

void TownsfolkNPC::update() {
  NPC::update();
  if (is(IS_STANDING_STATE))
    updateStanding();
  else if (is(IS_TURNING_STATE))
    finishTurn();
}

void TownsfolkNPC::standingAnimation() {
  NPC::standingAnimation();
  counter1 = roll(6, 10) * 60;
}

void TownsfolkNPC::updateStanding() {
  blink();
  lookAround();
}

void TownsfolkNPC::lookAround() {
  const double behind = (getMidXPos() - level.hero->getMidXPos()) * forward();
  if (isHeroClose() ? behind > WIDTH : counter1-- < 0) stateMachine.performAction(CHANGE_DIR_ACTION);
}
