// The snow plains, the peak and the cave of ice.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Snow { namespace {
constexpr Color kAir = 0xCCEEEC, kGlacier = 0x3490E4;
constexpr Tones kPine{0x1C4C64, 0x2C6C78, 0x4C9088}, kDrift{0x88B8DC, 0xD0E8F4, 0xFFFFFF},
    kRock{0x4C6C9C, 0x7094B8, 0x98BCD0}, kIce{0x1C6FCB, 0x58B8F8, 0xC4F0FB};

const Album::Page pages([] {
  const Pieces snow{"background_snow_", kAir};
  const Color depth = mix(kDrift.dark, kAir, 0.42);
  snow(1, [=] { return horizon({{92, 0xC0ECE4}, {76, 0xDCF2E4}, {60, 0xFFF1E0}}, depth); });
  snow(2, 384, 120, 0.56, [](Canvas& c) {
    mountains(c, {{30, 24, 1.3}, {190, 30, 1.5}, {300, 6, 1.2}, {110, 2, 1.2}}, kRock, 40,
              {0x88ACDC, 0xD8E8FA, 0xFFFFFF});
  });
  snow(3, 384, 84, 0.58, [](Canvas& c) { dunes(c, {{80, 2, 5}, {250, 6, 5.5}, {350, 14, 5}}, kDrift); });
  snow(4, 384, 84, 0.42, [](Canvas& c) {
    dunes(c, {{160, 4, 6}, {330, 2, 6}, {40, 10, 7}}, {kDrift.dark, 0xA8CCE8, kDrift.base}),
        c.specks(0xA8CCE8, kDrift.base, 0.02, 1, 3);
  });
  snow(5, 48, 80, 0.42, [](Canvas& c) { pine(c, 24, 80, 78, kPine, kDrift); });
  snow(6, 56, 52, 0.48,
       [](Canvas& c) { pine(c, 40, 52, 34, kPine, kDrift), pine(c, 18, 52, 50, kPine, kDrift); });
  snow(7, 256, 60, 0.62, [](Canvas& c) { pineWoods(c, 26, 22, kPine, 3, kDrift); });
  snow(8, 56, 20, 0.45, [](Canvas& c) {  // a fence that sinks into the snow
    for (const int y : {7, 13})
      c.strip({{2, y + 0.0, 1}, {54, y + 5.0, 1}}, kBark.base),
          c.line(Point(2, y - 2), Point(54, y + 3), kWhite.light);
    for (int i = 0; i < 3; ++i)
      block(c, 6 + i * 20, 3 + i * 2, 4, 20, kBark, 1), c.ellipse(8 + i * 20, 3 + i * 2, 3, 2, kWhite.light);
  });
  snow(9, [=] {
    return horizon({{100, veiled(0xFFFFFF, 0.15)}, {76, veiled(0xFFFFFF, 0.3)}, {54, veiled(0xFFFFFF, 0.45)}},
                   depth);
  });
  snow(10, 220, 150, 0.68, [](Canvas& c) {
    mountains(c, {{150, 60, 0.6}, {100, 2, 0.6}}, kRock, 84, {0x7898D0, 0xD8E8FA, 0xFFFFFF});
  });
  snow(15, 56, 44, 0.4, [](Canvas& c) {  // a cabin; its smoke rises from the chimney at x 19
    block(c, 16, 0, 7, 16, kStone, 1), c.rect(6, 22, 44, 22, kBrown.base);
    for (int y = 24; y < 44; y += 4)
      c.rect(6, y, 44, 1, kBrown.dark), c.ellipse(5, y + 2, 2, 2, kWood.base),
          c.ellipse(51, y + 2, 2, 2, kWood.base);
    c.polygon({{0, 25}, {10, 9}, {46, 9}, {56, 25}}, kDrift), c.rect(13, 29, 9, 8, kOrange.light),
        c.rect(17, 29, 1, 8, kBrown.dark), c.rect(32, 29, 9, 15, kBrown.dark);
    for (int x = 4; x < 54; x += 5) c.rect(x, 25, 1, 1 + x % 3, kWhite.light);
  });
  snow(16, 28, 34, 0.35, [](Canvas& c) {  // somebody has made a cat of snow
    c.ellipse(14, 27, 11, 9, kDrift), catHead(c, 14.7, 13, 8, kDrift.dark, kDrift.dark),
        catHead(c, 13.5, 12, 7.5, kDrift.light, kNavy.light), c.rect(7, 18, 14, 2, kRed.light),
        c.rect(17, 20, 3, 6, kRed.light);
  });
  picture(Sheet::background, "background_snow_smoke", [] { return Canvas(1, 1, 0xF8FCFC); });

  const Pieces ice{snow.stem, kGlacier};
  ice(11, 384, 168, 0, [](Canvas& c) {
    cavern(c, 100, 0x64B8F0, 0x28489C, 7);
    Dice dice(3);
    for (int i = 0; i < 22; ++i) {  // frost glitters
      const int x = dice(2, 380), y = dice(30, 130), reach = i % 4 == 0 ? 2 : 1;
      const Color glint = mix(c.at(x, y), kIce.light, 0.35);
      c.rect(x - reach, y, 2 * reach + 1, 1, glint), c.rect(x, y - reach, 1, 2 * reach + 1, glint);
    }
  });
  ice(12, 256, 86, 0.12, [](Canvas& c) { spikes(c, 62, 38, {0x1C2C74, 0x243C8C, 0x3868B8}, 5); });
  Pieces{ice.stem, 0x3470C4}(13, 104, 84, 0.6, [](Canvas& c) {  // a mammoth, well kept
    const Tones fur{0x40284C, 0x643C54, 0x8C5860};
    c.polygon({{2, 84}, {0, 30}, {12, 6}, {58, 0}, {94, 10}, {104, 40}, {100, 84}}, kIce.base);
    c.onArt([&] {
      c.polygon({{94, 8}, {104, 40}, {104, 84}, {92, 84}, {95, 40}, {86, 15}}, kIce.dark);
      c.polygon({{0, 30}, {12, 4}, {58, 0}, {94, 10}, {86, 14}, {56, 5}, {16, 10}, {4, 32}}, kIce.light);
    });
    for (const int x : {46, 70, 36, 77}) c.rect(x, 52, 10, 22, x % 4 == 2 ? fur.dark : fur.base);
    balls(c, {{72, 44, 17}, {54, 38, 21}, {34, 30, 14}}, fur, {.scallops = 0.08});
    for (int x = 36; x < 88; x += 2) c.rect(x, 50, 1, 8 + x * 7 % 6, x % 4 ? fur.dark : fur.base);
    c.strip({{27, 35, 5.5}, {22, 50, 3.5}, {25, 62, 2.5}, {31, 61, 1.8}}, fur.base);
    c.ellipse(43, 32, 4, 6, fur.dark), c.ellipse(30, 29, 3, 3, kWhite.light), c.rect(28, 29, 2, 2, kInk.dark);
    for (const int x : {29, 33, 37}) c.line({33, 18}, Point(x, 12), fur.base);
    c.strip({{32, 41, 2.4}, {22, 50, 2.4}, {11, 45, 1.8}, {10, 31, 0.7}}, kWhite.light);
    for (const auto& [x, wide] : {std::pair(66, 9), {80, 3}})
      for (int y = 12; y < 80; ++y)
        for (int u = x - y / 2 + 10; u < x - y / 2 + 10 + wide; ++u)
          c.dot(u, y, mix(c.at(u, y), kIce.light, 0.25));
  });
  ice(14, 40, 168, 0.12, [](Canvas& c) {  // a pillar that goes on upwards
    for (int y = 0; y < 168; ++y) {
      const double half = 7 + std::pow(std::abs(y - 84) / 84.0, 2) * 12, facet = std::abs(y % 56 - 28) / 28.0;
      block(c, 20 - half, y, 2 * half, 1, {0x243C8C, 0x2C54A8, 0x5898DC}, 2);
      c.rect(22 - half, y, half * (0.3 + facet * 0.7), 1, 0x3870C0);
    }
  });
});

