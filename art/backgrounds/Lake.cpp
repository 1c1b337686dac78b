// The frozen lake from morning to evening, the falls that feed it, and what lies below.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Lake { namespace {
// Each tint goes to one set of pieces further down: kMorning to day, kEvening to evening,
// kDeepWater to deep. The falls take their own, written where cliffs is made.
constexpr Color kMorning = 0xE4ECF0, kEvening = 0xE8A4C0, kDeepWater = 0x2C70A4;
constexpr Tones kPeaks{0x5C74AC, 0x8CA0C8, 0xB8C8E0}, kPine{0x1C5464, 0x2C7878, 0x60A898},
    kDrift{0xA0C0E4, 0xE0F0FA, 0xFFFFFF}, kIce{0x4C9CD4, 0x8CD8EC, 0xDCFCFF};

// What stands over the ice hangs under it too, blurred.
void sheet(Canvas& c, Color ice, Color shade, Color gleam, int seed) {
  const int width = c.width(), height = c.height();
  c.rect(0, 0, width, height, ice);
  // One Dice serves all three loops, so a throw added or dropped early on moves the marks that
  // come after it.
  Dice dice(seed);
  // The ice comes nearer towards the bottom, with more and longer strokes. On a sheet 96 high, row
  // 3 gets 3 strokes with 1 added to their thrown length, row 95 gets 8 with 47 added.
  for (int y = 3; y < height; y += 2)
    for (int i = 0; i < 3 + y / 16; ++i) {
      const int x = dice(0, width), length = dice(10, 44) + y / 2;
      // In the upper third no throw is made for the colour. Lower down, a stroke in the colour of
      // the ice still does something: it cuts gaps into shade laid earlier in the same row.
      seamless(c, [&] { c.rect(x, y, length, 1, y < height / 3 ? shade : dice(0, 1) ? shade : ice); });
    }
  for (int i = 0; i < 7; ++i) {
    const int x = dice(0, width), y = dice(6, height / 2), wide = dice(4, 16), tall = dice(10, 22);
    seamless(c, [&] {
      // The lower edge moves left by 1.4 times the height, so large and small gleams lean at the
      // same slope: 10 high gives 14, 20 high gives 28.
      c.polygon({Point(x, y), Point(x + wide, y), Point(x + wide - tall * 1.4, y + tall),
                 Point(x - tall * 1.4, y + tall)},
                gleam);
    });
  }
  for (int i = 0; i < 4; ++i) {  // where somebody has skated
    const double x = dice(0, width), y = dice(12, height - 12), reach = dice(16, 34);
    seamless(c, [&] {
      c.strip(
          {{x, y, 0.5}, {x + reach, y - 3, 0.5}, {x + 2 * reach, y + 1, 0.5}, {x + 2.6 * reach, y + 5, 0.5}},
          gleam);
    });
  }
}

// Everything is measured from x and upwards from foot. The caller must leave 12 pixels on the left
// for the rod and 16 above foot for the hat. The order counts, as the face lies over the head and
// the hat over both.
void angler(Canvas& c, double x, double foot, Tones coat) {
  c.ellipse(x, foot - 5, 4, 5, coat), c.ellipse(x, foot - 12, 3.6, 3.4, kNavy.light),
      c.ellipse(x - 1, foot - 11, 2, 2, kWhite.light);
  c.rect(x - 4, foot - 16, 8, 2.4, coat.light);
  c.strip({{x - 3, foot - 6, 0.6}, {x - 12, foot - 14, 0.5}}, kBark.base),
      c.rect(x - 12, foot - 14, 1, 13, kBark.light);
}

// Water that has stopped half way down a wall of rock. It goes on upwards.
void falls(Canvas& c, double x, double half) {
  Dice dice(5);
  // Dark strands first, then kIce over them, so that the dark stays visible as depth in the gaps.
  // Rows start 24 apart while strands are thrown from 40 long, so the rows overlap and no seam
  // runs across the fall.
  for (const Tones ice : {Tones(0x3878B8, 0x58A4D4, 0x8CD0E8), kIce})
    for (int y = 0; y < c.height(); y += 24)
      for (int i = 0; i < 3; ++i) {
        const double at = x - half + dice(0, int(2 * half)), length = dice(40, 84), wide = dice(4, 8);
        seamless(
            c,
            [&] {
              // Adding 0.0 makes a double of the int y, since a braced list refuses that
              // conversion for a variable. The pieces below do the same.
              c.strip({{at, y + 0.0, wide}, {at + 1, y + length / 2, wide * 0.8}, {at, y + length, 0.6}},
                      ice);
            },
            true);
      }
}

