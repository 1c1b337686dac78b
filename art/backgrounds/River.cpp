// The river and its falls.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace River { namespace {
constexpr Color kAir = 0xC4EEEA;
constexpr Tones kWater{0x74C4E8, 0x88D0EE, 0xB0E4F6}, kRock{0x5A6478, 0x7C8894, 0xA8B0AC},
    kCrag{0x34485C, 0x587078, 0x88A094};

const Album::Page pages([] {
  const Pieces river{"river_background_", kAir};
  river(1, [] { return dayHorizon(kWater.base, 20); });
  river(2, 384, 56, 0.7, [](Canvas& c) {
    mountains(c, {{60, 10, 1.9}, {300, 16, 2.2}, {150, 0, 1.5}, {220, 22, 2}},
              {0x3C78A0, 0x5C9CB0, 0x88C0B8});
  });
  river(3, 384, 26, 0.6, [](Canvas& bank) {
    woods(bank, 13, 6, kGreen, 5);
    for (const int x : {30, 38, 170, 260, 268, 275}) pine(bank, x, 24, 20 + x % 5, kGreen);
    bank.rect(0, 22, 384, 2, kLeaf.base), bank.rect(0, 24, 384, 2, kSand.base);
  });
  river(4, 128, 64, 0, [](Canvas& c) {
    water(c, 0, kWater);
    for (int y = 0; y < 7; y += 2)  // the bank in the water
      for (int x = y * 5 % 16; x < 128; x += 16) c.rect(x, y, 16 - y * 1.5, 1 + (y == 0), 0x84CCC4);
  });
  river(11, 128, 48, 0, [](Canvas& c) { water(c, -10, kWater); });  // without the bank
  river(5, 88, 92, 0.48, [](Canvas& c) {                            // a willow on a bit of bank
    const Tones green{0x1C7C54, 0x44A858, 0x8CD060};
    c.strip({{48, 88, 5}, {42, 60, 3.5}, {46, 30, 3}}, kBark),
        c.strip({{43, 56, 2}, {26, 34, 1.5}}, kBark.base);
    const std::vector<Ball> crown = {{16, 32, 13}, {72, 32, 13}, {30, 18, 15}, {58, 18, 15}, {44, 14, 13}};
    balls(c, crown, green);
    for (const Ball& b : crown)
      for (int x = b.x - b.radius + 1; x < b.x + b.radius; x += 2)
        c.rect(x, b.y + x % 5, 1 + x % 3 / 2, 16 + x * 7 % 19,
               x % 3 ? (x < b.x ? green.light : green.base) : green.dark);
    c.ellipse(46, 92, 34, 7, kLeaf);
  });
  river(6, 64, 40, 0.48, [](Canvas& reeds) {
    Dice dice(6);
    for (int i = 0; i < 22; ++i) {
      const int x = dice(8, 56), tall = dice(14, 36) - std::abs(x - 32) / 2, lean = dice(-4, 4);
      reeds.line(Point(x, 38), Point(x + lean, 38 - tall), i % 2 ? kGreen.base : kLeaf.dark);
      if (i % 4 == 0) reeds.rect(x + lean - 0.5, 38 - tall, 2, 6, kBrown.dark);
    }
    reeds.rect(6, 38, 52, 1, kWhite.light);
  });
  river(7, 150, 58, 0.55, [](Canvas& c) {  // a mill at a bridge
    c.polygon({{44, 58}, {44, 40}, {96, 32}, {150, 44}, {150, 58}}, kStone.light);
    c.specks(kStone.light, kStone.base, 0.15, 2, 3);
    for (const auto& [x, y] : {std::pair(58, 44), {86, 39}, {116, 45}})
      arch(c, x - 1, y - 1, 24, 30, kStone.dark), arch(c, x, y + 1, 22, 30, kClear);
    cottage(c, 14, 58, {34, 34, kPeach, kRed, kBlue.dark, true});
    gear(c, 14, 46, 10, kBrown);
  });
  river(8, 256, 192, 0, [](Canvas& c) {  // the far side of the gorge
    c.rect(0, 0, 256, 192, 0xB4E0DC);
    for (const int x : {10, 96, 180}) cliff(c, x, 58, mix(kCrag, 0xB4E0DC, 0.84), x);
    for (const int x : {44, 150}) cliff(c, x, 76, mix(kCrag, 0xA4D4D4, 0.68), x);
  });
  Pieces{river.stem, 0x8CC4C0}(10, 104, 192, 0.5, [](Canvas& c) {  // a nearer one, overgrown
    for (const Point p : cliff(c, 10, 84, kCrag, 4))
      seamless(
          c,
          [&] {
            const double x = p.x + int(p.y) % 23 - 14;
            for (const int u : {-13, -8, -3, 2, 7, 12})
              for (int v = 0; v < 8 + (u + 13 + int(p.y)) * 7 % 22; v += 2)
                c.rect(x + u + v / 2 % 2, p.y + v, 2, 2, v % 6 ? kGreen.base : kGreen.light);
            balls(c, {{x - 11, p.y - 1, 7}, {x + 10, p.y - 1, 7}, {x, p.y - 3, 10}},
                  {kGreen.base, kGreen.light, kLeaf.base}, {.flat = 0.7});
          },
          true);
  });
  river(9, 56, 24, 0.5, [](Canvas& c) {  // stones, and a heron
    c.ellipse(34, 24, 14, 8, kRock), c.ellipse(14, 24, 9, 5, kRock), c.rect(2, 23, 52, 1, kWhite.light);
    c.rect(34, 11, 1, 6, kInk.light), c.ellipse(35, 9, 4, 2.5, kLavender.base),
        c.strip({{32, 8, 0.7}, {32, 4, 0.7}, {31, 2, 1.2}}, kLavender.base),
        c.rect(26, 2, 4, 1, kOrange.dark);
  });
  clip(Sheet::background, "waterfallBackgroundSpriteAnim_", 4, [](int frame) {
    Canvas fall(32, 64, 0xB0E4F6);
    Dice dice(1);
    for (int x = 0; x < 32; ++x) {
      const int y = dice(0, 31) + frame * 8, length = dice(6, 18);
      for (int top = y - 64; top < 64; top += 32)
        fall.rect(x, top, 1, length,
                  x < 2 || x % 3 == 0    ? 0xE4F8FC
                  : x > 24 || x % 4 == 1 ? 0x98D4EE
                                         : 0xC8EEF8);
    }
    return hazed(fall, 0x98C8C8, 0.5);
  });

  const Pieces sky{"sea_cloud_"}, mirrored{"river_cloud_"};
  constexpr Tones kCloud{0xC4EBF7, 0xE9F8FC, 0xFFFFFF};
  sky(1, 128, 36, 0, [=](Canvas& c) {
    billow(c, {{16, 26, 11}, {104, 27, 10}, {36, 21, 16}, {84, 22, 15}, {60, 18, 20}}, kCloud, 0.75);
  });
  sky(2, 96, 18, 0, [=](Canvas& c) {
    billow(c, {{34, 13, 7}, {74, 13, 7}, {47, 9, 11}, {61, 11, 9}}, kCloud, 0.65);
  });
  for (const int small : {0, 1})
    mirrored(small + 1, small ? 96 : 128, 10, 0, [=](Canvas& c) {
      for (int y = 0; y < (small ? 6 : 10); y += 2) {
        const int half = (small ? 22 : 48) - y * 4;
        c.rect(56 - half + y * 3 % 7, y, 2 * half, 1, veiled(0xFFFFFF, 0.55));
      }
    });
});

const Backdrop::Legend kLegend = {
    {"RiverBackground", "sMBwWrmGhNd"}, {"WaterfallBackground", "f"}, {"BackgroundLight", "12"}};
const Backdrop::Rows kValley = {
    {0, kDeep, "s"}, {0, 30, "M"}, {0, 26, "B"}, {0, -38, "w"}, Backdrop::downwards(0, -86, "d", 48)};

const Backdrop::Page backdrops{
    {"river", BackgroundIds::RIVER, kLegend,
     kValley + Backdrop::Rows{{0, 22, ".........m........................"},
                              {1, -4, ".W....r........h.....r<.W<.r.......r..."},
                              Backdrop::downwards(1, -70, "....r...........r<.r......", 72)}},
    {"gorge",
     BackgroundIds::RIVER,
     kLegend,
     {{0, 0, "G", 192}, {0, 0, "........f.......", 64}, {1, 0, "N..............", 192}}}};
}}  // namespace River
