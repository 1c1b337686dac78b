// The sea and its islands.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Seaside { namespace {
constexpr Color kAir = 0xC4EEF0;
constexpr Tones kSea{0x54B8DC, 0x64C8E4, 0x9CE4EE}, kFrond{0x0C6C54, 0x1C9C5C, 0x6BD14F};

const Album::Page pages([] {
  const Pieces shore{"palm_tree_", kAir};
  // The palm's foot is given as the canvas height, here and in the next four pieces, so the trunk
  // reaches the bottom edge.
  shore(1, 96, 104, 0.46, [](Canvas& c) { palm(c, 40, 104, 78, 10, kFrond); });
  shore(2, 96, 84, 0.46, [](Canvas& c) { palm(c, 60, 84, 58, -20, kFrond); });
  shore(3, 104, 92, 0.48,
        [](Canvas& c) { palm(c, 54, 92, 44, 20, kFrond), palm(c, 46, 92, 66, -10, kFrond); });
  shore(4, 48, 50, 0.64, [](Canvas& c) { palm(c, 20, 50, 34, 5, kFrond); });
  shore(5, 56, 66, 0.66, [](Canvas& c) { palm(c, 32, 66, 48, -5, kFrond); });
  shore(6, 72, 32, 0.58, [](Canvas& c) {  // an islet
    // The sand goes over the feet of the palms and the bushes over the sand. The ellipse reaches
    // below the canvas, which cuts it off flat at the waterline.
    palm(c, 30, 28, 16, -5, kFrond), palm(c, 40, 28, 12, 7, kFrond), c.ellipse(36, 33, 34, 6, kSand),
        balls(c, {{22, 28, 4}, {46, 28, 4}, {35, 27, 5}}, kFrond);
  });
  shore(7, 190, 76, 0.66, [](Canvas& c) {  // a volcano
    billow(c, {{92, 20, 4}, {98, 13, 6}, {110, 9, 8}, {124, 10, 6}}, kWhite);
    // The cone gets its own canvas so that its top 9 rows can be cropped to make a flat crater.
    // The remaining 51 rows, stamped at 25, end exactly at the bottom, 76.
    Canvas cone(190, 60);
    mountains(cone, {{138, 36, 1.5}, {90, 0, 1.15}}, {0x3C6890, 0x54889C, 0x78B0A8});
    c.stamp(cone.cropped(0, 9, 190, 51), 0, 25);
    std::vector<Ball> jungle;
    // Remainders make the edge of the jungle uneven without dice: x = 16 gives row 74 and radius
    // 6, x = 23 gives row 73 and radius 5.
    for (int x = 16; x < 180; x += 7) jungle.push_back(Ball(x, 74 - x * 7 % 4, 4 + x * 5 % 3));
    balls(c, jungle, kFrond), c.rect(6, 74, 180, 2, kSand.light);
  });
  shore(8, [] { return dayHorizon(kSea.base, 20); });
  shore(9, 192, 34, 0.44, [](Canvas& c) {  // a sandbank
    // The white ellipse is 6 wider at each side and is left showing as a rim around the sand. Both
    // are centred below the canvas, so only the upper half appears.
    c.ellipse(96, 36, 94, 19, kWhite.light), c.ellipse(96, 35, 88, 19, kSand);
    c.specks(kSand.base, kSand.dark, 0.03, 1, 2);
    balls(c, {{60, 17, 7}, {82, 15, 8}, {71, 12, 9}, {128, 18, 6}, {137, 20, 5}}, kFrond, {.scallops = 0.3});
  });
  shore(10, 256, 104, 0.54, [](Canvas& c) {  // jungle
    woods(c, 26, 13, kFrond, 7);
    for (int x = 20; x < 256; x += 43)
      for (const double angle : {-1.2, 1.2, -0.6, 0.6, 0.0})
        c.placed({Point(x, 52 + x % 9), angle},
                 [&] { c.ellipse(0, -11, 3, 11, kFrond.light), c.ellipse(1, -11, 2, 10, kFrond.base); });
  });
  shore(11, 34, 66, 0.5, [](Canvas& c) {  // a cat of stone
    block(c, 5, 26, 24, 40, kStone, 3),
        c.polygon({{2, 34}, {3, 0}, {12, 10}, {22, 10}, {31, 0}, {32, 34}}, kStone);
    for (const int x : {7, 20})
      c.rect(x, 18, 7, 2, kStone.dark), c.rect(x + 2, 20, 3, 2, kStone.dark),
          c.rect(x, 54, 7, 1, kStone.dark), c.rect(x + 3, 55, 1, 11, kStone.dark);
    c.polygon({{14, 24}, {20, 24}, {17, 28}}, kStone.dark), c.rect(5, 35, 24, 2, kStone.dark),
        c.rect(11, 30, 12, 1, kStone.dark);
    balls(c, {{22, 11, 4}, {28, 40, 3}, {4, 62, 6}}, kFrond), c.rect(24, 13, 1, 12, kFrond.base);
  });
  shore(12, 128, 72, 0, [](Canvas& c) { water(c, 0, kSea), c.rect(0, 0, 128, 1, 0x6CC0E4); });
  // Drawn 10 rows higher, so the top of the water falls outside the canvas and the picture can go
  // beneath piece 12.
  shore(13, 128, 48, 0, [](Canvas& c) { water(c, -10, kSea); });  // without the horizon

  for (const auto& [name, color] : {std::pair("sea", 0xFFFFFF), {"seaDawn", 0xFFE4C0}})
    clip(Sheet::background, std::string(name) + "ReflectionBackgroundSpriteAnim_", 5,
         [color = color](int frame) {
           Canvas glint(12, 1);
           // Gives 1, 3, 5, 3, 1 over the five frames, so the glint grows from 2 to 10 pixels and
           // shrinks again, while its strength goes from 0.53 to 0.85 and back.
           const int half = 5 - 2 * std::abs(frame - 2);
           glint.rect(6 - half, 0, 2 * half, 1, veiled(color, 0.45 + half * 0.08));
           return glint;
         });
  picture(Sheet::background, "cruiseBackgroundSpriteAnim_a", [] {
    Canvas c(72, 36);
    // Funnels, decks and hull are drawn from the top down, each covering the foot of the one
    // before: the funnels reach row 12, the upper deck starts at 10.
    for (const int x : {22, 36})
      c.polygon({{x + 0.0, 2}, {x + 7.0, 2}, {x + 9.0, 12}, {x + 2.0, 12}}, kRed.base),
          c.rect(x, 2, 7, 2, kNavy.base);
    for (const auto& [x, y, width] : {std::tuple(16, 10, 36), {8, 15, 50}}) {
      pipe(c, x, y, width, 6, kPeach);
      for (int u = 3; u < width - 2; u += 4) c.rect(x + u, y + 2, 2, 2, kBlue.dark);
    }
    // The red band runs the full width, and onArt trims it to the slanting bow and stern.
    c.polygon({{0, 20}, {58, 20}, {72, 16}, {62, 33}, {5, 33}}, kNavy.light),
        c.onArt([&] { c.rect(0, 29, 72, 4, kRed.dark); });
    for (int x = 10; x < 60; x += 6) c.rect(x, 23, 2, 2, kSand.light);
    garland(c, {44, 3}, {70, 15}, 2, kNavy.light);
    return hazed(c, kAir, 0.35);
  });
});

const Backdrop::Legend kLegend = {{"BackgroundPalmtree", "PpqsViQRBJTwd"}};
// The water rows have to join: the first rests at -40, and the next, 48 high, therefore starts at
// -88.
const Backdrop::Rows kOpenSea = {{0, kDeep, "s"},
                                 {0, 32, "......V................................"},
                                 {0, -40, "w"},
                                 Backdrop::downwards(0, -88, "d", 48),
                                 {0, 27, "..............................i........i."}};

const Backdrop::Page backdrops{
    {"seaside", BackgroundIds::SEASIDE, kLegend,
     nearer(kOpenSea + Backdrop::Rows{{1, 6, "..P...Q<..............R...P<....."},
                                      {1, -14, "B...................B<..........."}})}};
}}  // namespace Seaside
