// The pyramid: the night around it, its halls, and the dawn that the cats run into.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace PyramidViews { namespace {
constexpr Color kNight = 0x5C4488, kDust = 0x3C2038, kCold = 0x243C54, kMorning = 0xFFC4B0, kLamp = 0xFFD890;
constexpr Tones kMossy{0x384440, 0x68705C, 0xA8A880};
constexpr Tones kSlate{0x34405C, 0x587088, 0x94ACAC};
constexpr Tones kDune{0x4C3470, 0x745090, 0xB07CA0}, kStone{0x5C3850, 0x9C6868, 0xDCA080},
    kPainted{0x2C5C68, 0x3C8488, 0x74B4A8}, kRose{0x7C2848, 0xB84858, 0xE88070},
    kGrove{0x2C3060, 0x3C4878, 0x586C94}, kRosy{0xB4688C, 0xE8988C, 0xFFD0A4};

// A pyramid in steps, lit from the left.
void pyramid(Canvas& c, double x, double foot, double height, Tones tones, Color tip) {
  const int step = std::max(2.0, height / 12);
  for (int y = 0; y < height; ++y) {
    const double half = (y / step + 1) * step * 0.95;
    const double edge = foot - height + y;
    c.rect(x - half, edge, half * 1.3, 1, y % step ? tones.base : tones.light),
        c.rect(x + half * 0.3, edge, half * 0.7, 1, tones.dark);
    if (y < height * 0.16) c.rect(x - half, edge, 2 * half, 1, tip);
  }
}

// A town in the distance: its lights are more than its houses.
void lights(Canvas& c, double left, double right, double foot, int seed) {
  Dice dice(seed);
  for (double x = left; x < right; x += dice(4, 8)) {
    const double bulge = std::sin((x - left) / (right - left) * 3.14), tall = 3 + bulge * dice(3, 13);
    c.rect(x, foot - tall, dice(5, 8), tall, kGrove.base), c.rect(x, foot - tall, 1, tall, kGrove.light);
    if (dice(0, 3) == 0) c.ellipse(x + 3, foot - tall, 3, 3, kGrove.light);
    for (int y = 2; y < tall - 1; y += 3)
      if (dice(0, 2)) c.dot(x + 1 + dice(0, 3), foot - y, dice(0, 2) ? kLamp : 0xFFB070);
  }
}

// The air around a lamp, in three rings.
void shine(Canvas& c, double x, double y, double radius, Color light, double strength) {
  for (int v = y - radius; v < y + radius; ++v)
    for (int u = x - radius; u < x + radius; ++u) {
      const double way = std::hypot(u + 0.5 - x, v + 0.5 - y) / radius + 0.02 * ((u + v) % 2);
      if (way < 1) c.dot(u, v, veiled(light, strength * (way < 0.4 ? 1 : way < 0.7 ? 0.6 : 0.26)));
    }
}

void statue(Canvas& c, double x, double foot, Tones stone, Color eyes) {
  c.strip({{x + 18, foot - 4, 4}, {x + 32, foot - 8, 4}, {x + 32, foot - 26, 3}}, stone);
  c.ellipse(x + 6, foot - 22, 20, 23, stone),
      c.strip({{x + 4, foot - 30, 18}, {x, foot - 56, 14}, {x - 1, foot - 70, 11}}, stone);
  for (const int u : {-16, -3})
    c.rect(x + u, foot - 46, 10, 46, u < -9 ? stone.light : stone.base),
        c.rect(x + u + 9, foot - 46, 1, 46, stone.dark), c.ellipse(x + u + 3, foot - 3, 7, 4, stone);
  c.strip({{x - 14, foot - 60, 2.6}, {x, foot - 56, 3}, {x + 13, foot - 60, 2.6}}, kPainted);
  catHead(c, x - 1, foot - 80, 17, stone.base, eyes);
  c.rect(x - 24, foot, 62, 12, stone.base), c.rect(x - 24, foot, 62, 2, stone.light);
}

