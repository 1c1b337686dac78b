// Around the miners' town: the hill behind its houses, its quarry, a room in the rock, and a castle's yard as
// somebody remembers it.
#include <cmath>

#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace Miners { namespace {
constexpr Color kSnowyAir = 0xD4B0D0, kPlainsAir = 0xE4D4EC, kMemory = 0xCCD0CC, kAshen = 0xB4B4BC,
                kRockAir = 0x3C3440;
constexpr Tones kDrift{0xB09CD0, 0xE8DCF4, 0xFFFAFC}, kPine{0x1C3C50, 0x34586C, 0x5C8088},
    kSlate{0x34485C, 0x58708C, 0x8CA4B4};
constexpr Tones kWall{0x74688C, 0xA0949C, 0xC8BCB0}, kLawn{0x7C9080, 0xA4B48C, 0xD0D4A0},
    kAsh{0x484454, 0x6C6670, 0x8C8688};
constexpr Tones kHewn{0x241C2C, 0x3C2C38, 0x5C4448}, kProp{0x3C2430, 0x6C443C, 0x9C6850};
constexpr Color kLamp = 0xFFD090;

// The view below a room has the colour of the nearest land.
Canvas evening(const std::vector<std::pair<int, Color>>& glow, Color depth) { return horizon(glow, depth); }

void hill(Canvas& c, const Ridge& ridge, Tones snow) {  // lit where it faces the west
  for (int x = 0; x < c.width(); ++x) {
    const double top = c.height() - ridge.at(x + 0.5), fall = ridge.at(x + 3) - ridge.at(x - 3);
    for (int y = std::max(0.0, top); y < c.height(); ++y) {
      const double depth = y - top, shade = fall * 2.2 + 5 * std::sin(x * 0.045 + depth * 0.06);
      c.dot(x, y,
            depth < 2    ? snow.light
            : shade < -6 ? snow.dark
            : shade < 2  ? mix(snow.base, snow.dark, 0.25)
                         : snow.base);
    }
  }
}

// Every measure is a share of size, so the tree scales as a whole. Of size 92 it stands on a half
// width of about 8.3, and its highest twig ends 0.98 * 92, about 90 rows, above the foot.
void oldTree(Canvas& c, double x, double foot, double size, Color bark) {
  c.strip({{x, foot, size * 0.09},
           {x + size * 0.05, foot - size * 0.4, size * 0.06},
           {x - size * 0.04, foot - size * 0.75, size * 0.03}},
          bark);
  // Each entry holds where a branch leaves the trunk, how far it goes sideways and how high it
  // ends. The middle point has 0.6 of the way sideways but lies 0.12 of size below the end, which
  // bends the branch. Only the first entry names its type, as the braced ones give the compiler
  // nothing to deduce from.
  for (const auto& [from, u, v] : {std::tuple(0.35, -0.42, 0.66),
                                   {0.42, 0.5, 0.7},
                                   {0.55, -0.26, 0.95},
                                   {0.5, 0.22, 0.98},
                                   {0.62, 0.42, 0.9}})
    c.strip({{x, foot - size * from, size * 0.04},
             {x + size * u * 0.6, foot - size * (v - 0.12), size * 0.026},
             {x + size * u, foot - size * v, 0.6}},
            bark);
}

