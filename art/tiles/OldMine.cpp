// What stands in the ancient mine, from the gate in the snow to the hall of the machine.
#include <cmath>

#include "Album.h"
#include "backgrounds/Motifs.h"
#include "collisions/Molten.h"
#include "tiles/ColdParts.h"
#include "tiles/Family.h"

namespace OldMine { namespace {
using namespace ColdParts;
constexpr Tones kStone{0x4C4874, 0x807CA8, 0xBCB8DC}, kDarkStone{0x342C54, 0x5C5480, 0x8C84AC},
    kBronze{0x643C50, 0xA46C60, 0xE0AC88}, kSoot{0x383450, 0x686484, 0xA8A4C0},
    kBrick{0x5C3040, 0x94504C, 0xC8846C};
constexpr Tones kTeal{0x2C7CA8, 0x50CCD0, 0xC4FFF0}, kRose{0x9C3C98, 0xE070C0, 0xFFC0E8},
    kLilac{0x6450B0, 0x9C88E8, 0xD8CCFF};
constexpr Color kHollow = 0x1C1434, kGlow = 0xE8785C;

// The letters of the first people. Nobody can read them any more.
void letters(Canvas& c, int x, int y, int count, Color color, int first = 0) {
  // A letter's number alone decides its shape: the crossbar sits at i * 5 % 8, which visits all
  // eight rows before it repeats, odd numbers get a second upright, multiples of three a block.
  // Another first gives other letters; the signs start again after 24.
  for (int i = first; i < first + count; ++i, x += 9) {
    c.rect(x, y, 1, 8, color), c.rect(x, y + i * 5 % 8, 6, 1, color);
    if (i % 2) c.rect(x + 5, y + 2, 1, 6, color);
    if (i % 3 == 0) c.rect(x + 3, y + 6, 2, 2, color);
  }
}

// Draws just the joints, so the wall must be filled beforehand. Uprights are 24 apart and begin at
// 24 or 12 in turn, which makes the bond. The last course may be cut: with y = 46 and height 52 it
// starts at 94, and min() keeps its uprights 4 high and its lower line on 97.
void stones(Canvas& c, int x, int y, int width, int height, Tones stone) {
  for (int row = 0; row * 12 < height; ++row) {
    const int top = y + row * 12;
    c.rect(x, top, width, 1, mix(stone.base, stone.light, 0.5));
    for (int u = x + (row % 2 ? 12 : 24); u < x + width; u += 24)
      c.rect(u, top, 1, std::min(12, y + height - top), mix(stone.base, stone.dark, 0.6));
    c.rect(x, std::min(top + 11, y + height - 1), width, 1, mix(stone.base, stone.dark, 0.6));
  }
}

// Cut gems: blunt and heavy.
void gem(Canvas& c, double x, double y, double size, Tones color) {
  // size is half the width and half the height: 8 at (14, 95) spans 6 to 22 and 87 to 103. The
  // light and dark facets stay one pixel inside the edge so that they do not paint over the line.
  const double s = size;
  c.over(kLine, [&] {
    c.polygon({{x - s, y - s * 0.3},
               {x - s * 0.5, y - s},
               {x + s * 0.5, y - s},
               {x + s, y - s * 0.3},
               {x + s * 0.6, y + s},
               {x - s * 0.6, y + s}},
              color.base);
  });
  c.polygon({{x - s + 1, y - s * 0.3}, {x - s * 0.5, y - s + 1}, {x, y - s + 1}, {x - s * 0.3, y - s * 0.2}},
            color.light);
  c.polygon({{x + s * 0.3, y - s * 0.2},
             {x + s - 1, y - s * 0.3},
             {x + s * 0.6, y + s - 1},
             {x + s * 0.1, y + s - 1}},
            color.dark);
}

// Whoever has sixty bells may go in.
Drawing gate = [](Canvas& c) {
  // Everything here is painted from back to front, and what comes later hides what came before:
  // wall, pillars, archway, lintel, dragon, snow. Pillars and arch are centred on 88, half of the
  // 176 that the page gives as the width.
  c.over(kLine, [&] { c.rect(16, 40, 144, 60, kDarkStone.base); });
  stones(c, 17, 46, 142, 52, kDarkStone);
  for (const int x : {24, 124}) {
    c.over(kLine, [&] { c.rect(x, 46, 28, 54, kStone); });
    c.over(kLine, [&] { c.rect(x - 4, 90, 36, 10, kStone), c.rect(x - 3, 45, 34, 7, kStone); });
    for (const int u : {9, 14, 19}) c.rect(x + u, 54, 1, 35, kStone.dark);
    c.over(kLine, [&] { c.ellipse(x + 14, 70, 7, 7, kBronze); });  // a bell, as a sign
    c.rect(x + 13, 66, 3, 2, kBronze.light), c.rect(x + 10, 72, 9, 1, kBronze.dark),
        c.rect(x + 13, 74, 3, 2, kBronze.dark);
  }
  // Both arches reach below the canvas, which ends at 100, so neither shows a lower edge.
  c.over(kLine, [&] { arch(c, 58, 47, 60, 60, kStone.base); });
  c.over(kLine, [&] { arch(c, 64, 52, 48, 60, kHollow); });
  c.rect(66, 80, 44, 20, 0x3C1C3C), c.rect(66, 89, 44, 11, 0x64283F);  // a red light, from far below
  c.over(kLine, [&] { c.rect(12, 33, 152, 12, kStone); });
  letters(c, 21, 35, 15, kGlow);
  // A dragon of stone sleeps on it, as cats do.
  c.over(kLine, [&] {
    // The tail comes before the body, which covers its thick end; it then hangs down past the
    // lintel, which ends at 45.
    c.strip({{120, 25, 6}, {142, 27, 5}, {155, 33, 4}, {156, 46, 2.6}, {149, 53, 1.4}}, kStone);
  });
  c.over(kLine, [&] { c.strip({{60, 25, 7}, {82, 21, 10}, {106, 22, 10}, {126, 26, 6}}, kStone); });
  for (int i = 0; i < 6; ++i)
    c.over(kLine, [&] { c.ellipse(72 + i * 10, 12 + std::abs(i - 2) * 1.3, 4, 3.4, kBronze); });
  c.over(kLine, [&] {
    c.polygon({{78, 18}, {112, 8}, {130, 15}, {122, 19}, {124, 27}, {112, 25}, {108, 32}, {98, 27}, {88, 31}},
              kDarkStone);
  });
  c.line({80, 19}, {122, 18}, kStone.light), c.line({80, 19}, {108, 31}, kStone.base);
  c.over(kLine, [&] { c.strip({{58, 18, 2.6}, {68, 11, 2}, {74, 4, 1.2}}, kBronze); });
  c.over(kLine, [&] {
    c.polygon({{26, 29}, {28, 23}, {40, 20}, {48, 12}, {60, 12}, {68, 21}, {66, 33}, {30, 34}}, kStone);
  });
  c.strip({{46, 21, 0.8}, {50, 23, 0.9}, {55, 20, 0.8}}, kLine), c.rect(30, 25, 2, 2, kLine),
      c.line({28, 30}, {48, 30}, kStone.dark);
  for (const int x : {33, 41}) c.rect(x, 31, 2, 3, kWhite.base);
  snow(c, {{49, 11, 2}, {59, 11, 2}}, 3), snow(c, {{90, 8, 3}, {106, 7, 3}, {118, 10, 2}}, 9);
  snow(c, {{12, 33, 2}, {23, 33, 2}}, 4), snow(c, {{137, 33, 2}, {163, 33, 2}}, 5);
  icicles(c, 26, 46, 22, 3), icicles(c, 128, 46, 22, 8);
  snow(c, {{4, 98, 3}, {24, 97, 4}, {48, 99, 3}}, 6), snow(c, {{127, 99, 3}, {150, 97, 4}, {171, 98, 3}}, 7);
};

// The end of the line: nobody has come for this cart.
Drawing buffers = [](Canvas& c) {
  for (const int x : {58, 70}) c.over(kLine, [&] { c.rect(x, 12, 5, 28, kLog); });
  c.over(kLine, [&] { c.rect(54, 14, 24, 7, kScarlet); });
  for (const int x : {57, 66, 75}) c.rect(x, 15, 3, 5, kWhite.base);
  c.over(kLine, [&] { c.polygon({{6, 12}, {48, 12}, {43, 32}, {11, 32}}, kSoot); });
  c.rect(10, 19, 35, 1, kSoot.dark), c.rect(10, 20, 34, 1, kSoot.light);
  for (const int x : {16, 38})
    c.over(kLine, [&] { c.ellipse(x, 34, 5, 5, kSteel); }), c.rect(x - 1, 33, 2, 2, kLine);
  snow(c, {{8, 12, 3}, {26, 7, 6}, {46, 12, 3}}, 2), snow(c, {{55, 13, 2}, {76, 13, 2}}, 3);
  snow(c, {{3, 40, 2}, {24, 41, 3}, {52, 40, 3}, {78, 41, 2}}, 5);
};

// It broke open, and somebody moved in.
Drawing geode = [](Canvas& c) {
  c.over(kLine, [&] { c.ellipse(72, 61, 66, 52, kLilac.dark); });
  // The lighter face is smaller and moved 4 up and left, which leaves the dark rim 2 wide on the
  // left and top but 10 on the right and bottom.
  c.ellipse(68, 57, 60, 46, mix(kLilac.dark, kLilac.base, 0.4));
  for (const auto& [x, y, r] : {std::tuple(20, 34, 7), {118, 26, 8}, {126, 76, 6}, {40, 14, 5}})
    c.ellipse(x, y, r, r * 0.7, kLilac.dark);
  c.over(kLine, [&] { c.ellipse(70, 64, 48, 44, kRose.light); });
  for (const auto& [grown, color] :
       {std::pair(44.0, kRose.base), {41.0, kWhite.base}, {39.0, kRose.dark}, {35.0, kTeal.dark}})
    c.ellipse(70, 64, grown * 1.09, grown, color);
  // Seventeen gems, 0.0675 of a turn apart, go from 0.42 to 1.5, a little more than once round, so
  // the last ones lie over the first, on the left. Sizes run 5, 6, 7 in turn, and every second gem
  // is teal.
  for (int i = 0; i < 17; ++i) {
    const double angle = kTurn * (0.42 + i * 0.0675);
    const Point at{70 + 33 * std::cos(angle), 64 + 30 * std::sin(angle)};
    gem(c, at.x, at.y, 5 + i * 7 % 3, i % 4 == 1 ? kRose : i % 4 == 3 ? kLilac : kTeal);
  }
  // The rectangle wipes out the gems at the bottom, from x = 47 to 93, which opens the ring down
  // to the floor.
  c.ellipse(70, 66, 23, 21, 0x241C54), c.rect(47, 66, 46, 38, 0x241C54);
  c.rect(69, 46, 1, 8, kBronze.base), c.ellipse(69.5, 57, 13, 9, 0x3C2C64);
  c.over(kLine, [&] { c.polygon({{65, 54}, {74, 54}, {76, 60}, {63, 60}}, TownParts::kLamplight.base); });
  c.over(kLine, [&] {
    c.polygon({{52, 82}, {56, 74}, {68, 74}, {70, 82}, {70, 96}, {52, 96}}, kScarlet);
  });  // an armchair
  c.over(kLine, [&] { c.rect(49, 86, 6, 12, kScarlet), c.rect(67, 86, 6, 12, kScarlet); });
  c.over(kLine, [&] { c.rect(78, 86, 14, 3, kLog), c.rect(84, 89, 3, 11, kLog); });
  TownParts::teapot(c, 79, 77, kTeal);
  c.rect(34, 99, 74, 5, kLilac.dark), c.rect(34, 98, 74, 1, kLilac.light);
  gem(c, 14, 95, 8, kTeal), gem(c, 29, 98, 5, kRose), gem(c, 128, 96, 7, kRose);
};

// The upper left quarter: three more, mirrored, make the wheel.
Drawing wheel = [](Canvas& c) {
  // The axle lies in the lower right corner of the 88 by 88 canvas. Seven teeth, a twenty-fourth
  // of a turn apart, run from due left to straight up; the first and the last are cut in half by
  // the edge, and the mirrored pieces supply the other halves, which makes 24 in all.
  for (int i = 0; i <= 6; ++i)
    c.placed({{88, 88}, i * kTurn / 24}, [&] { c.rect(-87, -5, 10, 10, kBronze.dark); });
  c.ellipse(88, 88, 81, 81, kBronze.base), c.ellipse(88, 88, 79, 79, kBronze.light),
      c.ellipse(88.7, 88.7, 78, 78, kBronze.base);
  // The hole has to be cut before the spokes and the hub are drawn, since kClear would take them
  // away too.
  c.ellipse(88, 88, 66, 66, kBronze.dark), c.ellipse(88, 88, 64, 64, kLine),
      c.ellipse(88, 88, 63, 63, kClear);
  for (const double angle : {0.0, 0.125, 0.25})
    c.placed({{88, 88}, angle * kTurn}, [&] {
      c.rect(-66, -5, 66, 10, kLine), c.rect(-66, -4, 66, 8, kBronze.base),
          c.rect(-66, -4, 66, 2, kBronze.light), c.rect(-66, 2, 66, 2, kBronze.dark);
    });
  // The half step puts the bolts between the teeth. The angle starts at half a turn because 0
  // points right, whereas the teeth are drawn to the left already, at negative x.
  for (int i = 0; i < 6; ++i) {
    const Point bolt = around({88, 88}, 72, kTurn * (0.5 + (i + 0.5) / 24));
    c.ellipse(bolt.x, bolt.y, 2.6, 2.6, kBronze.dark), c.rect(bolt.x - 1, bolt.y - 1, 2, 1, kBronze.light);
  }
  c.ellipse(88, 88, 23, 23, kLine), c.ellipse(88, 88, 22, 22, kStone.base),
      c.ellipse(88, 88, 15, 15, kStone.dark), c.ellipse(88, 88, 13, 13, kBronze.base);
};

// A stove that would rather be a dragon.
Drawing furnace = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(122, 0, 20, 40, kBrick); });
  // y is 5, 11, 17 and so on, so y % 4 is 1 and 3 in turn: the upright joints alternate between
  // 130 and 134, which staggers the bricks.
  for (int y = 5; y < 36; y += 6)
    c.rect(122, y, 20, 1, kBrick.dark), c.rect(128 + y % 4 * 2, y - 5, 1, 5, kBrick.dark);
  c.over(kLine, [&] {
    c.strip({{146, 76, 8}, {163, 72, 7}, {163, 54, 5}, {168, 44, 4}}, kSoot);
  });  // a pipe for a tail
  for (const int x : {66, 128}) c.over(kLine, [&] { c.rect(x, 84, 20, 14, kSoot); });
  // The bronze ridge comes before the boiler, which hides its lower part. x and y are copied in
  // the capture list because a lambda cannot capture structured bindings directly before C++20.
  for (const auto& [x, y] : {Point(92, 29), {106, 25}, {120, 27}, {134, 33}})
    c.over(kLine, [&, x = x, y = y] { c.ellipse(x, y, 7, 6, kBronze); });
  c.over(kLine, [&] { c.ellipse(106, 60, 50, 33, kSoot); });
  for (const int x : {104, 126}) c.strip({{x - 4.0, 30, 1}, {x + 5.0, 60, 1}, {x - 4.0, 90, 1}}, kSoot.dark);
  for (int i = 0; i < 5; ++i)
    c.rect(109 + i / 2, 38 + i * 10, 2, 2, kSoot.light), c.rect(131 + i / 2, 40 + i * 9, 2, 2, kSoot.light);
  c.over(kLine, [&] { c.strip({{76, 19, 5}, {92, 13, 4}, {103, 3, 2}}, kBronze); });  // a horn
  c.over(kLine, [&] {
    c.polygon({{6, 46},
               {10, 38},
               {22, 33},
               {44, 32},
               {56, 16},
               {66, 13},
               {80, 17},
               {90, 34},
               {92, 62},
               {84, 84},
               {74, 92},
               {14, 92},
               {6, 84}},
              kSoot);
  });
  c.over(kLine, [&] { c.rect(13, 54, 56, 30, kBronze); });
  // The glow is stacked: each layer starts lower, at 58, 67 and 73, and all end at 80, so the last
  // colour lies at the bottom. The bars and teeth then go in front.
  c.rect(17, 58, 48, 22, 0x5C2034), c.rect(17, 67, 48, 13, kMolten.dark), c.rect(17, 73, 48, 7, 0xC44838);
  for (const int x : {23, 35, 47, 59}) c.ellipse(x, 75, 5, 3, 0xDC6444);
  for (int x = 22; x < 62; x += 9) c.over(kLine, [&] { c.rect(x, 58, 3, 22, kSoot); });
  for (const int x : {18, 58}) c.rect(x, 58, 5, 5, kWhite.base), c.rect(x + 1, 63, 3, 2, kWhite.dark);
  c.ellipse(15, 43, 3, 2.4, kLine), c.ellipse(26, 41, 3, 2.4, kLine);
  c.over(kLine, [&] { c.ellipse(66, 32, 9, 9, kBronze); });
  c.ellipse(66, 32, 6.5, 6.5, kWhite.base), c.line({66, 32}, {62, 28}, kScarlet.dark),
      c.rect(65, 31, 3, 3, kLine);  // it feels well
};

