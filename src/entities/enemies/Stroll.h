#pragma once

#include "game_utils/Chance.h"

// The time of one who walks a while and stands a while. Each question counts an update.
class Stroll {
 public:
  int walk_counter = Chance::oneOf({60, 120});  // what is left of the walk or the rest

  bool isTimeToStop() { return runsOut({30, 60, 90}); }
  bool isTimeToWalk() { return runsOut({180, 240}); }

 private:
  bool runsOut(std::initializer_list<int> next) {
    if (walk_counter-- >= 0) return false;
    walk_counter = Chance::oneOf(next);
    return true;
  }
};
