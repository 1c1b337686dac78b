/*
 * Offers static helpers for numbers, so that callers need no object. Where the parameters are
 * called oneEnd and otherEnd their order does not matter; for the mapping functions it sets the
 * direction.
 */
#pragma once

#include <string>
#include <vector>

struct NumberUtil {
  static std::string addCommas(double value);      // "1,234,567.5"
  static std::string addLeadingZero(int value);    // "07"
  static std::string getOrdinalSuffix(int value);  // "st" for 1, "th" for 11

  static bool isBetween(double value, double oneEnd, double otherEnd);  // the ends count
  // With the default precision only exactly equal values pass.
  static bool isEqual(double a, double b, double precision = 0);
  static bool isEven(int value) { return value % 2 == 0; }
  static bool isOdd(int value) { return !isEven(value); }
  static bool isInteger(double value);
  static bool isPrime(int value);

  static double constrain(double value, double oneEnd, double otherEnd);
  static int loopIndex(int index, int length);  // an index beyond either end comes back at the other
  // A t outside 0 to 1 is not held back: 1.5 between 0 and 10 gives 15.
  static double interpolate(double t, double a, double b) { return a + (b - a) * t; }
  // The ends must differ, since their distance is the divisor. A falling range works too: 8 from
  // 10 to 0 gives 0.2.
  static double normalize(double value, double min, double max) { return (value - min) / (max - min); }
  static double map(double value, double min1, double max1, double min2, double max2);
  static std::vector<double> createStepsBetween(double begin, double end, int steps);  // without the ends
  static double roundDecimalToPlace(double value, int place);

  static double randomWithinRange(double min, double max);
  static int randomIntegerWithinRange(int min, int max);
};