Drawing anvil = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(16, 24, 24, 12, kLog); });
  c.over(kLine, [&] { c.polygon({{20, 16}, {36, 16}, {34, 21}, {38, 26}, {18, 26}, {22, 21}}, kSteel); });
  c.over(kLine, [&] { c.polygon({{3, 9}, {14, 8}, {46, 8}, {46, 15}, {40, 18}, {16, 18}}, kSteel); });
  c.over(kLine, [&] {
    c.placed({{38, 4}, -0.2}, [&] { c.rect(-12, -1, 20, 3, kLog), c.rect(6, -4, 8, 9, kSoot); });
  });
};

// Where one waits for the ferry to nowhere.
Drawing lookout = [](Canvas& c) {
  for (const int x : {5, 29}) c.over(kLine, [&] { c.rect(x, 30, 4, 14, kLog); });
  c.over(kLine, [&] { c.rect(2, 28, 35, 4, kLog), c.rect(2, 16, 35, 7, kLog); });
  c.over(kLine, [&] { c.rect(53, 24, 4, 20, kSteel); });
  c.over(kLine, [&] {
    // Angles are in radians: this is about 14 degrees, and the minus sign lifts the right-hand
    // end, the wide one. The brass is drawn after the tube and laps over it by two.
    c.placed({{55, 18}, -0.25}, [&] { c.rect(-12, -4, 22, 9, kScarlet), c.rect(8, -5, 5, 11, kBrass); });
  });
  snow(c, {{4, 16, 2}, {20, 15, 3}, {35, 16, 2}}, 3), snow(c, {{49, 14, 2}, {60, 11, 2}}, 2),
      snow(c, {{46, 44, 3}, {64, 44, 3}}, 6);
};

