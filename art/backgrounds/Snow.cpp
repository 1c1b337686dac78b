// The snow plains, the peak and the cave of ice.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Snow { namespace {
// These are the second value of the Pieces sets below, and the pictures drawn through one set
// share it. kAir is also mixed into the ground colour of the first horizon.
constexpr Color kAir = 0xCCEEEC, kGlacier = 0x5058C0, kStorm = 0x5C7C9C;
// A triple runs from dark to light and is read back as .dark, .base and .light, so a new one has
// to keep that order.
constexpr Tones kPine{0x1C4C64, 0x2C6C78, 0x4C9088}, kDrift{0x88B8DC, 0xD0E8F4, 0xFFFFFF},
    kRock{0x4C6C9C, 0x7094B8, 0x98BCD0}, kIce{0x1C6FCB, 0x58B8F8, 0xC4F0FB};

// Walls of ice that go on upwards, in great facets.
void glacier(Canvas& c, Tones ice, int seed) {
  // The number of rows must stay even. Odd rows stand half a column to the right, so rows -1 and 3
  // are both shifted and the wall joins when stacked. In the 288 by 168 picture a cell is 48 by 42
  // pixels.
  const int columns = 6, rows = 4;
  const double width = double(c.width()) / columns, height = double(c.height()) / rows;
  // The wrapped numbers go into grain alone, while the place uses the plain column and row. So
  // corner(6, r) has the jitter of corner(0, r) and lies one canvas width further right, which
  // lets the facets join at the edges.
  const auto corner = [&](int column, int row) {
    // Adding the count first keeps the remainder from going negative: column -1 becomes 5 and row
    // -1 becomes 3. This holds down to column -6 and row -4; the loop below starts at -1.
    const int i = (column + columns) % columns, j = (row + rows) % rows;
    return Point((column + 0.5 * (((row % 2) + 2) % 2) + 0.3 * grain(i * 3 + seed, j * 5)) * width,
                 (row + 0.34 * grain(i * 7, j * 3 + seed)) * height);
  };
  // half tells the two triangles of a cell apart, so that they can differ. Wrapping as in corner
  // gives a facet that is cut by the edge the same tone on both sides of the seam.
  const auto tone = [&](int column, int row, int half) {
    const double n = grain((column + columns) % columns * 5 + half * 3, (row + rows) % rows * 7 + seed);
    return n < -0.3 ? mix(ice.base, ice.dark, 0.5) : n < 0.3 ? ice.base : mix(ice.base, ice.light, 0.3);
  };
  c.rect(0, 0, c.width(), c.height(), ice.base);
  // One cell more on every side, because the half-column shift and the jitter can pull corners
  // inwards and bare the edge. That makes 6 rows of 8 cells.
  for (int row = -1; row <= rows; ++row)
    for (int column = -1; column <= columns; ++column) {
      // The 2 keeps row -1 from giving a negative remainder. Counted as 0 or 1, isOdd picks the
      // lower neighbours so that, before jitter, below stands half a column to the right of a on
      // even and odd rows alike.
      const bool isOdd = (row + 2) % 2;
      const Point a = corner(column, row), b = corner(column + 1, row),
                  below = corner(column + isOdd, row + 1), next = corner(column + isOdd + 1, row + 1);
      // The cell is split from b to below: one triangle hangs from a and b, the other stands on
      // below and next. Neighbouring cells ask corner for the same indices, so their edges
      // coincide.
      c.polygon({a, b, below}, tone(column, row, 0)), c.polygon({b, next, below}, tone(column, row, 1));
      c.line(a, below, mix(ice.base, ice.light, 0.42));
    }
}

// Clouds from above. They go on below.
void cloudSea(Canvas& c, Tones cloud, Color below) {
  std::vector<Ball> heaps;
  Dice dice(4);
  // The two remainders repeat after 6 heaps, or 144 pixels, and put the centres at 34, 32, 46, 26,
  // 40 and 38.
  for (int x = 0; x < c.width(); x += 24)
    heaps.push_back(Ball(x, 34 + x / 24 % 3 * 6 - x / 24 % 2 * 8, dice(17, 27)));
  // The flat colour comes first, so that the heaps lie over its straight upper edge.
  c.rect(0, 44, c.width(), c.height(), below), cloudRow(c, heaps, cloud, 0.8);
}

