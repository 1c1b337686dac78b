// What stands on rocks in the sea, and what was washed ashore.
#include <cmath>

#include "Album.h"
#include "Dice.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"

namespace Coast { namespace {
constexpr Tones kBasalt{0x4C3C5C, 0x78607C, 0xB4989C}, kHead{0x8C7084, 0xDCC8BC, 0xFFF6E8},
    kDriftwood{0x8C7474, 0xB8A098, 0xE4D4C4}, kRust{0x54485C, 0x8C6C70, 0xC09C90};

// Returns a recipe and paints nothing yet; size and drawing are copied into it. The picture is
// made one row too high and that row is cut off again, so that an outline under the foot does not
// part the thing from its ground.
std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw, kOutline).cropped(0, 0, width, height); };
}

// For rocks that the cats pass: nobody shall take them for ground.
std::function<Canvas()> beyond(int width, int height, Drawing draw) {
  // The second pair of brackets calls the recipe at once, because the haze needs a finished
  // picture. All this happens when the outer function is called.
  return [=] { return hazed(standing(width, height, draw)(), 0xA4B8D4, 0.34); };
}

// A column of basalt that goes down to the foot of the picture.
void column(Canvas& c, int x, int top, int width) {
  // The foot comes from the canvas, so callers give only the top, and a smaller top means a taller
  // column.
  const int foot = c.height();
  // The dark left edge divides the column from its neighbour, for they are set side by side
  // without a gap.
  c.rect(x, top, width, foot - top, kBasalt.base),
      c.rect(x, top, 1, foot - top, mix(kBasalt.base, kBasalt.dark, 0.9));
  c.rect(x + 1, top, 2, foot - top, mix(kBasalt.base, kBasalt.light, 0.5));
  c.rect(x + width - 2, top, 2, foot - top, mix(kBasalt.base, kBasalt.dark, 0.5));
  // Cracks at distances that depend on x alone, so neighbours differ and yet each picture comes
  // out the same. With x = 6 and top 70 the first is at 70 + 11 + 3 = 84, and the next follow
  // every 17 + 3 = 20 pixels.
  for (int y = top + 11 + x * 7 % 13; y < foot; y += 17 + x * 5 % 9)
    c.rect(x + 1, y, width - 1, 1, kBasalt.dark),
        c.rect(x + 1, y + 1, width - 3, 1, mix(kBasalt.base, kBasalt.light, 0.5));
  // The bright head goes on last, over the stripes that started at the same top.
  c.rect(x, top, width, 4, kHead.base), c.rect(x, top, width, 1, kHead.light),
      c.rect(x, top + 4, width, 1, kHead.dark), c.rect(x, top, 1, 5, kHead.dark);
}

// x and y are the upper left corner of 12 by 7 pixels. All rows have to be of the same length; the
// empty comment marks keep a formatter from joining them.
void gull(Canvas& c, int x, int y) {
  c.over(kOutline, [&] {
    c.pixels(x, y,
             {"..www.......",  //
              "okwww.......",  //
              "..wwwww.....",  //
              "..wwwggggg..",  //
              "...wwwgggkkk",  //
              "....wwww....",  //
              ".....o.o...."},
             {{'w', kWhite.light}, {'g', kSilver.base}, {'k', kInk.base}, {'o', kOrange.dark}});
  });
}

