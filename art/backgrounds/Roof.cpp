// The morning around the cats' house, and the field where the flying ship came down.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Roof { namespace {
// Pieces takes this colour once, and the number after a piece's width and height says how much of
// it to mix in. Pieces that hand back a ready canvas, such as dawn 8, call hazed with it
// themselves.
constexpr Color kAir = 0xFFD8BE;
constexpr Tones kWoods{0x2E6A66, 0x3F8A6C, 0x86B868}, kAutumn{0x9A4A48, 0xD4704A, 0xF4A860},
    kCloud{0xFFDCA8, 0xFFEABC, 0xFFF6D8};

const Album::Page pages([] {
  const Pieces dawn{"trees_dawn_", kAir};
  dawn(1, [] {
    return horizon({{84, 0xFFD6A4}, {70, 0xFFE4B4}, {56, 0xFFF3CC}}, mix(kWoods.dark, kAir, 0.46));
  });
  dawn(2, 384, 130, 0.62, [](Canvas& c) {
    mountains(c, {{30, 26}, {205, 30, 1.4}, {330, 14}, {120, 2}, {268, 36}}, {0x7A5C9C, 0xA878AC, 0xD094B4},
              30, {0xC8A8DC, 0xF4DCEC, 0xFFFFFF});
  });
  dawn(3, 384, 110, 0.55, [](Canvas& c) {
    mountains(c, {{10, 16, 1.6}, {180, 26, 2}, {290, 20, 1.8}, {76, 2, 1.5}}, {0x4E5484, 0x6C6C98, 0xA888A8});
    pineWoods(c, 52, 13, {0x44607C, 0x4E7480, 0x6C9084}, 3);
  });
  dawn(4, 256, 70, 0.6, [](Canvas& c) { woods(c, 12, 7, kWoods, 4); });
  dawn(5, 256, 84, 0.46, [](Canvas& c) { woods(c, 20, 11, kWoods, 9); });
  dawn(6, 72, 72, 0, [](Canvas& sun) {
    // Drawn from the widest circle to the smallest, so that the solid core ends up on top of both
    // veils.
    sun.ellipse(36, 36, 34, 34, veiled(0xFFF9D8, 0.35)), sun.ellipse(36, 36, 27, 27, veiled(0xFFF9D8, 0.6)),
        sun.ellipse(36, 36, 21, 21, 0xFFFDEC);
  });
  dawn(7, 56, 72, 0.44, [](Canvas& c) { pine(c, 38, 72, 52, kWoods), pine(c, 20, 72, 70, kWoods); });
  dawn(8, [] { return hazed(broadleaf(0, 0.75, kWoods), kAir, 0.44); });
  dawn(9, 96, 60, 0.48, [](Canvas& c) {  // the neighbours
    cottage(c, 58, 60, {30, 30, kWhite, kBlue, 0x6070A8, true});
    cottage(c, 6, 60, {26, 26, kPeach, kRed, 0x6070A8});
    cottage(c, 30, 60, {32, 38, kSand, kPlum, 0x6070A8, true});
  });
  dawn(10, 26, 38, 0.5, [](Canvas& balloon) {
    balloon.ellipse(13, 12, 11, 12, kPink.dark),
        balloon.polygon({{4, 18}, {22, 18}, {15, 28}, {11, 28}}, kPink.dark);
    // The stripes are 16 high against the envelope's 12, so onArt has to hold them to what is
    // already drawn. The ropes and the basket follow later and stay unstriped.
    balloon.onArt(
        [&] { balloon.ellipse(12, 13, 7, 16, kWhite.base), balloon.ellipse(12, 13, 3, 16, kPink.dark); });
    balloon.rect(11, 28, 1, 3, kBark.dark), balloon.rect(14, 28, 1, 3, kBark.dark),
        block(balloon, 10, 31, 6, 4, kBrown, 1);
  });
  dawn(11, 44, 18, 0.5, [](Canvas& birds) {
    // The first entry names its type because the list's type is deduced from it; the bare braces
    // after it only convert.
    for (const Point p : {Point(2, 8), {13, 3}, {16, 13}, {28, 0}, {35, 10}})
      birds.pixels(p.x, p.y, {"bb.bb", "..b.."}, {{'b', kLavender.dark}});
  });
  Pieces{"waterfall_dawn_", kAir}(1, 84, 70, 0.54, [](Canvas& c) {
    c.polygon({{0, 70}, {10, 26}, {18, 10}, {64, 8}, {74, 30}, {84, 70}}, {0x4E5484, 0x6C6C98, 0xA888A8});
    c.onArt([&] {
      for (int i = 0; i < 14; ++i) c.rect(i * 29 % 76, 18 + i * 4, 9, 1, 0x4E5484);
    });
    c.rect(35, 8, 12, 62, kSnow.base);
    // As 5 and 12 share no factor, the first twelve streaks each fall in a different column of the
    // water: 35, 40, 45, 38 and so on. Odd streaks are dark, even ones light.
    for (int i = 0; i < 16; ++i)
      c.rect(35 + i * 5 % 12, 8 + i * 13 % 54, 1, 8, i % 2 ? kSnow.dark : kSnow.light);
    // The bushes close in on the water from both sides: 29 + 6 is 35, its left edge, and 53 - 7 is
    // 46, its last column.
    balls(c, {{20, 10, 6}, {29, 8, 6}, {53, 8, 7}, {63, 10, 6}}, kWoods);
  });

  const Pieces cloud{"yellow_cloud_"};
  cloud(1, 128, 34, 0, [](Canvas& c) {
    cloudRow(c, {{8, 4, 20}, {38, 8, 24}, {68, 2, 18}, {98, 6, 22}}, kCloud, 0.8);
  });
  cloud(2, 96, 14, 0, [](Canvas& c) {
    billow(c, {{14, 13, 9}, {28, 10, 12}, {44, 13, 10}, {56, 15, 8}}, kCloud, 0.6);
  });

  const Pieces dusk{"tree_dusk_", kAir};
  // Five shapes, each used twice: pieces 1 to 5 are large, 6 to 10 small and paler. Piece 8 has i
  // = 7, so it is shape 2 again, at 0.55. The copy of i gives each piece its own number whenever
  // it is drawn.
  for (int i = 0; i < 10; ++i)
    dusk(i + 1, [=] { return hazed(broadleaf(i % 5, i < 5 ? 1 : 0.55, kAutumn), kAir, i < 5 ? 0.42 : 0.6); });
  dusk(11, 384, 84, 0.46, [](Canvas& field) {
    const Tones stubble{kWoods.dark, 0x7C9C58, 0xB8C468};
    range(field, {384, 72, {2, 3, 2}, 1}, stubble);
    field.specks(stubble.base, stubble.light, 0.03, 3, 3);
    woods(field, 46, 10, kWoods, 2);
  });
  dusk(12, 128, 128, 0, [](Canvas& wood) {  // inside a hollow tree; knot holes show the sky
    const Tones grain{0x6C4844, 0x7E564C, 0x8C6454};
    for (int y = 0; y < 128; ++y)
      for (int x = 0; x < 128; ++x) {
        // Distance from the knot at (80, 52), with heights shrunk, so the hole reaches 6 pixels
        // sideways but about 11 up and down.
        const double knot = std::hypot(x - 80, (y - 52) * 0.55);
        // Outside the knot the grain follows x, sways, and is pushed aside within 34 of the knot.
        // Adding 128 keeps the sum positive for the remainder below and, being eight bands of 16,
        // shifts nothing. The sway makes two whole waves across 128 pixels, so the left and right
        // edges meet.
        const double line = knot < 20 ? knot
                                      : x + 128 + std::sin(y * 0.0491 * 2 + x * 0.0982) * 2.5 +
                                            (x < 80 ? 1 : -1) * std::max(0.0, 34 - knot) * 0.5;
        // Rings of 6 inside the knot, bands of 16 outside. At (10, 52) the line is about 137.5,
        // and 137 % 16 is 9: a thin light streak.
        const int band = int(line) % (knot < 20 ? 6 : 16);
        wood.dot(x, y,
                 knot < 6                ? kClear
                 : knot < 8              ? 0xB88C68
                 : band < 2              ? grain.dark
                 : band < 4 || band == 9 ? grain.light
                                         : grain.base);
      }
    for (const Point p : {Point(22, 100), {30, 107}, {112, 14}})
      wood.ellipse(p.x, p.y, 7, 3, 0xB88C68), wood.rect(p.x - 7, p.y + 1, 14, 2, grain.dark);
  });

  Pieces{"crash_site_background_", kAir}(1, 150, 110, 0.42, [](Canvas& wreck) {
    // From here on, coordinates count from the middle of the hull and tilt with it.
    wreck.placed({{74, 74}, -0.5}, [&] {
      wreck.polygon({{40, -8}, {66, -34}, {74, -32}, {66, 0}, {74, 26}, {64, 28}}, kPlum);
      wreck.ellipse(0, 0, 66, 27, kGrey);
      // Seams and stripe are longer than the hull, which is 66 by 27 from its middle; within keeps
      // them to its greys, and so off the plum tail.
      wreck.within({kGrey}, [&] {
        for (const int x : {-40, -16, 8, 32}) wreck.rect(x, -30, 1.5, 60, kGrey.dark);
        wreck.rect(-70, 4, 140, 5, kRed.dark);
      });
      wreck.polygon({{-10, -27}, {-4, -8}, {4, -14}, {12, -4}, {18, -15}, {26, -25}}, kInk.base);
      for (const int x : {-2, 8, 18}) wreck.rect(x, -26, 1.5, 16, kGrey.light);
      // Whole-number division sets the portholes on a slope: 18, 13 and 10 below the middle.
      for (const int x : {-28, 22, 42}) wreck.ellipse(x, 15 - x / 8, 3, 3, kNavy.light);
    });
    balls(wreck, {{14, 106, 13}, {34, 108, 14}, {58, 112, 12}, {82, 114, 10}}, kBark, {.scallops = 0.06});
  });
});

