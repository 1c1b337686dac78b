/*
 * Pins the generator to a known sequence for a seed and checks its bounds and its rejected
 * arguments.
 */
#include "game_utils/Random.h"

#include <gtest/gtest.h>

#include <climits>

TEST(RandomTest, GivesTheKnownSequence) {
  Random random(1);
  for (const int expected : {534011718, 237820880, 1002897798, 1657007234, 1412011072})
    EXPECT_EQ(random.nextInt(), expected);
  // This is the first integer above as a fraction: 534011718 / 2147483647.
  EXPECT_NEAR(Random(1).nextNumber(), 0.2486686, 1e-7);
}

TEST(RandomTest, StaysInItsRange) {
  for (const int seed : {1, -5, INT_MAX, INT_MIN}) {
    Random random(seed);
    bool seen[6] = {};
    for (int i = 0; i < 1000; ++i) {
      const int number = random.nextMax(6);
      ASSERT_TRUE(number >= 0 && number < 6) << number << " from seed " << seed;
      seen[number] = true;
      // The upper bound is exclusive, yet a bound of 0 is allowed and gives 0, as does 1.
      EXPECT_EQ(random.nextMax(i % 2), 0);
      EXPECT_EQ(random.nextMinMax(-3, -2 - i % 2), -3);
      // The width of this range does not fit in an int.
      EXPECT_LT(random.nextMinMax(INT_MIN, INT_MAX), INT_MAX);
    }
    for (const bool number : seen) EXPECT_TRUE(number);
  }
  EXPECT_THROW(Random(1).nextMax(-1), std::invalid_argument);
  EXPECT_THROW(Random(1).nextMinMax(2, 1), std::invalid_argument);
  EXPECT_THROW(Random(1).nextBytes(nullptr, 1), std::invalid_argument);
}