// The rock that everybody remembers: it looks out to sea.
Drawing catRock = [](Canvas& c) {
  // Tops from left to right, fourteen columns of 9 pixels. The low numbers 6 and 8 are the tips of
  // the ears, and the slopes beside them shape the head.
  constexpr int kTops[] = {70, 58, 20, 6, 22, 34, 36, 34, 24, 8, 22, 46, 74, 88};
  for (int i = 0; i < int(std::size(kTops)); ++i) column(c, 6 + i * 9, kTops[i], 9);
  for (const int x : {42, 72}) {  // eyes of sky
    // The hole has to be cleared first. Then stone is put back over its upper part, down to 58,
    // which gives the eye a straight lid with a shadow beneath.
    c.ellipse(x, 62, 9, 7, kClear), c.rect(x - 9, 53, 18, 5, kBasalt.base),
        c.rect(x - 9, 57, 18, 2, kBasalt.dark);
  }
  c.polygon({{53, 74}, {63, 74}, {58, 80}}, kHead.base), c.rect(53, 74, 10, 1, kHead.light);
  // Whiskers: turn is how far a line falls from left to right. The signs are opposite on the two
  // sides, and 36 and 80 lie equally far from the nose at 58.
  for (const auto& [x, y, turn] : {std::tuple(36, 80, 4.0), {36, 86, -2.0}, {80, 80, -4.0}, {80, 86, 2.0}})
    c.line({x - 9.0, y - turn / 2}, {x + 9.0, y + turn / 2}, kHead.base);
  balls(c, {{10, 122, 9}, {22, 125, 7}, {122, 121, 8}, {112, 125, 7}}, kMoss, {.scallops = 0.3});
};

// Takes the canvas by value and hands it on. The gull is added after the haze, so it stays clear
// against the pale rock. At 30, 0 its feet are in row 6 at 35 and 37, on the ear whose column
// begins at 33 with its top at 6.
Canvas withGull(Canvas c, int x, int y) {
  gull(c, x, y);
  return c;
}

// The keel comes first and the ribs are set on it.
Drawing ribs = [](Canvas& c) {
  c.strip({{3, 56, 4}, {50, 52, 4.5}, {104, 57, 3.5}}, kDriftwood);
  for (const auto& [x, tall, lean] : {std::tuple(12.0, 30.0, -6.0),
                                      {28.0, 42.0, -5.0},
                                      {46.0, 47.0, -2.0},
                                      {64.0, 40.0, 3.0},
                                      {82.0, 26.0, 6.0}})
    c.over(kOutline, [&] {
      // A rib leans out by 1.6 times lean at half its height and comes back to 0.6 times at the
      // tip, so it is bowed. The first goes from 12, 56 through 2.4, 41 to 8.4, 26. The sign of
      // lean changes behind the third rib, so the hull opens to both sides.
      c.strip({{x, 56, 3.4}, {x + lean * 1.6, 56 - tall * 0.5, 3}, {x + lean * 0.6, 56 - tall, 1.8}},
              kDriftwood);
    });
  for (const int x : {20, 38, 56, 74}) c.rect(x, 54, 5, 1, kDriftwood.dark);
  c.over(kOutline, [&] {
    c.strip({{92, 53, 1.4}, {98, 44, 1.4}, {94, 36, 1.4}}, kMoss),
        c.strip({{99, 54, 1.2}, {104, 47, 1.2}}, kMoss);
  });
};

// Drawn about a point on the shaft and then turned, scaled and moved there, so at is neither the
// ring nor the lower end. The hole of the ring is filled with the outline colour, and nothing
// behind it shows through.
void anchor(Canvas& c, Point at, double turn, double size, Tones iron) {
  c.over(kOutline, [&] {
    c.placed({at, turn, {size, size}}, [&] {
      c.ellipse(0, -22, 5, 5, iron), c.ellipse(0, -22, 2.2, 2.2, kOutline);
      c.rod({0, -17}, {0, 14}, 2.2, iron), c.rod({-9, -13}, {9, -13}, 1.7, iron);
      c.strip({{-17, 2, 1.4}, {-13, 11, 2.8}, {0, 16, 3.2}, {13, 11, 2.8}, {17, 2, 1.4}}, iron);
      for (const int side : {-1, 1}) c.polygon({{side * 21.0, 4}, {side * 16.0, -6}, {side * 11.0, 4}}, iron);
    });
  });
}

