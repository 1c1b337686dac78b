#pragma once

#include <array>
#include <cstdint>

// Knuth's subtractive generator. The same seed gives the same numbers on every machine.
class Random {
 public:
  explicit Random(int seed);

  int seed;  // as given

  int nextInt();                     // 0 .. 2147483646
  double nextNumber();               // in [0, 1)
  int nextMax(int max);              // 0 .. max - 1
  int nextMinMax(int min, int max);  // min .. max - 1
  void nextBytes(uint8_t* buffer, int count);

 private:
  std::array<int, 56> numbers_{};  // the first one is never used
  int next_ = 0, nextBehind_ = 21;
};
