// The second half of the second page: Ramal at dusk, the wasteland, the canyon, and the pyramid by night.
#include <cmath>

#include "map/Country.h"

namespace Desert { namespace {
constexpr Hour kDusk{0xD0607A, 0.16}, kLate{0x8C3A7C, 0.24};

Canvas chasm(int picture) {
  return joint(picture, [](int x, int y, double inside, Point facing) -> Color {
    const double wall = 1.5 + 7 * std::max(0.0, facing.y);  // the far one is seen
    if (inside < -1.2) return kClear;
    if (inside < 0) return 0xE8A078;
    if (inside < wall)
      return (x + y / 4 * 3) % 7 == 0 ? 0x5E2A44 : inside < wall * 0.55 ? 0xA04A48 : 0x7A3448;
    return 0x3A1F3E;
  });
}

Canvas mesa(int width, int height, Hour hour) {
  const double w = width, h = height;
  return thing(
      width + 2, height + 2,
      [=](Canvas& c) {
        c.polygon({{1, h + 1},
                   {w * 0.18, h * 0.7},
                   {w * 0.22, 4},
                   {w * 0.8, 4},
                   {w * 0.85, h * 0.7},
                   {w + 1, h + 1}},
                  kTerracotta);
        c.onArt([&] {
          for (int y = 11; y < height; y += 7) c.rect(0, y, w + 2, 1, kTerracotta.dark);
        });
        c.ellipse(w * 0.51, 4.5, w * 0.3, 3.2, kPeach.base);
      },
      kThingOutline, hour);
}

Canvas arch() {
  return thing(
      42, 32,
      [](Canvas& c) {
        c.strip({{7, 27, 5}, {10, 11, 4}, {22, 6, 3.5}, {33, 12, 4}, {35, 27, 5}}, kTerracotta);
      },
      kThingOutline, kLate);
}

Canvas boulder() {
  return thing(
      18, 17,
      [](Canvas& c) {
        c.ellipse(9, 8.5, 7.5, 7, kTerracotta);
        c.pixels(5, 7, {"kk..kk", "......", "..kk.."}, {{'k', kOutline}});
      },
      kThingOutline, kDusk);
}

Canvas peppers() {
  return thing(20, 18, [](Canvas& c) {
    balls(c, {{6, 10, 5}, {14, 10, 5}, {10, 7, 5.5}}, kGreen);
    for (const Point at : {Point{5, 8}, {10, 5}, {14, 9}})
      c.strip({{at.x, at.y, 1.5}, {at.x, at.y + 3, 1.2}, {at.x + 2, at.y + 5, 0.5}}, kRed.base);
  });
}

Canvas ribs() {
  return thing(
      50, 24,
      [](Canvas& c) {
        for (int i = 0; i < 5; ++i) {
          const double x = 7 + 8 * i, top = 4 + std::abs(i - 1.5) * 2.5;
          c.strip({{x + 3, top, 1.2}, {x - 2, (top + 22) / 2, 1.4}, {x, 21, 1}}, kWhite);
        }
        c.strip({{3, 10, 1.5}, {20, 4, 1.8}, {36, 8, 1.6}, {48, 18, 0.8}}, kWhite);
      },
      kBrown.dark, kDusk);
}

Canvas skull() {
  return thing(
      22, 15,
      [](Canvas& c) {
        for (const double side : {-1, 1})
          c.strip({{11, 6, 1.5}, {11 + 7 * side, 6, 1.2}, {11 + 9 * side, 2, 0.5}}, kSand.light);
        c.ellipse(11, 7, 4.5, 3.8, kWhite), c.rect(9, 9, 4, 5, kWhite);
        c.rect(8, 6, 2, 2, kOutline), c.rect(12, 6, 2, 2, kOutline);
      },
      kBrown.dark, kDusk);
}

Canvas watchtower() {
  return thing(
      28, 46,
      [](Canvas& c) {
        c.strip({{8, 20, 1}, {4, 44, 1}}, kBrown.base), c.strip({{20, 20, 1}, {24, 44, 1}}, kBrown.base);
        c.line({7, 25}, {23, 41}, kWood.base), c.line({21, 25}, {5, 41}, kWood.base);
        c.rect(7, 9, 14, 8, kInk.dark), c.rect(5, 16, 18, 7, kWood),
            c.polygon({{2, 10}, {14, 1}, {26, 10}}, kPlum.light);
      },
      kThingOutline, kDusk, [](Canvas& c) { c.rect(11, 12, 2, 2, kLamp), c.rect(15, 12, 2, 2, kLamp); });
}

Canvas tent(Tones cloth) {
  return thing(
      32, 22,
      [=](Canvas& c) {
        c.polygon({{1, 21}, {5, 10}, {16, 1}, {27, 10}, {31, 21}}, cloth);
        c.onArt([&] {
          for (const double x : {7, 25}) c.strip({{16, 1, 0.5}, {x, 21, 2}}, kWhite.base);
        });
        c.polygon({{12, 21}, {16, 10}, {20, 21}}, kInk.dark);
      },
      kThingOutline, kDusk);
}

Canvas cracks() {
  constexpr Color kCrack = 0xB0684E;
  Canvas c(26, 14);
  c.line({0, 6}, {9, 8}, kCrack), c.line({9, 8}, {15, 3}, kCrack), c.line({15, 3}, {25, 5}, kCrack);
  c.line({9, 8}, {12, 13}, kCrack), c.line({15, 3}, {13, 0}, kCrack);
  return c;
}

Canvas cactus(double height, int arms, Hour hour) {
  return thing(
      22, height + 3,
      [=](Canvas& c) {
        for (int arm = 0; arm < arms; ++arm) {
          const double x = arm ? 18 : 4, y = height * (arm ? 0.7 : 0.55);
          c.strip({{11, y, 1.6}, {x, y - 1, 1.8}, {x, y - 7, 1.8}}, kGreen.light);
        }
        c.strip({{11, 5, 3}, {11, height - 1, 3}}, Tones(0x14784A, kGreen.light, 0x7CD862));
        c.rect(10, 1, 3, 2, kPink.base);
      },
      0x0A4A44, hour);
}

Canvas dune(Color crest, Color shadow) {
  Canvas c(40, 10);
  c.strip({{1, 8, 0.4}, {12, 5, 1}, {21, 2.5, 1.4}, {28, 5, 2}, {39, 8, 0.4}}, shadow);
  c.strip({{1, 7, 0.4}, {12, 4, 0.8}, {21, 1.5, 0.8}}, crest);
  return c;
}

Canvas oasis() {
  Canvas c(38, 20);
  c.ellipse(19, 10, 18.5, 9.5, Color(0x8CB850)), c.ellipse(19, 10, 14, 6.5, Color(0x3C84C8));
  c.ellipse(19, 11, 13, 5, Color(0x5CC0F2)), c.rect(13, 10, 6, 1, kSky.light),
      c.rect(21, 13, 4, 1, kSky.light);
  return c;
}

Canvas adobe(int width, int wall, Tones dome) {
  const double middle = width / 2.0 + 1, top = 4 + width * 0.45;
  return thing(
      width + 2, top + wall + 1,
      [=](Canvas& c) {
        c.rect(middle - 0.5, 1, 1, 5, kYellow.base), c.ellipse(middle, top, width * 0.4, width * 0.45, dome);
        c.rect(1, top, width, wall, kPeach), c.rect(1, top, width, 2, kWhite.light);
        c.ellipse(middle, top + wall - 6, 3, 3, kPlum.base),
            c.rect(middle - 3, top + wall - 6, 6, 6, kPlum.base);
      },
      kThingOutline, kDusk,
      [=](Canvas& c) {
        if (wall > 24) return window(c, middle - 1, top + 6, 3, 6);
        window(c, 4, top + 5, 3), window(c, width - 5, top + 5, 3);
      });
}

Canvas pyramid(int height, Hour hour) {
  const double h = height;
  return thing(
      2 * height + 2, height + 2,
      [=](Canvas& c) {
        c.polygon({{1, h + 1}, {h + 1, 1}, {2 * h + 1, h + 1}}, kSand.base);
        c.polygon({{h + 1, 1}, {2 * h + 1, h + 1}, {1.55 * h, h + 1}}, kSand.dark);
        for (int y = 6; y < height; ++y)
          for (int x = 0; x < c.width(); ++x)
            if (!c.empty(x, y) && (y % 6 == 0 || (x + y / 6 * 6) % 12 == 0))
              c.dot(x, y, c.at(x, y) == kSand.base ? kSand.dark : kBrown.light);
      },
      kThingOutline, hour);
}

Canvas greatPyramid() {
  Canvas c = pyramid(70, kLate);
  c.polygon({{61, 71}, {63, 50}, {79, 50}, {81, 71}}, kWine.base), c.rect(60, 47, 22, 4, kOrange.dark);
  c.polygon({{65, 71}, {66, 54}, {76, 54}, {77, 71}}, kGlow), c.rect(68, 59, 6, 12, kLamp);
  return c;
}
// Gilded, with a cat's eye.
Canvas pyramidTop() {
  Canvas c(50, 25);
  c.polygon({{1, 25}, {25, 1}, {49, 25}}, kOrange.light),
      c.polygon({{25, 1}, {49, 25}, {38, 25}}, kOrange.base);
  c.outline(kThingOutline), c.rect(1, 24, 48, 1, kOrange.dark);
  c.ellipse(22, 17, 7, 4, kWine.base), c.ellipse(22, 17, 5.5, 2.8, kMint.light),
      c.rect(21, 14, 2, 6, kWine.base);
  return c;
}

Canvas obelisk() {
  return thing(
      14, 38,
      [](Canvas& c) {
        c.polygon({{3, 34}, {4, 6}, {7, 1}, {10, 6}, {11, 34}}, kSand), c.rect(1, 33, 12, 4, kSand.dark);
        for (int y = 10; y < 30; y += 5) c.rect(6, y, 2, 2 + y % 2, kBrown.base);
      },
      kThingOutline, kLate);
}

Canvas sphinx() {
  return thing(
      48, 34,
      [](Canvas& c) {
        c.ellipse(30, 24, 15, 8, kSand), c.strip({{42, 28, 1.5}, {45, 20, 1.5}, {43, 14, 1.3}}, kSand);
        c.over(kSand.dark, [&] {
          c.polygon({{7, 10}, {8, 1}, {15, 7}}, kSand), c.polygon({{25, 10}, {24, 1}, {17, 7}}, kSand);
          c.polygon({{4, 24}, {7, 9}, {25, 9}, {28, 24}}, kBlue), c.ellipse(16, 14, 8, 7.5, kSand);
        });
        c.over(kSand.dark, [&] { c.rect(2, 27, 22, 5, kSand); });
        c.pixels(11, 13, {"kkk...kkk", ".........", "....p...."}, {{'k', kOutline}, {'p', kPink.dark}});
      },
      kThingOutline, kLate);
}

Canvas brazier() {
  return thing(
      14, 22,
      [](Canvas& c) {
        c.polygon({{2, 10}, {12, 10}, {8, 15}, {10, 21}, {4, 21}, {6, 15}}, kStone);
      },
      kThingOutline, kLate,
      [](Canvas& c) {
        c.strip({{7, 7, 3.4}, {8, 1, 0.5}}, kGlow), c.ellipse(7, 8, 1.8, 2.2, kLamp);
      });
}

Canvas spirit() {
  return thing(
      13, 14,
      [](Canvas& c) {
        c.strip({{6, 5.5, 4.3}, {7, 10, 2}, {11, 12, 0.5}}, kMint);
        c.pixels(3, 4, {"k..k", "k..k"}, {{'k', kNavy.base}});
      },
      kTeal.dark);
}

const Album::Page pages([] {
  enter("map_desert_tile_", 10,
        {[] {
           return dayStrip(352, 22, {"##..", "..##"},
                           {{0, 0xF6DC9A},
                            {26, 0xF4CC88},
                            {50, 0xF0B878},
                            {74, 0xE8A470},
                            {98, 0xDC906C},
                            {122, 0xC87C70},
                            {146, 0xAC6C7C},
                            {170, 0x8C5C88},
                            {196, 0x6E508C},
                            {226, 0x544888},
                            {262, 0x404384}});
         },
         [] { return dune(0xFFE0A8, 0xD08C5C); }, [] { return dune(0x9C7CB0, 0x3C3470); },
         [] { return adobe(26, 16, kTeal); }});
  enterJoints("map_canyon_tile_", {1, 2, 3, 4, 5, 6, 8, 9, 10}, chasm);
  enter("map_canyon_tile_", 11,
        {[] { return mesa(44, 34, kDusk); }, [] { return mesa(26, 38, kLate); },
         [] { return mesa(52, 28, kLate); }, arch, boulder, peppers, ribs, skull, watchtower,
         [] { return tent(kPlum.light); }, cracks});
  enter("map_cactus_tile_", 1,
        {[] { return cactus(24, 2, kDusk); }, [] { return cactus(15, 1, kDusk); },
         [] { return cactus(24, 2, kNight); }});
  enter("map_pond_tile_1", oasis);
  enter("map_pyramid_tile_", 1, {greatPyramid, [] { return pyramid(28, kNight); }, obelisk, sphinx});
  enter("map_pyramid_tile_", 6,
        {[] { return adobe(36, 20, kOrange); }, [] { return adobe(14, 36, kBlue); }, brazier,
         [] { return tent(kTeal); }});
  enter("pyramid_top", pyramidTop), enter("map_desert_spirit", spirit);
});
}}  // namespace Desert
