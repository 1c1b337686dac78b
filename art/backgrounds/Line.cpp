// What the train passes on its way: a lake at noon, and the mountains of the dragon at dusk.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Line { namespace {
// Besides tinting its set of pieces, kDusk is mixed into the ground colour of piece 10.
constexpr Color kNoon = 0xDCE8E4, kDusk = 0xD47C88;
constexpr Tones kAlp{0x587CA8, 0x84A4C0, 0xB4CCD4}, kWood{0x1C6464, 0x34887C, 0x78B890},
    kMeadow{0x4C9C84, 0x80C498, 0xC0E4A8};
constexpr Tones kCinder{0x382454, 0x5C3468, 0xA4586C}, kPitch{0x241C48, 0x3C2858, 0x683C68};

// All offsets are shares of size, so one drawing serves the near dragon at 30 and the far one at
// 15. It reaches from x - size to x + 0.78 * size and 0.62 * size above y. A single colour lets
// body, wings and head run together into one silhouette.
void dragon(Canvas& c, double x, double y, double size, Color color) {
  c.strip({{x - size, y + size * 0.2, size * 0.05},
           {x - size * 0.4, y, size * 0.1},
           {x, y + size * 0.05, size * 0.14},
           {x + size * 0.4, y - size * 0.06, size * 0.09},
           {x + size * 0.56, y - size * 0.16, size * 0.07}},
          color);
  c.polygon({{x - size * 0.1, y},
             {x - size * 0.3, y - size * 0.62},
             {x - size * 0.05, y - size * 0.42},
             {x + size * 0.12, y - size * 0.56},
             {x + size * 0.18, y}},
            color);
  c.polygon({{x + size * 0.5, y - size * 0.22},
             {x + size * 0.78, y - size * 0.1},
             {x + size * 0.54, y - size * 0.04}},
            color);
}

void wires(Canvas& c) {
  // Two poles 160 apart on a piece 320 wide: moved by 160 the picture falls on itself, which layer
  // 2 relies on.
  for (const int x : {80, 240}) {
    c.rect(x, 4, 4, 96, kBark), c.rect(x - 9, 9, 22, 2, kBark.dark);
    // The knobs are 2 wide, so their middles lie at x - 7 and x + 11. The wires below use these
    // offsets and must move with them.
    for (const int u : {-8, 10}) c.rect(x + u, 6, 2, 3, kWhite.base);
  }
  for (const int u : {-7, 11})
    for (int x = 0; x < 320; ++x) {
      // t runs from 0 at one pole to 1 at the next. Adding 320 keeps the value positive, as fmod
      // keeps the sign: x = 0 with u = 11 gives 229, then 69, where -91 would bend the wire
      // upwards.
      const double t = std::fmod(x - 80.0 - u + 320, 160) / 160;
      // A parabola that hangs from 7 at the knobs and sags by 40 * 0.25 = 10 to 17 half way.
      c.dot(x, 7 + 40 * t * (1 - t), kBark.dark);
    }
}

