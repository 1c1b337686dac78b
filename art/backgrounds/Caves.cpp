// Under the ground: caves, the drowned temple and the mine.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Caves { namespace {
constexpr Color kDust = 0x694639, kDeepWater = 0x2C5464, kDark = 0x383B64;
constexpr Tones kEarth{0x382028, 0x462C30, 0x5C3A38}, kSandstone{0x6C3C38, 0xB07850, 0xE0AC70},
    kOre{0x20204C, 0x464684, 0x7468B0}, kGem{0x3C78B8, 0x58C0DC, 0xC4F0FB};

// Blunt and heavy: nobody shall take them for spikes.
void crystals(Canvas& c, double x, double foot, double size, Tones gem) {
  // The list goes from the shortest to the longest, so the tallest crystal is painted last and
  // stands in front. The angle also moves the foot outwards: at size 52, -0.8 shifts it 8.3 pixels
  // to the left. The extra pixel below the foot sinks the tilted lower edges into the ground.
  for (const auto& [angle, length] : {std::pair(-0.8, 0.55), {0.75, 0.62}, {-0.3, 0.82}, {0.15, 1.0}})
    c.placed({{x + angle * size * 0.2, foot + 1}, angle}, [&] {
      const double tall = -size * length * 0.85, half = size * 0.16 + 0.5;
      // The upper edge runs flat from -0.4 to 0.5 of the half width, which is what makes the
      // crystal blunt. The added 0.5 in the half width keeps small ones visible: size 8 gives
      // 1.78.
      c.polygon({{-half, 0},
                 {-half, tall * 0.9},
                 {-half * 0.4, tall},
                 {half * 0.5, tall},
                 {half, tall * 0.9},
                 {half, 0}},
                gem.dark);
      // The lighter face ends at 0.2 of the half width and leaves the right two fifths dark as a
      // second facet. The glint is 0.9 of the half width long, just the length of the flat top.
      c.polygon({{-half, 0}, {-half, tall * 0.9}, {-half * 0.4, tall}, {half * 0.2, tall}, {half * 0.2, 0}},
                gem.base),
          c.rect(-half * 0.4, tall, half * 0.9, 1.5, gem.light);
    });
}

