#pragma once

#include <cmath>

#include "entities/Easings.h"
#include "entities/Entity.h"

// A straight move that takes a set time, whatever is in the way.
class Dash {
 public:
  explicit Dash(Entity& mover) : mover_(mover) {}

  void begin(Point target, double seconds, Easing easing = Easings::linear) {
    from_ = {mover_.xPos, mover_.yPos}, to_ = target;
    tick_ = 0, time_ = seconds, easing_ = easing;
  }
  // Moves it on by an update. True when it has arrived.
  bool advance() {
    tick_ += 1 / 60.0;
    const bool arrives = tick_ >= time_;
    const double part = arrives ? 1 : easing_(tick_, 0, 1, time_);
    mover_.xPos = std::lerp(from_.x, to_.x, part), mover_.yPos = std::lerp(from_.y, to_.y, part);
    return arrives;
  }

 private:
  Entity& mover_;
  Point from_, to_;
  double tick_ = 0, time_ = 0;
  Easing easing_ = Easings::linear;
};
