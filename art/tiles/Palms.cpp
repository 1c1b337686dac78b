// Palms, stakes and a boulder.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Palms { namespace {
Canvas trunk(bool isFoot) {
  return strip(16, 16, [=](Canvas& c) {
    c.polygon(isFoot ? std::vector<Point>{{5, -4}, {11, -4}, {14, 16}, {2, 16}}
                     : std::vector<Point>{{5, -4}, {11, -4}, {11, 20}, {5, 20}},
              kWood.dark);
    c.onArt([&] {
      for (int y = 1; y < 16; y += 4) c.rect(2, y, 12, 1, kBrown.dark), c.rect(4, y + 1, 4, 1, kWood.base);
    });
  });
}

void leaves(Canvas& c, double x, double y, double size) {
  const auto leaf = [&](double reach, double rise, double droop, Tones green) {
    c.strip({{x, y, 1.5},
             {x + 0.55 * reach * size, y + rise * size, 3.2},
             {x + reach * size, y + (rise + droop) * size, 0.6}},
            green);
  };
  for (const int side : {-1, 1}) {
    leaf(side * 18, 6, 13, kGreen);
    leaf(side * 24, -3, 10, kGreen);
    leaf(side * 16, -9, 2, kLeaf);
  }
  for (const double nut : {-3.0, 2.5}) c.ellipse(x + nut, y + 2.5, 2.6, 2.8, kBrown);
}

Canvas crown() {
  return outlined(56, 40, [](Canvas& c) { leaves(c, 28, 17, 1); });
}

Canvas palm() {
  return outlined(56, 72, [](Canvas& c) {
    c.strip({{22, 71, 3.4}, {25, 45, 2.6}, {29, 18, 2}}, kWood.dark);
    c.onArt([&] {
      for (int y = 24; y < 71; y += 4) c.rect(14, y, 24, 1, kBrown.dark);
    });
    leaves(c, 29, 17, 1);
  });
}

Canvas youngPalm() {
  return outlined(34, 26, [](Canvas& c) {
    c.rect(15, 14, 4, 11, kWood.dark);
    leaves(c, 17, 12, 0.6);
  });
}

Canvas fallenLeaf() {
  return outlined(32, 12, [](Canvas& c) { c.strip({{2, 10, 1}, {14, 4, 3}, {30, 9, 0.6}}, kLeaf); });
}

Canvas stake(int height, bool isBroken) {
  return outlined(14, height, [=](Canvas& c) {
    c.rect(2, 9, 10, height - 9, kWood.dark);
    c.rect(2, 9, 3, height - 9, kWood.base), c.rect(10, 9, 2, height - 9, kBrown.dark);
    if (isBroken)
      c.polygon({{2, 9}, {2, 5}, {5, 8}, {8, 4}, {12, 9}}, kWood.base);
    else
      c.polygon({{2, 9.5}, {7, 1}, {12, 9.5}}, kWood);
  });
}

Canvas boulder() {
  const Tones night{0x2A2140, 0x443456, 0x6A5478};
  return outlined(
      36, 24,
      [=](Canvas& c) {
        c.ellipse(24, 15, 10, 9, night), c.ellipse(13, 14, 11, 12, night);
        c.rect(0, 23, 36, 1, kClear);
      },
      0x14121A);
}

const Album::Page pages([] {
  enterThings("palm_tree",
              {[] { return trunk(true); }, [] { return trunk(false); }, crown, palm, youngPalm, fallenLeaf});
  enterThings("wood_spike", {[] { return stake(34, false); }, [] { return stake(24, false); },
                             [] { return stake(20, true); }});
  enterThings("night_rock", {boulder});
});
}}  // namespace Palms
