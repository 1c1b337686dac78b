#pragma once

#include "Canvas.h"

// What the graves, the great tomb and its rooms have in common. All by moonlight.
namespace GraveParts {
constexpr Color kLine = 0x1C1438, kVoid = 0x14102C;
constexpr Tones kMarble{0x3C3468, 0x706CA4, 0xACA8DC}, kPale{0x605C98, 0xA09CCC, 0xDCD8F8},
    kWrought{0x2C2C50, 0x4C5480, 0x98A4CC}, kGhostly{0x3C8C8C, 0x74C8B4, 0xC8F4DC},
    kMossy{0x2C6474, 0x4C9C90, 0x90D4B0}, kBone{0x8C84A4, 0xC4BCCC, 0xF0E8EC},
    kCandle{0xC87860, 0xF0B484, 0xFFE8C4}, kShroud{0x5C2450, 0x8C3C64, 0xC47090},
    kBog{0x3C2848, 0x644868, 0x947490}, kBat{0x282044, 0x443864, 0x70648C};

// Behind the cats, on a floor.
std::function<Canvas()> standing(int width, int height, Drawing draw);
void eyes(Canvas& c, double x, double y, Color color = kGhostly.light);  // of who is at home
void moss(Canvas& c, double x, double y, double width, double drop,
          Tones green = kMossy);  // hangs from there
// Blocks of marble, with a joint every `size` pixels.
void blocks(Canvas& c, double x, double y, double width, double height, int size, Tones stone = kMarble);
void slab(Canvas& c, double x, double y, double width, double height, Tones stone = kPale);
void column(Canvas& c, double x, double y, double height);  // 14 wide
void candle(Canvas& c, double x, double foot, double height);
void bat(Canvas& c, double x, double y, double span, Color color);
// Cut into marble.
void carved(Canvas& c, Tones stone, const std::function<void(Color)>& draw);
}  // namespace GraveParts
