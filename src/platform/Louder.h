#pragma once

#include <cstdint>
#include <span>

// Makes what the mixer has mixed twice as loud. Where that would be more than a speaker can play, it holds it
// back as a whole, and lets go slowly: at most the first moment of a burst is clipped.
class Louder {
 public:
  void operator()(std::span<int16_t> samples);  // left and right by turns

 private:
  static constexpr double kGain = 2;
  double gain_ = kGain;
};
