#pragma once

#include "Canvas.h"

// A body of balls. With its age, from 0 to 1, it swells; then its balls drift apart and curl up one by one.
struct Puff {
  int size;
  double age = 0.35;
  double turn = 0;  // another turn is another puff
};

Canvas puff(Tones tones, Color rim, Puff puff);
