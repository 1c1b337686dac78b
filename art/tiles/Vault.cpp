// How one lives in a tomb. All of it stands or hangs behind the cats.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/GraveParts.h"
#include "tiles/TownParts.h"

namespace Vault { namespace {
using namespace GraveParts;
constexpr Tones kJuice{0x8C2840, 0xC8485C, 0xF48C84};

void board(Canvas& c, double x, double y, double width, double height) {
  c.over(kLine, [&] { c.rect(x, y, width, height, kBog.base); });
  c.rect(x, y, width, 1, kBog.light), c.rect(x, y + height - 1, width, 1, kBog.dark);
}

// Where he hangs, by day. What his coffin stands on is 16 pixels high, from x 16 to 72.
Drawing alcove = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(12, 10, 64, 76, kShroud.dark); });
  for (int x = 20; x < 72; x += 7) c.rect(x, 14, 1, 70, mix(kShroud.dark, kVoid, 0.5));
  for (int i = 0; i < 5; ++i) c.ellipse(26 + i * 9, 34 + i * 17 % 22, 1, 1, kBone.dark);  // his stars
  for (const bool isRight : {false, true}) {
    const double in = isRight ? 82 : 6, way = isRight ? -1 : 1;
    c.over(kLine, [&] {
      c.polygon({{in, 10},
                 {in + way * 20, 10},
                 {in + way * 15, 36},
                 {in + way * 6, 50},
                 {in + way * 12, 86},
                 {in, 86}},
                kShroud.base);
    });
    for (const int u : {4, 9})
      c.line({in + way * u, 12}, {in + way * (u / 2.0 + 1), 48}, kShroud.dark),
          c.line({in + way * (u / 2.0 + 1), 52}, {in + way * u, 85}, kShroud.dark);
    c.over(kLine, [&] { c.rect(isRight ? in - 8 : in, 48, 8, 4, kBone); });
  }
  for (int x = 4; x < 84; x += 10)
    c.over(kLine, [&, x] { c.ellipse(x + 5, 14, 5, 5, kShroud), c.rect(x, 8, 10, 6, kShroud.base); });
  board(c, 1, 4, 86, 6);
  c.over(kLine, [&] { bat(c, 44, 9, 34, kPale.base); }), c.dot(42, 8, kLine), c.dot(45, 8, kLine);
  slab(c, 16, 70, 56, 6), blocks(c, 18, 76, 52, 10, 17);
  c.over(kLine,
         [&] {
           c.polygon({{32, 70}, {56, 70}, {58, 86}, {30, 86}}, kJuice.dark);
         }),
      c.rect(33, 70, 22, 1, kJuice.base);
};

// The master in his cape, by himself.
Drawing portrait = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(2, 6, 52, 62, kBog); });
  c.rect(5, 9, 46, 56, kBog.dark), c.over(kLine, [&] { c.rect(7, 11, 42, 52, 0x3C5480); });
  c.within({0x3C5480}, [&] {
    c.ellipse(40, 20, 7, 7, kBone.light),
        c.polygon({{7, 63}, {14, 50}, {30, 56}, {49, 46}, {49, 63}}, 0x2C3C64);
  });
  c.over(kLine, [&] {
    c.polygon({{28, 34}, {46, 62}, {10, 62}}, kLine), c.polygon({{18, 44}, {12, 30}, {26, 38}}, kShroud),
        c.polygon({{38, 44}, {44, 30}, {30, 38}}, kShroud);
  });
  c.over(kLine, [&] {
    c.ellipse(28, 30, 11, 9, kPale), c.polygon({{18, 28}, {17, 14}, {26, 21}}, kPale),
        c.polygon({{38, 28}, {39, 14}, {30, 21}}, kPale);
  });
  for (const double side : {-1.0, 1.0})
    c.rect(27.5 + side * 5, 28, 2, 3, kLine), c.rect(27.5 + side * 3, 35, 1, 3, kBone.light);
  c.rect(24, 34, 9, 1, kLine);
  c.over(kLine, [&] {
    c.polygon({{28, 44}, {22, 40}, {22, 48}}, kJuice), c.polygon({{28, 44}, {34, 40}, {34, 48}}, kJuice);
  });
  c.over(kLine, [&] { c.polygon({{22, 6}, {28, 0}, {34, 6}}, kBog); });
};

