#pragma once

#include <cmath>

#include "entities/Easings.h"
#include "entities/Entity.h"

// A move that takes a set time, whatever is in the way.
class Dash {
 public:
  explicit Dash(Entity& mover) : mover_(mover) {}

  void begin(Point target, double seconds, Easing easing = Easings::linear) {
    begin(target, seconds, easing, easing);
  }
  // With two easings its way is a curve.
  void begin(Point target, double seconds, Easing xEasing, Easing yEasing) {
    from_ = {mover_.xPos, mover_.yPos}, to_ = target;
    tick_ = 0, time_ = seconds, xEasing_ = xEasing, yEasing_ = yEasing;
  }
  // Moves it on by an update. True when it has arrived.
  bool advance() {
    tick_ += 1 / 60.0;
    const bool arrives = tick_ >= time_;
    const auto part = [&](Easing easing) { return arrives ? 1 : easing(tick_, 0, 1, time_); };
    mover_.xPos = std::lerp(from_.x, to_.x, part(xEasing_)),
    mover_.yPos = std::lerp(from_.y, to_.y, part(yEasing_));
    return arrives;
  }

 private:
  Entity& mover_;
  Point from_, to_;
  double tick_ = 0, time_ = 0;
  Easing xEasing_ = Easings::linear, yEasing_ = Easings::linear;
};