void painted(Canvas& c, double x, double y, double width) {
  c.rect(x, y, width, 4, kPainted), c.rect(x, y + 4, width, 3, kRose), c.rect(x, y + 7, width, 4, kPainted);
}

const Album::Page pages([] {
  const Pieces night{"tomb_bg_", kNight};
  night(1, [] {
    return skyColumn(260, {{0, 0x1C1848}, {26, 0x241E58}, {54, 0x302668}, {84, 0x403078}, {112, 0x583C88}});
  });
  night(2, [] {
    return horizon(
        {{70, 0x704890}, {55, 0x905894}, {41, 0xB46894}, {29, 0xD88090}, {18, 0xF4A490}, {8, 0xFFC8A0}},
        0x503878);
  });
  night(3, 384, 40, 0.2, [](Canvas& c) {  // the sea, and Ramal on its shore
    c.rect(0, 16, 384, 24, 0x7C5C98);
    Dice dice(4);
    for (int i = 0; i < 90; ++i) {
      const int y = dice(17, 30), spread = 8 + (y - 16) * 3;
      c.rect(96 + dice(-spread, spread), y, dice(3, 10), 1, 0xFFE0C0);
    }
    for (int i = 0; i < 60; ++i) c.rect(dice(0, 380), dice(18, 34), dice(4, 14), 1, 0x9C74A8);
    lights(c, 236, 330, 19, 8);
    c.rect(330, 4, 3, 15, kGrove.light), c.rect(330, 3, 3, 2, kLamp);
    for (const int x : {140, 152}) c.polygon({Point(x, 18), Point(x + 5, 8), Point(x + 6, 18)}, kGrove.base);
  });
  night(4, 384, 96, 0.42, [](Canvas& c) {
    pyramid(c, 300, 52, 46, kDune, 0xF0C8A0), pyramid(c, 344, 54, 28, kDune, 0xF0C8A0);
    dunes(c, {{200, 24, 4}, {60, 18, 3.4}, {330, 40, 3.6}, {130, 34, 4}}, kDune);
  });
  night(5, 384, 100, 0.12, [](Canvas& c) {
    dunes(c, {{110, 6, 4.6}, {290, 2, 4.2}, {10, 16, 5}, {200, 18, 5}}, kDune),
        c.specks(kDune.base, kDune.light, 0.02, 2, 5);
  });
  night(6, 104, 76, 0.2, [](Canvas& c) {  // a giant up to its chin in sand
    c.polygon({{12, 40}, {16, 2}, {42, 20}}, kDune), c.polygon({{92, 40}, {88, 2}, {62, 20}}, kDune);
    c.ellipse(52, 50, 44, 36, kDune);
    for (const double x : {34.0, 70.0})
      c.strip({{x - 9, 44, 1.4}, {x, 49, 2.4}, {x + 9, 44, 1.4}}, kDune.dark);
    c.polygon({{45, 56}, {59, 56}, {52, 64}}, kDune.dark);
    for (const int x : {42, 52, 62}) c.strip({{x + 0.0, 18, 1.6}, {52 + (x - 52) * 0.8, 29, 1}}, kDune.dark);
  });
  night(7, 88, 96, 0.06, [](Canvas& c) { palm(c, 30, 96, 62, 7, kGrove), palm(c, 58, 96, 44, -6, kGrove); });
  night(8, 384, 120, 0.22, [](Canvas& c) {  // the road that we came, seen from the top
    range(c, {384, 110, {3, 4, 2}, 1}, kDune);
    for (int y = 14; y < 120; ++y) {
      const double x = 200 + 74 * std::sin(y * 0.06 + 0.6) * (0.4 + y / 130.0), wide = 1 + y * 0.06;
      c.rect(x - wide, y, 2 * wide, 1, 0xD0A0A8);
      if (y % 13 == 4)
        c.rect(x - wide - 3, y - 3, 1, 4, kGrove.dark), c.rect(x - wide - 4, y - 5, 3, 2, kLamp);
    }
    for (const auto& [x, y] : {Point(60, 40), {320, 56}, {110, 88}}) {  // camps, and who sits at their fires
      c.polygon({{x - 9, y}, {x, y - 9}, {x + 9, y}}, kRose), c.rect(x + 14, y - 2, 3, 2, kLamp),
          c.rect(x + 19, y - 3, 2, 3, kGrove.dark);
    }
    pyramid(c, 350, 34, 22, kDune, 0xF0C8A0);
    for (int x = 12; x < 60; x += 9)
      c.rect(x, 66 + x % 4, 1, 5, kGrove.dark), c.ellipse(x + 0.5, 65 + x % 4, 4, 2, kGrove);
  });
  night(9, 176, 52, 0.3, [](Canvas& c) {  // a genie sleeps on its cloud, or is one
    constexpr Tones mist{0x7C64A8, 0xA484C0, 0xD8B4D8};
    billow(c, {{34, 42, 12}, {62, 40, 15}, {96, 41, 17}, {130, 40, 14}, {154, 45, 9}}, mist, 0.5);
    billow(c, {{84, 30, 13}, {104, 32, 11}, {122, 36, 9}}, mist, 0.7);  // its belly
    c.ellipse(56, 25, 14, 12, mist.light), c.ellipse(60, 11, 4, 4, mist.dark),
        c.ellipse(70, 25, 2.4, 3.4, mist.base);
    for (const int x : {46, 56}) c.rect(x, 24, 6, 1, mist.dark), c.rect(x + 1, 25, 4, 1, mist.dark);
    c.strip({{45, 31, 0.7}, {52, 30, 1.2}, {60, 31, 0.7}}, mist.dark);  // a moustache
    c.strip({{86, 32, 3}, {72, 38, 3}, {56, 38, 2.6}}, mist.light);
    for (const int i : {0, 1, 2})
      c.pixels(32 - i * 10, 16 - i * 6, {"zzzz", "..z.", ".z..", "zzzz"}, {{'z', mist.light}});
  });
  night(10, 260, 110, 0, [](Canvas& c) {  // a river of stars
    Dice dice(7);
    for (int i = 0; i < 420; ++i) {
      const double x = dice(0, 259), drift = (dice(0, 20) + dice(0, 20) + dice(0, 20) - 30) * 0.9,
                   y = 88 - x * 0.28 + drift;
      const Color colors[] = {0x584090, 0x7058A4, 0x8C78BC, 0xC8B4E0};
      c.dot(x, y, colors[std::abs(drift) < 8 ? dice(0, 3) : dice(0, 1)]);
    }
  });

  const Pieces hall{"pyramid_bg_", kDust};
  hall(1, 128, 128, 0.5, [](Canvas& c) { masonry(c, 64, 32, kStone, 4); });
  hall(2, 44, 128, 0.3, [](Canvas& c) {  // a column that goes on
    block(c, 4, 0, 36, 128, kStone, 5);
    for (const int x : {13, 21, 29}) c.rect(x, 0, 2, 128, mix(kStone.base, kStone.dark, 0.5));
    painted(c, 2, 8, 40), painted(c, 2, 92, 40), c.ellipse(22, 56, 9, 14, kStone.light),
        c.ellipse(22, 56, 7, 12, kRose), catHead(c, 22, 58, 5, kStone.light, kRose.dark);
  });
  hall(5, 128, 128, 0, [](Canvas& c) {  // a fire in a bowl, and its light
    shine(c, 64, 60, 62, 0xFF9050, 0.2);
    for (const double side : {-1.0, 1.0}) c.line({64 + side * 16, 74}, {64, 0}, kStone.dark);
    for (const auto& [size, color] : {std::pair(1.0, 0x94403Cu), {0.66, 0xB86044u}, {0.36, 0xDC9868u}})
      c.strip({{64, 70, 9 * size},
               {62, 60, 7 * size},
               {66, 50 + 8 * (1 - size), 3 * size},
               {65, 44 + 18 * (1 - size), 0.6}},
              Color(color));
    c.polygon({{44, 70}, {84, 70}, {76, 82}, {52, 82}}, kStone), c.rect(42, 69, 44, 3, kPainted);
  });
  hall(3, 128, 34, 0.36, [](Canvas& c) {  // what the masons cared about
    c.rect(0, 0, 128, 34, kStone.light), c.rect(0, 0, 128, 4, kPainted), c.rect(0, 30, 128, 4, kPainted);
    fish(c, 24, 17, 26, kPainted.dark), c.ellipse(58, 17, 7, 7, kRose),
        catHead(c, 90, 19, 8, kStone.dark, kStone.light);
    for (int x = 108; x < 124; ++x)
      c.rect(x, 12 + std::abs(x % 6 - 3), 1, 2, kPainted.dark),
          c.rect(x, 19 + std::abs(x % 6 - 3), 1, 2, kPainted.dark);
  });
  hall(4, 72, 122, 0.34, [](Canvas& c) { statue(c, 28, 110, kStone, 0xFFC080); });

  const Pieces cold{night.stem, kCold};
  cold(11, 192, 128, 0.42, [](Canvas& c) {  // shelves full of those who sleep
    masonry(c, 48, 32, kSlate, 9);
    for (const auto& [x, y] : {Point(12, 16), {108, 16}, {60, 80}, {156, 80}})
      seamless(c, [&, x = x, y = y] {
        c.rect(x - 3, y - 3, 78, 37, kSlate.light), c.rect(x, y, 72, 32, 0x1C1C38);
        const Tones cloth = x > 100 ? kPainted : mix(kSlate, 0xE0D0C0, 0.4);
        c.strip({{x + 20, y + 23, 7}, {x + 44, y + 24, 7}, {x + 62, y + 27, 3}}, cloth),
            catHead(c, x + 13, y + 21, 8, cloth.light, 0x1C1C38);
        for (int u = 26; u < 62; u += 7) c.rect(x + u, y + 17, 2, 13, cloth.dark);
        c.rect(x - 3, y + 30, 78, 4, kSlate.base);
      });
  });
  cold(12, 96, 112, 0, [](Canvas& c) {  // a green lamp
    shine(c, 48, 64, 46, 0x70E0C8, 0.24);
    c.rect(47, 0, 2, 54, 0x1C1C38), c.polygon({{40, 56}, {48, 50}, {56, 56}}, kPainted),
        c.rect(42, 56, 12, 14, 0xB0F0DC), c.rect(45, 58, 6, 10, 0xF0FFF4),
        c.rect(40, 70, 16, 3, kPainted.dark);
  });
  Pieces{hall.stem, kCold}(6, 56, 128, 0.3, [](Canvas& c) {  // a pillar of bones and stones
    block(c, 8, 0, 40, 128, kSlate, 5);
    for (int y = 10; y < 128; y += 32)
      catHead(c, 28, y + 8, 9, mix(kSlate.light, 0xFFF0E0, 0.4), 0x1C1C38),
          c.rect(8, y + 20, 40, 3, kSlate.dark);
  });

  const Pieces shaft{night.stem, 0x2C2C40};
  shaft(13, 128, 128, 0.4, [](Canvas& c) {
    masonry(c, 64, 32, kMossy, 12);
    for (const int x : {0, 108}) {  // rails for the weights, with signs between them
      block(c, x, 0, 20, 128, kMossy, 3);
      for (int y = 8; y < 128; y += 32)
        c.ellipse(x + 10, y + 8, 5, 5, kMossy.dark), c.rect(x + 6, y + 20, 9, 3, kMossy.dark);
    }
    block(c, 0, 58, 128, 12, kBrown, 2);
    for (int x = 6; x < 128; x += 29) c.rect(x, 62, 3, 3, kBrown.dark);
  });
  shaft(14, 40, 192, 0.16, [](Canvas& c) {  // ropes, and a weight that goes down when we go up
    for (const int x : {11, 28})
      for (int y = 0; y < 192; ++y) c.rect(x, y, 2, 1, y / 3 % 2 ? kWood.dark : kWood.base);
    block(c, 4, 70, 32, 46, kMossy, 3), painted(c, 4, 74, 32),
        catHead(c, 20, 102, 8, kMossy.light, kMossy.dark);
  });
  shaft(15, 112, 112, 0.3, [](Canvas& c) { gear(c, 62, 62, 46, kBrown), gear(c, 18, 22, 17, kMossy); });
  shaft(25, 150, 192, 0, [](Canvas& c) {  // the moon looks down
    for (int y = 0; y < 192; ++y)
      for (const auto& [x, wide, share] : {std::tuple(20, 46, 0.1), {34, 16, 0.1}, {88, 22, 0.08}})
        c.rect(x + (191 - y) * 0.12, y, wide, 1, veiled(0xE8F0C8, share));
  });

  const Pieces arena{night.stem, 0x503878};
  arena(16, 128, 184, 0.24, [](Canvas& c) {  // its ring of columns
    for (const int x : {8, 84}) {
      block(c, x, 30, 30, 154, kStone, 5);
      for (const int u : {9, 16, 23}) c.rect(x + u, 30, 1, 154, kStone.dark);
      painted(c, x - 2, 40, 34), painted(c, x - 2, 140, 34),
          c.polygon({Point(x - 8, 18), Point(x + 38, 18), Point(x + 31, 32), Point(x - 1, 32)}, kPainted);
    }
    c.rect(0, 2, 128, 16, kStone.base), c.rect(0, 0, 128, 3, kStone.light),
        c.rect(0, 15, 128, 3, kStone.dark);
    for (int x = 6; x < 128; x += 16) c.ellipse(x + 2, 9, 4, 4, kRose);
    c.rect(0, 166, 128, 18, kStone.base), c.rect(0, 166, 128, 2, kStone.light);
  });
  arena(17, [] {  // the moon came to watch
    Canvas c(132, 132);
    c.ellipse(66, 66, 64, 64, 0xF0B0A0), c.ellipse(66, 66, 60, 60, 0xFFDCBC);
    c.onArt([&] {
      for (const auto& [x, y, r] :
           {std::tuple(42, 44, 14), {84, 34, 8}, {90, 80, 18}, {48, 92, 9}, {64, 62, 5}})
        c.ellipse(x, y, r, r * 0.9, 0xF4C4AC), c.ellipse(x + 2, y + 2, r - 2, r * 0.9 - 2, 0xF8D0B4);
    });
    return c;
  });

  arena(24, [] {  // and here it is further off
    Canvas c(56, 56);
    c.ellipse(28, 28, 27, 27, veiled(0xFFD8D0, 0.16)), c.ellipse(28, 28, 20, 20, 0xFFF0D8);
    for (const auto& [x, y, r] : {std::tuple(21, 22, 5), {34, 19, 3}, {35, 34, 6}, {22, 37, 3}})
      c.ellipse(x, y, r, r, 0xF4D0C0);
    return c;
  });

  const Pieces dawn{night.stem, kMorning};
  dawn(18, [] {
    return skyColumn(260, {{0, 0x7068B4}, {20, 0x9478BC}, {42, 0xBC88BC}, {66, 0xE09CB4}, {90, 0xF8B4AC}});
  });
  dawn(19, [] {
    return horizon({{78, 0xFFC4A8}, {58, 0xFFD4AC}, {38, 0xFFE4BC}, {18, 0xFFF0D0}}, 0xE8A49C);
  });
  dawn(20, [] {
    Canvas c(128, 64);
    c.ellipse(64, 64, 63, 62, 0xFFE8B8), c.ellipse(64, 64, 56, 55, 0xFFF4D4),
        c.ellipse(64, 64, 48, 47, 0xFFFCEC);
    return c;
  });
  dawn(21, 384, 100, 0.4, [](Canvas& c) {  // only tips look out of the mist
    pyramid(c, 70, 66, 52, kRosy, 0xFFF0C0), pyramid(c, 128, 66, 30, kRosy, 0xFFF0C0),
        pyramid(c, 290, 66, 38, kRosy, 0xFFF0C0);
    for (const int x : {190, 204, 226, 340}) palm(c, x, 66, 22 + x % 9, 3, kRosy);
    for (int x = 0; x < 384; ++x)
      for (const auto& [line, color] : {std::pair(46.0, 0xFFE8D8u), {56.0, 0xFFDCCCu}, {68.0, 0xFCC8BCu}}) {
        const double y =
            line + 4 * std::sin(x * kTurn * 3 / 384 + line) + 2 * std::sin(x * kTurn * 7 / 384 + line);
        c.rect(x, y, 1, 100 - y, Color(color));
      }
  });
  dawn(22, 384, 100, 0.16, [](Canvas& c) {
    dunes(c, {{300, 6, 4.6}, {110, 2, 4.2}, {200, 16, 5}, {20, 18, 5}}, kRosy),
        c.specks(kRosy.base, kRosy.light, 0.02, 3, 6);
  });
  dawn(23, 150, 18, 0, [](Canvas& c) {
    for (const auto& [x, y, r] : {std::tuple(54, 6, 40), {90, 11, 56}, {40, 14, 34}})
      c.ellipse(x, y + 1, r, 3, 0xFFE8D0), c.ellipse(x, y, r - 2, 2.4, 0xF8B4B4);
  });
});

