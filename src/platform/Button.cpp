#include "platform/Button.h"

Button::Button(const TextureRegion& up, const TextureRegion& down)
    : faces_{up, down}, face_(up), touches_(touched.listen([this](const Touch& touch) { handle(touch); })) {
  addChild(face_);
}

void Button::setFaces(const TextureRegion& up, const TextureRegion& down) {
  faces_[0] = up;
  faces_[1] = down;
  setDown(down_);
}

void Button::setDown(bool down) {
  down_ = down;
  face_.picture = faces_[down];
}

DisplayObject* Button::hitTest(Point point) { return Container::hitTest(point) ? this : nullptr; }

void Button::handle(const Touch& touch) {
  const bool held = enabled && (!liftsOutside || hitTest(globalToLocal(touch.position)));
  const bool lifted = touch.phase == TouchPhase::ended;
  setDown(held && !lifted);
  if (held && lifted) triggered.send(*this);
}
