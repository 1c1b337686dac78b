// The snow plains, the peak and the cave of ice.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace {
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
  ice(11, 192, 128, 0.76, [](Canvas& c) {
    rockFace(c, kIce, 32, 2);
    for (const Point p : {Point(30, 40), {120, 96}, {150, 30}})
      c.line(p, {p.x + 12, p.y - 12}, kWhite.light),
          c.line({p.x + 6, p.y}, {p.x + 12, p.y - 6}, kWhite.light);
  });
  ice(12, 256, 86, 0.42, [](Canvas& c) { spikes(c, 62, 58, {0x1C58B0, 0x2C7CD8, 0x7CC8F8}, 5); });
  ice(13, 84, 56, 0.72, [](Canvas& c) {  // a mammoth, well kept
    for (const int x : {28, 40, 56, 68}) c.rect(x, 36, 9, 20, kNavy.base);
    c.ellipse(52, 26, 28, 20, kNavy.base), c.ellipse(24, 18, 14, 15, kNavy.base),
        c.strip({{14, 22, 5}, {9, 38, 3}, {14, 50, 2}}, kNavy.base);
    c.strip({{20, 30, 2}, {8, 34, 1.8}, {2, 22, 0.7}}, kWhite.light), c.ellipse(32, 20, 5, 8, kNavy.light),
        c.rect(17, 16, 3, 3, kWhite.light);
  });
  ice(14, 36, 128, 0.6, [](Canvas& c) {  // a pillar that goes on upwards
    for (int y = 0; y < 128; ++y) {
      const double half = 8 + std::abs(y - 64) / 8.0;
      block(c, 18 - half, y, 2 * half, 1, kIce, 4);
      if (y % 32 < 20) c.dot(16 + y % 32 / 5, y, kIce.light);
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
                                 {1, -68, "D"},
                                 {1, -2, ".P.p.....f...H.....c..p<....P..f..."}}},
                               {"snow_storm",
                                BackgroundIds::SNOW_STORM,
                                kLegend,
                                {{0, kDeep, "z"},
                                 {0, -30, "......K................."},
                                 {0, -20, "W"},
                                 {0, -62, "d"},
                                 {1, -68, "D"},
                                 {1, -2, "p.......f........P.p<......."}}},
                               {"ice_cave",
                                BackgroundIds::ICY_CAVE,
                                kLegend,
                                {{0, 0, "i", 128},
                                 {0, 34, ".........m..................", 336},
                                 {0, 0, "..I.............I.......", 128},
                                 {1, 64, "S", 168, true},
                                 {1, -18, "S", 168}}}};
}  // namespace
