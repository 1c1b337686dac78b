// The giant onion, and the shoot that grows up through it.
#include <cmath>

#include "Album.h"
#include "tiles/Family.h"

namespace Onion { namespace {
constexpr Tones kShoot{0x3C8468, 0x58A470, 0x84C484};

// The same in every row: it is stretched to its height.
Canvas stalk() {
  Canvas c(48, 16, kShoot.base);
  c.rect(0, 0, 48, 16, 0x346460), c.rect(1, 0, 46, 16, kShoot.base);
  c.rect(5, 0, 9, 16, kShoot.light), c.rect(16, 0, 2, 16, kShoot.light), c.rect(8, 0, 2, 16, 0xA4D898);
  c.rect(36, 0, 11, 16, kShoot.dark), c.rect(32, 0, 2, 16, kShoot.dark), c.rect(44, 0, 3, 16, 0x387464);
  c.rect(24, 0, 1, 16, between(kShoot.base, kShoot.dark));
  return c;
}

// A leaf that wraps the stalk and bends away to the left. The stalk begins two cells further right.
Canvas sheath() {
  Canvas c(80, 64);
  for (const auto& [drop, color] : {std::pair(2.0, Color(0x346460)), {0.0, kShoot.base}})
    c.placed({{0, drop}}, [&] {
      c.strip({{41, 50, 6}, {31, 26, 5.5}, {18, 10, 4}, {7, 10, 2}, {3, 19, 0.5}}, color);
    });
  c.strip({{38, 48, 1.2}, {29, 24, 1.2}, {17, 9, 0.9}, {7, 9, 0.5}}, kShoot.light);
  c.strip({{36, 30, 0.6}, {52, 48, 1.2}, {78, 58, 1}}, Color(0x346460));
  c.strip({{36, 32, 0.6}, {51, 50, 0.9}, {77, 60, 0.7}}, Color(0xA4D898));
  return c;
}

// From outside, half in the earth: over a mound of seven cells by four, and half a cell beyond it.
Canvas bulb() {
  constexpr Tones kSkin{0x9C3C78, 0xD0649C, 0xF098BC};
  return outlined(
      128, 78,
      [&](Canvas& c) {
        for (int y = 1; y < 76; ++y) {
          const double half = y < 30 ? 25 + y : 59 * std::sqrt(1 - std::pow((y - 42) / 35.0, 2));
          for (int x = 0; x < c.width(); ++x) {
            const double across = (x + 0.5 - 64) / half, shade = across + y / 70.0;
            if (std::abs(across) > 1) continue;
            const bool isVein = std::abs(std::remainder(across, 0.3)) * half < 0.55;
            const Color skin = shade < -0.1 ? kSkin.light : shade < 0.95 ? kSkin.base : kSkin.dark;
            c.dot(x, y, isVein ? mix(skin, kPlum.base, 0.35) : skin);
          }
        }
        c.strip({{42, 11, 0.6}, {31, 23, 1.6}, {26, 34, 0.6}}, kWhite.base);
        c.rect(39, 1, 50, 2, kPink.light);
      },
      kPlum.dark);
}

const Album::Page pages([] {
  enterThings("stalk", {stalk, sheath, [] { return sheath().mirrored(); }});
  enterThings("bulb", {bulb});
});
}}  // namespace Onion
