/*
 * Checks the small value helpers for time spans, colours and numbers, mostly at the points where
 * rounding, sign or wrap-around decides the result. The helpers are called directly and the tests
 * share no state.
 */
#include <gtest/gtest.h>

#include "game_utils/ColorUtil.h"
#include "game_utils/NumberUtil.h"
#include "game_utils/TimeSpan.h"

TEST(TimeSpanTest, MeasuresBetweenDates) {
  const Date noon = Runtime::now();
  const TimeSpan span = TimeSpan::fromDates(noon, noon + std::chrono::minutes(61 + 48 * 60));
  EXPECT_NEAR(span.totalHours(), 49 + 1 / 60.0, 1e-9);
  // 2941 minutes are 2 days, 1 hour and 1 minute: each part holds what the larger units leave
  // over, while totalHours() above holds the whole span.
  EXPECT_EQ(std::tuple(span.days(), span.hours(), span.minutes(), span.seconds()), std::tuple(2, 1, 1, 0));
  // Minus 25 hours split into -1 day and -1 hour, so the parts take the sign of the span.
  EXPECT_EQ(TimeSpan::fromDates(noon + std::chrono::hours(25), noon).hours(), -1);
  EXPECT_EQ(span.add(noon), noon + std::chrono::minutes(61 + 48 * 60));
  EXPECT_EQ(TimeSpan(1.9).totalMilliseconds(), 1);
  // Fractions go down to the next lower whole millisecond, not towards zero.
  EXPECT_EQ(TimeSpan(-1.5).totalMilliseconds(), -2);
  EXPECT_EQ(TimeSpan::fromSeconds(2.25).milliseconds(), 250);
}

TEST(ColorUtilTest, BlendsAndConverts) {
  EXPECT_EQ(ColorUtil::getGradientColor(0xACE5E0, 0xFFF1E8, 0.1), 0xB4E6E0u);
  // A ratio outside 0 to 1 carries on beyond the first colour. Red is 172 - 0.3 * 83 = 147.1, cut
  // to 0x93.
  EXPECT_EQ(ColorUtil::getGradientColor(0xACE5E0, 0xFFF1E8, -0.3), 0x93E1DDu);
  // Three steps lie between the two ends, which makes five colours.
  EXPECT_EQ(ColorUtil::getGradientSteps(0x000000, 0x402010, 3),
            (std::vector<unsigned>{0, 0x100804, 0x201008, 0x30180C, 0x402010}));
  EXPECT_EQ(ColorUtil::HexToARGB(0xFF804020).a, 255);
  for (const auto& [color, h, s, v] :
       std::initializer_list<std::tuple<unsigned, int, int, int>>{{0xFF0000, 0, 100, 100},
                                                                  {0xFFFF00, 60, 100, 100},
                                                                  {0x00CC00, 120, 100, 80},
                                                                  {0x3333FF, 240, 80, 100},
                                                                  {0xFF0080, 330, 100, 100},
                                                                  {0xFFFFFF, 0, 0, 100},
                                                                  {0x000000, 0, 0, 0}}) {
    const auto [r, g, b, a] = ColorUtil::HexToRGB(color);
    const auto hsv = ColorUtil::RGBtoHSV(r, g, b);
    EXPECT_EQ(std::tuple(hsv.h, hsv.s, hsv.v), std::tuple(h, s, v)) << std::hex << color;
    // Converting back must give the same colour, so these samples are ones that survive rounding
    // to whole degrees and percents. 0xFF0080 has a hue of about 329.9, held as 330.
    EXPECT_EQ(ColorUtil::HSVtoHEX(h, s, v), color) << std::hex << color;
  }
}

TEST(NumberUtilTest, WritesAndSortsNumbers) {
  EXPECT_EQ(NumberUtil::addCommas(1234567.5), "1,234,567.5");
  EXPECT_EQ(NumberUtil::addCommas(-123456), "-123,456");
  EXPECT_EQ(NumberUtil::addCommas(999), "999");
  EXPECT_EQ(NumberUtil::addLeadingZero(7), "07");
  std::string ordinals;
  // 11, 12 and 113 take "th" in spite of their last digit, whereas 21 takes "st".
  for (const int number : {1, 2, 3, 4, 11, 12, 20, 21, 113}) ordinals += NumberUtil::getOrdinalSuffix(number);
  EXPECT_EQ(ordinals, "stndrdththththstth");
  std::vector<int> primes;
  for (int number = -2; number < 30; ++number)
    if (NumberUtil::isPrime(number)) primes.push_back(number);
  EXPECT_EQ(primes, (std::vector{2, 3, 5, 7, 11, 13, 17, 19, 23, 29}));
  EXPECT_EQ(NumberUtil::loopIndex(-1, 5), 4);
  EXPECT_EQ(NumberUtil::map(5, 0, 10, 100, 200), 150);
  // The tie -2.5 goes up to -2, not away from zero.
  EXPECT_EQ(NumberUtil::roundDecimalToPlace(-0.25, 1), -0.2);
}
