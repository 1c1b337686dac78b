#pragma once

#include <functional>

#include "Canvas.h"

// What stands on all decks of the cruise ship.
namespace LinerParts {
constexpr Tones kPaint{0x98A2C0, 0xE4E6F0, 0xFFFFFF}, kClaret{0x9C2C4C, 0xD44C60, 0xF48C88},
    kBrass{0xA86848, 0xD8A070, 0xF8D0A0}, kHemp{0x98805C, 0xD0B888, 0xF4E4C0},
    kCloth{0x3C8C94, 0x64BCB4, 0xA8E4D0}, kWalnut{0x6B3A44, 0x9C5C54, 0xC88C70};

// With an outline all round but at its foot.
inline std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw).cropped(0, 0, width, height); };
}

// The owner's badge: a kettle that whistles.
inline void kettle(Canvas& c, double x, double y, double size, Tones tones) {
  c.placed({{x, y}, 0, {size, size}}, [&] {
    c.strip({{-7, -3, 1}, {-5, -10, 1}, {5, -10, 1}, {7, -3, 1}}, tones);
    c.polygon({{-6, 0}, {-14, -5}, {-12, 1}, {-7, 6}}, tones);
    c.ellipse(0, 2, 9, 7, tones), c.rect(-8, 6, 16, 3, tones.dark), c.ellipse(0, -5, 1.8, 1.8, tones);
  });
}
}  // namespace LinerParts
