#include "levels/collisions/LeverCollisions.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/collisions/CollisionsManager.h"

struct LeverKind {
  PictureName fromLeft, fromRight, knob;
  double lastSeconds = 0.2;  // of a flip
  double width = 32;
  Point rightKnob = {23, 4};  // the left one is as high, at the left edge
  bool remembers = true;
};

namespace {
using LeverLook = LeverCollisionSprite;

constexpr LeverKind kPlainLever{"leverCollisionLeftAnim_"_sprite, "leverCollisionRightAnim_"_sprite,
                                "leverKnobAnim_"_sprite};
constexpr LeverKind kBigLever{.fromLeft = "leverBigCollisionLeftAnim_"_sprite,
                              .fromRight = "leverBigCollisionRightAnim_"_sprite,
                              .knob = "leverBigKnobAnim_"_sprite,
                              .width = 42,
                              .rightKnob = {30, 5},
                              .remembers = false};
constexpr LeverKind kTimedLever{.fromLeft = "leverTimedCollisionLeftAnim_"_sprite,
                                .fromRight = "leverTimedCollisionRightAnim_"_sprite,
                                .knob = "leverTimedKnobAnim_"_sprite,
                                .lastSeconds = 0.01};

constexpr int kWarning = 60;  // updates for which a timed lever rattles
}  // namespace

LeverCollision::LeverCollision(Level& level, double x, double y, int leftHanded, int ID)
    : LeverCollision(level, x, y, leftHanded, ID, kPlainLever) {}

LeverCollision::LeverCollision(Level& level, double x, double y, int leftHanded, int ID,
                               const LeverKind& kind)
    : Mechanism(level, x, y),
      ID(ID),
      kind_(kind),
      IS_LEFT_HANDLED(leftHanded != 0),
      leverKnobSprite(kind.knob) {
  WIDTH = kind.width, HEIGHT = 20;
  aabb = {0, -2, 32, 20};
  show(std::make_unique<LeverLook>(kind.fromLeft, kind.fromRight, kind.lastSeconds));
  attach(leverKnobSprite, Utils::world);
  leverKnobSprite.visible = false;
  stateMachine = {{{IS_LEFT_STATE, SWITCH_ACTION, IS_SWITCHING_RIGHT_STATE},
                   {IS_SWITCHING_RIGHT_STATE, END_ACTION, IS_RIGHT_STATE},
                   {IS_RIGHT_STATE, SWITCH_ACTION, IS_SWITCHING_LEFT_STATE},
                   {IS_SWITCHING_LEFT_STATE, END_ACTION, IS_LEFT_STATE}},
                  {{IS_LEFT_STATE, [this] { hold(LeverLook::left); }},
                   {IS_SWITCHING_RIGHT_STATE, [this] { flip(LeverLook::left); }},
                   {IS_RIGHT_STATE, [this] { hold(LeverLook::right); }},
                   {IS_SWITCHING_LEFT_STATE, [this] { flip(LeverLook::right); }}}};
  stateMachine.setState(IS_LEFT_HANDLED ? IS_RIGHT_STATE : IS_LEFT_STATE);
}

bool* LeverCollision::memory() const {
  return kind_.remembers && 0 <= ID && ID < std::ssize(Utils::LEVEL_LEVER) ? &Utils::LEVEL_LEVER[ID]
                                                                           : nullptr;
}

void LeverCollision::postInit() {
  if (!memory() || !*memory()) return;
  stateMachine.setState(IS_LEFT_HANDLED ? IS_LEFT_STATE : IS_RIGHT_STATE);
  setOn(true);
}

void LeverCollision::update() {
  if (is(IS_SWITCHING_LEFT_STATE, IS_SWITCHING_RIGHT_STATE)) endWithClip();
  const int blink = level.core_tick % 37;  // all knobs in step
  leverKnobSprite.gfxHandleClip().gotoAndStop(blink <= 24 ? 1 : blink <= 30 ? 2 : 3);
}

void LeverCollision::checkEntitiesCollision() {
  const bool isRight = level.hero->getMidXPos() > getMidXPos();
  const bool canFlip =
      isRight ? is(IS_LEFT_STATE, IS_SWITCHING_LEFT_STATE) : is(IS_RIGHT_STATE, IS_SWITCHING_RIGHT_STATE);
  if (isRight != IS_HERO_RIGHT && canFlip && touchesHero()) {
    stateMachine.setState(isRight ? IS_SWITCHING_RIGHT_STATE : IS_SWITCHING_LEFT_STATE);
    setOn(isRight != IS_LEFT_HANDLED);
  }
  IS_HERO_RIGHT = isRight;
}

void LeverCollision::updateScreenPosition(const ScreenCamera& camera) {
  place(*sprite, camera, xPos + shake_x_shift, yPos);
  place(leverKnobSprite, camera, knobPlace().x + shake_x_shift, knobPlace().y);
  leverKnobSprite.visible = IS_ON && isResting();
}

Point LeverCollision::knobPlace() const {
  return {xPos + (IS_ON != IS_LEFT_HANDLED ? kind_.rightKnob.x : 0), yPos + kind_.rightKnob.y};
}

void LeverCollision::flip(int clip) {
  SoundSystem::PlaySound("lever");
  play(clip);
}

void LeverCollision::setOn(bool on) {
  IS_ON = on;
  if (memory()) *memory() = on;
  if (on)
    level.collisionsManager->openGate(ID);
  else
    level.collisionsManager->closeGate(ID);
}

BigLeverCollision::BigLeverCollision(Level& level, double x, double y, int leftHanded, int ID)
    : LeverCollision(level, x, y, leftHanded, ID, kBigLever) {}

TimedLeverCollision::TimedLeverCollision(Level& level, double x, double y, int leftHanded, int ID,
                                         int max_time)
    : LeverCollision(level, x, y, leftHanded, ID, kTimedLever), max_time(max_time) {
  attach(knobOffImage, Utils::world);
  knobOffImage.visible = false;
}

void TimedLeverCollision::update() {
  if (IS_ON && isResting()) {
    IS_SHAKING = ++time >= max_time - kWarning;
    if (time >= max_time) return perform(SWITCH_ACTION), setOn(false);
  }
  LeverCollision::update();
  const int beat = level.core_tick % 6;
  shake_x_shift = IS_SHAKING && beat >= 3 ? 2 : 0;
  if (IS_SHAKING && beat == 3) playSoundInView("blue_platform");
}

void TimedLeverCollision::updateScreenPosition(const ScreenCamera& camera) {
  LeverCollision::updateScreenPosition(camera);
  place(knobOffImage, camera, knobPlace().x, knobPlace().y);
}

void TimedLeverCollision::lockLever(int id) {
  if (id != ID) return;
  stateMachine.setState(IS_LOCKED_STATE);
  IS_SHAKING = false;
  knobOffImage.visible = true;
}

// Its spring snaps it over at once.
void TimedLeverCollision::flip(int clip) {
  LeverCollision::flip(clip);
  if (IS_SHAKING) play(clip, 3);
  IS_SHAKING = false;
  time = shake_x_shift = 0;
}
