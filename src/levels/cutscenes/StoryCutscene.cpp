#include "levels/cutscenes/StoryCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "interfaces/Hud.h"
#include "levels/cameras/behaviours/TweenBehaviours.h"

StoryCutscene::StoryCutscene(Level& level) : Cutscene(level), hero(*level.hero) {}

void StoryCutscene::initState() {
  Cutscene::initState();
  script_ = play();
}

void StoryCutscene::update() {
  script_.update();
  if (script_.isOver()) stateMachine.performAction(END_ACTION);
}

void StoryCutscene::overState() {
  Cutscene::overState();
  if (level.level_tick == 0) level.levelStart();
}

// Words.

Script::Wait StoryCutscene::say(const Entity& speaker, TextName text, int delay, int sound) {
  level.hud->dialogsManager->createBalloonOn(text, speaker, advance(), delay, sound);
  return untilRead();
}

Script::Wait StoryCutscene::sayAt(Point place, TextName text, int delay) {
  level.hud->dialogsManager->createBalloonAt(text, place.x, place.y, advance(), delay);
  // It stays on the screen, like an actor's.
  Dialog& balloon = *level.hud->dialogsManager->dialogs.back();
  balloon.updateScreenPosition(*level.camera);
  balloon.setPosition(balloon.x, balloon.y);
  return untilRead();
}

Script::Wait StoryCutscene::caption(TextName text, int delay, double height) {
  level.hud->dialogsManager->createCaptionAt(text, level.camera->xPos() + Utils::WIDTH * 0.5,
                                             level.camera->yPos() + Utils::HEIGHT * height, advance(), delay);
  return untilRead();
}

std::function<void()> StoryCutscene::advance() {
  isRead_ = false;
  return [this] { isRead_ = true; };
}

Script::Wait StoryCutscene::untilRead() const {
  return until([this] { return isRead_; });
}

// The doubles.

AlexCatNPC& StoryCutscene::makeAlex(double x, double y, int direction) {
  hero.sprite->visible = false;
  hero.stunHandler->unstun();  // its stars would turn over nobody
  return *(heroNPC = &level.npcsManager->add<AlexCatNPC>(x, y, direction));
}

RuVeruCatNPC& StoryCutscene::makeRuVeru(double x, double y, int direction) {
  return *(ruVeruNPC = &level.npcsManager->add<RuVeruCatNPC>(x, y, direction));
}

void StoryCutscene::takeOverFrom(const Entity& actor, int direction) {
  Hero& cat = *level.hero;  // the scene may have changed it
  cat.xPos = actor.xPos, cat.yPos = actor.yPos, cat.DIRECTION = direction;
  cat.sprite->visible = true;
  if (heroNPC) heroNPC->dead = true;
  if (ruVeruNPC) ruVeruNPC->dead = true;
}

// Moves.

Script::Wait StoryCutscene::walkTo(Entity& actor, double x) {
  actor.stateMachine.setState(IS_WALKING_STATE);
  return until([&actor, x] {
    const bool isThere = actor.DIRECTION == Entity::RIGHT ? actor.xPos >= x : actor.xPos <= x;
    if (isThere) actor.xPos = x, actor.xVel = 0;
    actor.stateMachine.performAction(isThere ? STOP_ACTION : WALK_ACTION);  // a fall ends standing
    return isThere && actor.is(IS_STANDING_STATE);
  });
}

void StoryCutscene::turn(Entity& actor) { actor.stateMachine.performAction(CHANGE_DIR_ACTION); }

Script::Wait StoryCutscene::untilState(const Entity& actor, State state) {
  return until([&actor, state] { return actor.is(state); });
}

Script::Wait StoryCutscene::walkHeroTo(double x) {
  return until([this, x, goesLeft = hero.xPos > x] {
    const bool isThere = goesLeft ? hero.xPos <= x : hero.xPos >= x;
    (goesLeft ? level.leftPressed : level.rightPressed) = !isThere;
    if (!isThere) return false;
    hero.xPos = x, hero.xVel = 0;
    hero.stateMachine.setState(IS_STANDING_STATE);
    return true;
  });
}

Script::Wait StoryCutscene::batter(Point target) {
  ruVeruNPC->hitTarget(target.x, target.y);
  return until([lunge = 10]() mutable {
    if (--lunge == 0) SoundSystem::PlaySound("brick_destroyed");
    return lunge == 0;
  });
}

void StoryCutscene::panTo(double x, double seconds) {
  const auto pan = std::make_shared<CutsceneHorScrollBehaviour>(level, level.camera->xPos());
  level.camera->changeHorBehaviour(pan);
  pan->scrollTo(level.camera->xPos(), x, seconds, Easings::easeInOutSine);
}
