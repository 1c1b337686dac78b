#pragma once

#include "Canvas.h"

// What the houses, the town hall and the booths of the fair have in common.
namespace TownParts {
constexpr Tones kSandstone{0xC9A58C, 0xEBD0B0, 0xFBE9CF};
constexpr Tones kGlass{0x35498A, 0x4F74B0, 0x8FC4E8};
constexpr Tones kLamplight{0xE8A860, 0xFFD890, 0xFFEFC0};
constexpr Tones kSlate{0x3F5590, 0x5878B8, 0x86A6D8};

// Tiles in rows. It narrows towards its ridge by `inset` on each side, and ends below in a gutter.
void roof(Canvas& c, int x, int y, int width, int height, int inset, Tones clay);
void ashlar(Canvas& c, int x, int y, int width, int height, Tones stone);  // a wall of cut stones
void arch(Canvas& c, int x, int y, int width, int height, Color color);    // filled, round at the top
void archedWindow(Canvas& c, int x, int y, int width, int height, Tones glass);
void awning(Canvas& c, int x, int y, int width, Tones cloth);  // 13 high
void flowers(Canvas& c, int x, int y, int width);              // they stand on that line
void foliage(Canvas& c, std::initializer_list<Knot> clumps, Tones leaves);
void teapot(Canvas& c, int x, int y, Tones glaze);  // 13 x 9
void acorn(Canvas& c, double x, double y, double radius, Tones nut, Tones cap);
}  // namespace TownParts
