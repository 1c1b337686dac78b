#include "entities/npcs/TownsfolkNPC.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "sprites/npcs/NPCSprite.h"

static constexpr int kShortestSpell = 60, kLongestSpell = 239;  // of walking or resting, in updates

TownsfolkNPC::TownsfolkNPC(Level& level, double x, double y, int direction, int stringId,
                           std::unique_ptr<GameSprite> look, std::optional<TextName> lines,
                           const Manner& manner)
    : NPC(level, x, y, direction, stringId), manner(manner) {
  this->lines = lines;
  appear(std::move(look));
  if (!manner.pace) return;
  addStates({{IS_STANDING_STATE, WALK_ACTION, IS_WALKING_STATE},
             {IS_WALKING_STATE, STOP_ACTION, IS_STANDING_STATE},
             {IS_WALKING_STATE, CHANGE_DIR_ACTION, IS_TURNING_WALKING_STATE},
             {IS_TURNING_WALKING_STATE, END_ACTION, IS_WALKING_STATE}},
            {{IS_WALKING_STATE, [this] { walkingAnimation(); }},
             {IS_TURNING_WALKING_STATE, [this] { turningAnimation(); }}});
  fetchScripts();
  if (manner.setsOut && hasPath()) startSpell(WALK_ACTION);
}

void TownsfolkNPC::update() {
  NPC::update();
  updateState();
  if (manner.pace) integratePositionAndCollisionDetection();
}

void TownsfolkNPC::updateScreenPosition(const ScreenCamera& camera) {
  NPC::updateScreenPosition(camera);
  if (IS_BACK_WORLD) Utils::backWorld->setChildIndex(*sprite, 0);
}

bool TownsfolkNPC::isInteractionAllowed() const {
  return manner.talksOnTheWay || !is(IS_WALKING_STATE, IS_TURNING_WALKING_STATE);
}

void TownsfolkNPC::standingAnimation() {
  NPC::standingAnimation();
  counter1 = roll(6, 10) * 60;
  xVel = 0;
}

void TownsfolkNPC::turningAnimation() {
  NPC::turningAnimation();
  xVel = 0;
}

void TownsfolkNPC::walkingAnimation() {
  playClip(NPCSprite::walk);
  speed = manner.pace;
}

void TownsfolkNPC::updateState() {
  if (is(IS_STANDING_STATE))
    updateStanding();
  else if (is(IS_WALKING_STATE))
    updateWalking();
  else if (is(IS_TURNING_STATE, IS_TURNING_WALKING_STATE))
    finishTurn();
}

void TownsfolkNPC::updateStanding() {
  if (manner.blinks) blink();
  if (!IS_BACK_WORLD) lookAround();
}

void TownsfolkNPC::lookAround() {
  if (manner.facesCat && isHeroClose()) {
    const double behind = (getMidXPos() - level.hero->getMidXPos()) * forward();
    if (behind > WIDTH) stateMachine.performAction(CHANGE_DIR_ACTION);
    return;
  }
  if (manner.turnsIdly && counter1-- < 0) stateMachine.performAction(CHANGE_DIR_ACTION);
  if (hasPath() && walk_counter-- < 0 && !IS_INTERACTING) startSpell(WALK_ACTION);
}

void TownsfolkNPC::updateWalking() {
  if (followPath()) stateMachine.performAction(CHANGE_DIR_ACTION);
  if (walk_counter-- < 0) startSpell(STOP_ACTION);
}

void TownsfolkNPC::startSpell(Action action) {
  walk_counter = roll(kShortestSpell, kLongestSpell);
  stateMachine.performAction(action);
}

bool TownsfolkNPC::followPath() {
  xVel = forward() * speed;
  const double end = DIRECTION == LEFT ? path_start_x : path_end_x - WIDTH;
  if ((end - xPos) * forward() > 0) return false;
  xPos = end;
  return true;
}

void TownsfolkNPC::stayBehind() {
  IS_BACK_WORLD = true;
  Utils::backWorld->addChild(*sprite);
}
