#pragma once

#include <utility>

#include "platform/Touch.h"

// A finger that drags something sideways. What it drags follows by halves, and glides on when let go.
class Drag {
 public:
  bool IS_PRESSED = false;
  double x_key = 0, x_new = 0;  // the finger: as far as it has been followed, and where it is
  double x_diff = 0;            // the speed

  // A thumb that only holds the phone does not drag.
  bool isOther(const Touch& touch) const {
    return IS_PRESSED && touch.phase != TouchPhase::began && touch.id != finger_;
  }
  void begin(const Touch& touch, double x) {
    IS_PRESSED = true;
    finger_ = touch.id;
    x_key = x_new = x;
  }
  void letGo() {
    IS_PRESSED = false;
    x_diff *= 0.75;
  }
  // The way of this frame. `share`: how much of the finger's way counts.
  double step(double share = 1) {
    if (!IS_PRESSED) return std::exchange(x_diff, x_diff * 0.9);
    x_diff = (x_new - x_key) * share;
    x_key += x_diff * 0.5;
    return x_diff * 0.5;
  }

 private:
  int finger_ = 0;
};
