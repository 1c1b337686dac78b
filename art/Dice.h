#pragma once

// Chance that comes out alike in every build.

// The same numbers for the same seed.
class Dice {
 public:
  explicit Dice(unsigned seed) : state_(seed * 7919 + 13) {}
  int operator()(int least, int most) {
    state_ = state_ * 1664525 + 1013904223;
    return least + (state_ >> 12) % (most - least + 1);
  }

 private:
  unsigned state_;
};

// The same small number in -1 … 1 for the same place.
constexpr double grain(int x, int y) {
  unsigned n = x * 374761393u + y * 668265263u;
  n = (n ^ n >> 13) * 1274126177u;
  return ((n ^ n >> 16) & 1023) / 511.5 - 1;
}
