// The mountains by day, and the railway.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Mountains { namespace {
// Paints the pieces of a green alpine landscape by day and puts them together into two backdrops,
// one with woods and a house, one with a viaduct and wires. Each piece is painted under a number
// and a stem; the legend gives the pieces letters, and the rows of the backdrops place those
// letters. Number, letter and row hang together, so a piece that changes its number needs its
// place in the legend changed too.
constexpr Color kAir = 0xD0ECF4, kClouds = 0xE4F4FA;
constexpr Tones kPine{0x0C5450, 0x1C7C60, 0x4CA868}, kRock{0x48588C, 0x6C84AC, 0x98B0C8},
    kAlp{0x2C7C68, 0x54A868, 0x94D070};

const Album::Page pages([] {
  const Pieces alps{"mountain_bg_", kAir};
  alps(1, 44, 76, 0.44, [](Canvas& c) { pine(c, 22, 76, 75, kPine); });
  alps(2, 52, 52, 0.5, [](Canvas& c) { pine(c, 36, 52, 36, kPine), pine(c, 16, 52, 50, kPine); });
  alps(3, 384, 120, 0.56, [](Canvas& c) {  // peaks that stand in the clouds
    mountains(c, {{40, 30, 0.9}, {250, 26, 0.8}, {110, 2, 0.8}, {310, 12, 0.9}, {170, 48}}, kRock, 44,
              {0x88A8E0, 0xD8E8FA, 0xFFFFFF});
  });
  alps(4, 384, 110, 0.6, [](Canvas& c) {
    mountains(c, {{60, 2, 1.7}, {270, 10, 2}, {170, 26, 2.2}}, kAlp);
    // Remainders scatter the 26 trees: 83 and 364 share no factor, so no two get the same x, and x
    // stays within 10 to 373. For i = 5, 415 % 364 = 51 gives x = 61, and 35 % 16 = 3 gives the
    // foot 55.
    for (int i = 0; i < 26; ++i) pine(c, 10 + i * 83 % 364, 52 + i * 7 % 16, 11, kPine);
  });
  alps(5, 256, 84, 0.52, [](Canvas& c) { pineWoods(c, 24, 22, kPine, 2); });
  alps(6, 256, 40, 0, [](Canvas& c) {  // the clouds about their feet
    cloudRow(c, {{10, 20, 20}, {50, 16, 22}, {92, 24, 22}, {134, 18, 20}, {176, 24, 22}, {220, 16, 24}},
             {kClouds, 0xF0FAFD, 0xFFFFFF}, 0.6),
        c.rect(0, 28, 256, 12, kClouds);
  });
  alps(7, 80, 110, 0.52, [](Canvas& c) { pineWoods(c, 28, 26, kPine, 5); });
  // The wires run from 20 to 180, just the picture's width of 160, so the end in one copy meets
  // the start in the next at the middle of the pole. The pole comes last and covers that joint.
  alps(8, 160, 120, 0.45, [](Canvas& c) {  // a telegraph pole
    for (const int y : {5, 13})
      seamless(c, [&] { garland(c, Point(20, y), Point(180, y), 10, kRock.base); }),
          c.rect(11, y + 1, 18, 2, kBark.dark), c.rect(12, y - 1, 2, 2, kWhite.light),
          c.rect(26, y - 1, 2, 2, kWhite.light);
    block(c, 18, 0, 4, 120, kBark, 1);
  });
  alps(9, 128, 60, 0.66, [](Canvas& c) {  // a viaduct
    // The wall has to stand before the arches clear their openings out of it. These are 24 wide
    // and 32 apart, from 4 to 124, so a pier of 8 also forms where two copies meet.
    masonry(c, 8, 4, kStone, 2), pipe(c, 0, 0, 128, 3, kStone);
    for (int x = 4; x < 128; x += 32) arch(c, x, 9, 24, 60, kClear);
  });
  alps(10, 48, 40, 0.48, [](Canvas& c) {
    cottage(c, 5, 40, {38, 18, kWood, kRed, kNavy.light, true, 0.36});
  });
  alps(11, 256, 84, 0, [](Canvas& ice) {
    ice.rect(0, 0, 256, 84, 0xB8E4F4), ice.rect(0, 0, 256, 2, kWhite.light), ice.rect(0, 2, 256, 4, 0xA4D4E4);
    for (const int x : {30, 48, 140, 210})
      ice.polygon({Point(x, 7), Point(x + 4 + x % 7, 7), Point(x - 26 + x % 7, 40), Point(x - 32, 40)},
                  0xD4F0FA);
    for (const Point p : {Point(70, 14), {170, 22}, {96, 44}})
      ice.line(p, {p.x + 14, p.y + 2}, 0x98CCE8),
          ice.line({p.x + 14, p.y + 2}, {p.x + 22, p.y - 2}, 0x98CCE8),
          ice.line({p.x + 14, p.y + 2}, {p.x + 26, p.y + 6}, 0x98CCE8);
  });
  alps(12, [] { return Canvas(1, 1, mix(kPine.dark, kAir, 0.52)); });  // to be stretched: the depth below
  alps(13, 256, 36, 0.62,
       [](Canvas& c) { pineWoods(c, 20, 17, kPine, 4, kSnow), c.rect(0, 32, 256, 4, kWhite.light); });

  const Pieces sky{"mountain_cloud_"};
  sky(1, 256, 44, 0, [](Canvas& c) {
    cloudRow(c,
             {{8, 40, 18},
              {40, 30, 24},
              {76, 38, 20},
              {110, 44, 18},
              {146, 36, 20},
              {180, 26, 24},
              {216, 38, 20},
              {238, 44, 16}},
             {kClouds, kClouds, 0xF6FCFE});
    // The same colour as the clouds' two darker tones and as piece 2, so the row ends in a flat
    // band that piece 2 can continue without an edge.
    c.rect(0, 38, 256, 6, kClouds);
  });
  sky(2, [] { return Canvas(4, 4, kClouds); });
  picture(Sheet::background, "cat_rock_bg_1", [] {  // a mountain that looks like somebody
    Canvas c(160, 94);
    mountains(c, {{80, 24, 0.5}}, kRock);
    c.polygon(
        {{44, 62}, {40, 36}, {46, 2}, {66, 22}, {94, 22}, {114, 2}, {120, 36}, {116, 62}, {96, 78}, {64, 78}},
        kRock);
    // The columns of snow start at row 0, over empty canvas too, so onArt must hold them to the
    // painted rock. Their length swings with a period of 12: 28 at x = 36, 22 at x = 42.
    c.onArt([&] {
      for (int x = 36; x < 124; ++x)
        c.rect(x, 0, 1, 22 + std::abs(x % 12 - 6), x > 104 ? kSnow.base : kSnow.light);
    });
    for (const double side : {-1.0, 1.0}) {
      c.polygon({{80 + side * 10, 48}, {80 + side * 18, 41}, {80 + side * 28, 43}, {80 + side * 21, 50}},
                kNavy.light);
      for (const int y : {56, 63}) c.line({80 + side * 14, 60}, Point(80 + side * 32, y), kNavy.light);
      c.line({80, 62}, {80 + side * 7, 67}, kNavy.light);
    }
    c.polygon({{75, 55}, {85, 55}, {80, 62}}, kNavy.light);
    Canvas standing = hazed(c, kAir, 0.35);
    standing.ellipse(80, 98, 66, 17, 0x99BA8D);  // a rise of the meadow behind the train hides its foot
    return standing;
  });
});