// The nth letter stands for the nth piece of that name: S is dawn 6, the sun, and E is dusk 11,
// the field. A piece that changes its number must change its place here too.
const Backdrop::Legend kLegend = {{"TreesRoofBackground", "sMmwWSPONBv"},
                                  {"WaterfallRoofBackground", "F"},
                                  {"TreeDuskBackground", "1234567890EH"},
                                  {"CrashSiteBackground", "X"}};
const Backdrop::Rows kDistance = {{0, kDeep, "s"},
                                  {0, 30, "...........S............................"},
                                  {0, 74, "...v...........B..............."},
                                  {0, -44, "M"}};

// The legend and the shared rows are ordinary constants, set up in the order they are written, so
// they have to stand above this table.
const Backdrop::Page backdrops{
    // The flying ship of the opening falls behind the mountains of layer 1.
    {"roof", BackgroundIds::KITTY_HOUSE_ROOF, kLegend,
     kDistance + Backdrop::Rows{{1, -56, "m"},
                                {1, -14, "...............F................"},
                                {1, -56, "w"},
                                {2, -24, ".P.......N.......O..P<......N<...O.."},
                                Backdrop::downwards(2, -78, "W", 34)}},
    {"crash_site", BackgroundIds::KITTY_HOUSE_ROOF, kLegend,
     kDistance + Backdrop::Rows{{0, -44, "w"},
                                {0, 8, ".6.8..7....0.88..6...9"},
                                {1, -66, "E"},
                                Backdrop::downwards(1, -110, "W", 34),
                                {1, -2,
                                 "1..5.......X.........3.2....5..4..1.........1..3..."
                                 "3..1..4......2.....5...3..1...2.....4..5.....2..3.."}}},
    {"hollow_tree", BackgroundIds::TURNIP_GARDEN, kLegend, {{0, 0, "H", 128}}, true}};
}}  // namespace Roof
