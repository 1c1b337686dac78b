#include "platform/Louder.h"

#include <algorithm>
#include <cmath>

void Louder::operator()(std::span<int16_t> samples) {
  constexpr double kLoudest = 32000;
  constexpr double kHoldBack = 0.98, kLetGo = 1.00002;  // each sample; a burst is met within some hundred
  int peak = 1;
  for (const int sample : samples) peak = std::max(peak, std::abs(sample));
  const double goal = std::min(kGain, kLoudest / peak);
  for (int16_t& sample : samples) {
    gain_ = gain_ > goal ? std::max(gain_ * kHoldBack, goal) : std::min(gain_ * kLetGo, goal);
    sample = static_cast<int16_t>(std::clamp(sample * gain_, -kLoudest, kLoudest));
  }
}
