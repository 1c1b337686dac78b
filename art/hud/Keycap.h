#pragma once

#include "Canvas.h"
#include "hud/Frame.h"
#include "hud/Look.h"

// An arrow key, 15 × 16 pixels. It points to the left, or so many quarters clockwise from there.
inline Canvas arrowKey(int quarters = 0, bool isHeld = false) {
  constexpr int kSize = 15;
  const Tones tones = isHeld ? kYellow : kWhite;
  const int top = isHeld ? 2 : 0;
  Canvas c(kSize, kSize + 1);
  slab(c, 0, top, kSize, kSize + 1 - top, kThingOutline, 3);
  slab(c, 1, top + 1, kSize - 2, kSize - 1 - top, tones.dark, 2);
  slab(c, 1, top + 1, kSize - 2, 11, tones.base, 2);
  c.placed({.at = {7, top + 6.5}, .angle = quarters * kTurn / 4}, [&] {
    c.polygon({{-4, 0}, {3, -4.5}, {3, 4.5}}, isHeld ? kRed.base : kPlum.base);
  });
  return c;
}