const Album::Page pages([] {
  const Pieces cave{"cave_background_", kDust};
  cave(1, 384, 168, 0, [](Canvas& c) {
    cavern(c, 102, 0xB4845C, 0x603C3C, 2);
    // Moves the whole skeleton down by 11, so the numbers inside are not the final rows of the
    // picture.
    c.placed({{0, 11}}, [&] {
      const Tones bone{0x80584C, 0xA88064, 0xBC9474};  // a fish of long ago, and what a fish
      const auto spine = [](double x) { return 104 - std::sin((x - 150) * 0.04) * 7; };
      // Seven ribs that shrink towards the tail: they start 15 above the spine at x = 172, but
      // only 6.4 above it at 220. The lower ends rise by 0.4 per pixel and would pass the bend at
      // 118 from x = 227 on, so the loop must end before that. Adding 3.0 or 0.0 makes a double of
      // x, since braces do not take an int variable for one.
      for (int x = 172; x < 226; x += 8)
        c.strip({{x + 3.0, spine(x) - 15 + (x - 172) * 0.18, 0.6},
                 {x + 0.0, spine(x), 1.4},
                 {x + 1.0, 118, 1.2},
                 {x + 5.0, 140 - (x - 172) * 0.4, 0.6}},
                bone);
      c.strip({{166, spine(166), 2}, {198, spine(198), 1.8}, {232, spine(232), 1.2}}, bone);
      // Minus times -0.3 adds, so the outer rays reach further than the inner ones: x is 252.5 for
      // y = 91 and 249.5 for y = 101. That forks the tail.
      for (const double y : {91, 101, 111, 121})
        c.strip({{231, spine(232), 1}, {248 - std::abs(y - 106) * -0.3, y, 0.7}}, bone);
      c.polygon({{136, 112}, {146, 96}, {165, 86}, {168, 108}, {164, 134}, {141, 128}, {155, 119}}, bone);
      c.ellipse(154, 102, 3.5, 4, 0x684440);
    });
    // The three stems of a group end together at 143, and the tallest comes last so that its cap
    // lies over its neighbours. A cap grows with its stem, from a radius of 3.5 for 5 pixels to
    // 5.6 for 12.
    for (const int x : {52, 112, 282, 340})  // mushrooms that glow
      for (const auto& [u, tall] : {std::pair(-6, 5), {5, 7}, {0, 12}}) {
        const double top = 143 - tall;
        c.rect(x + u - 1, top, 2, tall, 0x8C8078),
            c.ellipse(x + u, top, 2 + tall * 0.3, 1 + tall * 0.15, {0x4C7C78, 0x5C9C8C, 0x88C4A8});
      }
  });
  cave(2, 256, 86, 0.3, [](Canvas& c) { spikes(c, 62, 36, kEarth, 3); });
  cave(3, 60, 168, 0.3, [](Canvas& c) { cliff(c, 8, 42, kEarth, 5); });

  const Pieces drowned{"pyramid_bg_", kDeepWater};
  drowned(7, 128, 128, 0.72, [](Canvas& c) {
    masonry(c, 32, 16, {0x14304C, 0x3C7078, 0x68A090}, 6);
    arch(c, 38, 30, 52, 82, 0x68A090), arch(c, 43, 35, 42, 77, 0x0C1830),
        catHead(c, 64, 28, 8, 0x84B8A0, 0x0C1830);
    // Three steps of 43 make 129, one more than the width, so the strands gather in three bunches
    // near 0, 43 and 86 instead of spreading evenly. Odd ones hang from the middle at 64, and the
    // lengths stay between 8 and 25.
    for (int i = 0; i < 12; ++i) c.rect(i * 43 % 128, i % 2 * 64, 2, 8 + i * 7 % 18, kGreen.light);
  });
  drowned(8, 64, 76, 0.55, [](Canvas& c) {  // broken columns
    for (const auto& [x, top] : {std::pair(6, 4), {38, 40}}) {
      block(c, x, top, 18, 76, kTeal), pipe(c, x - 3, 70, 24, 6, kTeal);
      for (const int u : {6, 10}) c.rect(x + u, top, 1, 70 - top, kTeal.dark);
      // Laid over the finished shaft with kClear, this breaks its top off in a jagged line. It has
      // to follow the block and the flutes, or they would fill the gap again.
      c.polygon({Point(x + 3, top), Point(x + 9, top + 7), Point(x + 13, top + 4), Point(x + 19, top + 11),
                 Point(x + 19, top)},
                kClear);
    }
    balls(c, {{28, 73, 5}, {34, 74, 4}}, kPink, {.scallops = 0.4});
  });
  drowned(9, 128, 120, 0.5, [](Canvas& c) {  // weed
    Dice dice(5);
    // The seed is fixed, so the weed grows alike at each drawing. Using x as the phase of the sine
    // keeps neighbouring stalks from swaying in step; the last four pixels of a stalk are only one
    // wide.
    for (int x = 6; x < 124; x += dice(6, 20))
      for (int y = 56, top = dice(4, 40); y > top; --y)
        c.rect(x + std::sin(y * 0.22 + x) * 2.5, y, y < top + 4 ? 1 : 2 + y / 4 % 2, 1,
               x % 2 ? kGreen.light : kGreen.base);
    range(c, {128, 67, {2, 1.5, 1}, 1}, {0x14304C, 0x14304C, 0x3C7078});
  });

  const Pieces mine{"background_purple_", kDark};
  mine(1, 384, 168, 0, [](Canvas& c) {
    constexpr Color kRock = 0x343460;
    cavern(c, 100, 0x7060A8, kRock, 11), c.specks(kRock, mix(kGem.base, kRock, 0.6), 0.004, 1, 2);
  });
  mine(2, 256, 86, 0.3, [](Canvas& c) { spikes(c, 62, 40, {0x1C1C44, 0x2C2C5C, 0x464684}, 8); });
  mine(3, 100, 56, 0.52, [](Canvas& c) {
    crystals(c, 34, 56, 52, kGem), crystals(c, 74, 56, 28, {0x8C3C98, 0xD468C0, 0xFFB3E0});
  });
  const Pieces works{"mountain_night_bg_", kDark};
  works(20, 96, 96, 0.55, [](Canvas& c) {  // pit props
    // Braces first, then the posts over their outer ends, then the beam over the heads of the
    // posts. The braces end at y = 8, right under the beam.
    for (const double side : {-1.0, 1.0})
      c.strip({{48 + side * 38, 28, 2}, {48 + side * 18, 8, 2}}, kBrown.dark),
          block(c, 44 + side * 38, 4, 8, 92, kBrown);
    pipe(c, 0, 0, 96, 8, kBrown), c.rect(47, 8, 1, 10, kGrey.light);
  });
  works(29, 128, 100, 0.66, [](Canvas& c) {  // a trestle with a cart
    for (const int x : {24, 88}) lattice(c, x, 20, 13, 80, kBrown.base);
    // The crystals are painted before the cart, whose side then hides their feet, so that they
    // seem to lie in it.
    lattice(c, 0, 18, 128, 5, kBrown.light), crystals(c, 60, 8, 8, kGem),
        c.polygon({{48, 6}, {72, 6}, {69, 15}, {51, 15}}, kGrey);
    for (const int x : {54, 66}) c.ellipse(x, 16, 2.5, 2.5, kSilver.base);
  });
  works(30, 40, 64, 0.35, [](Canvas& c) {  // lava that falls, and goes on
    // 64 * 0.0982 is about two pi, so the stream bends through one whole wave and its lower end
    // meets the upper end of the next piece. The sparks repeat after 32 rows, which also fits into
    // 64; a change of the height must keep both.
    for (int y = 0; y < 64; ++y) {
      const double x = 20 + std::sin(y * 0.0982) * 1.5;
      c.rect(x - 12, y, 24, 1, 0x58386C), c.rect(x - 6, y, 12, 1, kRed.dark),
          c.rect(x - 4, y, 7, 1, kOrange.dark);
      if (y % 16 < 10) c.rect(x - 3 + y / 16 % 2 * 3, y, 1, 1, kOrange.light);
    }
  });
  Pieces{"canyon_mountain_", kDark}(
      6, 104, 84, 0.68, [](Canvas& c) { gear(c, 82, 24, 17, kSandstone), gear(c, 38, 46, 33, kSandstone); });
  for (const auto& [type, gem] : {std::pair("1", kGem), {"2", kPink}})
    clip(Sheet::background, std::string("caveDiamondBackgroundType") + type + "Anim_", 4,
         [gem = gem](int frame) {
           Canvas c(16, 16);
           crystals(c, 8, 14, 11, mix(gem, kDark, frame == 2 ? 0.2 : 0.4)),
               c.ellipse(8, 15, 6, 2, mix(kOre.base, kDark, 0.3));
           // The sparkle is a cross around (9, 5) that is missing in frame 0, reaches 2 pixels in
           // frames 1 and 3 and 4 pixels in frame 2, when the gem is brightest too.
           const int reach = frame == 2 ? 4 : 2;
           if (frame)
             c.rect(9 - reach, 5, 2 * reach + 1, 1, kWhite.light),
                 c.rect(9, 5 - reach, 1, 2 * reach + 1, kWhite.light);
           return c;
         });
});

