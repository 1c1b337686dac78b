/*
 * Makes a solid brick that heats up and cools down in a cycle, and hurts only while it glows.
 * update ends each state by a count or by the end of its clip, and the next state's entry calls
 * play, which sets the picture and clears the count. A warning comes first: the brick turns on,
 * looks normal for 60 updates, and then glows for 120.
 */
#include "levels/collisions/HotBrickCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "sprites/collisions/BlockCollisionSprites.h"

static constexpr int kColdFrames = 120, kWarnedFrames = 60, kGlowingFrames = 120, kDelay = 130;

static std::unique_ptr<GameSprite> makePicture(bool isBig) {
  if (isBig) return std::make_unique<HotBigBrickCollisionSprite>();
  return std::make_unique<HotSmallBrickCollisionSprite>();
}

HotBrickCollision::HotBrickCollision(Level& level, double x, double y, bool isBig, bool isLate)
    : BlockCollision(level, x, y, isBig ? kBig : kSmall, TileCode::solid, {1, 1}, makePicture(isBig)) {
  stateMachine = {{{IS_NORMAL_STATE, TURN_ON_ACTION, IS_TURNING_ON_STATE},
                   {IS_TURNING_ON_STATE, END_ACTION, IS_WAITING_TO_GLOW_STATE},
                   {IS_WAITING_TO_GLOW_STATE, END_ACTION, IS_GLOWING_STATE},
                   {IS_GLOWING_STATE, END_ACTION, IS_TURNING_OFF_STATE},
                   {IS_TURNING_OFF_STATE, END_ACTION, IS_NORMAL_STATE}},
                  {{IS_NORMAL_STATE, [this] { play(HotBrickSprite::normal); }},
                   {IS_TURNING_ON_STATE, [this] { play(HotBrickSprite::turnOn); }},
                   {IS_WAITING_TO_GLOW_STATE, [this] { play(HotBrickSprite::normal); }},
                   {IS_GLOWING_STATE, [this] { play(HotBrickSprite::glowing); }},
                   {IS_TURNING_OFF_STATE, [this] { play(HotBrickSprite::turnOff); }}}};
  stateMachine.setState(IS_NORMAL_STATE);
  // This must follow setState, whose entry function clears the count through play. A late brick
  // counts from -130 to 120, so its first rest takes 250 updates. Later rests take 120, and it
  // stays 130 behind a brick of the same kind that began with it.
  if (isLate) counter1 = -kDelay;
}

void HotBrickCollision::play(int clip) {
  // Clearing the count here gives each state a fresh one, which the exact comparisons in update
  // depend on.
  counter1 = 0;
  sprite->play(clip);
}

void HotBrickCollision::update() {
  switch (stateMachine.currentState) {
    case IS_NORMAL_STATE:
      if (++counter1 == kColdFrames) stateMachine.performAction(TURN_ON_ACTION);
      break;
    case IS_WAITING_TO_GLOW_STATE:
      if (++counter1 == kWarnedFrames) stateMachine.performAction(END_ACTION);
      break;
    case IS_GLOWING_STATE:
      if (++counter1 == kGlowingFrames) stateMachine.performAction(END_ACTION);
      break;
    default:
      // Turning on and turning off have no count of their own and last as long as their clips, so
      // the length of a clip is part of the cycle.
      if (sprite->gfxHandleClip().isComplete()) stateMachine.performAction(END_ACTION);
  }
}

void HotBrickCollision::checkEntitiesCollision() {
  if (stateMachine.currentState == IS_GLOWING_STATE && touchesHero())
    level.hero->hurt(getMidXPos(), getMidYPos(), nullptr);
}