// A plan for something that flies, and a list of who shall be afraid of it.
Drawing blueprint = [](Canvas& c) {
  for (const int x : {14, 116}) c.over(kLine, [&] { c.rect(x, 8, 5, 88, kLog); });
  c.over(kLine, [&] { c.rect(5, 5, 126, 66, kPlank); });
  c.over(kLine, [&] { c.rect(10, 10, 116, 56, 0x34589C); });
  constexpr Color ink = 0xB0D0F4, thin = 0x5078B4;
  for (int x = 18; x < 124; x += 10) c.rect(x, 11, 1, 54, 0x3C64A8);
  for (int y = 18; y < 66; y += 10) c.rect(11, y, 114, 1, 0x3C64A8);
  // Both shapes are painted in ink, then again 1.4 smaller in the colour of the paper, which
  // leaves just their outlines. The second round also removes the ink where dome and hull overlap,
  // so they read as one body, and the grid inside them.
  for (const auto& [grown, color] : {std::pair(0.0, ink), {-1.4, Color(0x34589C)}}) {
    c.ellipse(52, 42, 25 + grown, 15 + grown, color), c.rect(28 - grown, 41 - grown, 48 + 2 * grown, 1, ink);
    c.ellipse(52, 29, 12 + grown, 11 + grown, color);
  }
  c.rect(29, 42, 47, 1, ink), c.ellipse(52, 54, 4, 3, ink);
  for (const int x : {34, 70}) c.rect(x, 45, 4, 4, ink);
  c.strip({{28, 40, 0.6}, {20, 30, 0.6}, {14, 34, 0.6}}, ink),
      c.strip({{77, 40, 0.6}, {84, 30, 0.6}, {89, 34, 0.6}}, ink);
  c.rect(52, 12, 1, 6, ink), c.rect(42, 13, 21, 1, ink), c.rect(18, 60, 68, 1, thin);
  // Somebody has added in chalk what its fire does to it.
  constexpr Color chalk = 0xFFB04C;
  c.strip({{72, 49, 0.8}, {81, 59, 0.8}, {91, 49, 0.8}, {77, 35, 0.8}}, chalk),
      c.ellipse(81, 57, 2.5, 2.5, chalk);
  c.line({70, 30}, {78, 38}, 0xFF8478), c.line({78, 30}, {70, 38}, 0xFF8478);
  // The heads stand 12 apart, at 20, 32, 44 and 56, and the strokes beside them are 11 and 8 long
  // in turn. The cross below is centred on (102, 20), so it strikes out the first; move both
  // together.
  for (int i = 0; i < 4; ++i) {  // cats, all of them
    catHead(c, 102, 20 + i * 12, 3.4, ink, 0x34589C), c.rect(109, 19 + i * 12, 11 - i % 2 * 3, 1, ink);
  }
  c.line({97, 16}, {107, 24}, 0xFF8478), c.line({107, 16}, {97, 24}, 0xFF8478);
  c.over(kLine,
         [&] { c.rect(30, 80, 76, 6, kLog), c.rect(36, 86, 5, 10, kLog), c.rect(95, 86, 5, 10, kLog); });
  c.over(kLine, [&] { c.rect(42, 73, 8, 8, kScarlet), c.rect(60, 76, 22, 4, kPowder); });
  c.over(kLine, [&] { c.strip({{92, 79, 1}, {92, 68, 1.2}}, kBronze), c.ellipse(92, 67, 3, 3, kScarlet); });
};