// He eats boats, and leaves the anchors.
Drawing anchors = [](Canvas& c) {
  // Later ones lie on top, so the order is the order of the heap; the silver one is thrown on
  // last.
  anchor(c, {24, 62}, -0.9, 1, kRust), anchor(c, {98, 60}, 1.1, 1, kIron);
  anchor(c, {76, 44}, 0.35, 1.15, kRust), anchor(c, {42, 46}, -0.3, 1.05, kIron);
  anchor(c, {62, 66}, 2.1, 0.9, kRust), anchor(c, {60, 28}, 0.08, 1, kSilver);
  c.over(kOutline, [&] {
    // The step of 7 is odd, so x is even and odd by turns, and the colours of the links change
    // with it.
    for (int x = 6; x < 116; x += 7) c.ellipse(x, 78 + x % 3, 3.4, 2.2, x % 2 ? kIron : kRust);
  });
};

// It stands on the sea floor.
Drawing arch = [](Canvas& c) {
  constexpr int kTops[] = {58, 34, 22, 12, 16, 8, 4, 12, 6, 14, 24, 20, 40, 64};
  for (int i = 0; i < int(std::size(kTops)); ++i) column(c, 9 + i * 9, kTops[i], 9);
  // Cuts the opening through columns that are already there: 66 wide, with its highest point at 78
  // - 38 = 40, and open down to the foot.
  c.ellipse(72, 78, 33, 38, kClear), c.rect(39, 78, 66, c.height(), kClear);
  for (int i = 0; i < 8; ++i) {  // the roof is broken off in steps
    // The steps keep to the grid of the columns, since 36 = 9 + 3 * 9. The sine lifts the lower
    // edge of the dark from 44 at the ends to 37 over the middle two.
    const int x = 36 + i * 9, cut = 46 - std::lround(9 * std::sin((i + 0.5) * 3.14 / 8));
    c.rect(x, cut - 3, 9, 3, kBasalt.dark);
  }
};

Drawing tooth = [](Canvas& c) {
  // It leans about its foot. The rock is drawn afterwards and covers the lower edge.
  c.placed({{16, 44}, 0.18}, [&] { c.polygon({{-10, 4}, {-7, -22}, {0, -41}, {8, -20}, {10, 4}}, kWhite); });
  c.strip({{3, 45, 3}, {14, 42, 4}, {28, 45, 3}}, kBasalt);
};

Drawing warning = [](Canvas& c) {
  c.rect(23, 30, 5, 26, kDriftwood), c.polygon({{2, 5}, {47, 2}, {49, 30}, {4, 33}}, kDriftwood);
  const Color ink = kNavy.dark;
  c.ellipse(31, 17, 13, 9, ink), c.polygon({{40, 17}, {47, 8}, {47, 26}}, ink);
  // A wedge in the colour of the board, laid over the ink, opens the mouth. It must follow the
  // body and come before the teeth.
  c.polygon({{12, 17}, {27, 9}, {27, 25}}, kDriftwood.base);
  for (const int x : {19, 23, 27})
    c.polygon({{x - 2.0, 21.0 - (27 - x) * 0.3}, {x + 0.0, 15}, {x + 2.0, 21.0 - (27 - x) * 0.3}},
              kDriftwood.light);
  c.ellipse(32, 12, 1.5, 1.5, kDriftwood.light);
  c.polygon({{5, 17}, {17, 17}, {14, 21}, {8, 21}}, ink), c.rect(10, 10, 1, 7, ink),
      c.polygon({{11, 10}, {16, 15}, {11, 15}}, ink);
  for (const Point nail : {Point(25, 5), {25, 29}}) c.dot(nail.x, nail.y, kIron.dark);
};

Drawing buoy = [](Canvas& c) {
  c.polygon({{9, 38}, {13, 10}, {19, 10}, {23, 38}}, kIron.base),
      c.polygon({{12, 35}, {14, 14}, {18, 14}, {20, 35}}, kClear);
  c.rect(11, 24, 10, 1, kIron.dark), c.rect(15, 2, 2, 9, kIron.dark), c.ellipse(16, 4, 3, 3, kRed);
  c.over(kOutline, [&] { c.ellipse(16, 19, 4, 4, kWood), c.rect(11, 20, 10, 2, kWood.dark); });
  c.over(kOutline, [&] {
    // The float is cut off at 49, where the water would be. The cut goes from 4 to 28, just as
    // wide as the ellipse is at that height.
    c.ellipse(16, 44, 15, 8, kRed), c.rect(1, 43, 30, 2, kWhite.base), c.rect(4, 49, 24, 6, kClear);
  });
};

