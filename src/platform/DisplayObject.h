#pragma once

#include <string>

#include "platform/Geometry.h"
#include "platform/Signal.h"
#include "platform/Touch.h"

class Container;
class Renderer;

// Opacity. Whatever is stored, it stays between 0 and 1.
class Alpha {
 public:
  Alpha(double value = 1) : value_(std::clamp(value, 0.0, 1.0)) {}
  operator double() const { return value_; }
  Alpha& operator+=(double change) { return *this = value_ + change; }
  Alpha& operator-=(double change) { return *this = value_ - change; }
  Alpha& operator*=(double factor) { return *this = value_ * factor; }

 private:
  double value_;
};

// Anything that can be seen. Whoever makes a picture holds it; when it ends it leaves its parent, its clock
// and its tweens by itself.
class DisplayObject {
 public:
  DisplayObject() = default;
  DisplayObject(const DisplayObject&) = delete;
  DisplayObject& operator=(const DisplayObject&) = delete;
  virtual ~DisplayObject();

  double x = 0, y = 0;
  double pivotX = 0, pivotY = 0;  // the point of the picture that stands at x, y
  double scaleX = 1, scaleY = 1;
  double rotation = 0;  // in radians, clockwise
  Alpha alpha;
  bool visible = true;
  bool touchable = true;
  std::string name;
  Signal<const Touch&> touched;  // a finger that came down on this picture or inside it

  Container* parent() const { return parent_; }
  void removeFromParent();
  void moveTo(double newX, double newY) { x = newX, y = newY; }
  void setScale(double scale) { scaleX = scaleY = scale; }

  // The size as the parent sees it. Setting it scales the picture.
  double width() const { return boundsInParent().width; }
  double height() const { return boundsInParent().height; }
  void setWidth(double width);
  void setHeight(double height);
  Rectangle boundsInParent() const { return bounds(matrix()); }

  Matrix matrix() const;        // from this picture to its parent
  Matrix globalMatrix() const;  // from this picture to the stage
  Point localToGlobal(Point point) const { return globalMatrix() * point; }
  Point globalToLocal(Point point) const { return globalMatrix().inverse() * point; }

  // The extent of what is drawn, seen through the given matrix.
  virtual Rectangle bounds(const Matrix& matrix) const = 0;
  // The touchable picture at that point of this picture's own coordinates, or none.
  virtual DisplayObject* hitTest(Point point);
  // Draws with the given matrix and opacity, which already hold the picture's own.
  virtual void draw(Renderer& renderer, const Matrix& matrix, double alpha) const = 0;

 private:
  friend class Container;
  friend class Stage;
  friend class TweenClock;
  Container* parent_ = nullptr;
  bool tweened_ = false;
  bool underFinger_ = false;
};
