/*
 * Sends blocks of samples through one Louder and measures the gain from the last sample of each.
 * The object remembers its gain between blocks, so the order of the calls is part of the test.
 */
#include "platform/Louder.h"

#include <gtest/gtest.h>

#include <cmath>
#include <vector>

namespace {
// One of the mixer's blocks with a hum of that height.
std::vector<int16_t> hum(double height) {
  std::vector<int16_t> samples(2048);
  // i / 2 gives both samples of a pair the same value, as in stereo sound.
  for (size_t i = 0; i < samples.size(); ++i) samples[i] = height * std::sin(i / 2 * 0.05);
  return samples;
}

TEST(Louder, DoublesWhatIsSoftAndHoldsBackWhatWouldBeClipped) {
  Louder louder;
  const std::vector<int16_t> soft = hum(8000), loud = hum(30000);
  const auto gain = [&](std::vector<int16_t> samples) {
    const double before = samples.back();
    louder(samples);
    return samples.back() / before;
  };
  EXPECT_NEAR(gain(soft), 2, 0.01);
  // Doubled, 30000 would not fit into 16 bits, so the peak is held at 32000.
  EXPECT_NEAR(gain(loud), 32000.0 / 30000, 0.01);
  const double after = gain(soft);  // it lets go slowly
  EXPECT_GT(after, 1.07);
  EXPECT_LT(after, 1.2);
  for (int block = 0; block < 40; ++block) gain(soft);
  EXPECT_NEAR(gain(soft), 2, 0.01);
}
}  // namespace
