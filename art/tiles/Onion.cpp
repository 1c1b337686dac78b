// The shoot that grows up through the hollow onion.
#include "Album.h"
#include "tiles/Family.h"

namespace {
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

const Album::Page pages([] { enterThings("stalk", {stalk, sheath, [] { return sheath().mirrored(); }}); });
}  // namespace