// Through the wall one sees the morning.
Drawing breach = [](Canvas& c) {
  const std::vector<Point> hole{{10, 40},  {24, 18},  {40, 22},  {52, 5},  {76, 11}, {86, 28},
                                {104, 33}, {101, 52}, {109, 70}, {93, 90}, {70, 94}, {58, 107},
                                {36, 97},  {20, 88},  {5, 78},   {13, 58}};
  c.polygon(hole, 0x241C58);
  // onArt() keeps the view inside the hole filled just before, so the bands may be 112 wide. Each
  // band reaches past the bottom and the next one paints over it, hence the order from top to
  // bottom.
  c.onArt([&] {
    // One row of the coming colour lies 2 above each band, which softens the step: for 52 that is
    // row 50, then one row of the old colour, then the new one.
    for (const auto& [y, color] :
         {std::pair(36, 0x443080U), {52, 0x784890U}, {66, 0xB4649CU}, {78, 0xF09C98U}, {88, 0xFFCCA8U}})
      c.rect(0, y, 112, 112, Color(color)), c.rect(0, y - 2, 112, 1, Color(color));
    for (const auto& [x, y] : {Point(44, 20), {70, 14}, {28, 40}, {60, 32}, {88, 42}, {78, 28}})
      c.rect(x, y, 1, 1, 0xFFF1E8);
    c.polygon({{0, 112}, {0, 96}, {34, 74}, {52, 88}, {74, 66}, {112, 98}, {112, 112}}, 0x503C80);
    c.polygon({{74, 66}, {62, 76}, {70, 79}, {75, 74}, {82, 80}, {86, 76}}, 0xFFE8D8);
    c.polygon({{34, 74}, {26, 80}, {33, 83}, {40, 79}}, 0xE8A8B4);
  });
  c.outline(kLilac.light), c.outline(kLine);
};