// Drawings are handed over as lambdas. One that needs a local, such as depth, takes a copy, since
// the local is gone when this function returns. The short form returns a Canvas of its own; the
// long one names a size and paints on the Canvas it is given.
const Album::Page pages([] {
  // The storm, slope, above and ice sets borrow this stem. Together they use the numbers 1 to 34
  // once each, so a new picture must take a number outside that range.
  const Pieces snow{"background_snow_", kAir};
  const Color depth = mix(kDrift.dark, kAir, 0.42);
  snow(1, [=] { return horizon({{92, 0xC0ECE4}, {76, 0xDCF2E4}, {60, 0xFFF1E0}}, depth); });
  snow(2, 384, 120, 0.56, [](Canvas& c) {
    mountains(c, {{30, 24, 1.3}, {190, 30, 1.5}, {300, 6, 1.2}, {110, 2, 1.2}}, kRock, 40,
              {0x88ACDC, 0xD8E8FA, 0xFFFFFF});
  });
  snow(3, 384, 84, 0.58, [](Canvas& c) { dunes(c, {{80, 2, 5}, {250, 6, 5.5}, {350, 14, 5}}, kDrift); });
  snow(4, 384, 84, 0.42, [](Canvas& c) {
    // These dunes are a step darker than those of picture 3: what is base there is the light tone
    // here. Commas run from left to right, so the specks fall on finished dunes.
    dunes(c, {{160, 4, 6}, {330, 2, 6}, {40, 10, 7}}, {kDrift.dark, 0xA8CCE8, kDrift.base}),
        c.specks(0xA8CCE8, kDrift.base, 0.02, 1, 3);
  });
  snow(5, 48, 80, 0.42, [](Canvas& c) { pine(c, 24, 80, 78, kPine, kDrift); });
  // The smaller tree is painted first and so stands behind the larger.
  snow(6, 56, 52, 0.48,
       [](Canvas& c) { pine(c, 40, 52, 34, kPine, kDrift), pine(c, 18, 52, 50, kPine, kDrift); });
  snow(7, 256, 60, 0.62, [](Canvas& c) { pineWoods(c, 26, 22, kPine, 3, kDrift); });
  snow(8, 56, 20, 0.45, [](Canvas& c) {  // a fence that sinks into the snow
    // Adding 0.0 turns the int into a double, which the braces demand, as they refuse narrowing. A
    // rail drops 5 pixels over its length, and the line of snow 2 pixels above it drops by the
    // same.
    for (const int y : {7, 13})
      c.strip({{2, y + 0.0, 1}, {54, y + 5.0, 1}}, kBark.base),
          c.line(Point(2, y - 2), Point(54, y + 3), kWhite.light);
    // A post stands 2 pixels lower than the one before it, 20 pixels on, which follows the slope
    // of the rails. The posts reach below the canvas, so the snow seems to swallow their feet.
    for (int i = 0; i < 3; ++i)
      block(c, 6 + i * 20, 3 + i * 2, 4, 20, kBark, 1), c.ellipse(8 + i * 20, 3 + i * 2, 3, 2, kWhite.light);
  });
  snow(15, 56, 44, 0.4, [](Canvas& c) {  // a cabin; its smoke rises from the chimney at x 19
    block(c, 16, 0, 7, 16, kStone, 1), c.rect(6, 22, 44, 22, kBrown.base);
    // One dark seam for each log, with the round ends centred 2 pixels below it, in the middle of
    // the 4-pixel log.
    for (int y = 24; y < 44; y += 4)
      c.rect(6, y, 44, 1, kBrown.dark), c.ellipse(5, y + 2, 2, 2, kWood.base),
          c.ellipse(51, y + 2, 2, 2, kWood.base);
    // The roof follows the walls and the chimney, so it covers the chimney's foot and the upper
    // edge of the logs.
    c.polygon({{0, 25}, {10, 9}, {46, 9}, {56, 25}}, kDrift), c.rect(13, 29, 9, 8, kOrange.light),
        c.rect(17, 29, 1, 8, kBrown.dark), c.rect(32, 29, 9, 15, kBrown.dark);
    // Icicles. The step of 5 is no multiple of 3, so the lengths go round: x 4, 9 and 14 give 2, 1
    // and 3 pixels.
    for (int x = 4; x < 54; x += 5) c.rect(x, 25, 1, 1 + x % 3, kWhite.light);
  });
  snow(16, 28, 34, 0.35, [](Canvas& c) {  // somebody has made a cat of snow
    // The first head has one colour for both its parts and lies a little lower and to the right.
    // The lighter head then covers all but a rim of shade.
    c.ellipse(14, 27, 11, 9, kDrift), catHead(c, 14.7, 13, 8, kDrift.dark, kDrift.dark),
        catHead(c, 13.5, 12, 7.5, kDrift.light, kNavy.light), c.rect(7, 18, 14, 2, kRed.light),
        c.rect(17, 20, 3, 6, kRed.light);
  });
  // In the storm all that is white is seen against something dark.
  const Pieces storm{snow.stem, kStorm};
  // The first colour here, like those of pictures 22 and 26, comes again in the one-pixel skies 31
  // to 33, so change them together.
  storm(9, [] {
    return horizon(panes({{160, 0x40587C},
                          {140, 0x4C6888},
                          {112, 0x5C7C98},
                          {86, 0x7094A8},
                          {62, 0x8CACB8},
                          {42, 0xACC4C4}},
                         kSnowSky),
                   0x5C7C9C);
  });
  storm(10, 384, 120, 0.5, [](Canvas& c) {
    mountains(c, {{40, 40, 1.3}, {260, 8, 1}, {150, 30, 1.4}}, {0x30486C, 0x44608C, 0x6080A4}, 52,
              {0x5C7CA4, 0x88A8C4, 0xB4CCD8});
  });
  storm(17, 384, 60, 0, [](Canvas& c) {  // torn clouds
    Dice dice(9);
    // The first entry names the tuple type and the bare braces after it follow. The u makes the
    // colour unsigned there.
    for (const auto& [y, thick, color] :
         {std::tuple(8, 9, 0x34486Cu), {24, 6, 0x3C547Cu}, {38, 4, 0x48648Au}, {50, 3, 0x587898u}})
      for (int i = 0; i < 4; ++i) {
        // One cloud starts in each quarter of the 384 pixels. x can reach 348 and half 80, so a
        // cloud may cross the right edge, which is why its rows are drawn through seamless.
        const int x = i * 96 + dice(0, 60), half = dice(44, 80), middle = y + dice(-4, 4);
        for (int row = -thick; row <= thick; ++row) {
          // The half width follows an ellipse, and grain tears its edge. Dividing by thick + 1
          // keeps the outermost rows from vanishing: with thick 9 and half 60, row 9 still reaches
          // about 26 pixels before the tearing.
          const double reach = half * std::sqrt(1 - std::pow(row / (thick + 1.0), 2)) + 8 * grain(x, row);
          // The 3 pixels per row lean the cloud to the right as it goes down. The colour comes
          // from a structured binding, so the lambda takes a copy under the same name.
          seamless(c, [&, color = color] { c.rect(x - reach + row * 3, middle + row, 2 * reach, 1, color); });
        }
      }
  });
  storm(18, 256, 60, 0.4, [](Canvas& c) {
    pineWoods(c, 26, 22, {0x1C3450, 0x2C4C68, 0x44687C}, 3, Tones(0x5C7CA0, 0x84A4C0, 0xB0C8D8));
  });
  storm(19, 384, 84, 0.3, [](Canvas& c) {
    dunes(c, {{160, 4, 6}, {330, 2, 6}, {40, 10, 7}}, {0x4C6C98, 0x7090B4, 0xA0BCD0});
  });
  storm(20, 64, 84, 0.24, [](Canvas& c) {
    const Tones needles{0x183048, 0x244460, 0x3C6078}, load{0x6484A8, 0x90B0C8, 0xC4DCE4};
    pine(c, 42, 84, 56, needles, load), pine(c, 20, 84, 82, needles, load);
  });
  storm(21, 90, 112, 0.3, [](Canvas& c) {  // a mill, far off. Somebody is at home
    const Tones wall{0x24385C, 0x344C70, 0x4C688C};
    c.polygon({{32, 40}, {56, 40}, {64, 112}, {24, 112}}, wall),
        c.polygon({{28, 42}, {44, 22}, {60, 42}}, wall);
    // Four sails a quarter turn apart, tilted by 0.35 radians and drawn in coordinates that start
    // at the hub (44, 38). They reach 38 pixels, which just fits above the hub.
    for (int i = 0; i < 4; ++i)
      c.placed({{44, 38}, i * kTurn / 4 + 0.35},
               [&] { c.rect(-1, 0, 2, 38, wall.dark), c.rect(1, 8, 8, 29, wall.light); });
    // The lit window comes last, or a sail could cover it.
    c.rect(41, 60, 7, 8, kOrange.light);
  });

  // After it: a clear afternoon, and a lift.
  const Pieces slope{snow.stem, 0xD8DCF4};
  slope(22, [] {
    return horizon(
        {{160, 0x7CB0EC}, {136, 0x94C0F0}, {110, 0xB0D0F4}, {86, 0xCCDCF4}, {64, 0xF0E0EC}, {46, 0xFFE4D0}},
        0xC0D0F0);
  });
  slope(23, 384, 128, 0.3, [](Canvas& c) {  // two hills with pistes
    mountains(c, {{300, 10, 1.5}, {90, 30, 1.8}}, {0x6C84C0, 0xA0B4E0, 0xD8E4FA}, 100,
              {0xA0B4E8, 0xE8F0FF, 0xFFFFFF});
    // Two tracks 4 pixels apart run down each hill. The swing grows from 3 to almost 15 pixels,
    // while turn carries one pair to the right and the other to the left by 0.3 pixels a row.
    for (const auto& [x, y, turn] : {std::tuple(292, 20, 1.0), {84, 42, -1.0}})
      for (const double side : {0.0, 4.0})
        for (int v = 0; v < 100; ++v)
          c.dot(x + side + std::sin(v * 0.13) * (3 + v * 0.12) + v * 0.3 * turn, y + v, 0x98B0E8);
    // The trees are scattered by remainders. 71 shares no factor with 384, so no x comes twice;
    // tree 6, for example, stands at x 42, y 110.
    for (int i = 0; i < 34; ++i) {
      const int x = i * 71 % 384, y = 78 + i * 13 % 46;
      pine(c, x, y, 11 + i % 4, kPine, kDrift);
    }
  });
  slope(24, 192, 100, 0.2, [](Canvas& c) {
    // The cable spans 192 pixels, the width of the canvas, so its end at 216 meets its start at 24
    // in the next copy.
    seamless(c, [&] { garland(c, {24, 14}, {216, 14}, 10, 0x4C5888); });
    block(c, 21, 10, 6, 90, kGrey, 1), c.rect(12, 9, 24, 3, kGrey.dark);
    // The cabins hang at 21 and 23, below the cable's ends at 14, because it sags. Whoever changes
    // the sag has to move them too.
    for (const auto& [x, y, paint] : {std::tuple(76, 21, kRed), {148, 23, kTeal}}) {
      c.rect(x, y, 1, 12, 0x4C5888), c.rect(x - 8, y + 12, 17, 12, paint),
          c.rect(x - 6, y + 14, 6, 5, kSky.light), c.rect(x + 1, y + 14, 6, 5, kSky.light),
          c.rect(x - 8, y + 11, 17, 2, kWhite.light);
    }
  });
  slope(25, 130, 44, 0.3, [](Canvas& c) {  // chalets
    cottage(c, 8, 44, {40, 16, kWood, kDrift, kOrange.light, true, 0.4}),
        cottage(c, 76, 44, {44, 18, kPeach, kDrift, kOrange.light, true, 0.42});
  });

  slope(30, 384, 84, 0.4, [](Canvas& c) {
    dunes(c, {{130, 2, 6}, {300, 5, 6}, {20, 10, 7}}, {0xA0B4E8, 0xE0E8FC, 0xFFFFFF});
  });

  // Above the clouds there is sun, and a sky so thin that one sees the storm's light change in it.
  const Pieces above{snow.stem, 0xFCE8D8};
  above(26, [] {
    return horizon(panes({{160, 0x88CCE4},
                          {142, 0x98D6E4},
                          {118, 0xACE0E4},
                          {94, 0xC4E8E4},
                          {72, 0xE4ECE0},
                          {52, 0xFFF0D4}},
                         kSnowSky),
                   0xC8D4F0);
  });
  above(27, 384, 74, 0, [](Canvas& c) { cloudSea(c, {0xC0C8EC, 0xECE8F8, 0xFFFFFF}, 0xD0D4F0); });
  above(28, 300, 90, 0.3, [](Canvas& c) {  // whatever is high enough looks out
    mountains(c, {{60, 30, 0.9}, {230, 4, 0.8}, {150, 52, 1}}, {0x6C78B8, 0x98A4D0, 0xD0D0E8}, 60,
              {0xA8B4EC, 0xF0ECF8, 0xFFF8E8});
  });
  above(29, 150, 130, 0, [](Canvas& c) {
    // The discs go from wide to narrow, or the veiled ones would cover the bright middle.
    for (const auto& [radius, color] :
         {std::pair(64.0, veiled(0xFFF8E0, 0.25)), {50.0, veiled(0xFFF8E0, 0.35)}, {34.0, 0xFFF8E8u}})
      c.ellipse(75, 65, radius, radius, color);
  });
  storm(34, 384, 74, 0, [](Canvas& c) { cloudSea(c, {0x2C4064, 0x3C547C, 0x4C6890}, 0x34486C); });

  // What is over all that, for who climbs.
  for (int number = 31; const Color sky : {0x40587C, 0x7CB0EC, 0x88CCE4})
    snow(number++, [=] { return Canvas(1, 1, panes({{0, sky}}, kSnowSky)[0].second); });
  picture(Sheet::background, "background_snow_smoke", [] { return Canvas(1, 1, 0xF8FCFC); });

  const Pieces ice{snow.stem, kGlacier};
  ice(11, 288, 168, 0, [](Canvas& c) {
    glacier(c, {0x241C6C, 0x34349C, 0x7C8CF0}, 2);
    Dice dice(3);
    for (int i = 0; i < 16; ++i) {  // frost glitters
      const int x = dice(2, 280), y = dice(6, 160), reach = i % 4 == 0 ? 2 : 1;
      // The colour is read before the cross is painted, so the glint is a lighter shade of the
      // very facet it lies on. The ranges of x and y keep the longest arms inside the canvas.
      const Color glint = mix(c.at(x, y), kIce.light, 0.4);
      c.rect(x - reach, y, 2 * reach + 1, 1, glint), c.rect(x, y - reach, 1, 2 * reach + 1, glint);
    }
  });
  ice(12, 256, 86, 0.12, [](Canvas& c) { spikes(c, 62, 38, {0x181450, 0x242068, 0x403C98}, 5); });
  // This picture alone needs its own second colour, so the set is made on the spot and not kept.
  Pieces{ice.stem, 0x4C50B0}(13, 104, 84, 0.6, [](Canvas& c) {  // a mammoth, well kept
    const Tones fur{0x40284C, 0x643C54, 0x8C5860};
    c.polygon({{2, 84}, {0, 30}, {12, 6}, {58, 0}, {94, 10}, {104, 40}, {100, 84}}, kIce.base);
    // These faces go past the block's outline, as at (104, 84) beside its corner (100, 84), which
    // is why they are drawn through onArt.
    c.onArt([&] {
      c.polygon({{94, 8}, {104, 40}, {104, 84}, {92, 84}, {95, 40}, {86, 15}}, kIce.dark);
      c.polygon({{0, 30}, {12, 4}, {58, 0}, {94, 10}, {86, 14}, {56, 5}, {16, 10}, {4, 32}}, kIce.light);
    });
    // The order matters: 46 and 70 leave a remainder of 2 and are the dark far legs, and 36 and 77
    // are painted after them as the near ones. The body then hides their upper ends.
    for (const int x : {46, 70, 36, 77}) c.rect(x, 52, 10, 22, x % 4 == 2 ? fur.dark : fur.base);
    balls(c, {{72, 44, 17}, {54, 38, 21}, {34, 30, 14}}, fur, {.scallops = 0.08});
    // Hair hangs in lengths of 8, 10 and 12 pixels in turn, and its colour changes from strand to
    // strand.
    for (int x = 36; x < 88; x += 2) c.rect(x, 50, 1, 8 + x * 7 % 6, x % 4 ? fur.dark : fur.base);
    c.strip({{27, 35, 5.5}, {22, 50, 3.5}, {25, 62, 2.5}, {31, 61, 1.8}}, fur.base);
    c.ellipse(43, 32, 4, 6, fur.dark), c.ellipse(30, 29, 3, 3, kWhite.light), c.rect(28, 29, 2, 2, kInk.dark);
    for (const int x : {29, 33, 37}) c.line({33, 18}, Point(x, 12), fur.base);
    c.strip({{32, 41, 2.4}, {22, 50, 2.4}, {11, 45, 1.8}, {10, 31, 0.7}}, kWhite.light);
    // Two slanting gleams come after the animal and lighten what is there by a quarter, so it
    // seems to stand inside the ice. They move one pixel to the left every two rows.
    for (const auto& [x, wide] : {std::pair(66, 9), {80, 3}})
      for (int y = 12; y < 80; ++y)
        for (int u = x - y / 2 + 10; u < x - y / 2 + 10 + wide; ++u)
          c.dot(u, y, mix(c.at(u, y), kIce.light, 0.25));
  });
  ice(14, 40, 168, 0.12, [](Canvas& c) {  // a pillar that goes on upwards
    for (int y = 0; y < 168; ++y) {
      // The pillar is 38 pixels wide at the top, 14 in the middle and almost 38 again at the
      // bottom, so copies join. The facet repeats every 56 rows, three times in 168, for the same
      // reason.
      const double half = 7 + std::pow(std::abs(y - 84) / 84.0, 2) * 12, facet = std::abs(y % 56 - 28) / 28.0;
      block(c, 20 - half, y, 2 * half, 1, {0x241C68, 0x342C84, 0x6C70D0}, 2);
      c.rect(22 - half, y, half * (0.3 + facet * 0.7), 1, 0x443C9C);
    }
  });
});