// Tomatoes, by their year.
Drawing cupboard = [](Canvas& c) {
  board(c, 2, 4, 84, 72), c.rect(6, 9, 76, 60, kVoid);
  for (const int y : {26, 46, 66}) {
    for (int x = 9, i = y; x < 76; x += 12, ++i) {
      if (i % 7 == 3) {
        eyes(c, x, y - 8);
        continue;
      }
      const Tones glass = i % 3 == 0 ? kGhostly : i % 3 == 1 ? kJuice : kJuice;
      c.over(kVoid, [&] { c.rect(x, y - 10, 8, 10, glass), c.rect(x + 1, y - 13, 6, 3, kBone); });
      c.rect(x + 1, y - 6, 6, 3, kBone.base), c.dot(x + 3, y - 5, glass.dark),
          c.dot(x + 4, y - 5, glass.dark);
    }
    board(c, 5, y, 78, 3);
  }
  for (const int x : {6, 76}) board(c, x, 75, 8, 6);
  c.over(kLine, [&] { c.polygon({{0, 5}, {20, 0}, {44, 3}, {68, 0}, {88, 5}}, kBog); });
};

// It hangs from the ceiling. Its beam is flat, 40 pixels below the upper edge, 6 cells long.
Drawing chandelier = [](Canvas& c) {
  for (const double side : {-1.0, 1.0})
    c.over(kLine, [&] { c.rod({48, 4}, {48 + side * 36, 41}, 0.7, kWrought); });
  c.over(kLine, [&] { c.rect(46, 0, 4, 8, kWrought); });
  board(c, 1, 40, 94, 7);
  for (const int x : {8, 26, 46, 66, 84}) {
    c.over(kLine, [&, x] { c.rect(x - 3, 46, 8, 3, kWrought); });
    c.over(kLine, [&, x] { c.rect(x - 1, 49, 4, 6, kBone); });
    c.ellipse(x + 1, 58, 1.6, 2.6, kGhostly.base), c.dot(x, 57, kGhostly.light);  // here flames hang too
  }
};

Drawing cushions = [](Canvas& c) {
  for (const auto& [x, y, half, cloth] : {std::tuple(20.0, 22.0, 17.0, kShroud),
                                          {60.0, 22.0, 18.0, kMossy},
                                          {40.0, 13.0, 17.0, kBone},
                                          {78.0, 24.0, 12.0, kJuice}}) {
    c.over(kLine, [&, x = x, y = y, half = half, cloth = cloth] {
      c.polygon({{x - half, y - 5},
                 {x - half + 4, y - 4},
                 {x, y - 7},
                 {x + half - 4, y - 4},
                 {x + half, y - 5},
                 {x + half - 2, y},
                 {x + half, y + 6},
                 {x, y + 6},
                 {x - half, y + 6},
                 {x - half + 2, y}},
                cloth);
    });
    c.dot(x, y - 1, cloth.dark);
  }
};

// Do not disturb.
Drawing sleeper = [](Canvas& c) {
  c.over(kLine, [&] { c.polygon({{14, 2}, {32, 2}, {44, 18}, {36, 63}, {10, 63}, {2, 18}}, kBog); });
  c.over(kLine, [&] { c.polygon({{16, 6}, {30, 6}, {39, 19}, {32, 59}, {14, 59}, {7, 19}}, kShroud.dark); });
  c.over(kLine, [&] { c.ellipse(23, 24, 9, 8, kBone), c.polygon({{14, 18}, {32, 18}, {38, 8}}, kGhostly); });
  c.rect(14, 18, 18, 3, kBone.light), c.ellipse(38, 9, 2, 2, kBone.light);
  for (const double x : {19.0, 27.0}) c.strip({{x - 2, 25, 0.6}, {x, 26.4, 0.8}, {x + 2, 25, 0.6}}, kLine);
  c.ellipse(23, 30, 1.6, 1.2, kLine), c.over(kLine, [&] {
    c.polygon({{10, 34}, {36, 34}, {31, 59}, {15, 59}}, kMossy);
  });
  for (const int y : {40, 48}) c.rect(12 + (y - 40) / 4, y, 22 - (y - 40) / 2, 2, kMossy.light);
  c.over(kLine, [&] { c.rect(14, 43, 18, 9, kBone); }), c.rect(17, 46, 12, 1, kLine),
      c.rect(17, 48, 8, 1, kLine);
};

