// What stands in streets, shops and gardens.
#include "Album.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"

namespace Town { namespace {
using Rows = std::initializer_list<std::string_view>;

// The post is drawn first, so the board covers its top. `text` is a mask that starts at (5, 5):
// each 'i' takes the ink colour. Rows of 14 characters end at x 18 and five rows at y 9, well
// inside the board, which spans 2 to 21 and 2 to 12. Longer text would run over the edge.
Canvas signpost(Tones board, Color ink, Rows text) {
  return outlined(24, 26, [&](Canvas& c) {
    c.rect(10, 12, 4, 13, kBrown);
    c.rect(2, 2, 20, 11, board.base);
    c.rect(2, 2, 20, 1, board.light);
    c.rect(2, 12, 20, 1, board.dark);
    c.pixels(5, 5, text, {{'i', ink}});
  });
}

// A sign of 8 by 6 characters sits in the middle: from x 4 it ends at 11, which leaves four
// columns on either side of the 16.
Canvas plaque(Rows sign) {
  return outlined(16, 16, [&](Canvas& c) {
    c.rect(1, 1, 14, 14, kWood.base);
    c.rect(1, 1, 14, 1, kWood.light);
    c.rect(1, 14, 14, 1, kWood.dark);
    c.pixels(4, 5, sign, {{'i', kWhite.base}});
  });
}

Canvas shutteredWindow(Tones wood) {
  return outlined(26, 20, [&](Canvas& c) {
    window(c, 7, 2, 12, 15, kSky, kWhite.dark);
    // Two shutters, each 5 wide, cover columns 1 to 5 and 20 to 24. One column stays free between
    // each of them and the window, which starts at 7 and is 12 wide.
    for (const int x : {1, 20}) {
      c.rect(x, 2, 5, 15, wood.base);
      // Slats lie at rows 4, 7, 10 and 13. They are 3 wide on a shutter of 5, so a strip of plain
      // wood remains on both sides as its frame.
      for (int y = 4; y < 16; y += 3) c.rect(x + 1, y, 3, 1, wood.dark);
    }
    c.rect(6, 17, 14, 1, kWhite.base);
  });
}

Canvas windowWithFlowers() {
  Canvas c(26, 25);
  // The window goes down first and the flower box over it. The box is outlined by itself, so its
  // contour stays visible where it overlaps the window from row 16 on; the blossoms then hide part
  // of the sill at row 17.
  c.stamp(shutteredWindow(kBlue), 0, 0);
  c.stamp(outlined(18, 8,
                   [](Canvas& box) {
                     box.rect(1, 3, 16, 4, kBrown);
                     // The step of 3 is odd, so x is even and odd in turn and the colours
                     // alternate: 2 is pink, 5 red, 8 pink. A blossom fills two columns and its
                     // leaf takes the third.
                     for (int x = 2; x < 16; x += 3) {
                       box.rect(x, 1, 2, 2, x % 2 ? kRed.base : kPink.base);
                       box.dot(x + 2, 2, kLeaf.base);
                     }
                   }),
          4, 16);
  return c;
}

Canvas litWindow() {
  return outlined(
      16, 20,
      [](Canvas& c) {
        window(c, 1, 1, 14, 17, TownParts::kLamplight, kBrown.dark);
        // The two ellipses are centred at 0.5 and 16.5, so only their inner halves hang into the
        // window, to 6.5 and from 10.5. Painting within the lamplight alone keeps the cloth off
        // the frame.
        for (const int side : {-1, 1})  // curtains
          c.within({TownParts::kLamplight}, [&] { c.ellipse(8.5 + side * 8, 2, 6, 11, kTerracotta.light); });
        // The crossbar comes after the curtains because it has to run in front of them.
        c.rect(1, 10, 14, 1, kBrown.dark), c.rect(1, 17, 14, 2, kLavender.light);
      },
      kNavy.dark);
}

Canvas porthole() {
  return outlined(18, 18, [](Canvas& c) {
    c.ellipse(9, 9, 8, 8, kSilver);
    c.ellipse(9, 9, 5.5, 5.5, kBlue.base);
    c.strip({{6, 9, 0.6}, {9, 6, 0.6}}, kSky.light);
  });
}

// The canopy is a white ellipse with three coloured panels laid on it, and its lower half is then
// cut away. The steps depend on their order: the hem copies colours from the cut canopy, and the
// pole would vanish if it were drawn before the cut.
Canvas parasol(Tones cloth) {
  return outlined(50, 44, [&](Canvas& c) {
    c.ellipse(25, 20, 23, 17, kWhite.base);
    c.onArt([&] {
      // The panels are centred at 6.5, 25 and 43.5, the middle one slightly narrower. White shows
      // between them, from about 13.5 to 19 and from 31 to 36.5. They are far taller than the
      // canopy, so `onArt` is needed to hold them to its shape.
      for (const double x : {6.5, 25.0, 43.5}) c.ellipse(x, 24, x == 25 ? 6 : 7, 24, cloth.base);
      c.within({cloth.base}, [&] { c.ellipse(16, 8, 12, 6, cloth.light); });
    });
    // This wipes everything from row 20 down, which leaves the canopy with a straight lower edge.
    c.rect(0, 20, 50, 24, kClear);
    // The hem has flaps of 5 pixels with a gap of 1 between them. Each takes its colour from row
    // 19 just above, so it continues the panel it hangs from. The last flap, at x 45, is only
    // min(5, 47 - 45) = 2 wide and stops at the canopy's edge.
    for (int x = 3; x < 46; x += 6) c.rect(x, 20, std::min(5, 47 - x), 1, c.at(x + 1, 19));
    c.rect(24, 21, 2, 22, kWood);
    c.rect(24, 1, 2, 3, cloth.dark);
  });
}

Canvas streetLamp() {
  return outlined(
      20, 58,
      [](Canvas& c) {
        c.rect(9, 14, 3, 42, kCoal.light), c.rect(9, 14, 1, 42, kGrey.base);
        c.rect(6, 54, 9, 3, kCoal.light), c.rect(7, 51, 7, 3, kCoal.base);
        // The glass narrows from 12 at the top to 8 at the bottom. The metal on the next line must
        // follow it, since it covers the glass's first and last rows.
        c.polygon({{4, 4}, {16, 4}, {14, 15}, {6, 15}}, kYellow);
        c.rect(3, 3, 14, 2, kCoal.light), c.rect(7, 1, 6, 2, kCoal.light), c.rect(6, 14, 8, 2, kCoal.light);
      },
      kOutline);
}

// One tile of a longer awning. The stripes are 4 wide and repeat after 8, so copies side by side
// continue the pattern without a break. There is no outline, which would show at each joint.
Canvas awning(bool isEnd) {
  Canvas c(16, 18);
  for (int x = 0; x < 16; ++x) {
    const Tones cloth = x / 4 % 2 ? kRed : kWhite;
    // x % 4 % 3 is 0 for the first and last column of a stripe, which end at 15, and not 0 for the
    // two in between, which end at 17. This rounds the lower end of each stripe.
    const int hem = x % 4 % 3 ? 17 : 15;
    c.rect(x, 0, 1, hem, cloth.base), c.rect(x, 0, 1, 2, cloth.light), c.rect(x, hem - 4, 1, 4, cloth.dark);
  }
  // The dark column closes the left side of the awning. It is 16 long, one row more than the cloth
  // in that column.
  if (isEnd) c.rect(0, 0, 1, 16, kPlum.dark);
  return c;
}

Canvas fruitStand() {
  return outlined(24, 16, [](Canvas& c) {
    // The fruits start at 2, 7, 12 and 17, so even and odd take turns and green and red do too.
    // Their lower edge at 7.5 disappears behind the crate, which is painted next from row 7.
    for (int x = 2; x < 21; x += 5) c.ellipse(x + 2.5, 5, 2.5, 2.5, x % 2 ? kRed : kLeaf);
    c.rect(1, 7, 22, 8, kWood);
    c.rect(1, 8, 22, 1, kWood.dark);
  });
}

// `goods` paints first and the board last, so whatever reaches below row 12 is hidden by the wood.
// Goods should therefore stand on row 12.
Canvas shelf(const Drawing& goods) {
  Canvas c(16, 16);
  goods(c);
  c.rect(0, 13, 16, 1, kWood.light), c.rect(0, 14, 16, 1, kWood.base), c.rect(0, 15, 16, 1, kWood.dark);
  return c;
}

void bottles(Canvas& c) {
  // x lives in the head of the loop and is moved on at the end of the body, so the bottles begin
  // at 1, 6 and 11. The last ends at column 14; a fourth would not fit in the 16 columns.
  for (int x = 1; const Tones glass : {kBlue, kRed, kLeaf}) {
    c.rect(x, 6, 4, 7, glass.base), c.rect(x + 1, 3, 2, 3, glass.base), c.rect(x, 6, 1, 6, glass.light);
    x += 5;
  }
}

void driedFish(Canvas& c) {
  c.ellipse(6, 10, 5, 2.6, kBlue);
  c.polygon({{10, 10}, {14, 7}, {14, 13}}, kBlue.base);
  c.dot(3, 9, kOutline);
}

Canvas poster() {
  return outlined(16, 20, [](Canvas& c) {
    c.rect(1, 1, 14, 18, kWhite.base);
    c.pixels(5, 4, {"p.pp.p", "p.pp.p", "......", ".pppp.", "pppppp", ".pppp."}, {{'p', kPink.base}});
    c.rect(4, 13, 8, 1, kGrey.base), c.rect(5, 15, 6, 1, kGrey.base);
  });
}

Canvas barrel() {
  return outlined(18, 22, [](Canvas& c) {
    // The ellipse is taller than the canvas, from -2 to 24 on 22 rows, so it is cut flat above and
    // below like a barrel. Clearing the first and last row afterwards leaves a free row at both
    // ends.
    c.ellipse(9, 11, 7.8, 13, kWood);
    c.rect(0, 0, 18, 1, kClear), c.rect(0, 21, 18, 1, kClear);
    // Staves and hoops are drawn across the full height and width, and `onArt` trims them to the
    // bulging sides. The hoops come second and so cross over the staves.
    c.onArt([&] {
      for (const int x : {6, 11}) c.rect(x, 0, 1, 22, kWood.dark);
      for (const int y : {5, 15}) c.rect(0, y, 18, 2, kGrey.base), c.rect(0, y, 9, 1, kGrey.light);
    });
  });
}

// A section to be set side by side: top and edges run the full 16 columns with no outline at the
// sides. Only the end piece gets a dark column, on its left.
Canvas bar(bool isEnd) {
  Canvas c(16, 20);
  c.rect(0, 3, 16, 17, kBrown.base);
  block(c, 2, 7, 12, 10, kBrown);
  c.rect(0, 0, 16, 1, kWood.light), c.rect(0, 1, 16, 2, kWood.base);
  c.rect(0, 3, 16, 1, kBrown.dark), c.rect(0, 19, 16, 1, kBrown.dark);
  if (isEnd) c.rect(0, 0, 1, 20, kThingOutline);
  return c;
}

Canvas toyBrick(int width, Tones plastic) {
  Canvas c(width, 18);
  // Studs are 4 wide and stand every 8 pixels from 2 on, so a brick of 16 has two and one of 32
  // has four. A width that is a multiple of 8 keeps the same margin of 2 at both ends.
  for (int x = 2; x < width; x += 8) c.rect(x, 0, 4, 2, plastic.light), c.rect(x + 3, 0, 1, 2, plastic.base);
  // Three rectangles make the bevel, each smaller than the last. The dark one survives in the
  // right column and the bottom row, the light one in the left column and the top row, and the
  // base fills the rest.
  c.rect(0, 2, width, 16, plastic.dark);
  c.rect(0, 2, width - 1, 15, plastic.light);
  c.rect(1, 3, width - 2, 14, plastic.base);
  return c;
}

Canvas steps(Tones tones, Color edge) {  // they rise to the right
  Canvas c(16, 16);
  for (int i = 0; i < 4; ++i) {
    const int x = i * 4, y = 12 - i * 4;
    // Each step fills its band of 4 rows as far as the right edge: the first starts at (0, 12),
    // the last at (12, 0). Together they fill the triangle under the stairs, and the corner above
    // stays clear.
    c.rect(x, y, 16 - x, 4, tones.base);
    c.rect(x, y, 4, 1, tones.light);
    // The edge comes after the light tread and takes over its first pixel, so the riser runs
    // unbroken.
    c.rect(x, y, 1, 4, edge);
    c.rect(x + 1, y + 1, 3, 1, tones.dark);
  }
  return c;
}

Canvas underSteps(Tones tones) {
  Canvas c(16, 16, tones.base);
  masonry(c, Body(tones).faint, 32, 8);
  return c;
}

Canvas railing(Tones tones, bool rises) {
  Canvas c(16, rises ? 32 : 16);
  for (int x = 0; x < 16; ++x) {
    // On a slope the rail climbs one row per column, from 15 down to 0. A copy set 16 to the right
    // and 16 higher carries on the same line.
    const int y = rises ? 15 - x : 0;
    if (x % 8 == 3) c.rect(x, y + 3, 1, 13, tones.base);
    // The dark half of a post is one pixel longer. On a slope its column starts one row higher, so
    // both halves end level: columns 3 and 4 both end at row 27. On the flat railing the extra
    // pixel falls below the canvas.
    if (x % 8 == 4) c.rect(x, y + 3, 1, 14, tones.dark);
    c.dot(x, y, tones.light), c.dot(x, y + 1, tones.base), c.dot(x, y + 2, tones.dark);
  }
  return c;
}

enum class Part { head, shaft, foot };

Canvas column(Part part) {
  return strip(16, 16, [=](Canvas& c) {
    // The shaft starts 4 rows above the tile and ends 4 below it, so it passes through both edges
    // and stacked parts can join. The head clears the piece above row 0, where the column ends;
    // the foot runs on to row 19.
    c.rect(3, -4, 10, 24, kWhite.base);
    c.rect(3, -4, 2, 24, kWhite.light), c.rect(11, -4, 2, 24, kWhite.dark);
    for (const int x : {6, 9}) c.rect(x, -4, 1, 24, between(kWhite.base, kWhite.dark));
    if (part == Part::head) {
      c.rect(0, -4, 16, 4, kClear);
      c.rect(0, 0, 16, 4, kWhite.base), c.rect(0, 0, 16, 1, kWhite.light), c.rect(1, 4, 14, 2, kWhite.dark);
    }
    if (part == Part::foot) c.rect(1, 10, 14, 2, kWhite.light), c.rect(0, 12, 16, 8, kWhite.base);
  });
}

Canvas brickBlock(Tones clay) {
  // The canvas starts out filled with the outline colour, and the clay leaves a border of one
  // pixel. Painting within the clay then keeps joints and lights off that border.
  Canvas c(32, 32, kThingOutline);
  c.rect(1, 1, 30, 30, clay.base);
  c.within({clay.base}, [&] {
    masonry(c, clay.dark, 16, 8);
    // Bricks are 16 wide, and each second course starts 8 further in: its lights begin at 9 and 25
    // instead of 1 and 17. In the first course max(y, 1) moves the light down to row 1, clear of
    // the border.
    for (int y = 0; y < 32; y += 8)
      for (int x = y / 8 % 2 * 8; x < 32; x += 16) c.rect(x + 1, std::max(y, 1), 13, 1, clay.light);
  });
  return c;
}

Canvas gravestone() {
  return outlined(
      22, 28,
      [](Canvas& c) {
        c.polygon({{4, 9}, {5, 1}, {10, 5}, {12, 5}, {17, 1}, {18, 9}}, kGrey);  // with ears
        c.ellipse(11, 11, 7.5, 7, kGrey);
        // The body is as wide as the round top, 3.5 to 18.5, and starts at its centre line, so
        // curve and sides meet without a step.
        c.rect(3.5, 11, 15, 15, kGrey.base), c.rect(4, 11, 1, 14, kGrey.light),
            c.rect(17, 11, 1.5, 15, kGrey.dark);
        c.rect(2, 24, 18, 3, kGrey.dark);
        c.rect(8, 13, 6, 1, kGrey.dark), c.rect(7, 16, 8, 1, kGrey.dark), c.rect(9, 19, 4, 1, kGrey.dark);
      },
      kOutline);
}

constexpr Tones kKeep{0x4A4068, 0x6C6290, 0x9088B4};  // as the castle

Canvas battlement(bool isMerlon) {
  Canvas c(16, 16);
  c.rect(0, 10, 16, 6, kKeep.base), c.rect(0, 10, 16, 2, kKeep.light);
  if (isMerlon) {
    // The dark block is laid first and the stone inside it one pixel smaller, but longer at the
    // foot. An outline remains at the top and the sides down to row 11, while below the merlon
    // grows out of the wall with no line between.
    c.rect(1, 0, 14, 12, kOutline);
    c.rect(2, 1, 12, 15, kKeep.base), c.rect(2, 1, 12, 2, kKeep.light);
  }
  return c;
}

Canvas arrowSlit() {
  Canvas c(16, 16, kKeep.base);
  masonry(c, Body(kKeep).faint, 16, 8);
  c.rect(6, 2, 4, 12, kOutline), c.rect(3, 6, 10, 3, kOutline);
  return c;
}

// The entries hold functions that make pictures, not the pictures themselves. Those without
// parameters are named directly, the others wrapped in a lambda that fixes their arguments. Except
// for "sign", which gives its numbers, only the place in a list tells one picture from another, so
// new ones belong at the end.
const Album::Page pages([] {
  enter({.name = "sign",
         .own = {{1,
                  [] {
                    return signpost(kWood, kWine.base,
                                    {"...ii.........", "..iii.........", ".iiiiiiiiiiiii", "..iii.........",
                                     "...ii........."});
                  }},
                 {3,
                  [] {
                    return signpost(kWood, kBlue.dark,
                                    {"...iiii...i...", "..i.iiii.ii...", "..iiiiiiiii...", "...iiii..ii...",
                                     "..........i..."});
                  }},
                 {4,
                  [] {
                    return signpost(kLavender, kInk.base,
                                    {"...iiiiii.....", "..ii.ii.ii....", "..iiiiiiii....", "...iiiiii.....",
                                     "...i.ii.i....."});
                  }},
                 {5, [] {
                    return signpost(kSilver, kNavy.base,
                                    {"i.iii.ii.iii..", "..............", "iiii.iii.i....", "..............",
                                     "ii.iiiii......"});
                  }}}});
  enterThings("hint",
              {[] {
                 return plaque({"..i.....", ".ii.....", "iiiiiiii", "iiiiiiii", ".ii.....", "..i....."});
               },
               [] {
                 return plaque({"...ii...", "..iiii..", ".iiiiii.", "...ii...", "...ii...", "...ii..."});
               },
               [] {
                 return plaque({".i.ii.i.", "ii.ii.ii", "........", "..iiii..", ".iiiiii.", ".iiiiii."});
               },
               [] {
                 return plaque({"...ii...", "...ii...", "...ii...", "...ii...", "........", "...ii..."});
               },
               [] {
                 return plaque({"...ii...", "...ii...", "...ii...", ".iiiiii.", "..iiii..", "...ii..."});
               }});
  enterThings("window", {[] { return shutteredWindow(kGreen); }, windowWithFlowers, litWindow, porthole});
  enterThings("umbrella",
              {[] { return parasol(kRed); }, [] { return parasol(kBlue); }, [] { return parasol(kOrange); }});
  enterThings("lamp", {streetLamp});
  enterThings("shop", {[] { return awning(false); }, [] { return awning(true); }, fruitStand,
                       [] { return shelf(bottles); }, [] { return shelf(driedFish); }, poster, barrel});
  enterThings("counter", {[] { return bar(false); }, [] { return bar(true); }});
  // First come four colours at width 16, then the same four in the same order at 32, so a wide
  // brick stands four places after its narrow one.
  enterThings("lego", {[] { return toyBrick(16, kRed); }, [] { return toyBrick(16, kBlue); },
                       [] { return toyBrick(16, kYellow); }, [] { return toyBrick(16, kLeaf); },
                       [] { return toyBrick(32, kRed); }, [] { return toyBrick(32, kBlue); },
                       [] { return toyBrick(32, kYellow); }, [] { return toyBrick(32, kLeaf); }});
  // The wooden set has steps, the filling below them, a rising and a flat railing. The stone set
  // repeats that order but has no flat railing.
  enterThings("stairs", {[] { return steps(kWood, kBrown.dark); }, [] { return underSteps(kWood); },
                         [] { return railing(kBrown, true); }, [] { return railing(kBrown, false); },
                         [] { return steps(kStone, kOutline); }, [] { return underSteps(kStone); },
                         [] { return railing(kGrey, true); }});
  enterThings("column", {[] { return column(Part::head); }, [] { return column(Part::shaft); },
                         [] { return column(Part::foot); }});
  enterThings("brick", {[] { return brickBlock(kStone); }, [] { return brickBlock(kBrown); },
                        [] {
                          return brickBlock({0xAB5236, 0xD08050, 0xE09A5E});
                        },
                        [] {
                          return brickBlock({0x5F5F86, 0x7E86A6, 0xB0C0D3});
                        }});
  enterThings("battle", {[] { return battlement(true); }, [] { return battlement(false); }, arrowSlit});
  enterThings("cemetery", {gravestone});
});
}}  // namespace Town
