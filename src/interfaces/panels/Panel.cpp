#include "interfaces/panels/Panel.h"

#include <utility>

#include "entities/Easings.h"
#include "platform/Stage.h"

namespace {
constexpr double kSecondsIn = 0.25, kSecondsOut = 0.15;
}

Panel::Panel() {
  setScale(Utils::GFX_SCALE);
  hide();
  backgroundQuad.addChild(white_);
  addChild(backgroundQuad);
  parts_.push_back({&backgroundQuad, {.alpha = kVeilAlpha}, {.alpha = 0}});
}

void Panel::addSliding(DisplayObject& part, TweenGoal open, TweenGoal gone) {
  addChild(part);
  part.moveTo(gone.x.value_or(part.x), gone.y.value_or(part.y));
  open.wholePixels = gone.wholePixels = true;
  parts_.push_back({&part, open, gone});
}

void Panel::addFading(DisplayObject& part) {
  addChild(part);
  parts_.push_back({&part, {.alpha = 1}, {.alpha = 0}});
}

void Panel::onPress(Button& button, std::function<void()> act) {
  presses_.push_back(button.triggered.listen([this, act](Button&) {
    if (phase_ == staying) act();
  }));
}

void Panel::popUp() {
  GET_OUT_FLAG = CONTINUE_FLAG = QUIT_FLAG = false;
  Utils::rootMovie->addChild(*this);
  visible = true;
  backgroundQuad.alpha = 0;
  setPhase(entering);
  move(&Part::open, kSecondsIn, Easings::easeOutCubic, [this] { setPhase(staying); });
}

void Panel::popOut() {
  if (phase_ == exiting || phase_ == closed) return;
  setPhase(exiting);
  move(&Part::gone, kSecondsOut, Easings::linear, [this] { getOut(); });
}

void Panel::getOut() {
  setPhase(closed);
  GET_OUT_FLAG = true;
}

void Panel::hide() {
  setPhase(closed);
  removeFromParent();
  visible = false;
}

void Panel::setPhase(Phase phase) {
  phase_ = phase;
  focus.isActive = phase == staying;
}

// By real time, for the game's clocks stand still under a panel.
void Panel::move(TweenGoal Part::*goal, double seconds, Easing usual, std::function<void()> done) {
  TweenClock& clock = Utils::rootStage->clock;
  for (const Part& part : parts_) {
    TweenGoal tween = part.*goal;
    if (!tween.easing) tween.easing = usual;
    tween.done = std::exchange(done, {});
    clock.removeTweens(*part.object);
    clock.tween(*part.object, seconds, tween);
  }
}

DisplayObject* Panel::hitTest(Point point) {
  DisplayObject* hit = Container::hitTest(point);
  return hit && phase_ != staying && isLockedWhileSliding ? &backgroundQuad : hit;
}
