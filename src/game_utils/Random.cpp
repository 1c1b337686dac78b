/*
 * Produces a repeatable sequence of integers from a ring of 55 numbers. The constructor fills the
 * ring and stirs it; nextInt then replaces one number at a time by its difference from another,
 * and the fractions, ranges and bytes are all made from nextInt. They share one sequence, so the
 * order of calls affects every later result.
 */
#include "game_utils/Random.h"

#include <limits>
#include <stdexcept>

namespace {
constexpr int MBIG = std::numeric_limits<int>::max();
constexpr unsigned MSEED = 161803398;

// a - b in the numbers from 0 to MBIG.
int difference(unsigned a, unsigned b) {
  // Unsigned subtraction may wrap where a signed one would overflow; 3 - 5 ends as 2147483645.
  const int result = static_cast<int>(a - b);
  return result < 0 ? result + MBIG : result;
}
}  // namespace

Random::Random(int seed) : seed(seed) {
  // Only the magnitude of the seed counts: 5 and -5 start the same sequence.
  int number = static_cast<int>(MSEED - (seed < 0 ? 0u - seed : seed));
  int following = 1;
  numbers_[55] = number;
  for (int i = 1; i <= 54; ++i) {
    // 21 and 55 share no factor, so the steps reach each place from 1 to 54 once.
    int& place = numbers_[21 * i % 55];
    place = following;
    following = difference(number, following);
    number = place;
  }
  for (int round = 0; round < 4; ++round)
    for (int i = 1; i <= 55; ++i) numbers_[i] = difference(numbers_[i], numbers_[1 + (i + 30) % 55]);
}

int Random::nextInt() {
  next_ = next_ % 55 + 1;
  nextBehind_ = nextBehind_ % 55 + 1;
  return numbers_[next_] = difference(numbers_[next_], numbers_[nextBehind_]);
}

double Random::nextNumber() { return nextInt() * (1.0 / MBIG); }

int Random::nextMax(int max) {
  if (max < 0) throw std::invalid_argument("Argument \"maxValue\" must be positive.");
  return static_cast<int>(nextNumber() * max);
}

int Random::nextMinMax(int min, int max) {
  if (min > max)
    throw std::invalid_argument("Argument \"minValue\" must be less than or equal to \"maxValue\".");
  // As an int, the distance between far ends could overflow.
  const double range = static_cast<double>(max) - min;
  double sample;
  if (range <= MBIG) {
    sample = nextNumber();
  } else {
    // One draw has too few values for so wide a range, so a second one chooses the sign.
    const double magnitude = nextInt();
    sample = ((nextInt() % 2 == 0 ? -magnitude : magnitude) + (MBIG - 1)) / (2.0 * MBIG - 1);
  }
  return static_cast<int>(static_cast<int64_t>(sample * range) + min);
}

void Random::nextBytes(uint8_t* buffer, int count) {
  if (!buffer) throw std::invalid_argument("Argument \"buffer\" cannot be null.");
  for (int i = 0; i < count; ++i) buffer[i] = static_cast<uint8_t>(nextInt());
}