// No flutes, please.
Drawing plate = [](Canvas& c) {
  for (const double side : {-1.0, 1.0}) c.line({18, 1}, {18 + side * 13, 10}, kWrought.light);
  board(c, 1, 9, 34, 30), c.over(kLine, [&] { c.ellipse(18, 24, 13, 13, kJuice); });
  c.ellipse(18, 24, 10, 10, kBone.light);
  c.over(kLine, [&] { c.rod({11, 30}, {25, 20}, 1.8, kWood); });
  for (const double u : {0.3, 0.5, 0.7}) c.dot(11 + 14 * u, 30 - 10 * u, kLine);
  for (const auto& [x, y] : {Point(19, 17), {17, 33}})
    c.rect(x, y, 2, 2, kLine), c.rect(x + 1, y - 4, 1, 5, kLine), c.rect(x + 2, y - 4, 2, 1, kLine);
  c.strip({{10, 16, 1}, {26, 32, 1}}, kJuice);
};

// What he gives for a tune: so it is written in stone.
Drawing relief = [](Canvas& c) {
  slab(c, 0, 0, 80, 5), c.over(kLine, [&] { c.rect(3, 5, 74, 32, kPale); }), slab(c, 0, 37, 80, 7);
  c.strip({{9, 30, 2}, {25, 14, 2}}, kMarble.dark);  // the flute, and its tune
  for (const double u : {0.35, 0.55, 0.75}) c.dot(9 + 16 * u, 30 - 16 * u, kPale.light);
  for (const auto& [x, y] : {Point(23, 31), {31, 24}})
    c.rect(x - 2, y - 1, 3, 3, kMarble.dark), c.rect(x + 1, y - 7, 1, 8, kMarble.dark),
        c.rect(x + 1, y - 7, 3, 2, kMarble.dark);
  c.rect(39, 20, 7, 2, kMarble.dark), c.polygon({{45, 16}, {50, 21}, {45, 26}}, kMarble.dark);
  c.polygon({{60, 14}, {66, 14}, {69, 25}, {57, 25}}, kMarble.dark), c.rect(61, 11, 4, 4, kMarble.dark);
  c.rect(55, 25, 16, 3, kMarble.dark), c.rect(61, 29, 4, 3, kMarble.dark);
};

// It plays by itself, and well. Its keys lie 32 pixels above the floor, its lid 48.
Drawing piano = [](Canvas& c) {
  board(c, 3, 14, 78, 52), c.rect(8, 20, 68, 14, kBog.dark);
  for (const auto& [x, y] : {Point(18, 26), {30, 23}, {44, 27}, {58, 22}})
    c.ellipse(x, y, 2.4, 1.8, kGhostly.base), c.rect(x + 2, y - 8, 1, 8, kGhostly.base);
  c.over(kLine, [&] { c.rect(0, 34, 84, 6, kBone.light); });
  for (int x = 4; x < 84; x += 4) c.rect(x, 34, 1, 6, kBone.dark);
  for (int x = 3; x < 80; x += 4)
    if (x / 4 % 7 != 2 && x / 4 % 7 != 6) c.rect(x, 34, 2, 3, kLine);
  board(c, 0, 40, 84, 5);
  for (const int x : {4, 72}) board(c, x, 45, 8, 21);
  board(c, 0, 12, 84, 5);
  for (const int x : {12, 68}) candle(c, x, 12, 5);
  c.over(kLine, [&] { c.rect(36, 60, 14, 3, kWrought); });
};

