// What stands on roofs and in yards.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Rooftops { namespace {
constexpr Tones kFreight{0x1C4A5E, 0x2C7A78, 0x5CAEA0}, kHoop{0x2E3448, 0x6C7C9C, 0xB0C0D3};

// Full of teapots; four cells by three.
Canvas container() {
  Canvas c(64, 48, kOutline);
  block(c, 1, 0, 62, 47, kFreight);
  for (int x = 6; x < 58; x += 5)
    c.rect(x, 6, 2, 36, kFreight.dark), c.rect(x + 2, 6, 1, 36, between(kFreight.base, kFreight.light));
  c.rect(1, 0, 62, 4, kHoop.base), c.rect(1, 0, 62, 1, kHoop.light), c.rect(1, 4, 62, 1, kFreight.dark);
  for (const int x : {1, 57})
    for (const int y : {0, 41}) block(c, x, y, 6, 6, kHoop), c.rect(x + 2, y + 2, 2, 2, kHoop.dark);
  c.rect(20, 15, 26, 18, kFreight.dark), c.rect(19, 14, 26, 18, kWhite.dark);
  TownParts::teapot(c, 25, 16, kRed);
  specks(c, kPlum.base, 5, {{23, 28}, {30, 28}, {36, 28}});
  return c;
}

// Staves in iron hoops, as round as the light makes them.
Canvas waterTank(int columns, int rows, Tones wood) {
  const int width = columns * kCell, height = rows * kCell;
  Canvas c(width, height, kInk.dark);
  const auto round = [&](int y, int rowsHigh, Tones tones) {
    c.rect(1, y, width - 2, rowsHigh, tones.base), c.rect(width / 10, y, width / 5, rowsHigh, tones.light);
    c.rect(width * 3 / 4, y, width / 4 - 1, rowsHigh, between(tones.base, tones.dark));
    c.rect(width - 9, y, 8, rowsHigh, tones.dark);
  };
  round(0, height - 1, wood);
  for (double angle = 0.3; angle < 3; angle += 0.19)
    c.rect(int(width / 2 * (1 - std::cos(angle))), 0, 1, height - 1, wood.dark);
  for (const int y : {0, 13, height - 15, height - 5}) {
    round(y, y ? 3 : 4, kHoop), c.rect(1, y + (y ? 3 : 4), width - 2, 1, kInk.base);
    for (int x = 6; y && x < width - 4; x += 12) c.dot(x, y + 1, kHoop.dark);
  }
  c.rect(1, 0, width - 2, 1, kSilver.light);
  return c;
}

// A tank stands on it.
Canvas trestle(int columns) {
  constexpr Tones kSteel{0x24243C, 0x3C4060, 0x5C648C};
  const double width = columns * kCell;
  Canvas c(width, 48);
  for (const double y : {3, 25})
    c.rod({6, y}, {width - 6, y + 20}, 0.8, kSteel.base),
        c.rod({width - 6, y}, {6, y + 20}, 0.8, kSteel.base);
  for (const int y : {0, 23}) c.rect(0, y, width, 3, kSteel.dark);
  for (const int x : {2, int(width) - 8}) block(c, x, 0, 6, 48, kSteel), block(c, x - 2, 44, 10, 4, kSteel);
  return c;
}

// Like the whole house, it has ears.
Canvas dormer() {
  Canvas c = outlined(
      36, 32,
      [](Canvas& c) {
        for (const double side : {-1, 1}) {
          c.polygon({{18 + side * 14, 14}, {18 + side * 13, 1}, {18 + side * 3, 8}}, kPink.light);
          c.polygon({{18 + side * 11.5, 11}, {18 + side * 11.5, 4.5}, {18 + side * 6, 8.5}}, kPink.dark);
        }
        arch(c, 3, 5, 30, 24, kPink.light), arch(c, 6, 8, 24, 21, kPlum.light),
            arch(c, 7, 10, 22, 19, kPeach.light);
        TownParts::archedWindow(c, 11, 13, 14, 15, kSky);
        c.rect(2, 28, 32, 2, kWhite.base);
      },
      kPlum.base);
  c.rect(3, 31, 32, 1, kPlum.light);
  return c;
}

// For a chimney of two cells; it reaches two pixels beyond it.
Canvas coping() {
  Canvas c = outlined(36, 9, [](Canvas& c) { TownParts::ashlar(c, 1, 1, 34, 5, TownParts::kSandstone); });
  c.rect(1, 1, 34, 1, kWhite.light), c.rect(3, 7, 30, 2, veiled(kWine.base, 0.4));
  return c;
}

const Album::Page pages([] {
  enterThings("rooftop", {container,
                          [] {
                            return waterTank(6, 3, {0x5C3444, 0x94584C, 0xB87C5C});
                          },
                          [] { return waterTank(7, 4, kFreight); }, dormer, coping});
  enterThings("trestle", {[] { return trestle(4); }, [] { return trestle(5); }});
});
}}  // namespace Rooftops