// The letters in the rows below come from these two strings, and no letter is in both. This must
// stand above backdrops, since globals in one source file are initialised in the order they are
// written.
const Backdrop::Legend kLegend = {{"BackgroundSnow", "sMdDPpWfzKiSmIHc"},
                                  {"SnowfieldBackground", "Cwnqv123456789xyYu"}};

// Two backdrops share SNOW_PLAINS and two share SNOW_STORM, so the name tells them apart, not the
// id. The cave's rows give 168 or twice that, after the height of its wall and pillar.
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
                                {{0, 160, "x"},
                                 {kSkyLayer, 56, "C"},
                                 {kSkyLayer, 186, "K"},
                                 {kSkyLayer, 226, "u"},
                                 {kSkyLayer, 262, "u"},
                                 {kSkyLayer, 298, "u"},
                                 {0, kDeep, "z"},
                                 {0, -8, "K"},
                                 {0, 74, "C"},
                                 {0, 154, "u"},
                                 {0, 116, "u", 0, true},
                                 {0, -20, "w"},
                                 {0, -6, "...........v............................"},
                                 Backdrop::downwards(1, -68, "n", 44),
                                 Backdrop::downwards(1, -64, "....q.............q<.....", 88),
                                 {1, -4, "q...............q<.........."}}},
                               {"downhill",
                                BackgroundIds::SNOW_PLAINS,
                                kLegend,
                                {{kSkyLayer, 0, "y"},
                                 {kSkyLayer, 190, "7"},
                                 {kSkyLayer, 226, "6"},
                                 {kSkyLayer, 262, "6"},
                                 {kSkyLayer, 298, "6"},
                                 {0, kDeep, "1"},
                                 {0, 160, "6"},
                                 {0, 122, "6", 0, true},
                                 {0, -24, "2"},
                                 {0, 4, "3"},
                                 {0, -2, "................4..............."},
                                 Backdrop::downwards(1, -72, "9", 44),
                                 {1, -4, ".P.p..................f...p<......"}}},
                               {"above_storm",
                                BackgroundIds::SNOW_STORM,
                                kLegend,
                                {{0, 160, "Y"},
                                 {0, kDeep, "5"},
                                 {0, 14, "..............8......................................."},
                                 {0, 0, "7"},
                                 {0, -30, "6"},
                                 Backdrop::downwards(1, -52, "6", 30)}},
                               {"ice_cave",
                                BackgroundIds::ICY_CAVE,
                                kLegend,
                                {{0, -18, "i", 168},
                                 {0, -3, "......m.........................", 336},
                                 {1, -18, "..I.................I.......", 168},
                                 {1, 68, "S", 168, true},
                                 {1, -22, "S", 168}}}};
}}  // namespace Snow