// A yard of towers; the fire has taken their roofs.
void castle(Canvas& c, bool isBurnt) {
  const Tones stone = isBurnt ? kAsh : kWall, tiles = Tones(0x9C6878, 0xC08C8C, 0xDCB0A0);
  // Towers stand on row 130, the bottom of the piece, so a height counts upwards from there: 88
  // puts the top at row 42.
  const auto tower = [&](int x, int width, int height, bool hasRoof) {
    block(c, x, 130 - height, width, height, stone, 4);
    // A tooth is 5 high and starts 4 above the tower, so one row overlaps and no gap shows. After
    // the fire u % 3 shifts it: the teeth at 34, 41 and 48 sit one row lower, one higher and three
    // lower.
    for (int u = x; u < x + width - 3; u += 7)
      c.rect(u, 126 - height - (isBurnt ? u % 3 * 2 - 3 : 0), 4, 5, stone.base);
    for (int y = 130 - height + 12; y < 118; y += 26)
      arch(c, x + width / 2 - 2, y, 5, 10, isBurnt ? 0xA8A4A8 : stone.dark);
    // Open towers end here. For the others the roof, its pole and its flag are joined by commas
    // into the one statement of the else; with semicolons the pole and flag would rise over the
    // burnt rafters as well.
    if (!hasRoof) return;
    if (isBurnt)
      for (const int u : {4, 10, 17})
        c.line({x + u + 0.0, 126.0 - height}, {x + u + 2.0, 112.0 - height - u % 4 * 2}, kAsh.dark);
    else
      c.polygon(
          {{x - 4.0, 128.0 - height}, {x + width / 2.0, 96.0 - height}, {x + width + 4.0, 128.0 - height}},
          tiles),
          c.rect(x + width / 2, 90 - height, 1, 8, stone.dark),
          c.polygon({{x + width / 2.0 + 1, 90.0 - height},
                     {x + width / 2.0 + 10, 93.0 - height},
                     {x + width / 2.0 + 1, 96.0 - height}},
                    tiles.base);
  };
  // The wall comes first so that the towers stand before it. Its rim of 0 leaves out the bright
  // and dark sides block would paint, which would show as upright stripes at both ends of the
  // picture.
  block(c, 0, 82, 384, 50, stone, 0);
  // Teeth come every 8 columns and the gaps repeat every 56, so after the fire the three at 0, 8
  // and 16 are missing from each seven and the four from 24 to 48 still stand.
  for (int x = 0; x < 384; x += 8)
    if (!isBurnt || x % 56 > 16) c.rect(x, 78, 5, 4, stone.light);
  // Rows 6 apart make y / 6 go up by one each time: 88 gives 14 and starts at 0, 94 gives 15 and
  // starts at 8, so the joints are staggered.
  for (int y = 88; y < 130; y += 6)
    for (int x = y / 6 % 2 * 8; x < 384; x += 16) c.rect(x, y, 12, 1, mix(stone.base, stone.dark, 0.35));
  // The order counts: the slim tower at 122 lies within the width of the one at 110 and has to
  // come after it to stand in front.
  tower(34, 26, 88, true), tower(110, 44, 66, false), tower(122, 20, 92, true), tower(230, 24, 76, true),
      tower(300, 52, 60, false);
}

