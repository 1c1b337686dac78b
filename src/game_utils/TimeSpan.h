/*
 * Holds a length of time and converts it between units. The factories all pass through the one
 * constructor, so each span is rounded in the same way. The total methods express the whole span
 * in one unit, while the others give what is left after the larger units are taken out.
 */
#pragma once

#include <cmath>
#include <cstdint>

#include "platform/Runtime.h"

// A span of time in whole milliseconds.
class TimeSpan {
 public:
  static constexpr double MILLISECONDS_IN_DAY = 86400000;
  static constexpr double MILLISECONDS_IN_HOUR = 3600000;
  static constexpr double MILLISECONDS_IN_MINUTE = 60000;
  static constexpr double MILLISECONDS_IN_SECOND = 1000;

  // Rounds down, also below zero: 1.9 becomes 1 and -0.5 becomes -1.
  explicit TimeSpan(double milliseconds) : _totalMilliseconds(std::floor(milliseconds)) {}
  // Runs from a to b, so it is negative when b is the earlier date.
  static TimeSpan fromDates(Date a, Date b) { return fromMilliseconds((b - a).count()); }
  static TimeSpan fromMilliseconds(double n) { return TimeSpan(n); }
  static TimeSpan fromSeconds(double n) { return TimeSpan(n * MILLISECONDS_IN_SECOND); }
  static TimeSpan fromMinutes(double n) { return TimeSpan(n * MILLISECONDS_IN_MINUTE); }
  static TimeSpan fromHours(double n) { return TimeSpan(n * MILLISECONDS_IN_HOUR); }
  static TimeSpan fromDays(double n) { return TimeSpan(n * MILLISECONDS_IN_DAY); }

  // The whole span in one unit, with its fraction.
  double totalDays() const { return _totalMilliseconds / MILLISECONDS_IN_DAY; }
  double totalHours() const { return _totalMilliseconds / MILLISECONDS_IN_HOUR; }
  double totalMinutes() const { return _totalMilliseconds / MILLISECONDS_IN_MINUTE; }
  double totalSeconds() const { return _totalMilliseconds / MILLISECONDS_IN_SECOND; }
  double totalMilliseconds() const { return _totalMilliseconds; }

  // The span taken apart: so many days, hours, minutes, seconds and milliseconds.
  int days() const { return static_cast<int>(totalDays()); }
  // 90061 seconds are 25 whole hours, which leaves 1 beside the one day. Negative spans give
  // negative parts: -90 minutes are -1 hour and -30 minutes.
  int hours() const { return static_cast<int64_t>(totalHours()) % 24; }
  int minutes() const { return static_cast<int64_t>(totalMinutes()) % 60; }
  int seconds() const { return static_cast<int64_t>(totalSeconds()) % 60; }
  int milliseconds() const { return static_cast<int>(static_cast<int64_t>(_totalMilliseconds)) % 1000; }

  Date add(Date date) const {
    return date + std::chrono::milliseconds(static_cast<int64_t>(_totalMilliseconds));
  }

 private:
  double _totalMilliseconds;
};
