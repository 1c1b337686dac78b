/*
 * Formats numbers as text, tests and limits them, maps them from one range to another and draws
 * random ones. The functions build on each other: isBetween asks constrain, map joins normalize
 * and interpolate, and the random integer is a rounded random number.
 */
#include "game_utils/NumberUtil.h"

#include <algorithm>
#include <charconv>
#include <cmath>

#include "platform/Geometry.h"
#include "platform/Runtime.h"

std::string NumberUtil::addCommas(double value) {
  char digits[512];
  const auto end = std::to_chars(digits, std::end(digits), value, std::chars_format::fixed).ptr;
  std::string text(digits, end);
  const int first = value < 0;
  // Goes from the point to the left, so that an insertion does not shift the places still to come:
  // 1234567.5 gets commas at 4 and then at 1. Stopping at first keeps a comma from following the
  // minus sign of -123.
  for (int place = static_cast<int>(std::min(text.find('.'), text.size())) - 3; place > first; place -= 3)
    text.insert(place, ",");
  return text;
}

std::string NumberUtil::addLeadingZero(int value) {
  return (value >= 0 && value < 10 ? "0" : "") + std::to_string(value);
}

std::string NumberUtil::getOrdinalSuffix(int value) {
  static const char* const suffixes[] = {"th", "st", "nd", "rd"};
  // The remainder comes before std::abs because the least int has no positive counterpart.
  const int last = std::abs(value % 10), lastTwo = std::abs(value % 100);
  // 12 and 112 end in 2 but take "th"; 22 takes "nd".
  return last > 3 || lastTwo / 10 == 1 ? "th" : suffixes[last];
}

bool NumberUtil::isBetween(double value, double oneEnd, double otherEnd) {
  return constrain(value, oneEnd, otherEnd) == value;
}

bool NumberUtil::isEqual(double a, double b, double precision) { return std::abs(a - b) <= precision; }

bool NumberUtil::isInteger(double value) { return std::trunc(value) == value; }

bool NumberUtil::isPrime(int value) {
  if (value < 2) return false;
  // Dividing instead of squaring the divisor avoids an overflow near the greatest int.
  for (int divisor = 2; divisor <= value / divisor; ++divisor)
    if (value % divisor == 0) return false;
  return true;
}

double NumberUtil::constrain(double value, double oneEnd, double otherEnd) {
  // std::clamp needs its limits in order, so the ends may come either way round.
  const auto [min, max] = std::minmax(oneEnd, otherEnd);
  return std::clamp(value, min, max);
}

// The first remainder can be negative: -1 with length 5 gives -1, then 4. The length must not be
// 0.
int NumberUtil::loopIndex(int index, int length) { return (index % length + length) % length; }

double NumberUtil::map(double value, double min1, double max1, double min2, double max2) {
  return interpolate(normalize(value, min1, max1), min2, max2);
}

std::vector<double> NumberUtil::createStepsBetween(double begin, double end, int steps) {
  std::vector<double> result;
  // Three steps between 0 and 4 give 1, 2 and 3.
  for (int i = 1; i <= steps; ++i) result.push_back(interpolate(i / (steps + 1.0), begin, end));
  return result;
}

double NumberUtil::roundDecimalToPlace(double value, int place) {
  const double factor = std::pow(10, place);
  return rounded(value * factor) / factor;
}

double NumberUtil::randomWithinRange(double min, double max) {
  return interpolate(Runtime::random(), min, max);
}

int NumberUtil::randomIntegerWithinRange(int min, int max) {
  return static_cast<int>(rounded(randomWithinRange(min, max)));
}