const Album::Page pages([] {
  const Pieces day{"lake_bg_", kMorning};
  // Used twice, as the lower colour of the horizon and as the ice of piece 4, so that the two meet
  // in one tint.
  const Color near = 0xB4DCE8;
  day(1, [=] {
    return horizon({{104, veiled(0xFFF8EC, 0.25)},
                    {86, veiled(0xFFF0E0, 0.55)},
                    {70, veiled(0xFFE8D4, 0.85)},
                    {54, 0xFFDCC4}},
                   near);
  });
  day(2, 384, 96, 0.42, [](Canvas& c) {
    mountains(c, {{36, 26, 1.3}, {296, 34, 1.4}, {200, 2, 1.15}, {110, 30, 1.5}}, kPeaks, 48,
              {0xA4A8E0, 0xF0E0EC, 0xFFF4E4});
  });
  day(3, 384, 34, 0.5,
      [](Canvas& c) { pineWoods(c, 18, 17, kPine, 4, kDrift), c.rect(0, 31, 384, 3, kWhite.light); });
  day(4, 384, 96, 0, [=](Canvas& c) { sheet(c, near, 0xA0CCE0, 0xD8F4F8, 3); });
  day(5, 112, 44, 0.3, [](Canvas& c) {  // the anglers have put up their tents
    for (const auto& [x, half, cloth] : {std::tuple(24.0, 15.0, kGinger), {88.0, 13.0, kTeal}}) {
      // The comparison is exact, because x holds the very literal from the list. The tent at 24
      // stands further back, on 36; the other stands on 41.
      const double foot = x == 24 ? 36 : 41;
      c.polygon({{x - half, foot}, {x + 0.0, foot - 24}, {x + half, foot}}, cloth),
          c.polygon({{x - 5.0, foot}, {x - 1.0, foot - 14}, {x + 3.0, foot}}, cloth.dark);
      // At 15 of its 24 pixels of height a tent is 15 * 9 / 24 = 5.6 or 13 * 9 / 24 = 4.9 wide to
      // each side, so the same 6 lays snow along both roofs.
      c.strip({{x - 6.0, foot - 15, 1.4}, {x + 0.0, foot - 24, 1.6}, {x + 6.0, foot - 15, 1.4}},
              kWhite.light);
    }
    angler(c, 58, 42, kRed);
  });
  day(6, 70, 88, 0.32,
      [](Canvas& c) { pine(c, 46, 88, 62, kPine, kDrift), pine(c, 22, 88, 86, kPine, kDrift); });
  day(7, 150, 46, 0.3, [](Canvas& c) {  // an island, and its pines
    for (const auto& [x, tall] : {std::pair(40, 30), {58, 38}, {108, 26}, {76, 34}, {94, 36}})
      pine(c, x, 40, tall, kPine, kDrift);
    // Painted last to bury the feet of the pines: they stand at 40, and the snow reaches up to 44
    // - 7 = 37 in the middle.
    c.ellipse(75, 44, 70, 7, kDrift);
  });

  // The falls.
  const Pieces cliffs{day.stem, 0xD4E8F4};
  cliffs(8, 112, 168, 0.42, [](Canvas& c) { cliff(c, 6, 100, kPeaks, 3), falls(c, 50, 26); });
  cliffs(9, 84, 168, 0.5, [](Canvas& c) {
    // cliff paints the rock and hands back its ledges. The loop asks for them once, so the whole
    // wall is there before the first snow and pine are set on it.
    for (const Point ledge : cliff(c, 4, 76, kPeaks, 8))
      c.ellipse(ledge.x, ledge.y + 1, 16, 3, kWhite.light), pine(c, ledge.x + 6, ledge.y, 20, kPine, kDrift);
  });
  cliffs(10, 384, 70, 0.66, [](Canvas& c) { pineWoods(c, 26, 24, kPine, 6, kDrift); });

  // Evening. All that the sky has lies on the ice once more.
  const Pieces plain{day.stem};
  plain(11, [] { return skyColumn(256, panes({{0, 0x5C5CA8}, {22, 0x7C68B4}, {46, 0xA478BC}}, kDaySky)); });
  plain(12, [] {
    return horizon(
        panes({{140, 0xC488BC}, {112, 0xE49CB8}, {88, 0xF8B4B4}, {64, 0xFFCCB4}, {44, 0xFFE0C0}}, kDaySky),
        0xC08CC0, 10);
  });
  plain(13, 170, 100, 0, [](Canvas& c) {
    // From the largest disc to the smallest, as a later one covers the middle of those before it.
    // The veiled two make the glow round the solid sun.
    for (const auto& [radius, color] : {std::pair(80.0, veiled(0xFFF0D8, 0.2)),
                                        {62.0, veiled(0xFFF0D8, 0.3)},
                                        {46.0, 0xFFF0D4u},
                                        {43.0, 0xFFF8E8u}})
      c.ellipse(85, 84, radius, radius, color);
  });
  const Pieces evening{day.stem, kEvening};
  evening(14, 384, 84, 0.3, [](Canvas& c) {
    mountains(c, {{20, 30, 1.5}, {120, 16, 1.4}, {330, 6, 1.2}, {250, 40, 1.6}},
              {0x5C4C90, 0x7C60A0, 0xA87CB0}, 44, {0x8C74B8, 0xD8A0C8, 0xFFD4D0});
  });
  // The ice has the same 0xC08CC0 that ends the horizon in piece 12. Change both together, or an
  // edge appears between them.
  plain(15, 384, 96, 0, [](Canvas& c) { sheet(c, 0xC08CC0, 0xA87CB8, 0xFFC8C4, 8); });
  plain(16, 110, 32, 0, [](Canvas& c) {
    for (int y = 0; y < 32; y += 3) {
      // Sums with remainders make the path of light ragged without dice. At y = 3, half is 12 +
      // 1.5 + 3, cut to 16; the bar then starts at 55 - 16 + 1 = 40 and is 32 wide.
      const int half = 12 + y * 0.5 + y * 7 % 9;
      c.rect(55 - half + y * 5 % 7, y, 2 * half - y * 3 % 9, 1 + (y < 20), 0xFFE8D0);
    }
  });
  evening(17, 90, 84, 0.16, [](Canvas& c) {
    const Tones dusk{0x3C2C6C, 0x4C3C80, 0x70569C};
    pine(c, 62, 84, 54, dusk, Tones(0x7C64AC, 0xA880BC, 0xE8B4C8)),
        pine(c, 28, 84, 82, dusk, Tones(0x7C64AC, 0xA880BC, 0xE8B4C8));
  });

  // Below, the light comes from above, green and slow.
  plain(18, [] {
    // The bands go on below 0 here, down to -260, for a view that is water from top to bottom.
    // Band 0 repeats kDeepWater, the tint of the deep pieces.
    return horizon({{160, 0x9CE8E8},
                    {138, 0x78D0E0},
                    {112, 0x58B4D4},
                    {80, 0x449CC8},
                    {40, 0x3484B8},
                    {0, 0x2C70A4},
                    {-50, 0x245C94},
                    {-110, 0x1C4C84},
                    {-180, 0x183C70},
                    {-260, 0x142E5C}},
                   0x10244C, -350);
  });
  plain(19, 384, 40, 0, [](Canvas& c) {  // the ice from below
    c.rect(0, 0, 384, 12, 0xC4F4F0);
    // The copies x = x and so on are needed because C++17 does not let a lambda capture structured
    // bindings. The first and last floes reach past the sides, hence seamless.
    for (const auto& [x, half, deep] :
         {std::tuple(30, 40, 20), {96, 34, 12}, {160, 44, 28}, {232, 36, 16}, {290, 40, 34}, {352, 36, 14}})
      seamless(c, [&, x = x, half = half, deep = deep] {
        c.polygon({Point(x - half, 0), Point(x - half * 0.5, deep), Point(x + half * 0.3, deep + 5),
                   Point(x + half, 0)},
                  Color(0x78C8DC));
        c.polygon({Point(x - half, 0), Point(x - half * 0.5, deep), Point(x - half * 0.1, 0)},
                  Color(0xA4E4EC));
      });
  });
  plain(20, 300, 380, 0, [](Canvas& c) {
    for (const auto& [x, wide, lean, length, light] : {std::tuple(120, 50, 0.0, 370, 0.12),
                                                       {126, 16, -0.2, 320, 0.22},
                                                       {142, 18, 0.02, 370, 0.24},
                                                       {164, 10, 0.22, 300, 0.2}})
      for (int y = 0; y < length; ++y) {
        // Two rows in four count as 14 further down, which frays the steps in brightness. With
        // length 370 the first step is due at 148, but the shifted rows take it from 134 on, so 1
        // and 0.7 alternate in between.
        const double far = double(y + (y / 2 % 2 ? 14 : 0)) / length, share = far < 0.4   ? 1
                                                                              : far < 0.6 ? 0.7
                                                                              : far < 0.8 ? 0.45
                                                                                          : 0.2;
        // Half of the growth in width goes to the left, so a beam spreads evenly about its leaning
        // axis.
        c.rect(x + y * lean - y * 0.06, y, wide + y * 0.12, 1, veiled(0xD0FFF4, light * share));
      }
  });
  // What the holes in the ice show, by day and in the evening.
  plain(23, [] {
    return skyColumn(
        512,
        {{0, 0xA4DCE8}, {14, 0x88CCE0}, {40, 0x6CB8D8}, {80, 0x54A0CC}, {130, 0x4088BC}, {190, 0x3074AC}});
  });
  plain(24, [] {
    return skyColumn(
        512,
        {{0, 0xBC98CC}, {14, 0xA084C4}, {40, 0x8474BC}, {80, 0x6C68B0}, {130, 0x585CA4}, {190, 0x485098}});
  });
  const Pieces deep{day.stem, kDeepWater};
  deep(21, 150, 60, 0.5, [](Canvas& c) {  // a narwhal, and her young
    const Tones skin{0x24487C, 0x4C7CA8, 0x98C4D8};
    // Drawn round its own middle, then moved, turned and scaled. At full size it spans about 86 -
    // 84 = 2 to 86 + 62 = 148, nearly all of the 150 pixels.
    for (const auto& [x, y, size] : {std::tuple(86, 24, 1.0), {40, 46, 0.5}})
      c.placed({{x + 0.0, y + 0.0}, 0.06, {size, size}}, [&] {
        c.strip({{-84, -10, 0.6}, {-34, -2, 1.6}}, kWhite.base),
            c.polygon({{36, 2}, {62, -16}, {54, 2}, {62, 14}}, skin.dark);
        c.strip({{-30, 0, 9}, {-6, 0, 15}, {24, 1, 9}, {42, 0, 3}}, skin),
            c.polygon({{-10, 10}, {-18, 24}, {2, 12}}, skin.dark), c.rect(-30, -4, 2, 3, kNavy.dark);
      });
  });
  deep(22, 384, 70, 0.35, [](Canvas& c) {  // rocks and wrecks on the floor of the lake
    range(c, {384, 26, {8, 6, 4, 3}, 4}, {0x14305C, 0x1C4070, 0x2C5C8C});
    // The ribs are tallest in the middle: the top lies at 16 for x = 94 and at 16 + 34 * 0.4 =
    // 29.6 for 60 and 128.
    for (const int x : {60, 76, 94, 112, 128})
      c.strip({{x + 0.0, 56, 2}, {x - 5.0, 34, 1.7}, {x + 2.0, 16.0 + std::abs(x - 94) * 0.4, 1}},
              Color(0x1C3C6C));
  });
});