const Album::Page pages([] {
  const Pieces noon{"line_bg_", kNoon};
  noon(1, [] { return skyColumn(256, panes({{0, 0x64BCDC}, {26, 0x84CCE0}, {54, 0xA8DCE0}}, kDaySky)); });
  noon(2, [] {
    return horizon(panes({{126, 0xC4E4E0}, {100, 0xDCECDC}, {74, 0xF4ECD4}, {52, 0xFFE4C8}}, kDaySky),
                   0x70B4C4, 10);
  });
  noon(3, 384, 100, 0.46, [](Canvas& c) {
    mountains(c, {{60, 18, 1.2}, {190, 34, 1.5}, {310, 6, 1.1}, {128, 46, 1.6}}, kAlp, 42,
              {0x98B8DC, 0xE4F0F4, 0xFFF8EC});
  });
  noon(4, 384, 44, 0.42, [](Canvas& c) {  // the far shore, and a village that looks at itself in the lake
    range(c, {384, 24, {4, 3, 2}, 1}, kMeadow);
    for (const auto& [x, wide, tall, roof] : {std::tuple(120, 16, 10, kTerracotta),
                                              {140, 14, 12, kPlum},
                                              {176, 18, 9, kTerracotta},
                                              {286, 15, 10, kTerracotta}})
      cottage(c, x, 30, {wide, tall, kPeach, roof, kNavy.light});
    c.rect(160, 8, 7, 24, kPeach), c.polygon({{158, 9}, {163.5, 0}, {169, 9}}, kPlum);
    // The remainder varies the heights from 14 to 19: x = 236 gives 19, x = 350 gives 14.
    for (const int x : {30, 44, 60, 220, 236, 330, 350}) pine(c, x, 32, 14 + x % 7, kWood);
    // The shore comes last and covers what stands below 30, so the pines and the tower, which go
    // down to 32, look rooted in it.
    c.rect(0, 30, 384, 14, kMeadow.dark);
  });
  noon(5, 384, 90, 0, [](Canvas& c) {
    // The same colour that ends the horizon in piece 2, so the lake joins it without an edge.
    c.rect(0, 0, 384, 90, 0x70B4C4);
    Dice dice(6);
    for (int y = 1; y < 90; y += 2)
      for (int i = 0; i < 4; ++i) {
        const int x = dice(0, 384), length = dice(8, 40);
        // Thrown outside the lambda, so place, length and colour stay the same however often
        // seamless runs the drawing. Only a throw of 0 gives the paler tint.
        const Color color = dice(0, 2) ? 0x84C4CC : 0xA8DCD8;
        seamless(c, [&] { c.rect(x, y, length, 1, color); });
      }
  });
  noon(6, 44, 40, 0.2, [](Canvas& c) {
    c.polygon({{21, 2}, {21, 28}, {4, 28}}, kWhite), c.polygon({{24, 8}, {24, 28}, {38, 28}}, kRed),
        c.rect(22, 1, 1, 32, kBark), c.polygon({{5, 31}, {40, 31}, {34, 38}, {11, 38}}, kBrown);
  });
  // 80 wide because it fills layer 1, which repeats at that distance. Piece 14, its counterpart at
  // dusk, has the same width.
  noon(7, 80, 54, 0.3, [](Canvas& c) { pineWoods(c, 24, 20, kWood, 5); });
  noon(8, 320, 100, 0.25, wires);

  const Pieces dusk{noon.stem, kDusk};
  dusk(9, [] {
    return skyColumn(256, panes({{0, 0x44387C}, {24, 0x644484}, {48, 0x8C5088}, {72, 0xB4607C}}, kDaySky));
  });
  dusk(10, [] {
    return horizon(panes({{118, 0xD4747C}, {94, 0xEC8C74}, {70, 0xFCA87C}, {46, 0xFFCC9C}}, kDaySky),
                   mix(kPitch.base, kDusk, 0.3), 8);
  });
  dusk(11, 384, 126, 0.32, [](Canvas& c) {  // one of them smokes. Somebody lives in it
    mountains(c, {{54, 44, 0.8}, {334, 30, 0.9}, {120, 62, 0.9}, {262, 58, 0.8}, {200, 14, 0.9}}, kCinder, 20,
              {0x8C4C70, 0xD47C78, 0xFFC09C});
    // The glow and the stream are centred on x = 200, the place of the last mountain in the list,
    // and have to move with it.
    c.polygon({{188, 30}, {193, 18}, {207, 18}, {212, 30}, {200, 35}}, 0xFFC890),
        c.polygon({{191, 27}, {195, 20}, {205, 20}, {209, 27}, {200, 31}}, 0xFFECC0);
    c.strip({{201, 32, 2}, {206, 48, 1.4}, {202, 62, 1.2}, {207, 76, 0.6}}, 0xFFB080);
  });
  dusk(12, 150, 62, 0.36, [](Canvas& c) {
    std::vector<Ball> smoke;
    // Squaring i pulls the puffs apart as they drift: the first two are 0.95 apart, the last two
    // 19.95. Their radii grow from 4 to 12.8, so even the last two still overlap. i % 2 * 4 sets
    // each second one a little lower.
    for (int i = 0; i < 12; ++i) smoke.push_back({10 + i * i * 0.95, 56 - i * 3.6 + i % 2 * 4, 4 + i * 0.8});
    billow(c, smoke, {0x6C3C70, 0x985078, 0xD07880});
  });
  dusk(13, 120, 44, 0.12,
       [](Canvas& c) { dragon(c, 40, 28, 30, kPitch.base), dragon(c, 96, 16, 15, kPitch.base); });
  dusk(14, 80, 66, 0.2, [](Canvas& c) {  // rocks like teeth, and what the fire has left of a wood
    range(c, {80, 30, {5, 4, 3}, 2}, kPitch);
    // The step uses the old x, which gives uneven gaps: 8, then 8 + 21 + 8 = 37, then 37 + 21 + 3
    // = 61, and 92 ends the loop.
    for (int x = 8; x < 76; x += 21 + x % 17) {
      const double foot = 42, tall = 18 + x * 7 % 20;
      c.strip({{x + 0.0, foot, 1.6}, {x + 1.0, foot - tall, 0.7}}, kPitch.dark);
      // Branches grow from 35 to 90 percent of the height and get shorter by 0.12 for each pixel
      // further up.
      for (double y = tall * 0.35; y < tall * 0.9; y += 5)
        c.line({x - 5 + y * 0.12, foot - y + 2}, {x + 0.0, foot - y - 1}, kPitch.dark),
            c.line({x + 6 - y * 0.12, foot - y}, {x + 0.0, foot - y - 3}, kPitch.dark);
    }
  });
  dusk(15, 60, 100, 0.26, [](Canvas& c) {  // towers of the tin army, with a light that looks for somebody
    // The legs run from 34 to 100, the lower edge of the piece, and the platform then covers their
    // upper end.
    lattice(c, 20, 34, 20, 66, kPitch.dark), c.rect(14, 30, 32, 5, kPitch.dark),
        c.rect(18, 16, 24, 15, kPitch.base), c.polygon({{14, 17}, {30, 6}, {46, 17}}, kPitch.dark);
    c.rect(22, 20, 16, 6, 0xFFD8A0), c.rect(30, 0, 1, 7, kPitch.dark),
        c.polygon({{31, 0}, {40, 2}, {31, 5}}, kRed);
  });
  dusk(16, 320, 100, 0.14, wires);
});

// Letters stand in the order of the piece numbers: the first eight are the noon pieces, the last
// eight those of dusk.
const Backdrop::Legend kLegend = {{"LineBackground", "sHMvLbPwdDVSftTW"}};
// Layer 1 rushes past and begins anew every 80 pixels, layer 2 every 160. What stands alone is far away.
const Backdrop::Page backdrops{{"lake_line",
                                BackgroundIds::MOUNTAIN_TRAIN,
                                kLegend,
                                {{0, 126, "s"},
                                 {0, kDeep, "H"},
                                 {0, 2, "M"},
                                 {0, -6, "v"},
                                 {0, -90, "L"},
                                 {0, -14, ".....b..........................b<........."},
                                 {1, -66, "P"},
                                 {2, -30, "w"}}},
                               {"dragon_line",
                                BackgroundIds::MOUNTAIN_TRAIN,
                                kLegend,
                                {{0, 118, "d"},
                                 {0, kDeep, "D"},
                                 {0, 82, "............S..........."},
                                 {0, -16, "V"},
                                 {0, 92, "...f.............................."},
                                 {0, -34, "......T........................T<......."},
                                 Backdrop::downwards(1, -56, "t", 40),
                                 {2, -30, "W"}}}};
}}  // namespace Line
