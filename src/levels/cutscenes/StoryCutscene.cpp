#include "levels/cutscenes/StoryCutscene.h"

#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "game_utils/SaveManager.h"
#include "interfaces/Hud.h"

StoryCutscene::StoryCutscene(Level& level) : Cutscene(level), hero(*level.hero) {}

void StoryCutscene::initState() {
  Cutscene::initState();
  script_ = play();
}

void StoryCutscene::update() {
  script_.update();
  if (script_.isOver()) stateMachine.performAction(END_ACTION);
}

Script::Wait StoryCutscene::say(const Entity& speaker, TextName text, int delay, int sound) {
  level.hud->dialogsManager->createBalloonOn(text, speaker, advance(), delay, sound);
  return untilRead();
}

Script::Wait StoryCutscene::caption(TextName text, int delay) {
  level.hud->dialogsManager->createCaptionAt(text, level.camera->xPos() + Utils::WIDTH * 0.5,
                                             level.camera->yPos() + Utils::HEIGHT * 0.5, advance(), delay);
  return untilRead();
}

std::function<void()> StoryCutscene::advance() {
  isRead_ = false;
  return [this] { isRead_ = true; };
}

Script::Wait StoryCutscene::untilRead() const {
  return until([this] { return isRead_; });
}

bool StoryCutscene::stopsAt(Entity& actor, double x) {
  if (actor.DIRECTION == Entity::RIGHT ? actor.xPos < x : actor.xPos > x) return false;
  actor.xPos = x, actor.xVel = 0;
  actor.stateMachine.setState(IS_STANDING_STATE);
  return true;
}

Script::Wait StoryCutscene::stopAt(Entity& actor, double x) {
  return until([&actor, x] { return stopsAt(actor, x); });
}

Script::Wait StoryCutscene::walkTo(Entity& actor, double x) {
  actor.stateMachine.setState(IS_WALKING_STATE);
  return until([&actor, x] {
    const bool isThere = actor.DIRECTION == Entity::RIGHT ? actor.xPos >= x : actor.xPos <= x;
    if (isThere) actor.xPos = x, actor.xVel = 0;
    actor.stateMachine.performAction(isThere ? STOP_ACTION : WALK_ACTION);  // a fall ends standing
    return isThere && actor.is(IS_STANDING_STATE);
  });
}

Script::Wait StoryCutscene::untilState(const Entity& actor, State state) {
  return until([&actor, state] { return actor.is(state); });
}

AlexCatNPC& StoryCutscene::makeDouble(double x, double y, int direction) {
  hero.sprite->visible = false;
  hero.stunHandler->unstun();  // its stars would turn over nobody
  return level.npcsManager->add<AlexCatNPC>(x, y, direction);
}

void StoryCutscene::setStoryFlag(int flag, int value) {
  Utils::Slot.gameProgression[flag] = value;
  SaveManager::SaveGameProgression();
}