const Album::Page pages([] {
  const Pieces lane{"miners_bg_", kSnowyAir};
  lane(1, [] {
    return evening({{112, 0xC49CCC}, {92, 0xD8A8CC}, {74, 0xECB8C8}, {56, 0xFCD0C8}, {42, 0xFFE4D0}},
                   0xC8B4DC);
  });
  lane(2, 384, 120, 0.5, [](Canvas& c) {
    hill(c, {384, 74, {16, 9, 4}, 0.7}, kDrift);
    // The same numbers as the hill just drawn, because the pines take their footing from this
    // ridge; change one and they float or sink.
    const Ridge ridge{384, 74, {16, 9, 4}, 0.7};
    // Steps of 67 round 370 scatter the trees without dice, and every third is left out. For i = 7
    // the remainder is 99, so x is 107; i % 4 is 3, which sets the tree 12 rows further down and
    // makes it 19 high instead of 13, so that nearer trees are larger.
    for (int i = 0; i < 17; ++i)
      if (const int x = 8 + i * 67 % 370; i % 3)
        pine(c, x, 124 - ridge.at(x) + i % 4 * 4, 13 + i % 4 * 2, kPine, kDrift);
  });
  lane(3, 384, 100, 0.3, [](Canvas& c) {  // everybody has been down here today
    const Ridge ridge{384, 52, {20, 3}, 2.4};
    hill(c, ridge, kDrift);
    // Times 0.4 the four numbers lie 0, 3.6, 12 and 15.2 rows down, which makes two pairs of
    // lines. The slope of 0.06 lets them stray downhill by almost 10 rows on their way, and the
    // last row of the picture stays free.
    for (const int track : {0, 9, 30, 38})
      for (int x = 40; x < 200; ++x)
        if (const double y = 100 - ridge.at(x) + 5 + track * 0.4 + (x - 40) * 0.06; y < 99)
          c.dot(x, y, kDrift.dark);
    for (const auto& [x, color] : {std::pair(82, Color(0xB84860)), {142, 0x3C7C94}}) {
      const double y = 104 - ridge.at(x);
      c.rect(x - 5, y, 11, 1, kProp.dark), c.ellipse(x, y - 3, 3, 3, color),
          c.ellipse(x - 1, y - 7, 2.4, 2.2, kProp.base);
    }
  });
  lane(4, 80, 96, 0.3, [](Canvas& c) {  // a swing, for who is light enough
    oldTree(c, 36, 96, 92, kProp.dark);
    // The ropes begin at row 42 because the branch to the right has its middle point near x 63.6,
    // y 42.6. If the tree moves or grows, the ropes, the seat and the snow on the twigs have to be
    // placed anew.
    for (const int x : {58, 66}) c.rect(x, 42, 1, 38, kProp.base);
    c.rect(56, 80, 13, 2, kProp.light);
    for (const Point p : {Point(2, 35), {10, 30}, {24, 8}, {46, 6}, {70, 30}, {76, 14}})
      c.rect(p.x, p.y, 6, 1, kDrift.light);
  });
  lane(5, 96, 84, 0.36, [](Canvas& c) {  // the back of a house
    // The snow's tones are handed over as the roof's, which is all it takes to snow the house in.
    cottage(c, 10, 84, {62, 34, {0x5C4468, 0x80607C, 0xA47C8C}, kDrift, kLamp, true, 0.6});
    block(c, 54, 8, 8, 20, kSlate, 1), c.rect(53, 6, 10, 3, kDrift.light);
  });
  lane(6, 64, 24, 0.26, [](Canvas& c) {
    for (const int y : {8, 15}) c.rect(0, y, 64, 2, kProp.base), c.rect(0, y - 1, 64, 1, kDrift.light);
    // Posts 16 apart divide the 64 columns evenly, so their spacing goes on unbroken from one
    // piece to the next.
    for (int x = 4; x < 64; x += 16)
      c.rect(x, 3 + x % 3, 4, 21, kProp.dark), c.rect(x - 1, 1 + x % 3, 6, 3, kDrift.light);
  });
  lane(7, 72, 84, 0.34,
       [](Canvas& c) { pine(c, 24, 84, 60, kPine, kDrift), pine(c, 50, 84, 80, kPine, kDrift); });

  const Pieces quarry{"miners_bg_", kPlainsAir};
  quarry(8, [] {
    return evening({{118, 0xB8A4D8}, {98, 0xCCB8E4}, {80, 0xE0D0F0}, {60, 0xF4E8F8}, {44, 0xFFFAF4}},
                   0xD0C8E8);
  });
  quarry(9, 384, 60, 0.45, [](Canvas& c) {
    dunes(c, {{70, 24, 3.4}, {250, 18, 3.8}, {330, 30, 3}}, kDrift);
  });
  quarry(10, 288, 148, 0.4, [](Canvas& c) {  // cut down step by step, for a hundred years
    constexpr int kSteps[] = {20, 44, 68, 94, 118, 138};
    // A fixed seed keeps the quarry the same on every run. One more throw anywhere in the loop
    // changes all the rock after it.
    Dice dice(7);
    // From the highest step at the back to the lowest in front. Each block reaches down to row
    // 148, and the steps drawn later cover its foot. Step 5 runs from column 60 to 98 with its top
    // at row 10, step 0 from 6 to 284 with its top at 128.
    for (int i = 5; i >= 0; --i) {
      const int left = 6 + i * 8 + i % 3 * 7, right = 284 - i * 40 + i % 2 * 14, top = 148 - kSteps[i];
      for (int x = left; x < right;) {  // what the last blast has left standing
        const int wide = dice(9, 24), out = dice(-3, 3), end = std::min(right, x + wide);
        const Color face = mix(kSlate.base, dice(0, 2) ? kSlate.dark : kSlate.light, dice(0, 30) / 100.0);
        c.polygon({{x + 0.0, top + out + 0.0},
                   {end + 0.0, top + out + dice(-1, 2) + 0.0},
                   {end + 5.0, 148},
                   {x - 3.0, 148}},
                  face);
        c.polygon(
            {{end - 4.0, top + out + 2.0}, {end + 0.0, top + out + 1.0}, {end + 5.0, 148}, {end - 2.0, 148}},
            mix(face, kSlate.dark, 0.5));
        c.line({x + 1.0, top + out + 3.0}, {x - 1.0, top + 24.0}, mix(face, kSlate.light, 0.5));
        // Cracks stop 28 rows down, since the next step begins 20 to 26 rows lower.
        for (int y = top + dice(8, 14); y < top + 28; y += 9)
          c.rect(x + 2, y, wide / 2, 1, mix(face, kSlate.dark, 0.4));
        c.rect(x - 1, top + out - 2, end - x + 2, 4, kDrift.light),
            c.rect(x, top + out + 2, end - x - dice(0, 5), 1, kDrift.base);
        // The only place where the loop moves on. Blocks are cut off at right, so the last one may
        // be narrower than 9.
        x = end;
      }
    }
    // The rows are the tops of steps 4, 3 and 2: 148 - 118 = 30, 148 - 94 = 54 and 148 - 68 = 80.
    // They don't follow kSteps by themselves, and neither do the ladders.
    for (const auto& [x, y] : {std::pair(96, 30), {142, 54}, {196, 80}})
      arch(c, x, y + 8, 12, 18, kSlate.dark), c.rect(x + 5, y + 14, 3, 5, kLamp);
    for (const auto& [x, y] : {std::pair(170, 54), {222, 80}})  // ladders
      for (const int u : {0, 5}) c.line({x + u + 0.0, y + 0.0}, {x + u + 7.0, y + 26.0}, kProp.base);
  });
  quarry(11, 88, 100, 0.36, [](Canvas& c) {  // a crane
    lattice(c, 14, 24, 13, 76, kProp.dark), c.strip({{20, 30, 2}, {80, 6, 1.4}}, kProp.dark),
        c.line({20, 22}, {80, 5}, kProp.base);
    c.rect(78, 8, 1, 40, kProp.dark), block(c, 72, 48, 13, 10, kSlate, 1),
        c.rect(12, 20, 17, 4, kDrift.light), c.rect(6, 32, 10, 9, kProp.base);
  });
  quarry(12, 256, 44, 0.34, [](Canvas& c) {  // rails to where nobody digs any more
    for (const auto& [x, r] : {std::pair(30, 30), {150, 24}, {205, 34}})
      c.polygon(
          {{x - r * 1.3, 44}, {x - r * 0.2, 44 - r * 0.9}, {x + r * 0.3, 44 - r * 0.9}, {x + r * 1.4, 44}},
          kDrift);
    c.rect(0, 36, 256, 8, kDrift.base), c.rect(0, 36, 256, 2, kDrift.light);
    for (const int x : {84, 104})
      c.polygon({{x - 8.0, 24}, {x + 8.0, 24}, {x + 6.0, 34}, {x - 6.0, 34}}, kSlate),
          c.ellipse(x, 24, 7, 3, kDrift.light), c.rect(x - 5, 34, 3, 3, kProp.dark),
          c.rect(x + 3, 34, 3, 3, kProp.dark);
  });

  const Pieces burrow{"miners_bg_", kRockAir};
  burrow(13, 128, 128, 0.08, [](Canvas& c) {  // hewn by claw
    c.rect(0, 0, 128, 128, kHewn.base);
    Dice dice(12);
    for (int i = 0; i < 60; ++i) {
      const double x = dice(0, 128), y = dice(0, 128), r = dice(6, 13);
      // Facets are centred right up to the edges and reach 6 to 13 further, so many hang over a
      // side of the square.
      seamless(
          c,
          [&] {
            c.polygon({{x - r, y + 2},
                       {x - r * 0.5, y - r * 0.7},
                       {x + r * 0.6, y - r * 0.6},
                       {x + r, y + 1},
                       {x + r * 0.4, y + r * 0.6},
                       {x - r * 0.5, y + r * 0.7}},
                      {kHewn.dark, i % 3 ? kHewn.base : mix(kHewn.base, kHewn.light, 0.35),
                       mix(kHewn.base, kHewn.light, 0.6)});
          },
          true);
    }
    for (const Point p : {Point(20, 30), {84, 74}, {50, 110}})
      for (int i = 0; i < 4; ++i) c.line({p.x + i * 4, p.y}, {p.x + i * 4 - 5, p.y + 12}, kHewn.dark);
  });
  burrow(14, 112, 128, 0.1, [](Canvas& c) {  // props, and a lamp between them
    for (const int x : {4, 98}) block(c, x, 12, 10, 116, kProp, 2), c.rect(x, 60, 10, 2, kProp.dark);
    pipe(c, 0, 4, 112, 10, kProp), c.strip({{14, 34, 2}, {32, 14, 2}}, kProp.base),
        c.strip({{98, 34, 2}, {80, 14, 2}}, kProp.base);
    c.rect(55, 14, 1, 8, kProp.dark);
  });
  burrow(15, 80, 72, 0.16, [](Canvas& c) {  // bunks for who doesn't find the way home
    for (const int y : {0, 36}) {
      arch(c, 2, y + 1, 76, 34, kHewn.light), arch(c, 5, y + 4, 70, 30, 0x1C1420);
      // The plank is laid over the lower half of the blanket, so that only its hump shows above
      // the wood.
      c.ellipse(36, y + 31, 27, 7, y ? 0x5C7C78 : 0x8C4C4C), c.rect(5, y + 31, 70, 5, kProp.base);
      c.ellipse(62, y + 27, 7, 4, 0xA8988C), c.ellipse(60, y + 23, 6, 4.5, 0x64505C),
          c.ellipse(66, y + 24, 2, 1.5, 0xD88C90);
    }
  });
  burrow(16, 64, 44, 0.2, [](Canvas& c) {  // roots, and what dries on them
    // The underscore is there because long is a keyword.
    for (const auto& [x, long_] : {std::pair(8, 26), {20, 38}, {34, 22}, {50, 40}})
      c.strip({{x + 0.0, 0, 1.8}, {x + 4.0, long_ * 0.5, 1.2}, {x - 1.0, long_ + 0.0, 0.6}}, kProp.base);
    for (const auto& [x, y] : {std::pair(12, 20), {38, 17}, {53, 26}})
      c.ellipse(x, y + 4, 3, 5, 0x7C8C64), c.rect(x, y - 2, 1, 4, kProp.light);
  });

  // Both states share the drawing code and lie four numbers apart: 17 to 20 for the yard as it
  // was, 21 to 24 after the fire. The lambdas copy isBurnt and first, which last only for one
  // round of the loop.
  for (const bool isBurnt : {false, true}) {
    const Color air = isBurnt ? kAshen : kMemory;
    const int first = isBurnt ? 21 : 17;
    const Pieces yard{"miners_bg_", air};
    yard(first, [=] {
      return isBurnt
                 ? evening(
                       panes({{124, 0xA4A8B0}, {100, 0xACA4A8}, {78, 0xB8A49C}, {58, 0xC8AC9C}}, kMemorySky),
                       0x8C8A94)
                 : evening(
                       panes({{124, 0xC0D0D0}, {100, 0xD0D8CC}, {78, 0xE0DCC8}, {58, 0xF0E4CC}}, kMemorySky),
                       0xB0BCAC);
    });
    yard(first + 1, 384, 130, 0.42, [=](Canvas& c) { castle(c, isBurnt); });
    yard(first + 2, 256, 80, 0.34, [=](Canvas& c) {
      range(c, {256, 46, {7, 4}, 1.1}, isBurnt ? kAsh : kLawn);
      for (const int x : {22, 40, 150, 214})
        isBurnt ? oldTree(c, x, 52, 34, kAsh.dark)
                : (c.strip({{x + 0.0, 4.0 + x % 5, 0.8}, {x + 0.0, 24, 5}, {x + 0.0, 44, 4}},
                           {0x5C7C78, 0x80A08C, 0xA8BC98}),
                   c.rect(x - 1, 46, 2, 7, kWall.dark));
    });
    yard(first + 3, 128, 44, 0.26, [=](Canvas& c) {
      if (isBurnt) {
        for (int x = 4; x < 128; x += 9)
          c.line({x + 0.0, 44}, {x + x % 4 * 2.0 - 3, 22.0 + x % 7}, kAsh.dark);
        // Both heaps have their middle below the last row, 43, so only their upper parts can be
        // seen.
        c.ellipse(30, 46, 26, 9, kAsh), c.ellipse(92, 47, 30, 8, kAsh);
        return;
      }
      // The domes are 20 wide but 16 apart, so they overlap by 4 and leave no gap in the hedge.
      for (int x = 0; x < 128; x += 16)
        c.ellipse(x + 8, 26, 10, 12, kLawn), c.rect(x, 26, 16, 18, kLawn.base);  // roses, always cut
      c.ellipse(8, 14, 7, 7, kLawn), c.ellipse(72, 14, 7, 7, kLawn);
      // The remainder scatters the roses over rows 22 to 36: x = 3 gives 28, 14 gives 30, 25 gives
      // 32. A step of 11 turns odd into even, so the two colours alternate.
      for (int x = 3; x < 126; x += 11) c.rect(x, 22 + x * 7 % 15, 2, 2, x % 2 ? 0xD8949C : 0xF4E4D8);
    });
  }
});