Drawing brokenPillar = [](Canvas& c) {
  c.over(kLine, [&] {
    c.polygon({{12, 96}, {12, 26}, {20, 34}, {26, 16}, {34, 28}, {42, 20}, {42, 96}}, kStone);
  });
  for (const int x : {19, 27, 35}) c.rect(x, 36, 1, 50, kStone.dark);
  c.strip({{14, 56, 0.6}, {22, 62, 0.8}, {30, 58, 0.8}, {40, 70, 0.6}}, kStone.dark);
  c.over(kLine, [&] { c.rect(6, 86, 42, 10, kStone); });
  c.over(kLine, [&] { c.placed({{62, 84}, 0.5}, [&] { c.rect(-14, -8, 26, 16, kStone); }); });
  c.over(kLine, [&] { c.ellipse(48, 92, 5, 4, kStone); });
};

// Lamps of the first people. They still burn.
Drawing lamp = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(10, 18, 4, 30, kBronze), c.rect(5, 44, 14, 4, kBronze); });
  c.over(kLine, [&] { c.ellipse(12, 12, 9, 9, kTeal); });
  c.over(kLine, [&] { c.rect(5, 18, 14, 3, kBronze), c.rect(8, 1, 8, 3, kBronze); });
};

Drawing stele = [](Canvas& c) {
  c.over(kLine, [&] { arch(c, 6, 2, 36, 50, kStone.base); });
  c.rect(7, 20, 2, 32, kStone.light), c.rect(38, 20, 3, 32, kStone.dark);
  // The row's y doubles as the number of its first letter, so the rows begin with 18, 29 and 40
  // and do not read alike.
  for (const int y : {18, 29, 40}) letters(c, 12, y, 3, kStone.dark, y);
  c.ellipse(24, 11, 4, 3, kStone.dark);
  for (const int x : {18, 22, 26, 30}) c.rect(x, 6 - (x == 22 || x == 26), 2, 2, kStone.dark);
};

