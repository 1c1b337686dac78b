// The castle that the children of the miners have built, and what they do in the snow.
#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/MinersParts.h"

namespace ToyCastle { namespace {
using namespace MinersParts;
constexpr Tones kCream{0xC09080, 0xF4D4B0, 0xFFF1E0}, kRose{0xB05C70, 0xE89490, 0xFFC4B4},
    kMintWash{0x4C9490, 0x88C8B4, 0xC4ECD4}, kBluish{0x5C70B0, 0x8CA4DC, 0xC4D4F8};
constexpr Tones kScarf{0xA03048, 0xD84C5C, 0xF89088};
// `planks` picks from this table with a remainder of 4, so that number has to change along with
// the table.
constexpr Tones kPaints[] = {kCream, kRose, kMintWash, kBluish};

void planks(Canvas& c, int x, int y, int width, int height, int seed) {  // upright, none as long as the next
  for (int i = 0; i * 9 < width; ++i) {
    // i / 3 breaks the regular cycle of colours: with seed 1 the boards are rose, cream, bluish,
    // bluish, mint.
    const Tones paint = kPaints[(seed + i * 3 + i / 3) % 4];
    // The tops stand 0, 2, 4, 1 and 3 rows above y, then again from 0, while all feet end on one
    // line. The last board is cut to the width that is left.
    const int at = x + i * 9, high = y - (seed * 5 + i * 7) % 5, wide = std::min(9, width - i * 9);
    c.over(kPlum.dark, [&] {
      c.rect(at, high, wide, y + height - high, paint.base),
          c.rect(at, high, 2, y + height - high, paint.light);
    });
    // Two nails in each board, one 6 below its own top and one 6 above the foot, so the upper row
    // is as uneven as the boards.
    for (const int v : {high + 6, y + height - 6}) c.rect(at + wide / 2, v, 2, 2, kPewter.dark);
  }
}

// The leg of the sock flies sideways from the pole and the foot hangs down at its far end. (x, y)
// is the top of the pole, which needs 24 rows.
void sock(Canvas& c, double x, double y, Tones wool) {  // as a flag
  c.rect(x, y, 2, 24, kOak.dark);
  c.over(kThingOutline, [&] {
    c.rect(x + 2, y + 1, 14, 7, wool.base), c.rect(x + 12, y + 1, 6, 13, wool.base),
        c.ellipse(x + 12, y + 12, 4, 3, wool.light);
    for (const int u : {4, 8}) c.rect(x + u, y + 1, 2, 7, wool.light);
  });
}

// Its roof is somebody's blanket. 6 × 10 cells; the board is 3 cells above its foot.
Canvas tower() {
  return standing(96, 160, [](Canvas& c) {
    // The pole ends at row 27 and the blanket's peak is at 24, so the blanket, drawn later, hides
    // its foot.
    sock(c, 47, 4, kScarf);
    // The boards run down to row 166 on a tile of 160, so the tower is cut off at the ground and
    // shows no lower edge.
    planks(c, 12, 76, 72, 90, 1);
    c.over(kThingOutline, [&] {
      // The ragged hem hangs over the tops of the boards, which is why the blanket comes after
      // them.
      c.polygon(
          {{48, 24}, {4, 72}, {14, 79}, {26, 73}, {38, 80}, {50, 74}, {62, 80}, {74, 73}, {84, 78}, {92, 72}},
          kPlum.light);
    });
    // The patches may only colour the plain blanket. They fan out wider than it is: the last
    // corner lies 48.9 right of the peak, beyond the tile, and is trimmed here.
    c.within({Tones(kPlum.light)}, [&] {
      for (int i = 0; i < 8; ++i)
        for (int j = 0; j < 5; ++j)
          if ((i + j) % 2)
            c.placed({{48, 24}}, [&] {
              // Coordinates count from the peak of the roof. The width of a patch grows with j, so
              // in row 0 both upper corners fall together and the patch is a triangle. In row 4 it
              // is about 9.8 wide at the top and 12.2 at the bottom.
              c.polygon({{(i - 4) * 11.0 * j / 4.5, j * 11.0},
                         {(i - 3) * 11.0 * j / 4.5, j * 11.0},
                         {(i - 3) * 11.0 * (j + 1) / 4.5, j * 11.0 + 11},
                         {(i - 4) * 11.0 * (j + 1) / 4.5, j * 11.0 + 11}},
                        (i + 2 * j) % 3 ? kRose.base : kMintWash.base);
            });
    });
    c.over(kThingOutline, [&] {
      c.ellipse(48, 93, 13, 13, kWhite), c.rect(47, 84, 2, 11, kPlum.base), c.rect(48, 94, 8, 2, kPlum.base);
    });  // it is always time to play
    // The marks for twelve, three, six and nine. Each is 2 pixels square and its corner lies 1
    // before its centre, so they sit around the clock's middle at (48, 93).
    for (const Point p : {Point(47, 82), {57, 92}, {47, 102}, {37, 92}}) c.rect(p.x, p.y, 2, 2, kBlue.dark);
    // The dark arch is 2 pixels larger on each side and leaves a frame around the opening. The
    // curtain finds the opening by its colour, so the number here and in the line below must be
    // the same.
    arch(c, 34, 121, 28, 40, kThingOutline), arch(c, 36, 123, 24, 40, 0x4C3460);
    c.within({Tones(0x4C3460)}, [&] {
      c.ellipse(33, 124, 13, 34, kRose.base), c.ellipse(35, 124, 4, 34, kRose.light);
    });  // a curtain
    c.over(kThingOutline, [&] { c.rect(26, 112, 44, 5, kOak.base), c.rect(26, 112, 44, 2, kOak.light); });
  });
}

// The lid of a crate on four ropes, and behind it a kingdom. 8 × 7 cells, the passage is 3 wide.
Canvas gate() {
  return standing(128, 112, [](Canvas& c) {
    planks(c, 5, 30, 117, 84, 2);
    arch(c, 34, 44, 60, 72, kThingOutline), arch(c, 36, 46, 56, 70, 0x4C3460);
    c.within({Tones(0x4C3460)},
             [&] { c.ellipse(64, 112, 26, 30, 0x64446C), c.ellipse(64, 114, 17, 19, 0x8C5C78); });
    // `side` mirrors everything about the middle at 64, so the shields are centred at 21 and 107.
    for (const double side : {-1.0, 1.0}) {
      c.strip({{64 + side * 27, 50, 0.8}, {64 + side * 40, 36, 0.8}}, kOak.light);
      c.over(kThingOutline, [&] {
        c.ellipse(64 + side * 43, 66, 11, 11, kPewter), c.ellipse(64 + side * 43, 66, 3, 3, kPewter.light),
            c.rect(64 + side * 43 - 3, 54, 7, 3, kPewter.dark);
      });  // lids that guard it
    }
    // The lid hangs askew, its right end 4 rows higher than its left. The right cat head follows
    // it and sits a row above the other.
    c.over(kThingOutline, [&] { c.polygon({{30, 32}, {98, 28}, {99, 42}, {31, 46}}, kWhite.base); });
    catHead(c, 48, 38, 4, kBlue.dark, kWhite.light), catHead(c, 82, 37, 4, kRed.dark, kWhite.light);
    c.pixels(59, 32, {".rr.rr.", "rrrrrrr", "rrrrrrr", ".rrrrr.", "..rrr..", "...r..."}, {{'r', kRed.base}});
    sock(c, 10, 4, kMintWash), sock(c, 108, 2, kBluish);
  });
}

Canvas snowCat() {  // taller than who made it
  return standing(64, 80, [](Canvas& c) {
    // Body, tail and head are all the same white, so each is outlined by itself; in one `over`
    // they would melt into a single shape.
    c.over(kThingOutline, [&] { c.ellipse(32, 66, 25, 19, kDrift); });
    c.over(kThingOutline, [&] { c.strip({{54, 70, 5}, {61, 56, 4}, {56, 46, 3}}, kDrift); });
    c.over(kThingOutline, [&] {
      c.polygon({{12, 26}, {15, 6}, {28, 16}}, kDrift.base),
          c.polygon({{52, 26}, {49, 6}, {36, 16}}, kDrift.base), c.ellipse(32, 30, 21, 17, kDrift);
    });
    for (const int x : {22, 38}) c.rect(x, 26, 4, 5, kCoal.dark), c.rect(x, 26, 2, 2, kPewter.light);
    c.over(kGinger.dark, [&] { c.polygon({{29, 33}, {35, 33}, {32, 37}}, kGinger); });
    for (const double side : {-1.0, 1.0})
      for (const int y : {34, 39}) c.line({32 + side * 10, 36}, {32 + side * 23, y + 0.0}, kOak.dark);
    c.over(kThingOutline, [&] {
      // Body and head meet at row 47. The scarf sags from 46 to 50 across that place and hides the
      // joint, so it has to come after both.
      c.strip({{15, 46, 3}, {32, 50, 3.4}, {49, 46, 3}}, kScarf), c.strip({{42, 49, 3}, {46, 62, 3}}, kScarf);
    });
    c.over(kThingOutline, [&] {
      c.rect(22, 8, 21, 4, kBrass), c.ellipse(32, 7, 8, 6, kBrass), c.rect(30, 3, 5, 4, kHearth.light);
    });
    // The body's ellipse reaches down to row 85, past the 80 rows of the tile. The rows just below
    // are cleared last, once everything is drawn, so that the cat sits flat on the ground.
    c.rect(0, 80, 64, 4, kClear);
  });
}

// `isLeft` changes only the colour of the flag. The other fort is turned round where it is entered
// below.
Canvas fort(bool isLeft) {  // for a war by strict rules
  return standing(64, 32, [=](Canvas& c) {
    for (int row = 0; row < 3; ++row)
      for (int i = 0; i < 4 - row; ++i)
        c.over(kDrift.dark, [&] {
          // Rows of 4, 3 and 2 blocks, each 10 higher and shifted by 7, about half a block, so
          // that the joints don't line up. Each block has its own outline, or the wall would be
          // one white patch.
          c.rect(3 + i * 15 + row * 7, 23 - row * 10, 14, 10, kDrift.base),
              c.rect(3 + i * 15 + row * 7, 23 - row * 10, 14, 3, kDrift.light);
        });
    for (const Knot k : {Knot{51, 28, 4.5}, {58, 29, 4}, {54, 21, 4}})
      c.over(kDrift.dark, [&] { c.ellipse(k.x, k.y, k.radius, k.radius, kDrift); });
    c.rect(21, 0, 2, 8, kOak.dark),
        c.polygon({{23, 0}, {33, 3}, {23, 7}}, isLeft ? kScarf.base : kBluish.dark);
  });
}

Canvas sledge() {
  return standing(48, 24, [](Canvas& c) {
    c.over(kThingOutline, [&] {
      c.strip({{3, 12, 1.3}, {7, 21, 1.3}, {26, 22, 1.3}, {45, 22, 1.3}}, kBrass);
    });
    for (const int x : {14, 36}) c.rect(x, 13, 3, 8, kOak.base);
    // The seat is drawn over the tops of the legs, and the bundle after it, one row into the wood,
    // so that it rests on it.
    c.over(kThingOutline, [&] { c.rect(8, 10, 36, 4, kRose.dark), c.rect(8, 10, 36, 1, kRose.light); });
    c.over(kThingOutline, [&] { c.ellipse(30, 7, 8, 4, kMintWash), c.rect(28, 3, 3, 8, kMintWash.dark); });
    c.strip({{4, 12, 0.6}, {1, 18, 0.6}, {2, 23, 0.6}}, kOak.light);
  });
}

const Album::Page pages([] {
  // The second fort is mirrored as a finished picture, so the two face each other, and its lambda
  // makes it only when it is called.
  enterThings("toy_castle", {tower, gate, snowCat, [] { return fort(true); },
                             [] { return fort(false).mirrored(); }, sledge});
});
}}  // namespace ToyCastle
