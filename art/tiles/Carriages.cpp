// The inside of the train. All of it stands or hangs behind the cats.
#include "Album.h"
#include "backgrounds/Motifs.h"
#include "tiles/Details.h"
#include "tiles/Family.h"
#include "tiles/TownParts.h"
#include "tiles/TrainParts.h"

namespace Carriages { namespace {
using namespace TrainParts;
// Draws the furnishings of a railway carriage: a curtained window with a real hole in it, and
// furniture set out in plain pixel coordinates. board supplies the planks the drawings share,
// walnut unless told otherwise. lookout makes its own canvas, since its size follows from the
// hole; the others are given one, whose width and height stand only in the list at the end.
// Constructing pages hands that list over, so a drawing and its size there must change together.
constexpr Tones kPlush{0x1C5464, 0x3C8890, 0x84C4BC}, kWalnut{0x4C2838, 0x84504C, 0xC08468};
constexpr Color kShade = 0x2C1828;

void board(Canvas& c, double x, double y, double width, double height, Tones wood = kWalnut) {
  c.over(kLine, [&] { c.rect(x, y, width, height, wood.base); });
  c.rect(x, y, width, 1, wood.light), c.rect(x, y + height - 1, width, 1, wood.dark);
}

// For a hole in the wall of so many cells, through which the mountains rush by. It reaches a quarter of a
// cell beyond it.
Canvas lookout(int columns, int rows) {
  const int width = columns * kCell, height = rows * kCell;
  Canvas c(width + 8, height + 8);
  c.rect(0, 0, width + 8, height + 8, kLine), block(c, 1, 1, width + 6, height + 6, kWalnut);
  // The hole is cleared before bars and curtains are drawn; clearing it later would wipe them
  // away.
  c.rect(3, 3, width + 2, height + 2, kLine), c.rect(4, 4, width, height, kClear);
  // A bar stands at every fourth cell but not at the edge: a hole 64 wide gets none, one 128 wide
  // gets one at x 66 to 69, in its middle.
  for (int x = 4 * kCell; x < width; x += 4 * kCell)
    c.rect(x + 2, 4, 4, height, kWalnut.base), c.rect(x + 2, 4, 1, height, kWalnut.light),
        c.rect(x + 5, 4, 1, height, kLine);
  for (const bool isRight : {false, true})  // curtains, tied
    for (int u = 0; u < 11; ++u) {
      // u counts inwards from either side, so both curtains share one shape; the right one starts
      // at width + 3, the last column of the hole.
      const int x = isRight ? width + 3 - u : 4 + u;
      const Color fold = u % 4 == 0 ? kLacquer.light : u % 4 == 3 ? kLacquer.dark : kLacquer.base;
      for (int y = 0; y < height; ++y) {
        // Whole-number division narrows the curtain from 11 pixels to 4 at the tie and then lets
        // it widen again. With a height of 32, row 15 gives 11 - 6 = 5, row 16 gives 4 and row 31
        // gives 4 + 3 = 7.
        const int reach = y < height / 2 ? 11 - y * 14 / height : 4 + (y - height / 2) * 8 / height;
        if (u < reach) c.dot(x, 4 + y, y == height / 2 ? kCream.base : u == reach - 1 ? kLacquer.dark : fold);
      }
    }
  c.rect(4, 4, width, 3, kLacquer.base), c.rect(4, 7, width, 1, kLacquer.dark);
  for (int x = 6; x < width; x += 6) c.rect(x, 7, 3, 2, kCream.base);
  c.rect(1, height + 5, width + 6, 2, kWalnut.light);
  return c;
}

// Two face each other. The seats lie 16 pixels above the floor, the backs 32.
Drawing seats = [](Canvas& c) {
  for (const bool isRight : {false, true}) {
    // The right side mirrors the left about x 48: the back at 2 to 14 becomes 82 to 94, the seat
    // at 4 to 32 becomes 64 to 92. Whoever moves one must move the other.
    const double back = isRight ? 82 : 2, seat = isRight ? 64 : 4;
    c.over(kLine, [&] { c.rect(back, 8, 12, 28, kPlush.base); });
    c.rect(back, 8, 12, 1, kPlush.light), c.rect(back + (isRight ? 3 : 8), 10, 1, 24, kPlush.dark);
    board(c, back - 1, 36, 14, 4);
    c.over(kLine, [&] { c.rect(seat, 24, 28, 8, kPlush.base); });
    c.rect(seat, 24, 28, 1, kPlush.light), c.rect(seat, 29, 28, 1, kPlush.dark);
    for (const int u : {6, 14, 22}) c.dot(seat + u, 27, kPlush.light);
    board(c, seat, 32, 28, 3), board(c, isRight ? 68 : 24, 35, 4, 5);
    c.over(kLine, [&] { c.rect(back + 1, 5, 10, 6, kCream); });
  }
  board(c, 36, 18, 24, 3), board(c, 46, 21, 4, 19);
  c.over(kLine, [&] { c.rect(40, 13, 5, 5, kCream), c.rect(50, 15, 8, 3, kLacquer); });
};

// The net is a floor, 24 pixels below the upper edge and five cells long.
Drawing rack = [](Canvas& c) {
  const auto bag = [&](double x, double width, double height, Tones leather) {
    // Whatever its height, a bag ends at row 24, where the board of the rack begins.
    c.over(kLine, [&] { c.rect(x, 24 - height, width, height, leather); });
    c.rect(x + 3, 24 - height, 2, height, leather.dark),
        c.rect(x + width - 5, 24 - height, 2, height, leather.dark);
    c.over(kLine, [&] { c.rect(x + width / 2 - 3, 22 - height, 6, 2, leather.dark); });
  };
  bag(4, 22, 13, kTimber), bag(56, 18, 15, kPlush), bag(28, 24, 9, kLacquer);
  c.over(kLine, [&] { c.strip({{20, 10, 1.4}, {25, 6, 1.4}, {22, 1, 1.2}}, kFur); });  // travels as luggage
  board(c, 1, 24, 78, 4, kBrass);
  for (const int x : {8, 68})
    c.over(kLine, [&, x] { c.polygon({{x + 0.0, 28}, {x + 4.0, 28}, {x + 4.0, 36}}, kBrass); });
};

// Where the court eats. 6 cells; 32 pixels above the floor.
Drawing diningTable = [](Canvas& c) {
  c.over(kLine, [&] { c.polygon({{4, 20}, {92, 20}, {94, 34}, {2, 34}}, kCream.base); });
  c.rect(4, 20, 88, 1, kCream.light);
  for (int x = 3; x < 92; x += 8) c.polygon({{x + 0.0, 34}, {x + 4.0, 30}, {x + 8.0, 34}}, kLacquer.base);
  board(c, 44, 35, 8, 14), board(c, 34, 48, 28, 4);
  c.over(kLine, [&] { TownParts::teapot(c, 18, 11, kMint); });
  for (const int x : {34, 84}) c.over(kLine, [&, x] { c.rect(x, 15, 6, 5, kPlush); });
  // The pair named first settles the type for the bare {10, 7}. The stem of the lower plate rises
  // from 16 to 12, right up to the underside of the upper one.
  for (const auto& [y, half] : {std::pair(16, 11), {10, 7}})
    c.over(kLine, [&, y = y, half = half] {
      c.rect(60 - half, y, 2 * half, 2, kBrass), c.rect(59, y - 4, 2, 4, kBrass);
    });
  for (const int x : {51, 57, 63, 68})
    c.over(kLine, [&, x] { c.ellipse(x, 13.5, 2.4, 2, x % 2 ? kPink : kCream); });
  c.ellipse(60, 5, 2, 2, kLacquer.base);
};

// Letters, parcels, and one that has sent itself. 7 cells.
Drawing mail = [](Canvas& c) {
  board(c, 1, 2, 110, 78), c.rect(5, 6, 102, 70, kShade);
  for (int row = 0; row < 3; ++row)
    for (int column = 0; column < 4; ++column) {
      const double x = 7 + column * 26, foot = 28 + row * 23;
      // Each digit picks the contents of one pigeonhole, row by row, four to a row. The 4 stands
      // at index 6, so the cat in its box sits in row 1, column 2.
      const int kind = "023113402031"[row * 4 + column] - '0';
      if (kind == 0) {
        for (const int u : {2, 6, 10, 14})
          c.over(kShade, [&] { c.rect(x + u, foot - 10 - u % 4, 5, 10 + u % 4, u % 4 ? kCream : kPlush); });
      } else if (kind == 1) {
        c.over(kShade, [&] { c.rect(x + 2, foot - 14, 18, 14, kBrass); }),
            c.rect(x + 10, foot - 14, 2, 14, kLacquer.base), c.rect(x + 2, foot - 8, 18, 2, kLacquer.base);
      } else if (kind == 2) {
        for (const int y : {3, 6, 9, 12})
          c.over(kShade, [&] { c.rect(x + 3 + y % 2, foot - y, 15, 3, kCream); });
        c.rect(x + 14, foot - 12, 2, 2, kLacquer.base);
      } else if (kind == 3) {
        c.over(kShade,
               [&] { c.ellipse(x + 10, foot - 7, 9, 7, kTimber), c.rect(x + 8, foot - 17, 5, 4, kTimber); });
      } else {
        c.over(kShade, [&] { c.rect(x + 1, foot - 9, 20, 9, kBrass); });
        c.over(kShade, [&] {
          c.ellipse(x + 11, foot - 12, 7, 5, kFur),
              c.polygon({{x + 5, foot - 13}, {x + 4, foot - 20}, {x + 10, foot - 16}}, kFur),
              c.polygon({{x + 17, foot - 13}, {x + 18, foot - 20}, {x + 12, foot - 16}}, kFur);
        });
        c.rect(x + 8, foot - 13, 2, 2, kShade), c.rect(x + 13, foot - 13, 2, 2, kShade);
        c.rect(x + 15, foot - 7, 4, 4, kLacquer.base);
      }
    }
  // The shelves lie at the same heights as foot, 28 and then 23 more for each row, and come after
  // the contents to cover whatever reaches below.
  for (const int y : {28, 51, 74}) board(c, 4, y, 104, 3);
  for (const int x : {31, 57, 83}) c.rect(x, 6, 2, 70, kWalnut.dark);
};

Drawing door = [](Canvas& c) {
  board(c, 1, 2, 40, 58), c.over(kLine, [&] { c.rect(5, 6, 32, 54, kTimber.base); });
  c.rect(5, 6, 32, 1, kTimber.light);
  c.over(kLine, [&] { c.rect(10, 11, 22, 20, kPane); }), c.line({14, 26}, {24, 14}, kPane.light);
  c.over(kLine, [&] { c.rect(10, 36, 22, 20, kTimber.dark); });
  c.over(kLine, [&] { c.rect(15, 17, 12, 9, kCream); }),
      fish(c, 21, 22, 9, kLacquer.base);  // dining this way
  c.over(kLine, [&] { c.rect(33, 34, 3, 7, kBrass); });
};

// Tea for the whole train.
Drawing stove = [](Canvas& c) {
  c.over(kLine, [&] { c.rect(17, 0, 6, 24, kSteel); });
  c.over(kLine, [&] { c.rect(5, 34, 30, 30, kPitch); }), c.rect(5, 34, 30, 2, kPitch.light);
  c.over(kLine, [&] { c.rect(11, 42, 18, 12, kLacquer.dark); });
  c.ellipse(20, 53, 7, 5, 0xDC7C54), c.rect(11, 54, 18, 1, kLine), c.rect(17, 42, 1, 12, kLine),
      c.rect(23, 42, 1, 12, kLine);
  // The kettle comes after the pipe and hides its lower end; the plate drawn later covers the
  // kettle's own foot.
  c.over(kLine, [&] {
    c.ellipse(20, 24, 11, 9, kBrass), c.ellipse(20, 14, 5, 3, kBrass),
        c.strip({{29, 25, 1.6}, {35, 22, 1.4}, {36, 27, 1}}, kBrass);
  });
  board(c, 3, 32, 34, 3, kSteel), board(c, 7, 62, 5, 4, kSteel), board(c, 28, 62, 5, 4, kSteel);
};

// Globals of one file are initialised from top to bottom, so this must stay below the drawings it
// passes on.
const Album::Page pages([] {
  enterThings("carriage", {[] { return lookout(4, 2); }, [] { return lookout(8, 3); },
                           standing(98, 40, seats), standing(80, 37, rack), standing(96, 52, diningTable),
                           standing(112, 80, mail), standing(42, 60, door), standing(40, 66, stove)});
});
}}  // namespace Carriages