Drawing gems = [](Canvas& c) {
  gem(c, 16, 20, 11, kRose), gem(c, 46, 21, 10, kLilac), gem(c, 31, 15, 14, kTeal), gem(c, 7, 29, 5, kTeal),
      gem(c, 57, 29, 5, kRose);
  c.sticker(25, 5, {"..w..", "..w..", "wwwww", "..w..", "..w.."}, {{'w', 0xFFFFFF}});
};

Drawing cart = [](Canvas& c) {
  // The gems go in first: the cart's side, from 13 down, then hides their lower parts.
  gem(c, 15, 10, 7, kRose), gem(c, 35, 10, 7, kLilac), gem(c, 25, 8, 8, kTeal);
  c.over(kLine, [&] { c.polygon({{3, 13}, {47, 13}, {42, 32}, {8, 32}}, kSteel); });
  c.rect(7, 20, 36, 2, kSteel.dark), c.rect(4, 14, 42, 1, kSteel.light);
  for (const int x : {14, 36})
    c.over(kLine, [&] { c.ellipse(x, 34, 5, 5, kSoot); }), c.rect(x - 1, 33, 2, 2, kSteel.light);
};

// The foreman's cabin, and what lives in it now.
Drawing cabin = [](Canvas& c) {
  constexpr Tones board{0x24486C, 0x3C7090, 0x6CA8B4};
  // Turned by -0.05, the cabin's right side rises 5 at x = 100, which the shift of 5 cancels
  // there; the left side therefore sinks below the canvas edge at 76. The weeds are drawn outside
  // this block and stand upright.
  c.placed({{0, 5}, -0.05}, [&] {
    c.over(kLine, [&] { c.rect(10, 22, 90, 54, board); });
    for (int x = 20; x < 98; x += 11) c.rect(x, 23, 1, 52, board.dark);
    c.over(kLine, [&] { c.polygon({{2, 24}, {16, 6}, {66, 6}, {72, 12}, {80, 8}, {106, 24}}, kDarkStone); });
    c.over(kLine, [&] { c.ellipse(38, 44, 12, 12, kBronze); });
    c.ellipse(38, 44, 9, 9, 0x142C50), c.rect(33, 42, 3, 3, kTeal.light), c.rect(40, 42, 3, 3, kTeal.light);
    c.over(kLine, [&] { c.rect(66, 36, 22, 42, 0x142C50); });
  });
  // The .0 matters: an int variable inside braces would be a narrowing conversion to floating
  // point, which does not compile. tall = 30 puts the tip at 46, and the stem sways by 3, -1 and 2
  // on the way up.
  for (const auto& [x, tall] : {std::pair(6, 30), {58, 22}, {104, 36}})
    c.strip({{x + 0.0, 76, 1.6},
             {x + 3.0, 76 - tall * 0.4, 1.8},
             {x - 1.0, 76 - tall * 0.7, 1.6},
             {x + 2.0, 76.0 - tall, 0.8}},
            kTeal.dark);
};

