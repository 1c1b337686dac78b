/*
 * Paints pieces of buildings and their ornaments onto a canvas that the caller hands over, at the
 * place the caller gives. The functions return nothing and share no variables, so the order of
 * calls decides what covers what. Roof, awning and teapot bring their own outline through `over`;
 * the others leave the contour to whoever calls them. Walls and clumps of leaves are first built
 * on a canvas of their own and then stamped.
 */
#include "tiles/TownParts.h"

#include <cmath>

#include "Dice.h"
#include "tiles/Details.h"
#include "tiles/Ground.h"

namespace TownParts {
void roof(Canvas& c, int x, int y, int width, int height, int inset, Tones clay) {
  c.over(kThingOutline, [&] {
    for (int row = 0; row < height; ++row) {
      // The margin shrinks evenly to 0 at the eaves: with an inset of 10 and a height of 21 it is
      // 10 in row 0, 5 in row 10 and 0 in row 20. The height must be at least 2, because it
      // divides by height - 1.
      const int margin = inset * (height - 1 - row) / (height - 1);
      for (int at = margin; at < width - margin; ++at) {
        // Tiles are 6 wide and 5 high, and each course is shifted by half a tile. Counting from x
        // rather than from the margin keeps the joints upright although the roof slopes.
        const int across = (at + row / 5 * 3) % 6, down = row % 5;
        const bool isJoint = down == 4 ? across != 0 : down == 3 && across == 0;
        // Light falls on the ridge, on the left slope and on the second row of one tile in five.
        // The product with 7 scatters those: tiles 0 and 5 in the first course, 3 and 8 in the
        // second.
        const bool isLit =
            row < 2 || at < margin + 2 || (down == 1 && (at + row / 5 * 3) / 6 * 7 % 5 == row / 5 % 5);
        // Dark wins over light, so joints stay visible in the ridge and the right slope stays in
        // shade.
        c.dot(x + at, y + row,
              isJoint || at >= width - margin - 2 ? clay.dark
              : isLit                             ? clay.light
                                                  : clay.base);
      }
    }
  });
  c.over(kThingOutline, [&] {
    c.rect(x, y + height, width, 1, kWhite.light), c.rect(x, y + height + 1, width, 1, kWhite.base);
    c.rect(x, y + height + 2, width, 1, kWhite.dark);
  });
}

void ashlar(Canvas& c, int x, int y, int width, int height, Tones stone) {
  // On its own canvas the courses begin at the wall's corner wherever the wall is put, and nothing
  // spills past its sides.
  Canvas wall(width, height, stone.base);
  masonry(wall, between(stone.base, stone.dark), 16, 8);
  wall.specks(stone.base, stone.light, 0.04, width, 4);
  wall.rect(0, 0, 1, height, stone.light), wall.rect(width - 2, 0, 2, height, stone.dark);
  c.stamp(wall, x, y);
}

void arch(Canvas& c, int x, int y, int width, int height, Color color) {
  const double radius = width / 2.0;
  for (int row = 0; row < height; ++row) {
    // `above` is how far the middle of a row lies over the centre of the circle, and 0 further
    // down, where the sides run straight. For a width of 10, row 0 has 4.5 and a margin of 3, so 4
    // pixels are filled; from row 4 on all 10 are.
    const double above = std::max(0.0, radius - row - 0.5);
    const int margin = std::lround(radius - std::sqrt(radius * radius - above * above));
    c.rect(x + margin, y + row, width - 2 * margin, 1, color);
  }
}

void archedWindow(Canvas& c, int x, int y, int width, int height, Tones glass) {
  // The frame is a white arch one pixel larger on the left, right and top. The glass covers its
  // middle, and both end at the same row, where the sill takes over.
  arch(c, x - 1, y - 1, width + 2, height + 1, kWhite.base);
  arch(c, x, y, width, height, glass.base);
  c.within({glass.base}, [&] {
    c.rect(x, y, width, 3, glass.dark);
    c.line({x + 1.0, y + 9.0}, {x + 5.0, y + 5.0}, glass.light);
  });
  c.rect(x + width / 2, y, 1, height, kWhite.base), c.rect(x, y + height * 3 / 5, width, 1, kWhite.base);
  c.rect(x - 2, y + height, width + 4, 1, kWhite.light),
      c.rect(x - 2, y + height + 1, width + 4, 1, kStone.base);
}

void awning(Canvas& c, int x, int y, int width, Tones cloth) {
  c.over(kThingOutline, [&] {
    for (int at = 0; at < width; ++at) {
      const Tones stripe = at / 6 % 2 ? kWhite : cloth;
      const int hem = at % 6 % 5 ? 12 : 10;
      // The longest strip is painted first and the shorter ones over it, so the dark tone shows
      // only at the hem, below row 7.
      c.rect(x + at, y, 1, hem, stripe.dark), c.rect(x + at, y, 1, 7, stripe.base);
      c.rect(x + at, y, 1, 2, stripe.light);
    }
  });
}

void flowers(Canvas& c, int x, int y, int width) {
  c.rect(x, y - 2, width, 2, kGreen.base);
  for (int at = 0; at + 2 < width; at += 3) {
    const Color petals[] = {kRed.light, kWhite.light, kPink.base};
    c.rect(x + at + 1, y - 3, 2, 2, kLeaf.dark);
    // The step of 3 makes `at` even and odd in turn, so each second blossom stands a pixel higher.
    // x shifts the order of colours: at x 4 it runs white, pink, red. x must not be negative, or
    // the index would be too.
    c.rect(x + at, y - 4 - at % 2, 2, 2, petals[(x + at / 3) % 3]);
  }
}

void foliage(Canvas& c, std::initializer_list<Knot> clumps, Tones leaves) {
  // Each clump gets a fresh canvas, so that `onArt` below sees only this clump and its light
  // leaves don't spread over earlier ones.
  for (const Knot& knot : clumps) {
    // The leaves of a clump hang in rows, the lit ones over the dark ones.
    Canvas clump(c.width(), c.height());
    const auto tuft = [&](double shift, double size, Color color) {
      const double x = knot.x - shift * 0.5, y = knot.y - shift;
      clump.ellipse(x, y, size - 1, size * 0.85 - 1, color);
      // u walks across the tuft and v is the height of its rim there, so pointed leaves hang along
      // the lower rim and round ones sit on the upper. u stays between -size and size, which keeps
      // the root real.
      for (double u = 1.5 - size; u < size; u += 4.2) {
        const double v = 0.85 * std::sqrt(size * size - u * u);
        clump.strip({{x + u * 0.85, y + v - 3, 2.2}, {x + u * 1.05, y + v + 1 + grain(u, size), 0.6}}, color);
        clump.ellipse(x + u * 0.9, y - v + 1.5, 2.6, 1.8, color);
      }
    };
    // The dark tuft sets the shape. The other two are smaller, moved up and to the left, and held
    // inside it: at radius 20 the base tone rises by 5.6 and the light one by 12.4.
    tuft(0, knot.radius, leaves.dark);
    clump.onArt([&] {
      tuft(knot.radius * 0.28, knot.radius * 0.92, leaves.base);
      tuft(knot.radius * 0.62, knot.radius * 0.6, leaves.light);
    });
    c.stamp(clump, 0, 0);
  }
}

void teapot(Canvas& c, int x, int y, Tones glaze) {
  c.over(kThingOutline, [&] {
    c.pixels(x, y,
             {"......l......", "....lllbb....", "l...ddddd.bb.", "lb.llbbbbb..b", ".bblbwbwbbd.b",
              ".bbbbbwbbbddd", "..dbbbbbbdd..", "...dddddd...."},
             {{'l', glaze.light}, {'b', glaze.base}, {'d', glaze.dark}, {'w', kWhite.light}});
  });
}

void acorn(Canvas& c, double x, double y, double radius, Tones nut, Tones cap) {
  c.ellipse(x, y + radius * 0.2, radius * 0.85, radius, nut);
  // The cap follows the nut to cover its top, and the stalk begins inside the cap. At radius 10
  // the whole reaches from 13.5 above y to 12 below.
  c.ellipse(x, y - radius * 0.5, radius * 1.05, radius * 0.55, cap);
  c.rect(x - 1, y - radius * 1.35, 2, radius * 0.4, cap.base);
}
}  // namespace TownParts