// The dots only hold places, as laidOut() skips them in rows: after 19 of them P gets the number
// 20, and nine more bring t to 30 and L to 31. This must stay above the backdrops, which copy it
// while the file is initialised from top to bottom.
const Backdrop::Legend kLegend = {
    {"BackgroundCave", "cSI"},
    {"PyramidBackground", "......dRw"},
    {"PurpleBackground", "mTX"},
    {"BackgroundCaveDiamond", "12"},
    {"MountainNightBackground", std::string(19, '.') + "P" + std::string(9, '.') + "tL"},
    {"BackgroundCanyonGear", ".G"},
    {"MountainNightBackgroundLamp", "l"},
    {"BackgroundLight", "34"}};

// Lines and repeats are tuned to the heights of the pictures. With S 86 pixels high, the
// upside-down row at 68 ends 68 above the ground, while the upright one at -22 begins 64 above it.
// With w 120 high, the row at -62 ends 62 below the ground and its upside-down twin at -180 begins
// 60 below, so the two overlap by 2 and show no seam.
const Backdrop::Page backdrops{{"cave",
                                BackgroundIds::CAVE,
                                kLegend,
                                {{0, -18, "c", 168},
                                 {1, -18, "I..........................", 168},
                                 {1, 68, "S", 168, true},
                                 {1, -22, "S", 168}}},
                               {"water_cave",
                                BackgroundIds::WATER_CAVE,
                                kLegend,
                                {{0, 0, "d", 128},
                                 {1, 0, "..R..........R<......"},
                                 {1, -180, "w", 0, true},
                                 {1, -62, "w"},
                                 {2, -48, "....3..4.............."}}},
                               {"mine",
                                BackgroundIds::MINERAL_CAVE,
                                kLegend,
                                {{0, -18, "m", 168},
                                 {0, 0, ".....................L............", 64},
                                 {0, 30, "..............G...................", 336},
                                 {0, -50, "t", 336},
                                 {0, 22, "..1....2.......1..", 168},
                                 {1, 68, "T", 168, true},
                                 {1, 0, "P.......X.......P.....X<...."},
                                 {1, 82, "...l...............l........"},
                                 {2, -48, "....3..............4....."}}}};
}}  // namespace Caves
