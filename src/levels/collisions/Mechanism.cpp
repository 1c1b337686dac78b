#include "levels/collisions/Mechanism.h"

#include "SoundSystem.h"
#include "levels/cameras/ScreenCamera.h"

void Mechanism::destroy() {
  stateMachine.destroy();
  for (DisplayObject* part : parts_) {
    if (auto* animated = dynamic_cast<GameSprite*>(part)) animated->destroy();
    part->removeFromParent();
  }
  Collision::destroy();
}

void Mechanism::play(int number, int frame) {
  poses().gotoAndStop(number);
  clip().gotoAndPlay(frame);
}

void Mechanism::hold(int number, int frame) {
  poses().gotoAndStop(number);
  clip().gotoAndStop(frame);
}

void Mechanism::endWithClip() {
  if (clip().isComplete()) perform(END_ACTION);
}

void Mechanism::playSoundInView(std::string_view id) const {
  if (isInsideInnerScreen()) SoundSystem::PlaySound(id);
}

void Mechanism::attach(DisplayObject& part, Container* layer) {
  part.touchable = false;
  layer->addChild(part);
  parts_.push_back(&part);
}

void Mechanism::place(DisplayObject& part, const ScreenCamera& camera, double x, double y) {
  const Point point = camera.place(x, y);
  part.moveTo(point.x, point.y);
}

void Mechanism::place(GameSprite& part, const ScreenCamera& camera, double x, double y) {
  place(static_cast<DisplayObject&>(part), camera, x, y);
  part.updateScreenPosition();
}