const Backdrop::Legend kLegend = {{"TombBackground",
                                   "nhrpdgkRzm"
                                   "CL"
                                   "WOG"
                                   "AM"
                                   "NHSTDl@Y"},
                                  {"PyramidBackground", "wcfsbB"},
                                  {"CityNightBackground", std::string(21, '.') + "1234"}};
const Backdrop::Rows kStars = {{kSkyLayer, 0, "n"},
                               {kSkyLayer, 8, "1...3..2...1.....3..1...."},
                               {kSkyLayer, 24, "..2...1...3...4...1....3.."},
                               {kSkyLayer, 43, "3...1....1.......1..3...2"},
                               {kSkyLayer, 62, ".....1......3......1....."}};

const Backdrop::Page backdrops{
    {"pyramid_night", BackgroundIds::WASTELAND, kLegend,
     kStars + Backdrop::Rows{{0, kDeep, "h"},
                             {0, 46, "..............@" + std::string(60, '.')},
                             {0, -16, "r"},
                             {0, -70, "p"},
                             {1, -24, "........g......................"},
                             Backdrop::downwards(1, -74, "d", 46),
                             {2, -6, "k...................k<................."}}},
    {"pyramid",
     BackgroundIds::CAVE,
     kLegend,
     {{0, 0, "w", 128},
      {0, 84, "f", 256},
      {0, 12, "...s................", 256},
      {1, 0, "c.........", 128},
      {1, 36, "...........b........", 256}}},
    {"catacomb",
     BackgroundIds::CAVE,
     kLegend,
     {{0, 0, "C", 128}, {1, 0, "B.................", 128}, {1, 24, ".......L............", 256}}},
    {"pyramid_shaft",
     BackgroundIds::CAVE,
     kLegend,
     {{0, 0, "W", 128},
      {0, 40, "......G..............", 256},
      {0, 0, "....Y...........", 192},
      {1, 0, "....O...........O......", 192}}},
    {"pyramid_terrace", BackgroundIds::WASTELAND, kLegend,
     kStars + Backdrop::Rows{{kSkyLayer, 100, "m" + std::string(40, '.')},
                             {0, kDeep + 60, "h"},
                             {0, 74, "....@" + std::string(60, '.')},
                             {0, 74, "...........z" + std::string(60, '.')},
                             {0, 34, "r"},
                             {0, -66, "R"}}},
    {"pyramid_arena", BackgroundIds::CAVE, kLegend,
     kStars +
         Backdrop::Rows{
             {0, kDeep, "h"}, {0, 24, "..........M" + std::string(60, '.')}, {0, -70, "p"}, {1, -10, "A"}}},
    {"pyramid_dawn",
     BackgroundIds::WASTELAND,
     kLegend,
     {{kSkyLayer, 0, "N"},
      {kSkyLayer, 30, "..l............l<......."},
      {kSkyLayer, 54, "..........l............."},
      {0, kDeep, "H"},
      {0, 8, "..........S" + std::string(60, '.')},
      {0, -62, "T"},
      Backdrop::downwards(1, -80, "D", 46)}}};
}}  // namespace PyramidViews