// The 24 letters follow the numbers of the pieces above, from s for 1 to B for 24. A new piece in
// between shifts all later letters.
const Backdrop::Legend kLegend = {{"MinersBackground", "sHhTcfpzdqKrwbnvyCLRYDAB"},
                                  {"MountainNightBackgroundLamp", "l"}};

// The two yards have the same rows and offsets, with y, C, L and R exchanged for Y, D, A and B.
// Move something in one and the other has to follow, or the scenes no longer match.
const Backdrop::Page backdrops{
    {"snow_lane",
     BackgroundIds::MOUNTAIN_SNOW_NIGHT,
     kLegend,
     {{0, kDeep, "s"},
      {0, -30, "H"},
      {0, -6, "............c.........................c<......."},
      {1, -44, "h"},
      {1, -8, "...p.................T.............p<..........."},
      {1, -6, "f"},
      Backdrop::downwards(1, -104, "h", 56)}},
    {"quarry",
     BackgroundIds::MOUNTAIN_SNOW_NIGHT,
     kLegend,
     {{0, kDeep, "z"},
      {0, -20, "d"},
      {0, -24, "..q" + std::string(44, '.')},
      {1, -4, "............................K..................."},
      {1, -14, "r"},
      Backdrop::downwards(1, -62, "r", 48)}},
    {"burrow",
     BackgroundIds::MOUNTAIN_NIGHT,
     kLegend,
     {{2, 0, "w", 128},
      {2, 26, ".........n.............."},
      {2, 84, ".v.................v<..."},
      {2, 0, "..b...........b........."},
      {2, 108, ".....l...........l......"}}},
    {"castle_yard",
     BackgroundIds::MOUNTAIN,
     kLegend,
     {{0, kDeep, "y"}, {0, -24, "C"}, {1, -26, "L"}, {1, -8, "R"}, Backdrop::downwards(1, -76, "L", 48)}},
    {"burnt_yard",
     BackgroundIds::MOUNTAIN,
     kLegend,
     {{0, kDeep, "Y"}, {0, -24, "D"}, {1, -26, "A"}, {1, -8, "B"}, Backdrop::downwards(1, -76, "A", 48)}}};
}}  // namespace Miners