// A bed, a cup, a lamp, and a stroke for each year.
Drawing nook = [](Canvas& c) {
  // The board's upper edge is at 24, and what stands on it ends there: the clock's feet at 22 + 2,
  // the cup at 17 + 7, the books at 14 + 10 and 15 + 9.
  c.over(kOutline, [&] { c.rect(8, 24, 44, 4, kDriftwood); });
  c.over(kOutline, [&] {
    c.ellipse(18, 17, 6, 6, kWhite), c.rect(16, 9, 4, 2, kRed.base), c.rect(13, 22, 2, 2, kRed.base),
        c.rect(21, 22, 2, 2, kRed.base);
  });
  c.rect(17, 13, 1, 4, kInk.base), c.rect(17, 17, 3, 1, kInk.base);
  c.over(kOutline, [&] { block(c, 30, 17, 7, 7, kMint), c.rect(37, 19, 2, 3, kMint.dark); });
  c.over(kOutline, [&] { block(c, 42, 14, 3, 10, kPink), block(c, 45, 15, 4, 9, kBlue); });
};

// What wakes an old fish, and what he lies on.
Drawing lullaby = [](Canvas& c) {
  for (const int x : {12, 70}) c.rect(x, 34, 4, 20, kDriftwood);
  c.polygon({{2, 5}, {82, 2}, {84, 38}, {4, 41}}, kDriftwood);
  const Color ink = kNavy.dark;
  c.strip({{9, 31, 3}, {26, 16, 3}}, kRed);
  // The holes climb as they go right, to follow the slant of the red pipe.
  for (const int hole : {0, 4, 8}) c.rect(13 + hole, 26 - hole, 2, 2, ink);
  c.pixels(9, 9, {"...nnnnn", "...n...n", ".nnn.nnn", ".nnn.nnn"}, {{'n', ink}});
  c.rect(31, 21, 6, 2, ink), c.polygon({{37, 17}, {42, 22}, {37, 27}}, ink);
  c.ellipse(56, 22, 9, 8, kMoss), c.polygon({{63, 22}, {70, 15}, {70, 29}}, kMoss);
  c.ellipse(51, 19, 3, 3, kWhite.light), c.rect(50, 19, 2, 2, ink);
  c.strip({{48, 26, 1}, {44, 30, 1}}, kWhite), c.strip({{52, 27, 1}, {53, 32, 1}}, kWhite);
  c.pixels(71, 17,
           {"....n....", "...nnn...", "..nnnnn..", "..nnnnn..", ".nnnnnnn.", ".nnnnnnn.", "nnnnnnnnn",
            "...nnn..."},
           {{'n', ink}});
};

const Album::Page pages([] {
  enterThings("coast", {[] { return withGull(beyond(136, 128, catRock)(), 30, 0); }, standing(112, 60, ribs),
                        standing(120, 80, anchors), beyond(144, 252, arch), standing(32, 46, tooth),
                        standing(52, 56, warning), standing(32, 50, buoy),
                        [] {
                          // The strokes are added after the outline has been made, so they stay
                          // thin scratches without one.
                          Canvas c = outlined(64, 48, nook);
                          for (int i = 0; i < 12; ++i) {  // five to a bundle
                            // Twelve bundles, four to a row: x is 10, 22, 34, 46 and y is 32, 38,
                            // 44. Four upright strokes and one across make five, sixty in all.
                            const int x = 10 + i % 4 * 12, y = 32 + i / 4 * 6;
                            for (int stroke = 0; stroke < 4; ++stroke)
                              c.rect(x + stroke * 2, y, 1, 4, 0x9CB4CC);
                            c.line({x - 1.0, y + 3.0}, {x + 7.0, y + 0.0}, 0x9CB4CC);
                          }
                          return c;
                        },
                        standing(88, 56, lullaby)});
});
}}  // namespace Coast
