/*
 * Places a picture in its parent and on the stage, finds hits, and takes a picture that ends out
 * of its parent, the tweens and the touches.
 */
#include "platform/DisplayObject.h"

#include "platform/Container.h"
#include "platform/Stage.h"
#include "platform/TweenClock.h"

DisplayObject::~DisplayObject() {
  removeFromParent();
  if (tweened_) TweenClock::forget(*this);
  if (underFinger_) Stage::forget(*this);
}

void DisplayObject::removeFromParent() {
  if (parent_) parent_->removeChild(*this);
}

void DisplayObject::setWidth(double width) {
  // Measured at scale 1: an unrotated picture 50 wide that is set to 100 gets scaleX 2. One
  // without width keeps 1.
  scaleX = 1;
  if (const double natural = this->width(); natural != 0) scaleX = width / natural;
}

void DisplayObject::setHeight(double height) {
  scaleY = 1;
  if (const double natural = this->height(); natural != 0) scaleY = height / natural;
}

Matrix DisplayObject::matrix() const {
  // The shift puts the pivot at x, y: with x 100, pivotX 10 and scaleX 2 it is 80, and 80 + 10 * 2
  // is 100.
  if (rotation == 0) return {scaleX, 0, 0, scaleY, x - pivotX * scaleX, y - pivotY * scaleY};
  const double cos = std::cos(rotation), sin = std::sin(rotation);
  const double a = scaleX * cos, b = scaleX * sin, c = -scaleY * sin, d = scaleY * cos;
  return {a, b, c, d, x - pivotX * a - pivotY * c, y - pivotX * b - pivotY * d};
}

Matrix DisplayObject::globalMatrix() const {
  Matrix result = matrix();
  for (const DisplayObject* ancestor = parent_; ancestor; ancestor = ancestor->parent_)
    result = ancestor->matrix() * result;
  return result;
}

DisplayObject* DisplayObject::hitTest(Point point) {
  return visible && touchable && bounds({}).contains(point) ? this : nullptr;
}
