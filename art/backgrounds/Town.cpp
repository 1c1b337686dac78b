// The town by day.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Town { namespace {
// kGlass is the pane colour for most houses, the steeple and the hall, so one change here
// recolours their windows together.
constexpr Color kAir = 0xD4EEEE, kGlass = 0x4C6CA8;

const Album::Page pages([] {
  const Pieces town{"background_city_", kAir};
  town(1, 384, 110, 0.74, [](Canvas& c) {
    Dice dice(3);
    // Sixteen houses, one every 24 pixels and at most 24 wide, so walls may touch but do not
    // overlap.
    for (int x = 0; x < 384; x += 24) {
      // Braces evaluate their values from left to right, so the dice fall in a fixed order. The .0
      // matters too: whole-number division would turn 0.4 to 0.7 into 0.
      const Cottage house{dice(18, 24), dice(22, 46),     dice(0, 1) ? kLavender : kGrey, kPlum, kNavy.light,
                          false,        dice(4, 7) / 10.0};
      seamless(c, [&] { cottage(c, x, 66, house); });
    }
  });
  town(2, 384, 130, 0.54, [](Canvas& c) {
    // Entries that stop early leave the remaining members at their defaults.
    const Cottage houses[] = {{44, 34, kPeach, kRed, kGlass, true},
                              {34, 46, kPink, kPlum, kGlass, false, 0.6},
                              {46, 22, kSand, kTeal, kGlass, true, 0.4},
                              {36, 34, kTeal, kBrown, kSand.light},
                              {44, 20, kWood, kRed, kGlass, false, 0.4},
                              {34, 48, kSand, kBlue, kGlass, true, 0.7},
                              {44, 32, kPeach, kPlum, kGlass}};
    int x = 6;
    // The gap hangs on the width: 36 pixels after the houses 46 and 36 wide, 3 after the others.
    // From 6 the houses start at 53, 90, 172, 244, 291 and 328, and the last ends at 372, inside
    // the 384. A changed width can therefore also open or close a gap.
    for (const Cottage& house : houses)
      cottage(c, x, 76, house), x += house.width + (house.width == 46 || house.width == 36 ? 36 : 3);
    woods(c, 84, 9, kGreen, 2);
  });
  town(3, 30, 124, 0.66, [](Canvas& c) {  // a steeple, with a fish for a vane
    block(c, 4, 46, 22, 78, kSand, 3), c.polygon({{1, 47}, {15, 10}, {29, 47}}, kTeal),
        c.rect(14, 2, 1, 10, kInk.light), fish(c, 15, 3, 10, kInk.light);
    // The brown disc is one pixel larger than the white one and leaves a rim. The hands say three
    // o'clock.
    c.ellipse(15, 58, 7, 7, kBrown.base), c.ellipse(15, 58, 6, 6, kWhite.light),
        c.rect(14, 53, 1, 6, kInk.base), c.rect(14, 58, 4, 1, kInk.base);
    for (const int y : {72, 94}) arch(c, 11, y, 7, 14, kGlass);
  });
  town(4, 104, 116, 0.66, [](Canvas& c) {  // the big wheel of the fair
    // kClear takes away the inside of a disc and leaves a ring. This has to be done before the
    // spokes and the hub, which it would wipe out.
    for (const auto& [radius, color] :
         {std::pair(44.0, kPlum.light), {42.5, kClear}, {30.0, kPlum.light}, {29.0, kClear}})
      c.ellipse(52, 48, radius, radius, color);
    const Tones cabins[] = {kRed, kBlue, kOrange};
    // 0.5236 is a twelfth of a turn in radians. Cabin 0 is at the bottom, (52, 91), and cabin 3 at
    // the right, (95, 48). A cabin is drawn straight down from its point, so it hangs upright
    // wherever the wheel carries it.
    for (int i = 0; i < 12; ++i) {
      const Point p{52 + std::sin(i * 0.5236) * 43, 48 + std::cos(i * 0.5236) * 43};
      c.line({52, 48}, p, kPlum.light), arch(c, p.x - 4, p.y, 8, 9, cabins[i % 3].base),
          c.rect(p.x - 3, p.y + 3, 6, 2, kWhite.base);
    }
    for (const double side : {-24.0, 24.0}) c.strip({{52, 48, 1}, {52 + side, 116, 1.8}}, kPlum.base);
    c.ellipse(52, 48, 4, 4, kOrange.base);
  });
  town(5, 112, 22, 0.45, [](Canvas& c) {
    garland(c, {0, 0}, {112, 2}, 12, kBark.dark, {kRed.light, kBlue.base, kWhite.light, kLeaf.dark});
  });
  town(6, 88, 104, 0.68, [](Canvas& c) {  // a hall with a dome
    // The wall under the dome hides the lower half of the ellipse.
    c.ellipse(44, 36, 20, 22, kTeal), block(c, 41, 6, 6, 10, kSand, 1), c.ellipse(44, 6, 4, 4, kTeal.dark),
        block(c, 22, 36, 44, 18, kSand);
    for (int x = 27; x < 62; x += 8) arch(c, x, 40, 4, 9, kGlass);
    c.rect(4, 62, 80, 42, kSand.dark), c.polygon({{0, 64}, {44, 48}, {88, 64}}, kPeach);
    // Seven columns come last, in front of wall and gable.
    for (int x = 6; x < 84; x += 12) block(c, x, 65, 5, 39, kWhite, 1);
  });
  town(7, 16, 46, 0.5, [](Canvas& c) {
    c.rect(7, 12, 2, 34, kNavy.light), c.rect(5, 40, 6, 6, kNavy.light),
        c.polygon({{2, 5}, {8, 0}, {14, 5}, {11, 14}, {5, 14}}, kNavy.light);
    // The smaller light shape leaves the dark one around it as a frame.
    c.polygon({{4, 6}, {12, 6}, {10, 12}, {6, 12}}, kSand.light);
  });
});

// Three sheets lend pictures to this one backdrop, and no letter stands in more than one of their
// strings.
const Backdrop::Page backdrops{
    {"town",
     BackgroundIds::TURNIP_GARDEN,
     {{"CityBackground", "FNTWgDL"}, {"TurnipDayBackground", "H.M....Cc.s"}, {"TreeDayBackground", ".l..b"}},
     {{kSkyLayer, 50, "........C.......c......."},
      {kSkyLayer, 44, ".c......................"},
      {0, kDeep, "s"},
      {0, -36, "H"},
      {0, -10, "...T........W............D......"},
      {0, -50, "F"},
      {1, -64, "M"},
      {1, 28, ".......g......g........."},
      {1, -4, "........l..............."},
      {1, -54, "N"},
      Backdrop::downwards(1, -106, "M", 56),
      Backdrop::downwards(1, -92, "..b..l.........b<....ll..", 56),
      {1, -2, "...L.....b...L.........."}}}};
}}  // namespace Town