// Lava that falls behind the cats, over and over: too dull to be feared.
Canvas lavaFall() {
  Canvas c(48, 64);
  const auto strand = [&](double x, double half, int phase, Color color) {
    // The sway repeats after 64 rows and the thickness after 32, so row 64 would equal row 0 and
    // copies stack without a seam. Keep to whole multiples if you change the waves. The widest
    // strand stays between 1.6 and 46.4 of 48.
    for (int y = 0; y < 64; ++y) {
      const double thick = half * (1 + 0.1 * std::sin(kTurn * (2 * y + phase) / 64));
      c.rect(x + 1.5 * std::sin(kTurn * (y + phase) / 64) - thick, y, 2 * thick, 1, color);
    }
  };
  // From broad and dark to narrow and bright. Strands that share a phase sway together, so the
  // inner colours stay within the outer.
  strand(24, 19, 0, 0x5C2440), strand(14, 6, 20, 0x9C343C), strand(27, 10, 44, 0x9C343C);
  strand(14, 3, 20, 0xC85040), strand(27, 7, 44, 0xC85040), strand(37, 2, 8, 0xA83C3C),
      strand(25, 3, 44, 0xE07C50);
  // The lowest streak ends at 47 + 9 = 56, so none crosses the seam at 64.
  for (const auto& [x, y] : {std::pair(14, 10), {26, 4}, {30, 30}, {23, 47}, {14, 42}, {37, 24}})
    c.rect(x, y, 1, 9, 0xF4A878);  // it runs
  return c;
}

// He was here, and he was not in a good mood.
Canvas clawMarks() {
  Canvas c(48, 44);
  // First the pale edge, one pixel right and down, then the dark scratch over it, which leaves
  // light showing along one side.
  for (const auto& [shift, color] : {std::pair(1.0, 0x8C84ACU), {0.0, 0x1C1434U}})
    c.placed({{shift, shift}}, [&, color = color] {
      for (int i = 0; i < 4; ++i)
        c.strip({{16.0 + i * 9, 3.0 + std::abs(i - 1) * 3, 0.7},
                 {10.0 + i * 9, 20.0 + std::abs(i - 1), 2},
                 {3.0 + i * 9, 39.0 - std::abs(i - 1) * 3, 0.6}},
                Color(color));
    });
  return c;
}

