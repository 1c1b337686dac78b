#pragma once

#include "Canvas.h"
#include "tiles/Ground.h"

// What the stones of the pyramid, its walls and its statues have in common.
namespace PyramidParts {
// By torchlight, by moonlight, and behind the cats.
constexpr Body kWarm{0x8E5048, 0xC88A68, 0xEBBB90}, kMoonlit{0x644668, 0x9A7890, 0xCCACB4},
    kInner{0x2E1C38, 0x4E3048, 0x6E4858};

// Signs of one colour, to be carved or painted.
void eye(Canvas& c, double x, double y, double size, Color color, Color ground);
void sittingCat(Canvas& c, double x, double foot, double size, Color color);
// 7 wide, 10 apart: a cat, waves, the sun, a fish, a pyramid, and again.
void signs(Canvas& c, double x, double y, int count, Color color, int first = 0);
void wingedSun(Canvas& c, double x, double y, double span, Color color);

// Joints of large stones, upon that stone only.
void joints(Canvas& c, Tones stone, int width, int height);
}  // namespace PyramidParts
