/*
 * Supplies starting values for a save: a date long past and a list of -1.
 */
#include "game_utils/GameSlot.h"

#include <ctime>

Date GameSlot::longAgo() {
  std::tm local{};
  local.tm_year = 86, local.tm_mon = 11, local.tm_mday = 19, local.tm_hour = 1, local.tm_min = 20;
  // A negative value leaves it to mktime to determine whether daylight saving time applied.
  local.tm_isdst = -1;
  return Date(std::chrono::seconds(std::mktime(&local)));
}

GameSlot::Numbers GameSlot::noTimes() {
  Numbers times;
  times.fill(-1);
  return times;
}
