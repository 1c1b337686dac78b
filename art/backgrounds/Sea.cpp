// The open sea from dawn to noon, and what lies below it: reefs, weed, and rays of light.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"
#include "backgrounds/SeaFloor.h"

namespace Sea { namespace {
// The water takes away red first, and then everything.
constexpr Tones kFar{0x2C7CA8, 0x4CA8C4, 0x7CD0D4}, kMiddle{0x1E5884, 0x3484AC, 0x5CB0C0},
    kNear{0x0E2C54, 0x24608C, 0x448CA4};
// The water column ends in this colour and piece 2 consists of it, so the two join without a seam.
constexpr Color kAbyss = 0x0C2448;

// A kind below zero is kelp; from zero up it picks the coral's shape. Only x is given, because
// reef works out the height of the foot from the ridge.
struct Growth {
  int kind;
  double x, size;
  Tones tones;
};

// A ridge with what grows on it, drawn in full colour and then sunk into the blue.
void reef(Canvas& c, const Ridge& ridge, Tones rock, double depth, const std::vector<Growth>& all) {
  // The plants get a canvas of their own, so that the haze falls on them and not on the rock.
  Canvas growth(c.width(), c.height());
  for (const Growth& g : all)
    seamless(growth, [&] {
      // Four pixels below the crest. With a canvas 96 high and a ridge of 60 at that spot, the
      // crest is at row 36 and the foot at 40.
      const double foot = c.height() - ridge.at(g.x) + 4;
      g.kind < 0 ? kelp(growth, g.x, foot, g.size, g.tones)
                 : coral(growth, g.kind, g.x, foot, g.size, g.tones);
    });
  // This has to come before the ridge is drawn, which then covers the buried feet. The haze is the
  // rock's own base colour, so a larger depth brings the plants closer to the rock.
  c.stamp(hazed(growth, rock.base, depth), 0, 0);
  range(c, ridge, rock);
  // Only pixels in the base tone are darkened; the light and dark ones that range has drawn stay
  // as they are.
  c.within({rock.base}, [&] {  // its foot stands in the dark
    for (int x = 0; x < c.width(); ++x) {
      const int top = c.height() - std::lround(ridge.at(x + 0.5));
      // Starts 12 rows under the crest, although the first change of colour comes at 15, through
      // the melting below.
      for (int down = 12; top + down < c.height(); ++down) {
        // One step for every 20 rows, held at 4 so that the share in mix ends at exactly 1, from
        // row 80 down. This depth is in pixels and hides the function's own, which is a share.
        const auto stepAt = [](int depth) { return std::min(depth / 20, 4); };
        // Odd rows take the next step up to six rows early, which makes stripes instead of a hard
        // edge: 15, 17 and 19 are already at step 1, while 16 and 18 are still at 0. At the last
        // step nothing greater follows, so the sum cannot pass 4.
        const bool isMelting = down % 2 && stepAt(down + 6) > stepAt(down);
        const int step = stepAt(down) + isMelting;
        if (step) c.dot(x, top + down, mix(rock.base, rock.dark, step * 0.25));
      }
    }
  });
  // Runs after the darkening and outside within, or the ledges would be lost in it. Each wavers by
  // 3 rows about its depth, so the three never touch.
  for (int x = 0; x < c.width(); ++x)  // ledges, that the light still finds
    for (const int down : {14, 27, 43}) {
      // Three whole waves across the width, so a ledge leaves at one edge where it enters at the
      // other. Adding down shifts the wave for each ledge.
      const double y = c.height() - ridge.at(x) + down + 3 * std::sin(x * kTurn * 3 / c.width() + down);
      // Breaks each ledge into five stretches that together fill about two fifths of the width.
      // The dark pixel beneath gives it an underside.
      if (std::sin(x * kTurn * 5 / c.width() + down * 1.7) > 0.35)
        c.dot(x, y, mix(rock.base, rock.light, 0.6)), c.dot(x, y + 1, rock.dark);
    }
}

// The scatter is plain arithmetic on i and spreads over 48 by 23 pixels from (x, y). Fish 7 gets
// 49 % 40 + 4 = 13 across and 77 % 23 = 8 down. The first 23 fish all swim at different heights.
void shoal(Canvas& c, double x, double y, int count, double size, Color color) {
  for (int i = 0; i < count; ++i) fish(c, x + i * 7 % 40 + i % 3 * 4, y + i * 11 % 23, size, color);
}

void cloudBank(Canvas& c, Tones tones, int seed) {
  Dice dice(seed);
  std::vector<Ball> all;
  // Starts 8 pixels in and stops 8 short of the other edge, with uneven gaps of 10 to 16 between
  // the balls.
  for (int x = 8; x < c.width() - 8; x += dice(10, 16)) {
    // Near 0 at both ends and 1 in the middle, so the bank is flat at its edges and heaped up in
    // between. With a height of 42, a middle ball has a radius of 11 to 19 and sits up to 14 rows
    // higher than those at the edge.
    const double bulge = std::sin(x * 3.14 / c.width());
    all.push_back(
        Ball(x, c.height() - 4 - bulge * dice(0, c.height() / 3), 5 + bulge * dice(6, c.height() / 3)));
  }
  billow(c, all, tones, 0.7);
}

// A piece's number is the place of its letter in the SeaBackground string of kSeaLegend, so the
// calls may stand in any order but the numbers must keep. Piece 23 falls on the dot, which the
// rows use for a gap.
const Album::Page pages([] {
  const Pieces sea{"sea_bg_"};
  // The stops move apart with depth, from 26 rows to 130, so the colour changes fastest near the
  // surface. From 520 down it is even.
  sea(1, [] {  // the water by its depth
    return skyColumn(640, {{0, 0x70D0E4},
                           {26, 0x54BCDC},
                           {62, 0x3CA0CC},
                           {112, 0x2C84B8},
                           {180, 0x206A9C},
                           {270, 0x18507F},
                           {390, 0x123A66},
                           {520, kAbyss}});
  });
  // A single pixel is enough for one flat colour; kSeaFloor sets it directly under the column, at
  // -1176, which is -664 - 512.
  sea(2, [] { return Canvas(1, 1, kAbyss); });
  sea(3, 200, 190, 0, [](Canvas& c) {  // rays
    // Each entry is the left edge at the top, the width there, the length and the strength.
    for (const auto& [x, width, length, light] :
         {std::tuple(96, 26, 186, 0.15), {128, 9, 150, 0.2}, {150, 34, 170, 0.12}, {66, 10, 120, 0.14}})
      for (int y = 0; y < length; ++y) {
        // The light comes in steps and not as a gradient. For the ray of 186 rows it is full from
        // row 11 to 92, 0.65 to row 148 and 0.3 below that, where a strength of 0.15 leaves 0.045.
        const double share = y < 5              ? 0.35
                             : y < 11           ? 0.65
                             : y < length * 0.5 ? 1
                             : y < length * 0.8 ? 0.65
                                                : 0.3;
        // Each row moves 0.45 to the left and grows by 0.06, so all rays lean the same way and
        // widen downwards.
        c.rect(x - y * 0.45, y, width + y * 0.06, 1, veiled(0xD8FFF4, light * share));
      }
  });
  sea(4, 384, 96, 0, [](Canvas& c) {
    // The ridge's first number is the canvas width here and in the other reefs. It has to follow
    // if the canvas changes, as the picture is repeated side by side.
    reef(c, {384, 60, {7, 5, 3}, 1}, kFar, 0.62,
         {{0, 40, 13, kPink},
          {3, 66, 14, kViolet},
          {1, 112, 22, kGinger},
          {2, 150, 17, kMoss},
          {-1, 190, 34, kMoss},
          {-1, 199, 26, kMoss},
          {0, 236, 17, kViolet},
          {1, 262, 17, kPink},
          {3, 300, 17, kGinger},
          {-1, 340, 30, kMoss},
          {2, 362, 13, kPink}});
  });
  sea(5, 512, 150, 0, [](Canvas& c) {
    // Nearer than piece 4 and less hazed, 0.5 against 0.62. Kelps a few pixels apart, such as 420,
    // 432 and 441, make one clump, the later ones in front.
    reef(c, {512, 90, {12, 6, 5, 2}, 2}, kMiddle, 0.5,
         {{-1, 30, 52, kMoss},
          {-1, 42, 40, kMoss},
          {1, 76, 34, kPink},
          {3, 110, 22, kViolet},
          {0, 132, 20, kGinger},
          {2, 208, 30, kViolet},
          {-1, 236, 44, kMoss},
          {0, 290, 26, kPink},
          {1, 322, 30, kGinger},
          {3, 372, 26, kPink},
          {-1, 420, 54, kMoss},
          {-1, 432, 46, kMoss},
          {-1, 441, 34, kMoss},
          {2, 478, 22, kGinger}});
  });
  sea(6, 384, 190, 0, [](Canvas& c) {
    reef(c, {384, 110, {16, 9, 4}, 4}, kNear, 0.5,
         {{-1, 20, 70, kMoss},
          {-1, 32, 56, kMoss},
          {-1, 40, 74, kMoss},
          {0, 92, 28, kViolet},
          {1, 130, 44, kPink},
          {3, 180, 32, kMoss},
          {2, 226, 38, kPink},
          {-1, 270, 62, kMoss},
          {-1, 282, 50, kMoss},
          {0, 330, 22, kGinger}});
  });
  // 224 rows high but stacked in steps of 150 by kSeaFloor, so each copy overlaps the next by 74
  // rows.
  sea(7, 384, 224, 0, [](Canvas& c) {  // the same again and again, in the dark
    reef(c, {384, 182, {14, 8, 4}, 3}, {0x081A38, 0x1A4C78, 0x3C84A0}, 0.5,
         {{1, 60, 34, kPink},
          {-1, 84, 58, kMoss},
          {-1, 94, 44, kMoss},
          {2, 190, 30, kMint},
          {0, 226, 17, kViolet},
          {3, 300, 22, kPink},
          {-1, 346, 50, kMoss}});
    // The dark patch goes first, so that the two eyes shine out of it and not out of the rock.
    for (const auto& [x, y] : {Point(120, 120), {250, 150}, {344, 112}})  // somebody lives there
      c.ellipse(x + 4.5, y + 1, 11, 7, Color(0x040E24)), c.rect(x, y, 3, 2, 0x8CE0D0),
          c.rect(x + 7, y, 3, 2, 0x8CE0D0);
    for (const auto& [x, y, color] :
         {std::tuple(150, 12, 0xB880B8u), {300, 4, 0x80C8B8u}, {36, 20, 0x80C8B8u}}) {  // and drifts
      // The lower half of the bell is wiped away again to leave a dome. That also wipes whatever
      // lies behind, so a jellyfish set lower would cut a hole in the rock.
      c.ellipse(x, y + 5, 7, 6, color), c.rect(x - 8, y + 6, 16, 6, kClear);
      // Starts on the row where the bell was cut, hence after the wiping. The squares give uneven
      // lengths of 6, 10, 7 and 7.
      for (const int u : {-5, -2, 1, 4}) c.rect(x + u, y + 6, 1, 6 + u * u % 5, color);
      c.rect(x - 3, y + 1, 3, 1, kWhite.light);
    }
  });
  sea(8, 176, 64, 0, [](Canvas& c) {  // a whale with its calf
    const Tones whale{0x3888AC, 0x4498B8, 0x60B0C4};
    // Drawn about the middle of its body, so that one shape serves for both animals at different
    // sizes.
    const auto draw = [&](double x, double y, double size) {
      c.placed({{x, y}, 0, {size, size}}, [&] {
        c.strip({{-48, 4, 7}, {-30, 0, 15}, {0, 0, 16}, {30, 4, 9}, {54, 0, 3}}, whale);
        c.polygon({{52, 1}, {70, -14}, {66, 0}, {72, 12}}, whale.base);
        c.polygon({{-16, 12}, {-2, 12}, {4, 28}}, whale.dark);
        // Four grooves, each two pixels lower and further back than the last. The decimals are
        // needed because a whole-number variable may not turn into a double inside braces.
        for (int i = 0; i < 4; ++i) c.line({-52.0 + i * 2, 7.0 + i * 2}, {-20, 8.0 + i * 2}, whale.light);
        c.rect(-38, 0, 3, 2, whale.dark);
      });
    };
    draw(66, 24, 0.9), draw(126, 48, 0.38);
  });
  sea(9, 72, 40, 0, [](Canvas& c) { shoal(c, 8, 6, 11, 9, 0x48A0C0); });

  sea(23, [] { return Canvas(1, 1, 0x141C48); });  // at night

  sea(24, 256, 192, 0, [](Canvas& c) {  // a hall without end
    c.rect(0, 0, 256, 192, 0x0C2038);
    // Lit from the left: the first 22 percent is light and the last 30 percent dark, at any width.
    const auto pillar = [&](double x, double width, Tones stone) {
      seamless(c, [&] {
        c.rect(x, 0, width, 192, stone.base), c.rect(x, 0, width * 0.22, 192, stone.light),
            c.rect(x + width * 0.7, 0, width * 0.3, 192, stone.dark);
        // The joints start 0, 8 or 16 rows down, depending on x, so that neighbours do not all
        // line up: 0 for the pillar at 6, 16 for the one at 74.
        for (int y = 0; y < 192; y += 32) c.rect(x, y + int(x) % 3 * 8, width, 1, stone.dark);
        c.rect(x - 3, 150, width + 6, 8, stone.light), c.rect(x - 3, 156, width + 6, 2, stone.dark);
      });
    };
    for (const int x : {6, 74, 132, 214}) pillar(x, 14, {0x10283F, 0x163450, 0x1C4460});
    // The floor covers the far pillars from row 158, just where the band at their foot ends. The
    // near pillars are drawn after it and stand in front.
    c.rect(0, 158, 256, 16, 0x163450), c.rect(0, 158, 256, 1, 0x1C4460);
    // The fish have the colour of the background and look cut out of the strip. Eight of them, 32
    // apart, fill 256 exactly, so the spacing carries on into the next copy.
    for (int x = 8; x < 256; x += 32) fish(c, x + 8, 166, 18, 0x0C2038);
    for (const int x : {34, 172}) pillar(x, 30, {0x143A54, 0x205470, 0x347C8C});
  });
  sea(25, 256, 192, 0, [](Canvas& c) {  // a wood of weed, that goes on upwards
    c.rect(0, 0, 256, 192, 0x0C2844);
    const auto strand = [&](double x, int turns, double half, Tones tones) {
      seamless(c, [&] {
        for (int y = 0; y < 192; ++y) {
          // Whole turns over the height, so the strand at the bottom meets the one at the top of
          // the next copy. Adding x shifts the sway from strand to strand.
          const double at = x + 6 * std::sin(kTurn * turns * y / 192 + x);
          c.rect(at - half, y, 2 * half, 1, tones.base), c.rect(at - half, y, 1, 1, tones.light);
          // One leaf in every 16 rows, on alternate sides. Twelve leaves fit, an even number, so
          // the sides go on alternating from copy to copy.
          if (y % 16 == 5) {
            const int side = y / 16 % 2 ? 1 : -1;
            c.strip({{at, y + 0.0, half * 0.6},
                     {at + side * half * 4, y - 4.0, half * 1.3},
                     {at + side * half * 8, y - 2.0, 0.5}},
                    side > 0 ? tones.dark : tones.light);
          }
        }
      });
    };
    for (const int x : {12, 38, 70, 104, 130, 166, 196, 234})
      strand(x, 1 + x % 2, 1, {0x0F3450, 0x12405A, 0x184E64});
    // Thicker and brighter, and drawn last so that they pass in front.
    for (const int x : {24, 90, 148, 216}) strand(x, 1, 1.8, {0x14505C, 0x1C6468, 0x2C8078});
  });

  // The sky of the first morning.
  constexpr Tones kDawnSea{0x7C6CB0, 0x9080C0, 0xE8A8B8};
  sea(10, [] { return skyColumn(256, panes({{0, 0x5C60A8}, {34, 0x7470B4}, {70, 0x9080C0}}, kDaySky)); });
  // The highest stop, 146, is also the height at which the sea_dawn backdrop sets piece 10, so
  // both have to change together. The sea below has the base colour of the water in piece 12.
  sea(11, [] {
    return horizon(
        panes({{146, 0xA888C4}, {120, 0xC494C4}, {96, 0xE0A0BC}, {72, 0xF8B4AC}, {50, 0xFFCCAC}}, kDaySky),
        kDawnSea.base, 20);
  });
  sea(12, 128, 72, 0, [](Canvas& c) { water(c, 0, kDawnSea); });
  sea(13, 112, 92, 0, [](Canvas& c) {  // the sun, and its way on the water
    for (const auto& [radius, color] :
         {std::pair(44.0, veiled(0xFFF0D8, 0.22)), {34.0, veiled(0xFFF0D8, 0.35)}, {25.0, 0xFFF4E4u}})
      c.ellipse(56, 46, radius, radius, color);
    // Cuts the sun and its glow off two rows below the centre, which makes the horizon and clears
    // the space for the reflection.
    c.rect(0, 48, 112, 44, kClear);
    // Broken streaks that narrow towards the viewer: row 50 starts at 39 and is 17 wide, row 89
    // starts at 49 and is 10 wide.
    for (int y = 50; y < 92; y += 3)
      c.rect(56 - (14 - y / 9) - y * 7 % 9, y, 24 + y * 5 % 13 - y / 5, 1, 0xFFDCC8);
  });
  sea(14, 160, 42, 0, [](Canvas& c) { cloudBank(c, {0xB084BC, 0xE0A0C0, 0xFFC8C4}, 3); });
  sea(15, 200, 86, 0, [](Canvas& c) {  // the coast that they have left, with its light
    const Tones land{0x7868AC, 0x8878B8, 0xB898C8};
    // The hills are ellipses centred on row 90, below the canvas, so only their upper parts show;
    // top is the row of the summit.
    for (const auto& [x, top, wide] :
         {std::tuple(58.0, 44.0, 54.0), {100.0, 56.0, 46.0}, {150.0, 70.0, 46.0}})
      c.ellipse(x, 90, wide, 90 - top, land);
    c.polygon({{150, 86}, {154, 30}, {162, 30}, {166, 86}}, Color(0xF4D0D0));
    // The stripes are 40 wide on a tower of at most 16, and within trims them to its slanting
    // sides. The lantern comes afterwards and is not striped.
    c.within({Color(0xF4D0D0)}, [&] {
      for (const int y : {38, 56, 74}) c.rect(140, y, 40, 9, 0xC46C98);
    });
    c.rect(151, 27, 14, 3, land.dark), c.rect(154, 19, 8, 8, 0xFFF4E4),
        c.polygon({{152, 19}, {158, 12}, {164, 19}}, land.dark);
    // The roofs step through 72, 75 and 78, as x % 3 runs 2, 1, 0. The last house ends at 136,
    // short of the tower.
    for (int x = 20; x < 140; x += 11)
      c.rect(x, 78 - x % 3 * 3, 6, 12, land.dark), c.rect(x + 2, 80 - x % 3 * 3, 2, 2, 0xFFDCC8);
  });

  // Where ships end.
  const Color kHaze = 0xC8ECF0;
  // Continues the numbers of the same series, but with a haze, which the pieces above do without.
  const Pieces far{"sea_bg_", kHaze};
  far(16, 144, 128, 0.6, [](Canvas& c) {  // a stack, through which one can see
    const Tones rock{0x5C5078, 0x7C7094, 0xB4A4B4};
    c.polygon({{8, 128},
               {14, 84},
               {10, 52},
               {22, 20},
               {40, 10},
               {56, 24},
               {76, 18},
               {98, 34},
               {104, 70},
               {116, 92},
               {118, 128}},
              rock);
    // Cut out before the layers are drawn; those are held to the rock's tones and so leave the
    // opening free.
    c.polygon({{44, 128}, {42, 84}, {54, 62}, {70, 60}, {84, 78}, {86, 128}}, kClear);
    for (int y = 24; y < 124; y += 11)
      c.within({rock}, [&] {
        c.line({8.0, y + 0.0}, {120.0, y + 6.0}, rock.dark),
            c.line({8.0, y + 1.0}, {120.0, y + 7.0}, rock.light);
      });
    balls(c, {{30, 14, 6}, {42, 11, 7}, {86, 24, 6}}, kMoss, {.scallops = 0.3}), foam(c);
  });
  far(17, 150, 112, 0.56, [](Canvas& c) {  // a ship that leans on the ground
    // The origin is on the ship's deck line amidships, and everything inside leans with it. The
    // foam is drawn outside and stays level.
    c.placed({{70, 96}, -0.16}, [&] {
      // The masts end at -12, just below the edge of the deck, so the hull that is drawn after
      // them hides their feet.
      for (const auto& [x, tall] : {Point(-26, 66), {14, 84}}) {
        c.rect(x, -tall - 12, 3, tall, kBrown), c.rect(x - 16, -tall + 8, 35, 2, kBrown.dark);
        c.polygon({{x - 14, -tall + 10},
                   {x + 17, -tall + 10},
                   {x + 13, -tall + 38},
                   {x + 4, -tall + 30},
                   {x - 4, -tall + 42},
                   {x - 12, -tall + 34}},
                  kWhite);
      }
      c.polygon({{-66, -22}, {-52, -14}, {40, -14}, {48, -28}, {66, -28}, {58, 12}, {-44, 20}}, kBrown);
      c.line({-64, -20}, {60, -10}, kSand.base);
      for (int x = -40; x < 50; x += 14) c.rect(x, -4, 5, 4, kWine.base);
    });
    foam(c);
  });

  // The hunter's sea.
  constexpr Tones kDeepSea{0x3484A4, 0x4498B4, 0x8CCCD0};
  // As at dawn, the highest stop, 150, is the height at which the hunting_ground backdrop sets the
  // piece above it, number 19.
  sea(18, [] {
    return horizon(
        panes({{150, 0x7C94C0}, {122, 0x94A8C8}, {94, 0xB4BCCC}, {68, 0xDCCCCC}, {46, 0xFFE0C4}}, kDaySky),
        kDeepSea.base, 20);
  });
  sea(19, [] { return skyColumn(256, panes({{0, 0x50689C}, {40, 0x6480B0}, {76, 0x7C94C0}}, kDaySky)); });
  sea(20, 128, 72, 0, [](Canvas& c) { water(c, 0, kDeepSea); });
  sea(21, 224, 62, 0, [](Canvas& c) { cloudBank(c, {0x4C5C90, 0x6474A4, 0x8C9CC0}, 5); });
  Pieces{"sea_bg_", 0xA4B8C8}(22, 208, 124, 0.46, [](Canvas& c) {  // the jaw of his grandfather
    const Tones bone{0xB0A0A8, 0xE8DCD4, 0xFFFFFF};
    c.strip({{16, 124, 9}, {8, 76, 9}, {40, 30, 8}, {92, 12, 6}}, bone);
    c.strip({{196, 124, 9}, {202, 84, 9}, {180, 44, 8}, {140, 24, 6}}, bone);
    // Each tooth is drawn upright from its root and then turned: about a quarter turn low on the
    // jaw, almost half a turn at the top, to follow the bend. The right side has the opposite
    // signs.
    for (const auto& [x, y, turn] :
         {std::tuple(20, 82, 1.5), {24, 60, 1.8}, {38, 42, 2.2}, {58, 30, 2.6}, {80, 22, 2.9}})
      c.placed({Point(x, y), turn}, [&] { c.polygon({{-5, 0}, {0, -17}, {5, 0}}, bone); });
    for (const auto& [x, y, turn] :
         {std::tuple(192, 90, -1.5), {188, 68, -1.8}, {174, 52, -2.2}, {154, 38, -2.6}})
      c.placed({Point(x, y), turn}, [&] { c.polygon({{-5, 0}, {0, -15}, {5, 0}}, bone); });
    foam(c);
  });
});

// The four open-sea landscapes put their own sky and distance before the shared kSeaFloor. The two
// caves leave it out and fill the view with one picture, repeated at its own height of 192.
const Backdrop::Page backdrops{{"sea", BackgroundIds::SEASIDE, kSeaLegend,
                                Backdrop::Rows{{0, kDeep, "s"},
                                               {0, 32, "......V................................"},
                                               {0, -40, "w"},
                                               {0, 27, "..............................i........i."}} +
                                    kSeaFloor},
                               {"sea_dawn", BackgroundIds::SEASIDE, kSeaLegend,
                                Backdrop::Rows{{0, 146, "D"},
                                               {0, kDeep, "H"},
                                               {0, 96, "..C..............C<......."},
                                               {0, 31, "...L...................................."},
                                               {0, -40, "w"},
                                               {0, -40, "E"},
                                               {0, -14, "..................S....................."}} +
                                    kSeaFloor},
                               {"wrecks", BackgroundIds::SEASIDE, kSeaLegend,
                                Backdrop::Rows{{0, kDeep, "s"},
                                               {0, -40, "w"},
                                               {0, 20, "....O.......................O<......"},
                                               {0, 14, "................Y....................."}} +
                                    kSeaFloor},
                               {"hunting_ground", BackgroundIds::SEASIDE, kSeaLegend,
                                Backdrop::Rows{{0, 150, "Z"},
                                               {0, kDeep, "G"},
                                               {0, 112, "K...........K<..........."},
                                               {0, -40, "w"},
                                               {0, -40, "X"},
                                               {0, 12, ".......I................................"}} +
                                    kSeaFloor},
                               {"sunken_hall",
                                BackgroundIds::WATER_CAVE,
                                kSeaLegend,
                                {{0, 0, "N", 192}, {0, -40, "....h.............h<......", 288}}},
                               {"sunken_garden",
                                BackgroundIds::WATER_CAVE,
                                kSeaLegend,
                                {{0, 0, "b", 192}, {0, 30, "..........h.............", 240}}}};
}}  // namespace Sea
