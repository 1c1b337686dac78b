/*
 * Gives the parts that railway pictures are put together from. `car` and `standing` wrap a drawing
 * into a function that makes the outlined picture when it is called. The rest paint details onto a
 * canvas they are given, and are of use inside such a drawing. Details and contour share the
 * colour `kLine`, so they look like one piece.
 */
#include "tiles/TrainParts.h"

#include "Dice.h"
#include "backgrounds/Motifs.h"

namespace TrainParts {
// The picture is made one row too high, with the drawing moved down by 1, and the top row is cut
// off again. What the outline puts above the drawing goes with it, and the drawing keeps its own
// coordinates.
std::function<Canvas()> car(int width, int height, Drawing draw) {
  // Size and drawing are copied into the function, so it can be called long after `car` has
  // returned.
  return [=] {
    return outlined(
               width, height + 1,
               [&](Canvas& c) {
                 c.placed({{0, 1}}, [&] { draw(c); });
               },
               kLine)
        .cropped(0, 1, width, height);
  };
}

std::function<Canvas()> standing(int width, int height, Drawing draw) {
  // Here the spare row is at the foot, so nothing has to be moved and the cut takes the lowest
  // row.
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

void sheet(Canvas& c, double x, double y, double width, double height, Tones paint) {
  c.over(kLine, [&] { c.rect(x, y, width, height, paint.base); });
  // The order settles the corners: the shade at the foot covers the end of the left edge, and the
  // dark right edge comes last and runs through it. The top row keeps its light but for the last
  // two pixels.
  c.rect(x, y, width, 1, paint.light), c.rect(x, y + 1, 1, height - 1, mix(paint.base, paint.light, 0.5)),
      c.rect(x, y + height - 3, width, 3, mix(paint.base, paint.dark, 0.6)),
      c.rect(x + width - 2, y + 1, 2, height - 1, paint.dark);
}

void rivets(Canvas& c, double x, double y, double width, int step, Tones metal) {
  // Each rivet is a light pixel over a dark one. A width of 20 and a step of 6 give four, at 0, 6,
  // 12 and 18. The step must be above 0, or the loop would not end.
  for (double u = 0; u < width; u += step) c.dot(x + u, y, metal.light), c.dot(x + u, y + 1, metal.dark);
}

void underframe(Canvas& c, double x, double y, double width) {
  c.over(kLine, [&] { c.rect(x, y, width, 4, kSteel); });
  // The braces slope inwards from both ends to a bar 4 rows lower. At a width of 160 they run from
  // 34 to 52 and from 125 to 107, and the bar fills 52 to 107. The width must be more than 104, or
  // no bar is left.
  c.line({x + 34, y + 4}, {x + 52, y + 8}, kSteel.dark),
      c.line({x + width - 35, y + 4}, {x + width - 53, y + 8}, kSteel.dark),
      c.rect(x + 52, y + 8, width - 104, 1, kSteel.dark);
}

void coalHeap(Canvas& c, double x, double y, double width, int seed) {
  Dice dice(seed);
  c.over(kLine, [&] { c.rect(x, y + 1, width, 8, kPitch); });
  // The dice are thrown in a fixed order: size, rise, then the way to the next lump. Another throw
  // in between would give all later lumps other numbers.
  for (double u = 1; u < width - 7; u += dice(5, 8)) {
    const double size = dice(3, 5), rise = dice(0, 3);
    c.over(kLine, [&] {
      c.polygon({{x + u, y + 4},
                 {x + u + 1, y + 1 - rise},
                 {x + u + size, y - rise},
                 {x + u + size + 3, y + 2},
                 {x + u + size + 1, y + 6}},
                kPitch);
    });
    c.rect(x + u + 2, y + 1 - rise, size - 2, 1, kPitch.light);
  }
}

void passenger(Canvas& c, double x, double y, double width, double height, int who) {
  const double middle = x + width / 2, low = y + height;
  // The pane must already be painted in `kPane`, since the figures appear only there and the
  // window frame cuts them off. They are measured up from the lower edge, `low`.
  c.within({kPane}, [&] {
    // The remainder lets a caller simply count on through the windows: 7 gives the same traveller
    // as 1.
    switch (who % 6) {
      case 0:  // reads the paper
        catHead(c, middle, low - 7, 4.6, 0xD89070, kLine);
        c.rect(middle - 5, low - 4, 11, 4, kCream.light), c.rect(middle, low - 4, 1, 4, kCream.dark);
        break;
      case 1:  // a mole, who has seen no mountain from above
        c.ellipse(middle, low - 4, 5, 5.5, 0x6C5468), c.ellipse(middle - 3, low - 4, 2, 1.6, kPink.base);
        c.rect(middle - 1, low - 7, 2, 1, kLine);
        break;
      // Nobody sits here; a gleam crosses the empty pane from the lower left to the upper right.
      case 2: c.line({x + 2, low - 4}, {x + width - 4, y + 2}, kPane.light); break;
      case 3:  // asleep against the glass
        c.ellipse(middle + 2, low - 4, 6, 5, kFur), c.ellipse(middle - 2, low - 8, 1.6, 2, kFur.base),
            c.ellipse(middle + 6, low - 8, 1.6, 2, kFur.base);
        c.rect(middle - 1, low - 4, 2, 1, kLine), c.rect(middle + 3, low - 4, 2, 1, kLine);
        break;
      case 4:  // hats travel free
        c.ellipse(middle, low - 2, 5, 5, 0xE8C8A8), c.rect(middle - 6, low - 7, 13, 2, kLacquer.base),
            c.rect(middle - 3, low - 12, 7, 5, kLacquer.base), c.dot(middle - 2, low - 4, kLine),
            c.dot(middle + 2, low - 4, kLine);
        break;
      default:  // a goldfish, on its way to the sea
        // The bowl comes first, then the line of the water, and the fish last so that it swims in
        // front.
        c.ellipse(middle, low - 5, 5.4, 5, kPane.light), c.rect(middle - 4, low - 7, 9, 1, kCream.light),
            fish(c, middle, low - 4, 7, kLacquer.light);
    }
  });
}
}  // namespace TrainParts