const Backdrop::Legend kLegend = {{"BackgroundSnow", "sMdDPpWfzKiSmIHc"}};

const Backdrop::Page backdrops{{"snow",
                                BackgroundIds::SNOW_PLAINS,
                                kLegend,
                                {{0, kDeep, "s"},
                                 {0, -22, "M"},
                                 {0, -12, "W"},
                                 {0, -58, "d"},
                                 Backdrop::downwards(1, -68, "D", 44),
                                 Backdrop::downwards(1, -64, "....p.........f......p<..", 88),
                                 {1, -2, ".P.p.....f...H.....c..p<....P..f..."}}},
                               {"snow_storm",
                                BackgroundIds::SNOW_STORM,
                                kLegend,
                                {{0, kDeep, "z"},
                                 {0, -30, "......K................."},
                                 {0, -20, "W"},
                                 {0, -62, "d"},
                                 Backdrop::downwards(1, -68, "D", 44),
                                 Backdrop::downwards(1, -64, "....p.........f......p<..", 88),
                                 {1, -2, "p.......f........P.p<......."}}},
                               {"ice_cave",
                                BackgroundIds::ICY_CAVE,
                                kLegend,
                                {{0, -18, "i", 168},
                                 {0, -3, "......m.........................", 336},
                                 {1, -18, "..I.................I.......", 168},
                                 {1, 68, "S", 168, true},
                                 {1, -22, "S", 168}}}};
}}  // namespace Snow
