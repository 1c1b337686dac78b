#pragma once

#include <algorithm>

#include "entities/Easings.h"

// The time of a move that goes on by one frame whenever its owner says so.
struct TimedMove {
  double seconds, tick = 0;

  void restart() { tick = 0; }
  // Whether it is over now.
  bool advance() {
    tick = std::min(tick + 1 / 60.0, seconds);
    return tick == seconds;
  }
  double between(double from, double to, Easing easing = Easings::linear) const {
    return easing(tick, from, to - from, seconds);
  }
};