// Somebody has worked out how to get the better of the machine: be behind it when it burns the floor; let its
// fire pass, run for a wall, across below it, and it comes after you, into what comes back. Balls with spikes
// come back as well, and meet in the middle: run out below them.
Drawing blackboard = [](Canvas& c) {
  constexpr Color chalk = 0xC8BCE0, fire = 0xFFB04C, beam = 0x8FD9F5, harm = 0xFF8478, slate = 0x2C3454,
                  faint = 0x78749C;
  // The helpers draw in the coordinates of one scene, where the floor is at 46; placed() moves
  // each scene to its part of the board, to x = 4, 60 and 212.
  const auto machine = [&](double x, Color ink) {
    c.strip({{x - 11, 14, 0.7}, {x + 11, 14, 0.7}, {x + 4, 22, 0.7}, {x - 4, 22, 0.7}, {x - 11, 14, 0.7}},
            ink);
    c.strip({{x - 6, 14, 0.6}, {x - 5, 8, 0.6}, {x, 6, 0.6}, {x + 5, 8, 0.6}, {x + 6, 14, 0.6}}, ink);
    c.rect(x - 4, 17, 2, 2, ink), c.rect(x + 3, 17, 2, 2, ink);
  };
  // runs changes three things: the tail drops from 35 to 39, the feet spread to twice their
  // offset, and three dashes follow behind. Without it the last loop ends at once.
  const auto cat = [&](double x, bool runs, Color ink) {
    c.ellipse(x, 40, 4, 2, ink), catHead(c, x + 4, 37, 2.6, ink, slate);
    c.strip({{x - 4, 40, 0.6}, {x - 7, runs ? 39.0 : 35.0, 0.6}}, ink);
    for (const int foot : {-3, 2}) c.line({x + foot, 41}, {x + foot + (runs ? foot : 0), 45}, ink);
    for (int i = 0; runs && i < 3; ++i) c.rect(x - 15 + i % 2 * 2, 37 + i * 3, 5, 1, ink);
  };
  const auto shot = [&](Point from, Point to) {
    c.strip({{from.x, from.y, 0.6}, {to.x, to.y, 0.6}}, fire), c.ellipse(to.x, to.y, 3, 3, fire);
  };
  const auto arrow = [&](double x) {
    c.strip({{x - 9, 14, 0.6}, {x, 14, 0.6}}, chalk);
    c.strip({{x - 3, 11, 0.6}, {x, 14, 0.6}, {x - 3, 17, 0.6}}, chalk);
  };
  for (const int x : {16, 234}) c.over(kLine, [&] { c.rect(x, 8, 5, 88, kLog); });
  c.over(kLine, [&] { c.rect(1, 3, 252, 60, kPlank); });
  c.over(kLine, [&] { c.rect(5, 7, 244, 52, slate); });
  c.placed({{4, 9}}, [&] {
    c.rect(4, 46, 48, 1, chalk), c.rect(4, 4, 1, 43, chalk);
    machine(29, chalk), arrow(52), cat(12, false, chalk);
    c.rect(27, 24, 5, 22, beam), c.rect(22, 43, 15, 3, beam);
  });
  c.placed({{60, 9}}, [&] {
    c.rect(4, 46, 42, 1, chalk), c.rect(54, 46, 92, 1, chalk);
    for (const int x : {54, 145}) c.rect(x, 4, 1, 43, chalk);
    machine(24, chalk), cat(23, false, chalk), shot({16, 24}, {7, 40}), shot({32, 24}, {41, 40});
    // The faint pair shows where machine and cat stood before; the bright pair at 119 and 134 is
    // the end of the same move, and the dashes between them mark the cat's way.
    machine(80, faint), cat(68, false, faint);
    for (int x = 77; x < 112; x += 6) c.rect(x, 43, 4, 1, chalk);  // across below it
    for (const int side : {-2, 2}) c.line({117, 43}, {115, 43.0 + side}, chalk);
    arrow(104), machine(119, chalk), cat(134, true, chalk), shot({139, 29}, {131, 19});
    for (const Point spark : {Point{138, 10}, {140, 18}, {129, 7}, {126, 27}, {119, 4}})
      c.line({131, 18}, spark, harm);
  });
  c.placed({{212, 9}}, [&] {
    c.rect(2, 46, 34, 1, chalk), cat(27, true, chalk);
    // Mirrored about 14: the balls rest at 9 and 19, 5 to either side, and their paths come in
    // from -2 and 30.
    for (const int side : {-1, 1}) {
      const Point ball{14.0 + side * 5, 31};
      c.strip({{ball.x + side * 11, 16, 0.6}, {ball.x + side * 6, 19, 0.6}, {ball.x, ball.y, 0.6}}, harm);
      c.ellipse(ball.x, ball.y, 2.5, 2.5, harm);
      for (const Point spike : {Point{-4, 0}, {4, 0}, {0, -4}, {0, 4}, {-3, -3}, {3, 3}, {-3, 3}, {3, -3}})
        c.line(ball, {ball.x + spike.x, ball.y + spike.y}, harm);
    }
  });
};

// Globals of one file are set up from top to bottom, so this must stay below the drawings it hands
// over. The sizes given to standing() have to fit the coordinates in each drawing: change both
// together.
const Album::Page pages([] {
  enterThings("old_mine", {standing(176, 100, gate), standing(82, 42, buffers),
                           standing(140, 96,
                                    [](Canvas& c) {
                                      // Lifted by 8, the geode's floor, which ends at 104, meets
                                      // the lower edge at 96, and the bottom of the shell drops
                                      // out of sight.
                                      c.placed({{0, -8}}, [&] { geode(c); });
                                    }),
                           standing(88, 88, wheel), standing(174, 98, furnace), standing(50, 36, anvil),
                           standing(68, 45, lookout), standing(136, 96, blueprint),
                           [] {
                             Canvas c(112, 112);
                             breach(c);
                             return c;
                           },
                           standing(78, 96, brokenPillar), standing(24, 48, lamp), standing(48, 52, stele),
                           standing(64, 35, gems), standing(50, 40, cart), standing(110, 76, cabin), lavaFall,
                           clawMarks, standing(254, 96, blackboard)});
});
}}  // namespace OldMine
