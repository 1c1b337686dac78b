#include "levels/cutscenes/StoryCutscene.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/particles/ParticlesManager.h"
#include "interfaces/Hud.h"
#include "levels/LevelData.h"
#include "levels/cameras/behaviours/TweenBehaviours.h"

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

Script::Wait StoryCutscene::caption(TextName text, int delay, double height, double across) {
  level.hud->dialogsManager->createCaptionNoCameraAt(text, Utils::WIDTH * across, Utils::HEIGHT * height,
                                                     advance(), delay);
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

void StoryCutscene::fallWithHero(Entity& cat) const {
  const int below = level.levelData->getTileValueAt(hero->getTileX(8), hero->getTileY(hero->HEIGHT));
  const bool isInAir = TileCode::isFree(below) && !hero->IS_ON_PLATFORM && !hero->IS_IN_WATER;
  if (isInAir && cat.yPos == hero->yPos) cat.stateMachine.setState(IS_FALLING_STATE);
}

void StoryCutscene::hideHero() {
  hero->sprite->visible = false;
  hero->stunHandler->unstun();            // its stars would turn over nobody
  hero->xVel = 0, hero->LOCK_SPEED = -1;  // nor does a leap carry it on
}

AlexCatNPC& StoryCutscene::makeAlex(double x, double y, int direction) {
  hideHero();
  return *(heroNPC = &makeDouble<AlexCatNPC>(x, y, direction));
}

RuVeruCatNPC& StoryCutscene::makeRuVeru(double x, double y, int direction) {
  return *(ruVeruNPC = &makeDouble<RuVeruCatNPC>(x, y, direction));
}

void StoryCutscene::takeOverFrom(const Entity& actor, int direction) {
  hero->xPos = actor.xPos, hero->yPos = actor.yPos, hero->DIRECTION = direction;
  hero->sprite->visible = true;
  if (heroNPC) heroNPC->dead = true;
  if (ruVeruNPC) ruVeruNPC->dead = true;
}

// Moves.

Script::Wait StoryCutscene::walkTo(Entity& actor, double x, double speed) {
  actor.stateMachine.setState(IS_WALKING_STATE);
  if (speed > 0) actor.speed = speed;
  return until([&actor, x, speed] {
    const bool isThere = actor.DIRECTION == Entity::RIGHT ? actor.xPos >= x : actor.xPos <= x;
    if (isThere) actor.xPos = x, actor.xVel = 0;
    actor.stateMachine.performAction(isThere ? STOP_ACTION : WALK_ACTION);  // a fall ends standing
    if (speed > 0) actor.speed = speed;  // setting out anew may have given it its usual one
    return isThere && actor.is(IS_STANDING_STATE);
  });
}

void StoryCutscene::turn(Entity& actor) {
  if (actor.is(IS_FALLING_STATE)) return actor.changeDirection();
  actor.stateMachine.performAction(CHANGE_DIR_ACTION);
}

Script::Wait StoryCutscene::flyTo(Entity& actor, Point place, int duration, Easing height) {
  const Point from{actor.xPos, actor.yPos};
  return until([=, &actor, frame = 0]() mutable {
    ++frame;
    actor.xPos = Easings::linear(frame, from.x, place.x - from.x, duration);
    actor.yPos = height(frame, from.y, place.y - from.y, duration);
    return frame == duration;
  });
}

Script::Wait StoryCutscene::untilState(const Entity& actor, State state) {
  return until([&actor, state] { return actor.is(state); });
}

// In the air it is let go, or a wall that it leaps at would hold it for ever.
Script::Wait StoryCutscene::walkHeroTo(double x) {
  return until([this, x, goesLeft = hero->xPos > x] {
    const bool isThere = goesLeft ? hero->xPos <= x : hero->xPos >= x;
    const bool isOnFeet = hero->is(IS_STANDING_STATE, IS_WALKING_STATE, IS_RUNNING_STATE);
    (goesLeft ? level.leftPressed : level.rightPressed) = !isThere && isOnFeet;
    if (!isThere) return false;
    hero->xPos = x, hero->xVel = 0;
    hero->stateMachine.setState(IS_STANDING_STATE);
    return true;
  });
}

// A brake or a turn that the player began would end with its back to whom it came to see.
Script::Wait StoryCutscene::haltHero(int direction) {
  return until([this, direction] {
    hero->xVel = 0;
    if (hero->is(IS_BRAKING_STATE, IS_TURNING_STATE, IS_TURNING_WALKING_STATE))
      hero->stateMachine.setState(IS_STANDING_STATE);
    if (!hero->is(IS_STANDING_STATE) && !hero->IS_IN_WATER) return false;
    hero->DIRECTION = direction;
    return true;
  });
}

Script::Wait StoryCutscene::haltHeroAt(double x, int direction) {
  return until([this, x, halt = haltHero(direction)] {
    hero->xPos = x;
    return halt.isOver();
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

Script::Wait StoryCutscene::snore(Point mouth, int duration) {
  constexpr int kBreath = 80;
  return until([=, this, frame = 0]() mutable {
    if (++frame % kBreath == 0) {
      const Particle& breath = level.particlesManager->pushParticle(ZSleepParticleSprite, mouth.x, mouth.y);
      level.hud->top_container.addChild(*breath.sprite);
    }
    return frame == duration;
  });
}

void StoryCutscene::leaveThrough(int door) {
  Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] = door;
  level.CHANGE_ROOM_FLAG = true;
}