// A letter's place matches the number of its piece: M stands third for the peaks of piece 3, D
// twelfth for piece 12, and dots keep the count. The legend must stay above the backdrops, which
// read it while static objects are set up from top to bottom.
const Backdrop::Legend kLegend = {
    {"PineDayBackground", "Pp"}, {"MountainBackground", "..MAWcwtVhIDS"}, {"AlpineBackground", "...Nn"}};

const Backdrop::Page backdrops{{"mountain",
                                BackgroundIds::MOUNTAIN,
                                kLegend,
                                {{0, -12, "M"},
                                 {0, -34, "c"},
                                 {0, -66, "c"},
                                 {1, kDeep - 60, "D"},
                                 {1, -30, "................N..................n............"},
                                 {1, -66, "A"},
                                 {1, 2, ".............h..............."},
                                 Backdrop::downwards(1, -66, "W", 36),
                                 {1, -8, ".P.p.............p<...P...."}}},
                               {"railway",
                                BackgroundIds::MOUNTAIN_TRAIN,
                                kLegend,
                                {{0, -12, "M"},
                                 {0, -22, "V"},
                                 {0, -24, "c"},
                                 {1, kDeep - 60, "D"},
                                 Backdrop::downwards(1, -92, "w", 48),
                                 {2, -36, "t"}}}};
}}  // namespace Mountains