// Dinner for one. 6 cells; the table lies 32 pixels above the floor.
Drawing table = [](Canvas& c) {
  c.over(kLine, [&] {
    c.polygon({{6, 24},
               {92, 24},
               {96, 42},
               {84, 38},
               {72, 44},
               {58, 38},
               {46, 44},
               {34, 38},
               {22, 44},
               {12, 38},
               {2, 42}},
              kShroud.base);
  });
  c.rect(6, 24, 86, 1, kShroud.light);
  for (const int x : {16, 76}) board(c, x, 42, 6, 14);
  for (const int x : {38, 48, 58}) candle(c, x, x == 48 ? 18 : 20, 6);
  c.over(kLine, [&] {
    c.strip({{39, 20, 1.2}, {48, 23, 1.4}, {59, 20, 1.2}}, kWrought), c.rect(47, 18, 3, 6, kWrought);
  });
  c.over(kLine, [&] {
    c.polygon({{16, 12}, {24, 12}, {21, 19}, {19, 19}}, kJuice), c.rect(19, 19, 2, 5, kBone);
  });
  c.over(kLine, [&] { c.ellipse(79, 22, 9, 2.4, kBone), c.ellipse(79, 18, 5, 4, kJuice); }),
      c.rect(78, 13, 3, 2, kMossy.light);
};

Drawing pillar = [](Canvas& c) {
  blocks(c, 9, 18, 22, 84, 22), slab(c, 2, 4, 36, 7);
  c.over(kLine, [&] { c.polygon({{5, 11}, {35, 11}, {31, 20}, {9, 20}}, kPale); });
  carved(c, kMarble, [&](Color d) { bat(c, 20, 40, 18, d); });
  candle(c, 19, 70, 7), slab(c, 13, 70, 14, 4), slab(c, 4, 100, 32, 12, kMarble), moss(c, 10, 19, 12, 9);
};

// For the feast in the first hour of the day. It goes on without a seam, hung up every four cells.
Canvas lanterns() {
  return strip(
      128, 34,
      [](Canvas& c) {
        const Tones papers[] = {kJuice, kGhostly, kCandle, kShroud};
        const auto sag = [](double x) { return 3 + 12 * std::abs(std::sin(x * kTurn / 128)); };
        for (int x = -6; x < 136; ++x) c.rect(x, sag(x), 1, 1, kWrought.light);
        for (int i = 0; i < 8; ++i) {
          const double x = 8 + i * 16, y = sag(x) + 8;
          c.over(kLine, [&] {
            c.ellipse(x, y, 6, 6.4, papers[i % 4]),
                c.polygon({{x - 5, y - 3}, {x - 5, y - 9}, {x - 1, y - 5}}, papers[i % 4]),
                c.polygon({{x + 5, y - 3}, {x + 5, y - 9}, {x + 1, y - 5}}, papers[i % 4]);
          });
          c.rect(x - 3, y - 1, 2, 2, kLine), c.rect(x + 2, y - 1, 2, 2, kLine),
              c.rect(x - 2, y + 3, 5, 1, kLine);
        }
      },
      kLine);
}

// Punch, and nine candles on the cake. 5 cells; 2 rows up.
Drawing feast = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(3, 20, 78, 14, kGhostly.dark); }), c.rect(3, 20, 78, 1, kGhostly.base);
  for (int x = 3; x < 80; x += 13)
    c.over(kLine, [&, x] { c.polygon({{x + 0.0, 33}, {x + 13.0, 33}, {x + 6.5, 39}}, kGhostly.dark); });
  for (const int x : {10, 68}) board(c, x, 39, 6, 13);
  c.over(kLine, [&] {
    c.ellipse(22, 10, 13, 10, kBone), c.rect(6, -4, 32, 11, kClear), c.rect(17, 17, 10, 3, kBone);
  });
  c.ellipse(22, 8, 12, 2, kJuice.base), c.rect(16, 12, 3, 3, kLine), c.rect(25, 12, 3, 3, kLine);
  c.over(kLine, [&] { c.rect(43, 12, 32, 8, kShroud), c.rect(48, 6, 22, 6, kBone); });
  for (int x = 49; x < 70; x += 4) c.rect(x, 2, 1, 4, kBone.base), c.dot(x, 1, kCandle.light);
  for (int x = 44; x < 74; x += 5) c.rect(x, 12, 3, 2, kBone.light);
};

const Album::Page pages([] {
  enterThings("vault", {standing(88, 86, alcove), standing(56, 70, portrait), standing(88, 81, cupboard),
                        [] { return outlined(96, 62, chandelier, kLine); }, standing(92, 30, cushions),
                        standing(46, 64, sleeper), standing(84, 66, piano), standing(98, 56, table),
                        standing(40, 112, pillar), lanterns, standing(84, 52, feast), standing(36, 42, plate),
                        standing(80, 44, relief)});
});
}}  // namespace Vault
