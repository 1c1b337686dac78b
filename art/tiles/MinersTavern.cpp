// The tavern of the miners' town, outside and inside, and the one that the moles keep for themselves.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/MinersParts.h"

namespace MinersTavern { namespace {
using namespace MinersParts;
constexpr Tones kPlaster{0xA0604C, 0xD89068, 0xF8C490}, kMoss{0x2C4444, 0x44685C, 0x7C9C74};
constexpr Color kGuest = 0xB05C3C;  // before the light

// Who sits in there: a knight, a mole with a jug, ears, somebody who sings.
void guests(Canvas& c, int x, int foot, int first, int count) {
  // Painted only where the light of kHearth is, so that heads and arms stop at the frame. The
  // window must therefore be lit before its guests come in.
  c.within({kHearth}, [&] {
    for (int i = 0; i < count; ++i) {
      const double at = x + i * 13;
      // Each takes 13 pixels, and first says who sits on the left: with first = 2 and three seats
      // come the ears, the singer and the knight.
      switch ((first + i) % 4) {
        case 0: c.ellipse(at + 5, foot - 6, 4, 5, kGuest), c.rect(at + 4, foot - 14, 2, 4, kGuest); break;
        case 1:
          c.ellipse(at + 5, foot - 4, 5, 4, kGuest), c.ellipse(at, foot - 4, 2, 1.5, kGuest),
              c.rect(at + 8, foot - 12, 4, 5, kGuest), c.rect(at + 9, foot - 8, 1, 7, kGuest);
          break;
        case 2: catHead(c, at + 5, foot - 5, 5, kGuest, kHearth.light); break;
        default:
          c.ellipse(at + 5, foot - 5, 4, 4, kGuest),
              c.line({at + 8, foot - 5.0}, {at + 12, foot - 12.0}, kGuest),
              c.line({at + 2, foot - 5.0}, {at - 2, foot - 12.0}, kGuest);
      }
    }
  });
}

// A lit window; who is handed on as the first of its guests. The frame adds 3 pixels on each side
// of the given size.
void bright(Canvas& c, int x, int y, int width, int height, int who) {
  block(c, x - 3, y - 3, width + 6, height + 6, kBeam), c.rect(x, y, width, height, kHearth.base);
  c.rect(x, y + height - 8, width, 8, kHearth.light);
  // One guest for each full 13 pixels, so 40 hold three and 26 hold two. The bars come afterwards,
  // at 12, 25 and so on, and thus stand in front of them.
  guests(c, x + 3, y + height, who, width / 13);
  for (int u = 12; u < width - 4; u += 13) c.rect(x + u, y, 1, height, kBeam.base);
  c.rect(x, y + 5, width, 1, kBeam.base);
}

// All measures hang on size: the body is as wide as that and 1.5 times as high, with its rim at y.
// Leave room for the foam above y and for the handle, which reaches to 1.65 times size on the
// right.
void jug(Canvas& c, double x, double y, int size) {
  c.over(kThingOutline, [&] {
    // The handle is a ring, made by a second ellipse in the colour of the outline. It comes first,
    // so that the body hides its left side.
    c.ellipse(x + size * 1.1, y + size * 0.9, size * 0.55, size * 0.6, kBrass),
        c.ellipse(x + size * 1.1, y + size * 0.9, size * 0.25, size * 0.3, kThingOutline);
    c.rect(x, y, size, size * 1.5, kOak), c.rect(x, y + size * 0.3, size, 1, kBrass.light),
        c.rect(x, y + size * 1.15, size, 1, kBrass.light);
    for (int i = 0; i < 3; ++i)
      c.ellipse(x + size * (0.15 + i * 0.35), y - i % 2, size * 0.26, size * 0.24, kWhite);
  });
}

// In cells of 16 pixels the house is 14 wide, the ledge 3 above the street, the eaves 5 and the
// ridge 8.
constexpr int kWidth = 224, kFoot = 176, kLedge = kFoot - 48, kEaves = kFoot - 80, kRidge = kFoot - 128;

// Half of it is the barrel that it began with. The open door is 2 cells wide, in the 10th and 11th.
Canvas front(bool isSnowy) {
  // Painted from the back to the front: walls, openings, boards, roof, barrel, sign. The barrel
  // reaches to x = 88 and covers the left ends of the board and of the timbers, which start at 80
  // and 84.
  const Canvas whole = standing(kWidth, kFoot, [=](Canvas& c) {
    c.rect(10, kLedge, kWidth - 20, 48, kPlaster.base), c.rect(10, kLedge, kWidth - 20, 10, kPlaster.dark);
    c.rect(5, kEaves, kWidth - 10, 32, kPlaster.base), c.rect(5, kEaves, kWidth - 10, 5, kPlaster.dark);
    c.specks(kPlaster.base, mix(kPlaster.base, kPlaster.light, 0.5), 0.04, 5, 5),
        c.specks(kPlaster.base, mix(kPlaster.base, kPlaster.dark, 0.3), 0.04, 6, 5);
    // Even fields get a window with one guest, odd ones a cross of braces. The post of each field
    // comes after its braces and covers their left ends.
    for (int i = 0; i < 6; ++i) {
      const int x = 84 + i * 23;
      i % 2 ? (brace(c, {x + 1.0, kLedge - 4.0}, {x + 21.0, kEaves + 3.0}),
               brace(c, {x + 1.0, kEaves + 3.0}, {x + 21.0, kLedge - 4.0}))
            : bright(c, x + 5, kEaves + 8, 13, 17, i + 1);
      beam(c, x, kEaves, 3, 48);
    }
    beam(c, 5, kEaves, kWidth - 10, 3), beam(c, kWidth - 11, kLedge, 3, 48),
        beam(c, kWidth - 9, kEaves, 3, 48);
    for (int x = 10; x < kWidth - 20; x += 11) {
      const int high = 8 + x % 3 * 2;
      block(c, x, kFoot - high, 11, high, x % 2 ? kSlate : Tones(0x283C4C, 0x4C6870, 0x84A4A0));
    }
    bright(c, 90, kLedge + 12, 40, 21, 0), bright(c, 184, kLedge + 12, 26, 21, 1);
    // The door stands open.
    arch(c, 138, kLedge + 3, 44, 50, kSlate.light), arch(c, 141, kLedge + 6, 38, 50, kThingOutline),
        arch(c, 144, kLedge + 9, 32, 50, kHearth.base);
    // Held to the light in the doorway: the brighter floor, and the leaf of the door at the left.
    // The opening is 32 pixels wide from x = 144, which makes it the 10th and 11th cell.
    c.within({kHearth}, [&] {
      c.rect(144, kFoot - 12, 32, 12, kHearth.light), c.rect(144, kFoot - 26, 9, 26, kGuest),
          c.rect(152, kFoot - 26, 1, 26, kBeam.dark);
    });
    c.rect(143, kFoot - 2, 34, 2, kOak.light);
    for (int x = 92; x < kWidth - 12; x += 30)
      c.polygon({{x + 0.0, kLedge + 4.0}, {x + 6.0, kLedge + 4.0}, {x + 3.0, kLedge + 10.0}}, kBeam.dark);
    c.over(kThingOutline, [&] {
      c.rect(80, kLedge, kWidth - 82, 5, kOak.base), c.rect(80, kLedge, kWidth - 82, 2, kOak.light);
      for (int x = 96; x < kWidth; x += 21) c.rect(x, kLedge + 2, 1, 3, kOak.dark);
    });
    if (isSnowy) drift(c, 80, kLedge, kWidth - 82);
    shakes(c, 4, kRidge, kWidth - 8, 48, 16, kMoss, isSnowy);
    for (const int x : {118, 168}) dormer(c, x, kEaves, kPlaster, kMoss, kHearth, isSnowy);

    // The barrel.
    const double x = 45, y = kFoot - 43;
    // The centre is 43 above the foot and the radius is 43 too, so the barrel just touches the
    // street. Change both together.
    c.over(kThingOutline, [&] { c.ellipse(x, y, 43, 43, kOak.dark), c.ellipse(x, y, 43, 43, kPewter); });
    c.over(kThingOutline, [&] { c.ellipse(x, y, 38, 38, kOak.base); });
    // The staves are painted on bare wood only, so they end at the iron ring by themselves. They
    // come before the round window, which is laid over them.
    c.within({kOak.base}, [&] {
      for (int u = -32; u < 38; u += 9)
        c.rect(x + u, y - 40, 1, 80, kOak.dark),
            c.rect(x + u + 1, y - 40, 1, 80, mix(kOak.base, kOak.light, 0.5));
    });
    c.over(kThingOutline, [&] { c.ellipse(x, y - 6, 22, 20, kBeam.base); });
    c.ellipse(x, y - 6, 19, 17, kHearth.base),
        c.within({kHearth.base}, [&] { c.ellipse(x, y + 8, 22, 10, kHearth.light); });
    guests(c, 31, y + 9, 1, 2), c.rect(x - 1, y - 23, 2, 34, kBeam.base),
        c.rect(x - 19, y - 8, 38, 2, kBeam.base);
    c.over(kThingOutline, [&] {
      c.rect(x - 3, y + 21, 7, 6, kBrass), c.rect(x - 1, y + 17, 3, 4, kBrass.light),
          c.rect(x - 7, y + 17, 15, 2, kBrass.base), c.rect(x - 1, y + 27, 3, 3, kBrass.dark);
    });
    c.ellipse(x, y + 36, 1.5, 2, kHearth.light);
    // A radius of 40.5 is the middle of the iron ring, between 38 and 43, and steps of a twelfth
    // from 0.2 on give 12 rivets.
    for (double angle = 0.2; angle < kTurn; angle += kTurn / 12)
      c.rect(x + 40.5 * std::cos(angle), y + 40.5 * std::sin(angle), 2, 2, kPewter.light);
    for (const int u : {6, 72})
      c.over(kThingOutline, [&] {
        c.polygon({{u + 0.0, kFoot - 14.0},
                   {u + 12.0, kFoot - 14.0},
                   {u + 15.0, kFoot + 1.0},
                   {u - 3.0, kFoot + 1.0}},
                  kBeam);
      });

    // The sign: who has dug may drink.
    c.over(kThingOutline, [&] {
      for (const int x : {92, 122}) c.rect(x, kEaves - 2, 3, 12, kPewter.dark);
      c.rect(84, kEaves + 8, 48, 24, kBeam.base), c.rect(86, kEaves + 10, 44, 20, kOak.base),
          c.rect(86, kEaves + 10, 44, 1, kOak.light);
    });
    pick(c, {95, kEaves + 21.0}, -0.5, 8), pick(c, {121, kEaves + 21.0}, 0.5, 8), jug(c, 103, kEaves + 14, 9);
    minersLamp(c, 135, kLedge + 6, kHearth), minersLamp(c, 185, kLedge + 6, kHearth);
    // Beneath all the rest, so that the roof covers the lower part of the shaft. That is why the
    // joints can stop before 60, though the shaft goes on to 76.
    c.under([&] {
      c.over(kThingOutline, [&] {  // the chimney that never gets cold
        c.rect(184, 16, 22, 60, kSlate.base), c.rect(184, 16, 3, 60, kSlate.light),
            c.rect(201, 16, 5, 60, kSlate.dark);
        for (int v = 22; v < 60; v += 6)
          c.rect(184, v, 22, 1, kSlate.dark), c.rect(190 + v % 4 * 3, v - 5, 1, 5, kSlate.dark);
        block(c, 181, 15, 28, 6, kSlate);
        for (const int u : {186, 196}) c.rect(u, 8, 8, 7, kPlaster.base), c.rect(u, 8, 2, 7, kPlaster.light);
      });
    });
    if (isSnowy) snowCap(c);
  });
  // Rows 0 to 94 go one pixel to the right and the rest stays. The board along the eaves, which
  // starts at 96, belongs to the part that stays, with the row above it.
  return settled(whole, {{kEaves - 1, 1}, {kFoot, 0}});
}

// Its mantelpiece is 4 cells above the floor, a narrow shelf 6.
Canvas hearth() {
  return standing(96, 128, [](Canvas& c) {
    // The mantelpiece, laid on later at 64, hides the seam where the narrow wall meets the wide
    // one.
    stones(c, 18, 4, 60, 60), stones(c, 8, 64, 80, 66);
    arch(c, 20, 80, 56, 50, kSlate.light), arch(c, 23, 83, 50, 48, 0x24182C);
    // Each glow is kept inside the one before by its colour: the first in the dark of the opening,
    // the second in the first. Whoever changes one of these colours has to change it in both
    // places.
    c.within({Tones(0x24182C)}, [&] { c.ellipse(48, 126, 26, 30, 0x5C2838); });
    c.within({Tones(0x5C2838)}, [&] { c.ellipse(48, 128, 20, 22, 0x94403C); });
    // One flame in three sizes, shrunk towards its foot at (48, 124): the tips lie at 92, about
    // 101 and about 111. The smallest and brightest comes last, or the larger ones would cover it.
    for (const auto& [size, color] :
         {std::pair(1.0, kTerracotta.base), {0.72, kGinger.light}, {0.42, kHearth.light}})
      c.polygon({{48 - 17 * size, 124},
                 {48 - 13 * size, 124 - 18 * size},
                 {48 - 6 * size, 124 - 10 * size},
                 {49, 124 - 32 * size},
                 {48 + 7 * size, 124 - 12 * size},
                 {48 + 12 * size, 124 - 20 * size},
                 {48 + 16 * size, 124}},
                color);
    c.rod({30, 124}, {64, 126}, 3, kOak), c.rod({34, 126}, {67, 122}, 2.6, kBeam);
    c.over(kThingOutline, [&] {
      c.rect(2, 64, 92, 6, kOak.base), c.rect(2, 64, 92, 2, kOak.light), c.rect(26, 32, 44, 5, kOak.base),
          c.rect(26, 32, 44, 2, kOak.light);
    });
    for (const int x : {10, 80}) c.polygon({{x + 0.0, 71}, {x + 7.0, 71}, {x + 3.5, 80}}, kBeam.base);
    c.over(kThingOutline, [&] { c.polygon({{38, 44}, {58, 44}, {58, 54}, {48, 61}, {38, 54}}, kPlum); });
    catHead(c, 48, 51, 5, kBrass.light, kPlum.dark);
  });
}

// All that can be poured. Its boards are 2 and 4 cells above its foot.
Canvas bottles() {
  return standing(128, 80, [](Canvas& c) {
    block(c, 2, 2, 124, 80, kBeam), c.rect(6, 6, 116, 76, 0x3C2434);
    Dice dice(4);
    const Tones glass[] = {kCopper, kPlum, kBrass, kSky, kTerracotta, kPewter};
    for (const int y : {16, 48}) {
      // A bottle with its neck needs up to 16 + 5 pixels, and between the boards there are 28.
      // Above the upper one there are only 10, so round flasks stand there.
      if (y == 48)
        for (int x = 9; x < 112; x += dice(8, 11)) {
          // The bounds have to match the six tones in glass.
          const Tones tones = glass[dice(0, 5)];
          const int tall = dice(9, 16);
          block(c, x, y - tall, 6, tall, tones), c.rect(x + 2, y - tall - 5, 2, 5, tones.base),
              c.rect(x + 1, y - tall / 2 - 2, 4, 3, kWhite.dark);
        }
      else
        for (int x = 12; x < 112; x += 14) c.ellipse(x + 3, y - 4, 4, 5, glass[x % 6]);
      c.rect(3, y, 122, 4, kOak.base), c.rect(3, y, 122, 1, kOak.light), c.rect(3, y + 4, 122, 1, kBeam.dark);
    }
    for (const int x : {22, 62, 102}) {  // barrels with taps
      c.over(kThingOutline,
             [&] { c.ellipse(x, 67, 15, 13, kPewter.base), c.ellipse(x, 67, 12.5, 10.5, kOak); });
      for (const int u : {-6, 0, 6}) c.within({kOak.base}, [&] { c.rect(x + u, 55, 1, 24, kOak.dark); });
      c.rect(x - 1, 70, 3, 5, kBrass.light), c.rect(x - 3, 69, 7, 1, kBrass.base);
    }
  });
}

Canvas longTable(bool isFallen) {  // 2 cells high
  return standing(128, 36, [=](Canvas& c) {
    for (const int x : {16, 104})
      brace(c, {x - 5.0, 36}, {x + 5.0, 14}), brace(c, {x + 5.0, 36}, {x - 5.0, 14});
    c.over(kThingOutline, [&] { c.rect(4, 28, 120, 3, kOak.dark), c.rect(4, 28, 120, 1, kOak.base); });
    c.over(kThingOutline, [&] { c.rect(2, 12, 124, 5, kOak.base), c.rect(2, 12, 124, 2, kOak.light); });
    // An upright jug of size 6 is 9 high, so from y = 3 it reaches the table top at 12. A fallen
    // one is given a quarter turn about a point 4 above the top and 10 further right.
    for (const int x : {22, 50, 84})
      isFallen ? c.placed({{x + 10.0, 8}, 1.57}, [&] { jug(c, -3, -4, 6); }) : jug(c, x, 3, 6);
    if (isFallen) c.rect(70, 12, 9, 1, kHearth.light), c.rect(76, 13, 1, 9, kHearth.light);
    c.over(kThingOutline, [&] { c.ellipse(70, 10, 6, 2, kPewter), c.ellipse(70, 8, 4, 2.5, kTerracotta); });
  });
}

Canvas chandelier() {  // a wheel of the first cart
  // outlined and not standing, since it hangs in the air and needs its outline below as well.
  return outlined(80, 56, [](Canvas& c) {
    c.rect(39, 0, 2, 20, kPewter.dark), c.line({40, 18}, {10, 38}, kPewter.dark),
        c.line({40, 18}, {70, 38}, kPewter.dark);
    c.over(kThingOutline, [&] { c.ellipse(40, 41, 36, 9, kOak), c.ellipse(40, 40, 29, 5, kClear); });
    for (const int x : {8, 24, 40, 56, 72}) {
      // The candles follow the front half of the rim: x = 8 gives y = 44, and x = 40 gives 48. x
      // has to stay between 4 and 76, or the root is taken of a negative number.
      const int y = 41 + 7 * std::sqrt(1 - std::pow((x - 40) / 36.0, 2));
      c.rect(x - 2, y - 9, 4, 8, kWhite.base), c.ellipse(x, y - 12, 1.8, 3, kHearth.light),
          c.ellipse(x, y - 11, 1, 1.6, kGinger.base);
    }
  });
}

// Who pours stands behind it.
Canvas bar() {
  return standing(128, 16, [](Canvas& c) {
    c.rect(4, 5, 120, 12, kOak.base), c.rect(4, 5, 120, 2, kOak.dark);
    for (int x = 8; x < 120; x += 19)
      block(c, x, 7, 16, 6, {kBeam.base, kOak.base, kOak.light}), c.rect(x + 7, 9, 2, 2, kBrass.light);
    c.rect(4, 14, 120, 3, kBrass.dark), c.rect(4, 14, 120, 1, kBrass.light);
    c.over(kThingOutline, [&] {
      c.rect(1, 1, 126, 4, kOak.light), c.rect(1, 1, 126, 1, kHearth.light), c.rect(1, 4, 126, 1, kOak.dark);
    });
  });
}

// Where the roof was, nailed up again: 6 cells wide, below the ceiling, and what lies under it.
Canvas hole() {
  // A plain canvas, neither standing nor outlined: the top row lies against the ceiling, and the
  // outline is drawn below, once the shape of the wood is complete.
  Canvas c(96, 48);
  constexpr int kEnds[] = {9, 20, 15, 30, 36, 28, 41, 38, 29, 33, 18, 10};  // of broken boards
  for (int i = 0; i < 12; ++i) {
    const int tip = i % 3 * 2;
    // The wood goes further down than the sky will, by 2 pixels and, from tip on, by 5. Number 1
    // has sky down to 20, wood down to 22, and from x = 10 on down to 25. This rest is what shows
    // as a broken end.
    c.rect(i * 8, 0, 8, kEnds[i] + 2, kOak.light), c.rect(i * 8 + tip, 0, 8 - tip, kEnds[i] + 5, kOak.light);
  }
  c.outline(kThingOutline);
  for (int i = 0; i < 12; ++i) c.rect(i * 8, 0, 8, kEnds[i], 0x6868B0);
  // Held to the colour of the sky, so that the wide ellipse cannot spill onto the ends of the
  // boards.
  c.within({Tones(0x6868B0)}, [&] {
    c.ellipse(48, 46, 44, 20, 0x9478B4);
    for (const Point star : {Point(22, 8), {40, 4}, {62, 10}, {76, 5}, {50, 16}})
      c.rect(star.x, star.y, 1 + int(star.x) % 2, 1, kWhite.light);
  });
  c.over(kThingOutline, [&] {
    c.strip({{10, 4, 3}, {46, 20, 3}, {50, 26, 1}}, kOak),
        c.strip({{92, 2, 3}, {58, 14, 3}, {54, 12, 1}}, kOak);
  });
  for (const auto& [x, y] : {std::pair(14, 6), {26, 10}, {72, 7}, {84, 2}}) c.rect(x, y, 9, 2, kDrift.light);
  for (const auto& [left, right] :
       {std::pair(Point(4, 9), Point(92, 13)), {{14, 25}, {88, 20}}, {{26, 33}, {76, 36}}}) {
    c.over(kThingOutline, [&] { c.strip({{left.x, left.y, 3.5}, {right.x, right.y, 3.5}}, kOak); });
    // The nail sits 3 pixels in from the end; 48 is the middle of the picture and tells a left end
    // from a right one.
    for (const Point end : {left, right}) c.rect(end.x + (end.x < 48 ? 3 : -4), end.y, 1, 1, kPewter.light);
  }
  return c;
}

Canvas snowedIn() {
  return standing(112, 32, [](Canvas& c) {
    c.over(kThingOutline, [&] { c.strip({{8, 30, 4}, {60, 16, 4}, {96, 4, 3}}, kOak); });
    // The centres lie at the foot or below it, so only the tops of the heaps show. They come after
    // the beam and bury it, except for its upper end on the right.
    for (const Knot k : {Knot{30, 34, 20}, {58, 32, 21}, {84, 36, 18}, {14, 36, 10}, {102, 36, 8}})
      c.ellipse(k.x, k.y, k.radius, k.radius * 0.8, kDrift);
    c.ellipse(52, 30, 24, 10, kDrift.light), c.rect(0, 32, 112, 4, kClear);
  });
}

// They lead to nobody but a mouse. 6 × 6 cells, and the steps rise to the right.
Canvas stairs() {
  return standing(96, 96, [](Canvas& c) {
    for (int i = 0; i < 8; ++i) {
      // Each step goes 8 to the right and 8 up, while a tread is 11 wide, so one lies 3 pixels
      // over the next.
      const int x = 2 + i * 8, y = 88 - i * 8;
      c.over(kThingOutline, [&] { c.rect(x, y, 11, 4, kOak.base), c.rect(x, y, 11, 1, kOak.light); });
      c.rect(x + 2, y + 4, 3, 96 - y, i % 2 ? kBeam.dark : kBeam.base);
    }
    c.over(kThingOutline, [&] { c.rect(64, 26, 30, 4, kOak.base), c.rect(64, 26, 30, 1, kOak.light); });
    c.rect(88, 30, 3, 70, kBeam.base), c.rect(68, 30, 3, 70, kBeam.base);
    c.over(kThingOutline, [&] {  // a box of matches, and a blanket of one's own
      c.rect(70, 19, 19, 7, kTerracotta), c.ellipse(74, 17, 3.5, 3, kPewter),
          c.ellipse(72, 14.5, 1.8, 1.8, kPink), c.ellipse(82, 19, 7, 3, kCopper);
    });
    c.rect(73, 17, 2, 1, kOutline),
        c.pixels(78, 5, {"zzz..", "..z..", ".z...", "zzz.."}, {{'z', kWhite.base}});
    // Posts on three of the steps, at x = 4, 28 and 52 with their tops at 74, 50 and 26. These lie
    // on the line of the handrail that follows, so move them together.
    for (const int i : {0, 3, 6}) c.rect(4 + i * 8, 74 - i * 8, 2, 16, kBeam.light);
    c.strip({{4, 74, 1.4}, {68, 10, 1.4}}, kOak.base);
  });
}

// Below the town, where a thief is a guest.
Canvas roundTable() {  // 2 cells high
  return standing(80, 36, [](Canvas& c) {
    c.over(kThingOutline, [&] { c.polygon({{34, 18}, {46, 18}, {52, 37}, {28, 37}}, kBeam); });
    c.over(kThingOutline, [&] {
      c.ellipse(40, 15, 37, 5, kOak.dark), c.ellipse(40, 13, 37, 4.5, kOak),
          c.ellipse(34, 12, 22, 2, kOak.light);
    });
    jug(c, 14, 2, 6), jug(c, 54, 3, 6);
    c.over(kThingOutline, [&] {
      c.rect(34, 9, 6, 4, kWhite.base), c.rect(41, 8, 5, 5, kRed.light);
    });  // cards, and what is at stake
    c.rect(28, 10, 3, 2, kCopper.light), c.rect(30, 8, 3, 2, kCopper.base);
  });
}

Canvas pot() {
  return standing(64, 64, [](Canvas& c) {
    brace(c, {6, 64}, {30, 3}), brace(c, {58, 64}, {34, 3}), c.rect(31, 3, 1, 22, kPewter.base);
    // One flame shrunk towards its foot, as in hearth, here at (32, 62). The pot is painted later
    // and covers the highest tips.
    for (const auto& [size, color] :
         {std::pair(1.0, kTerracotta.base), {0.65, kGinger.light}, {0.35, kHearth.light}})
      c.polygon({{32 - 16 * size, 62},
                 {32 - 12 * size, 62 - 12 * size},
                 {32 - 5 * size, 62 - 7 * size},
                 {32, 62 - 19 * size},
                 {32 + 7 * size, 62 - 8 * size},
                 {32 + 13 * size, 62 - 13 * size},
                 {32 + 16 * size, 62}},
                color);
    c.rod({18, 62}, {46, 60}, 2.5, kBeam);
    c.over(kThingOutline, [&] {
      // The top of the round belly is wiped off down to 28, and the rim is laid across the cut.
      c.ellipse(32, 38, 17, 13, kSlate), c.rect(12, 22, 40, 6, kClear), c.rect(13, 27, 38, 4, kSlate.base),
          c.rect(13, 27, 38, 1, kSlate.light);
    });
    for (const int x : {21, 30, 41}) c.ellipse(x, 26, 5, 3, kTerracotta), c.rect(x, 23, 2, 2, kCopper.light);
    c.strip({{42, 24, 1.4}, {50, 11, 1.2}}, kOak.light);
  });
}

Canvas tools() {  // each has its hook, and one is free
  return outlined(112, 60, [](Canvas& c) {
    c.rect(2, 6, 108, 5, kOak.base), c.rect(2, 6, 108, 1, kOak.light);
    // The hooks are at 10, 28, 46, 64, 82 and 100. The tools below are placed by these numbers,
    // and the one at 64 stays free above the note.
    for (int x = 10; x < 108; x += 18) c.rect(x, 9, 3, 5, kPewter.base), c.rect(x, 9, 1, 5, kPewter.light);
    pick(c, {11, 32}, 0, 18), pick(c, {47, 32}, 0.05, 16);
    c.over(kThingOutline, [&] {
      c.rect(28, 14, 2, 24, kOak), c.polygon({{23, 36}, {35, 36}, {34, 48}, {29, 53}, {24, 48}}, kPewter);
    });
    c.over(kThingOutline, [&] { c.rect(82, 14, 2, 34, kOak), c.rect(76, 14, 14, 8, kPewter); });
    c.over(kThingOutline, [&] {
      c.ellipse(101, 24, 8, 7, kBrass), c.rect(91, 25, 19, 2, kBrass.light),
          c.rect(98, 16, 6, 5, kHearth.light);
    });
    c.rect(58, 18, 14, 13, kWhite.dark), c.rect(58, 18, 14, 1, kWhite.light),
        catHead(c, 65, 26, 4, kSlate.dark, kHearth.light);  // yours
  });
}

const Album::Page pages([] {
  // The list holds no names but only an order, so an entry put in between moves those that follow.
  // front and longTable are wrapped, as an entry is called without arguments.
  enterThings("tavern", {[] { return front(false); }, [] { return front(true); }, hearth, bottles,
                         [] { return longTable(false); }, [] { return longTable(true); }, chandelier, hole,
                         snowedIn, stairs, roundTable, pot, tools, bar});
});
}}  // namespace MinersTavern
