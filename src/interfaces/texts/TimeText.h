#pragma once

#include "interfaces/texts/GameText.h"

// A word and a number of seconds, together around the origin.
struct TimeText : Container {
  TimeText(const std::string& word, int seconds);  // a negative time is none
  GameText label, value;
};
