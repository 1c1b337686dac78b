#pragma once

#include <numbers>

#include "platform/Runtime.h"

// The dice and the clocks of the weather.
namespace Chance {
inline double between(double least, double most) { return least + Runtime::random() * (most - least); }
inline int below(int count) { return static_cast<int>(Runtime::random() * count); }  // 0 … count - 1
inline bool even() { return Runtime::random() * 100 > 50; }
inline double phase() { return between(0, 2 * std::numbers::pi); }

// Counts down. True when the counter was below the threshold: then it starts again, from one of so many
// numbers that begin with the least.
inline bool isDue(int& counter, int threshold, int least, int numbers = 1) {
  if (counter-- >= threshold) return false;
  counter = least + below(numbers);
  return true;
}
}  // namespace Chance