// The letters follow the numbers of the pieces, from h for 1 to G for 24. A new piece needs its
// letter in the matching place, and one put in between shifts the rest.
const Backdrop::Legend kLegend = {{"LakeBackground", "hMTStPifcWsgOmeRDbCryNFG"}};

const Backdrop::Page backdrops{{"frozen_lake",
                                BackgroundIds::FROZEN_LAKE,
                                kLegend,
                                {{0, kDeep, "h"},
                                 {0, 10, "M"},
                                 {0, 4, "T"},
                                 {0, -88, "S"},
                                 {0, kDeep - 22, "F"},
                                 {0, -150, "....................y" + std::string(30, '.')},
                                 {0, -6, "..t.......................i..................."},
                                 {1, -10, "P.........................P<......."}}},
                               {"frozen_falls",
                                BackgroundIds::MOUNTAIN,
                                kLegend,
                                {{0, kDeep, "h"},
                                 {0, -12, "M"},
                                 Backdrop::downwards(0, -50, "W", 36),
                                 {1, -42, "..f............c............", 168}}},
                               {"lake_evening",
                                BackgroundIds::FROZEN_LAKE,
                                kLegend,
                                {{0, 140, "s"},
                                 {0, kDeep, "g"},
                                 {0, -2, "..........O" + std::string(50, '.')},
                                 {0, 6, "m"},
                                 {0, -88, "e"},
                                 {0, kDeep - 22, "G"},
                                 {0, -22, "............R" + std::string(48, '.')},
                                 {1, -8, "D......................D<..........."}}},
                               {"under_ice",
                                BackgroundIds::SEASIDE,
                                kLegend,
                                {{0, kDeep, "b"},
                                 {0, 126, "C"},
                                 {0, -244, "......r" + std::string(30, '.')},
                                 {0, 20, "..............y" + std::string(30, '.'), 260},
                                 {0, -480, "N"}}}};
}}  // namespace Lake
