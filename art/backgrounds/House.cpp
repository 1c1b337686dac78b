// Inside the cats' house.
#include "Album.h"
#include "backgrounds/Backdrop.h"
#include "backgrounds/Motifs.h"

namespace House { namespace {
// Paints the cats' house piece by piece and sets the pieces up as three rooms. The first constant
// hands Album a lambda that draws numbered pictures: walls and furniture under one stem, small
// framed pictures, drawn through framed, under another. The second hands Backdrop rows of
// characters that stand for those pictures. kLegend ties the two together by position, so the
// numbers given to house, attic and frame must stay in step with its strings.
constexpr Color kAir = 0xF0A0B0;
constexpr Tones kPaper{0xE890A8, 0xF2A4B4, 0xF8B8C0}, kOak{0x8A4A52, 0xB06A5C, 0xD08C6C},
    kGilt{0xA86448, 0xD9A066, 0xF2D08A};

// The subject draws in the coordinates of the whole canvas, so callers have to allow for the
// border themselves. For 28 by 38 the ground is 22 by 26 and begins at (3, 9), which is why the
// grandmother's head sits at (14, 21).
void framed(Canvas& c, Color ground, const std::function<void()>& subject) {
  const int width = c.width(), height = c.height();
  c.line(Point(width / 2, 0), Point(width / 2 - 6, 6), kOak.dark),
      c.line(Point(width / 2, 0), Point(width / 2 + 6, 6), kOak.dark);
  block(c, 0, 6, width, height - 6, kGilt, 1), c.rect(2, 8, width - 4, height - 10, kGilt.dark),
      c.rect(3, 9, width - 6, height - 12, ground);
  // The subject may cover nothing but the ground colour, so the frame has to be finished first.
  // This trims the sea in the boat picture, drawn 32 wide over a ground of 26.
  c.within({ground}, subject);
}

const Album::Page pages([] {
  const Pieces house{"kitty_house_background_", kAir};
  house(1, 64, 64, 0, [](Canvas& paper) {
    paper.rect(0, 0, 64, 64, kPaper.base);
    // Two stripes 32 apart; x / 2 sets the second column of motifs half a repeat lower, at 20 and
    // 52 instead of 4 and 36. The last one ends at row 58, inside the tile.
    for (const int x : {0, 32}) {
      paper.rect(x, 0, 10, 64, kPaper.light), paper.rect(x + 2, 0, 1, 64, kPaper.base),
          paper.rect(x + 7, 0, 1, 64, kPaper.base);
      for (const int y : {4, 36})
        paper.pixels(x + 18, y + x / 2, {"..p.p..", "p.p.p.p", "p.....p", "..ppp..", ".ppppp.", ".pp.pp."},
                     {{'p', kPaper.dark}});
    }
  });
  house(2, 64, 88, 0.5, [](Canvas& panels) {
    panels.rect(0, 0, 64, 88, kOak.base), pipe(panels, 0, 0, 64, 4, kOak), pipe(panels, 0, 24, 64, 5, kOak);
    // Three rectangles, smaller by one pixel each time, leave a dark edge at the top and left and
    // a light one at the bottom and right, so the panel looks sunk into the wood.
    for (const int y : {7, 34, 60})
      for (int x = 4; x < 64; x += 32)
        panels.rect(x, y, 24, 14, kOak.light), panels.rect(x, y, 23, 13, kOak.dark),
            panels.rect(x + 1, y + 1, 22, 12, kOak.base);
  });
  house(3, 64, 70, 0.22, [](Canvas& c) {  // a window
    arch(c, 10, 4, 44, 62, kWhite.base), arch(c, 13, 7, 38, 56, 0xFFD6A4);
    c.within({0xFFD6A4}, [&] { c.rect(0, 32, 64, 32, 0xFFF0C8); });
    // The colours listed are those already on the glass. The white of the window is not among
    // them, so hill and bushes can be drawn too large and still stop at the frame.
    c.within({0xFFD6A4, 0xFFF0C8}, [&] {
      c.polygon({{8, 60}, {26, 36}, {36, 48}, {44, 42}, {58, 60}}, 0xD0A8C8);
    });
    c.within({0xFFF0C8, 0xD0A8C8}, [&] {
      balls(c, {{18, 62, 9}, {34, 64, 8}, {48, 60, 9}}, {0x78A890, 0x90BC94, 0xB8D49C});
    });
    c.rect(31, 6, 2, 58, kWhite.base), c.rect(12, 28, 40, 2, kWhite.base), pipe(c, 6, 64, 52, 4, kWhite);
    // The same curtain is drawn twice; a scale of -1 with the origin at 64 turns column x into 64
    // - x. Its folds run from 7, 13 and 19 to 4, 5 and 6, gathered by the band at row 41.
    for (const double side : {1.0, -1.0})
      c.placed({{side > 0 ? 0.0 : 64.0, 0}, 0, {side, 1}}, [&] {
        c.polygon({{2, 3}, {24, 3}, {18, 26}, {8, 42}, {12, 62}, {2, 62}}, kTeal.base);
        for (const int x : {7, 13, 19}) c.line(Point(x, 4), Point(3 + x / 5, 40), kTeal.dark);
        c.line({6, 44}, {7, 61}, kTeal.dark), c.rect(2, 41, 7, 2, kGilt.light);
      });
    pipe(c, 0, 1, 64, 3, kOak);
  });
  house(4, 52, 84, 0.45, [](Canvas& c) {  // books
    block(c, 2, 2, 48, 82, kOak), pipe(c, 0, 0, 52, 4, kOak);
    Dice dice(4);
    const Color covers[] = {kTeal.base, kPlum.light, kSand.base, kBlue.dark, kLavender.light, kWhite.base};
    for (int y = 7; y < 78; y += 19) {
      c.rect(6, y, 40, 16, kWine.light);
      // A book starts at column 41 at the latest and is at most 4 wide, so it ends inside the
      // niche, which goes to 46. The shelf at 26 stops early to leave room for the pink ball. wide
      // has no value until the body rolls it, before the step adds it.
      for (int x = 7, wide; x < (y == 26 ? 30 : 42); x += wide) {
        wide = dice(3, 4);
        const int tall = dice(9, 14);
        c.rect(x, y + 16 - tall, wide, tall, covers[dice(0, 5)]),
            c.rect(x, y + 18 - tall, wide, 1, kGilt.base);
      }
    }
    c.ellipse(39, 38, 4, 4, kPink.base), c.line({36, 36}, {41, 40}, kPink.dark);
  });
  house(5, 26, 86, 0.42, [](Canvas& c) {  // a clock with ears, and a fish for a pendulum
    block(c, 4, 26, 18, 48, kOak), block(c, 1, 72, 24, 14, kOak),
        catHead(c, 13, 18, 12, kOak.base, kOak.base);
    c.ellipse(13, 18, 8, 8, kWhite.base), c.rect(12, 12, 1, 7, kInk.base), c.rect(12, 18, 5, 1, kInk.base);
    arch(c, 8, 33, 10, 35, kWine.light), c.rect(12, 33, 1, 20, kGilt.base);
    c.placed({{12.5, 58}, 1.57}, [&] { fish(c, 0, 0, 13, kGilt.light); });
  });
  house(6, 70, 62, 0.45, [](Canvas& c) {  // an armchair under a lamp
    c.rect(57, 16, 2, 44, kOak.dark), c.ellipse(58, 61, 7, 2, kOak.dark),
        c.polygon({{52, 0}, {64, 0}, {69, 16}, {47, 16}}, kSand);
    for (int x = 48; x < 69; x += 2) c.rect(x, 16, 1, 2, kSand.dark);
    arch(c, 8, 20, 32, 36, kLavender.base);
    for (const Point p : {Point(18, 30), {29, 30}, {14, 38}, {23, 37}, {33, 38}})
      c.rect(p.x, p.y, 2, 2, kLavender.dark);
    pipe(c, 6, 46, 36, 12, kLavender);
    for (const int x : {6, 42})
      c.strip({{x + 0.0, 43, 4.5}, {x + 0.0, 55, 3.5}}, kLavender), c.rect(x - 1, 58, 3, 4, kOak.dark);
  });
  house(7, 48, 76, 0.45, [](Canvas& c) {  // a cat tree
    for (const auto& [x, top] : {std::pair(9, 8), {33, 30}}) {
      block(c, x, top, 6, 76, kSand, 1);
      for (int y = top + 4; y < 76; y += 3) c.rect(x, y, 6, 1, kSand.dark);
      // The platforms are centred at 12 and 36 with a radius of 12, so side by side they just fill
      // the 48 columns.
      c.ellipse(x + 3, top, 12, 4, kTeal);
    }
    block(c, 4, 52, 28, 24, kTeal), catHead(c, 17, 67, 7, kWine.light, kWine.light);
    c.rect(21, 11, 1, 18, kWhite.base), c.ellipse(21.5, 31, 3, 3, kRed.light);
  });
  // Same stem, other colour: the attic pieces take numbers 8 and 9 in the series of the house.
  const Pieces attic{house.stem, 0x70506C};
  attic(8, 128, 128, 0.55, [](Canvas& c) {
    boards(c, 16, kOak, 2);
    // Struts first, so that post and beam cover their ends at column 64 and row 12.
    for (const double side : {-1.0, 1.0}) c.strip({{64, 62, 3}, {64 + side * 48, 12, 3}}, kOak.dark);
    block(c, 58, 0, 12, 128, kOak), pipe(c, 0, 6, 128, 10, kOak);
    for (const int reach : {8, 14, 20}) c.line(Point(0, 16 + reach), Point(reach, 16), kWhite.dark);
    c.line({0, 16}, {14, 30}, kWhite.dark);
  });
  attic(9, 84, 84, 0.35, [](Canvas& c) {  // a round window over what nobody needs
    c.ellipse(44, 16, 15, 15, kOak), c.ellipse(44, 16, 12, 12, 0xFFE4B4), c.rect(43, 3, 2, 26, kOak.dark),
        c.rect(31, 15, 26, 2, kOak.dark);
    for (const Rectangle box : {Rectangle{0, 62, 28, 22}, {6, 46, 18, 16}})
      block(c, box.x, box.y, box.width, box.height, kWood),
          c.rect(box.x + box.width / 2 - 2, box.y, 4, 7, kSand.base);
    c.ellipse(56, 68, 19, 8, kTeal.dark), block(c, 37, 68, 38, 16, kTeal);
    for (const int x : {43, 66}) c.rect(x, 62, 3, 22, kGilt.dark);
    c.rect(54, 67, 4, 5, kGilt.light);
  });

  const Pieces frame{"kitty_house_frame_", kAir};
  frame(1, 28, 38, 0.35, [](Canvas& c) {  // grandmother
    framed(c, kTeal.dark,
           [&] { catHead(c, 14, 21, 7, kWhite.base, kInk.base), c.ellipse(14, 35, 9, 8, kPlum.light); });
    c.rect(10, 20, 2, 2, kInk.base), c.rect(16, 20, 2, 2, kInk.base), c.rect(13, 23, 2, 1, kPink.dark);
  });
  frame(2, 38, 28, 0.35, [](Canvas& c) {  // the big catch
    framed(c, kBlue.dark, [&] { fish(c, 19, 17, 24, kSilver.light); });
    c.dot(11, 16, kInk.base), c.rect(14, 14, 1, 6, kSilver.dark);
  });
  frame(3, 32, 30, 0.35, [](Canvas& c) {
    framed(c, kSky.base, [&] {
      c.polygon({{16, 10}, {16, 20}, {8, 20}}, kWhite.base),
          c.polygon({{8, 21}, {24, 21}, {21, 24}, {11, 24}}, kRed.dark), c.rect(0, 23, 32, 8, kBlue.dark),
          c.polygon({{17, 12}, {23, 20}, {17, 20}}, kWhite.dark);
    });
  });
  frame(4, 20, 24, 0.35, [](Canvas& c) {  // a mouse, from memory
    framed(c, kSand.light, [&] {
      c.ellipse(9, 17, 4, 3, kGrey.base), c.ellipse(7, 13, 2, 2, kPink.base),
          c.line({13, 18}, {16, 13}, kPink.dark);
    });
  });
});

// The nth character stands for the nth picture: C is fifth, the clock, and J ninth, the attic
// window. It has to stay above backdrops, which is built from it, as such constants are set up
// from top to bottom.
const Backdrop::Legend kLegend = {{"KittyPlayhouseBackground", "pwWBCATaJ"},
                                  {"KittyPlayhouseFrameBackground", "1234"}};

// What stands at the wall moves with it, or it would slide over the windows.
const Backdrop::Page backdrops{{"house",
                                BackgroundIds::KITTY_HOUSE_INSIDE,
                                kLegend,
                                {{0, 0, "p", 64},
                                 {0, -60, "w"},
                                 {0, 32, "......W....................W................"},
                                 {0, 58, "..1.........2..4.......................3...."},
                                 {0, 0, "..................C...B..........B.........."},
                                 {1, 0, ".A.........T...........A<......."}}},
                               {"library",
                                BackgroundIds::KITTY_HOUSE_INSIDE,
                                kLegend,
                                {{0, 0, "p", 64},
                                 {0, -60, "w"},
                                 {0, 32, ".........W........................"},
                                 {0, 62, "..............3...............1..."},
                                 {0, 0, "B...B............B....C..B........"},
                                 {1, 0, "............A.................."}}},
                               {"attic",
                                BackgroundIds::KITTY_HOUSE_INSIDE,
                                kLegend,
                                {{0, 0, "a", 128}, {0, 0, "......J.......................J<"}}}};
}}  // namespace House
