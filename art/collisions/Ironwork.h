#pragma once

#include <numbers>

#include "decorations/Kit.h"

// What the machines of the tin army have in common.
namespace Ironwork {
using std::numbers::pi;

constexpr Tones kArmyGreen = kFern, kSteel{0x3A3F58, 0x5F5F86, 0x8B93AF};

inline void ball(Canvas& c, Point middle, double radius, Tones tones) {
  c.ellipse(middle.x, middle.y, radius, radius, tones);
}

inline void spike(Canvas& c, Point middle, double angle, double root, double tip, double spread,
                  Tones tones) {
  c.polygon({around(middle, root, angle - spread), around(middle, tip, angle),
             around(middle, root, angle + spread)},
            tones);
}

inline void rivet(Canvas& c, Point at, Tones on) {
  c.dot(at.x, at.y, kSilver.light), c.dot(at.x, at.y + 1, on.dark);
}

// Yellow and black, upon what is drawn there.
inline void warning(Canvas& c, int x, int y, int width, int height, int shift = 0) {
  c.onArt([&] {
    for (int row = y; row < y + height; ++row)
      for (int column = x; column < x + width; ++column)
        c.dot(column, row,
              (column + row + shift) % 8 < 4 ? kInk.base
              : row == y                     ? kYellow.base
                                             : kOrange.light);
  });
}

// The sign of the wind-up army is a cog.
inline void badge(Canvas& c, int x, int y) {
  paint(c, x - 3, y - 3, "...3... .33322. .32x22. 32xxx21 .22x21. .22211. ...1...", kYellow);
}
}  // namespace Ironwork
