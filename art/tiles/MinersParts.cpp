/*
 * Paints the timber, slate, glass and snow of which the miners' buildings are put together. Most
 * functions work straight on the canvas of the caller, so what comes later covers what came
 * before, and the larger pieces, such as a timbered wall or a dormer, are made of the smaller
 * ones. Two return a new canvas instead: standing runs a whole drawing and trims its foot, and
 * settled then cuts the finished picture into strips and shifts them. Snow on the roofs belongs at
 * the end of the drawing, as it looks for what is topmost. Nothing is remembered between calls.
 */
#include "tiles/MinersParts.h"

#include <cmath>

#include "Dice.h"
#include "tiles/Details.h"
#include "tiles/Ground.h"

namespace MinersParts {
void beam(Canvas& c, double x, double y, double width, double height) {
  c.rect(x, y, width, height, kBeam.base);
  // The longer side decides whether it lies or stands; a square counts as standing. The dark edge
  // is outside the given size, so a post 3 wide covers 4.
  width > height ? c.rect(x, y, width, 1, kBeam.light) : c.rect(x, y, 1, height, kBeam.light);
  width > height ? c.rect(x, y + height, width, 1, kBeam.dark) : c.rect(x + width, y, 1, height, kBeam.dark);
}

void brace(Canvas& c, Point from, Point to) {
  c.strip({{from.x + 1, from.y, 1.3}, {to.x + 1, to.y, 1.3}}, kBeam.dark);
  c.strip({{from.x, from.y, 1.2}, {to.x, to.y, 1.2}}, kBeam.base);
}

void shakes(Canvas& c, int x, int y, int width, int height, int inset, Tones wood, bool isSnowy) {
  // 0 at the eaves and inset at the ridge: with a height of 32 and an inset of 10, row 0 gives 10,
  // row 15 gives 5 and row 31 gives 0.
  const auto marginAt = [=](int row) { return inset * (height - 1 - row) / std::max(1, height - 1); };
  c.over(kThingOutline, [&] {
    for (int row = 0; row < height; ++row)
      for (int at = marginAt(row); at < width - marginAt(row); ++at) {
        // Shingles are 8 wide and 6 high, and shift starts each course elsewhere, at 0, 5, 2, 7
        // and so on, so that no joint runs on into the next course.
        const int course = row / 6, down = row % 6, shift = course * 5 % 8, piece = (at + shift) / 8;
        const double look = grain(piece * 3.1, course * 7.7);  // each has its own length and age
        const bool isJoint = (at + shift) % 8 == 0 || down == 5 || (down == 4 && look > 0.3);
        const Color face = look > 0.4    ? mix(wood.base, wood.light, 0.35)
                           : look < -0.4 ? mix(wood.base, wood.dark, 0.35)
                                         : wood.base;
        c.dot(x + at, y + row,
              isJoint                               ? wood.dark
              : down == 0 || at < marginAt(row) + 2 ? mix(wood.base, wood.light, 0.75)
                                                    : face);
      }
  });
  if (isSnowy)
    for (int at = 0; at < width; ++at) {
      // Two waves that do not keep step, for an edge without a pattern: on 32 rows it stays
      // between about 14 and 25.
      const int deep = height * 0.62 + 3 * std::sin(at * 0.21) + 2.4 * std::sin(at * 0.53 + 1);
      for (int row = 0; row < deep; ++row)
        if (at >= marginAt(row) && at < width - marginAt(row))
          c.dot(x + at, y + row, row > deep - 2 ? kDrift.dark : row > deep - 5 ? kDrift.base : kDrift.light);
    }
  c.over(kThingOutline, [&] {  // the board along the eaves
    c.rect(x - 1, y + height, width + 2, 4, kOak.base), c.rect(x - 1, y + height, width + 2, 1, kOak.light);
  });
  if (isSnowy) drift(c, x - 1, y + height, width + 2);
}

void roundDoor(Canvas& c, int x, int foot, Tones paint) {
  const double middle = x + 14, y = foot - 15;
  c.over(kThingOutline,
         [&] { c.ellipse(middle, y, 15.5, 15.5, kSlate.light), c.rect(x - 1, y, 30, 15, kSlate.light); });
  for (double angle = 0; angle < kTurn; angle += kTurn / 14)
    c.within({kSlate.light}, [&] { c.line({middle, y}, around({middle, y}, 16, angle), kSlate.base); });
  c.ellipse(middle, y, 12.5, 12.5, kThingOutline), c.rect(x + 1.5, y, 25, 15, kThingOutline);
  c.ellipse(middle, y, 11.5, 11.5, paint.base), c.rect(x + 2.5, y, 23, 14, paint.base);
  c.within({paint.base}, [&] {
    for (const int plank : {7, 12, 17, 22}) c.rect(x + plank, y - 13, 1, 30, paint.dark);
    c.ellipse(middle - 3, y - 10, 8, 2, paint.light);
  });
  for (const int v : {-5, 7})
    c.rect(x + 3, y + v, 12, 2, kPewter.dark), c.rect(x + 3, y + v, 12, 1, kPewter.base);
  c.ellipse(x + 21, y + 2, 1.8, 1.8, kBrass), block(c, x - 2, foot - 3, 32, 3, kSlate);
}

// Place and size are those of the glass; the frame takes 2 more on each side. With odd sizes, such
// as 9 by 13, the bars leave equal parts around them.
void pane(Canvas& c, int x, int y, int width, int height, Tones glass) {
  block(c, x - 2, y - 2, width + 4, height + 4, kBeam), c.rect(x, y, width, height, glass.base);
  c.rect(x, y, width, 2, glass.dark),
      c.line({x + 1.0, y + height - 2.0}, {x + height / 2.0, y + height / 2.0}, glass.light);
  c.rect(x + width / 2, y, 1, height, kBeam.base), c.rect(x, y + height / 2, width, 1, kBeam.base);
}

void minersLamp(Canvas& c, double x, double y, Tones glass) {
  c.rect(x, y, 1, 3, kBeam.dark);
  c.over(kThingOutline, [&] {
    c.pixels(
        x - 3, y + 3, {"..bbb..", ".bllbb.", ".gwwgg.", ".gwwgg.", ".ggggd.", "bbbbbbb", ".bbbbb."},
        {{'b', kBrass.dark}, {'l', kBrass.light}, {'g', glass.base}, {'w', glass.light}, {'d', glass.dark}});
  });
}

void pick(Canvas& c, Point at, double angle, double size) {
  c.over(kThingOutline, [&] {
    c.placed({at, angle}, [&] {
      // The tool turns about the given point: the shaft goes from size above it to 0.9 of size
      // below.
      c.rect(-1, -size, 2, size * 1.9, kOak);
      c.strip({{-size * 0.75, -size * 0.6, 0.7}, {0, -size, 1.9}, {size * 0.75, -size * 0.6, 0.7}},
              kPewter.light);
    });
  });
}

void snowCap(Canvas& c) {
  // The tops are all taken before any snow falls, as the slope is read two columns to the left and
  // right, where fresh snow would falsify it.
  std::vector<int> tops(c.width());
  for (int x = 0; x < c.width(); ++x) {
    int y = 0;
    while (y < c.height() && c.empty(x, y)) ++y;
    tops[x] = y;
  }
  for (int x = 0; x < c.width(); ++x) {
    // This also leaves out empty columns, whose top is the height itself, so it has to stand
    // before the colour is looked up there.
    if (tops[x] > c.height() - 8) continue;
    const int slope = std::abs(tops[std::max(0, x - 2)] - tops[std::min(c.width() - 1, x + 2)]);
    if (kDrift.has(c.at(x, tops[x]))) continue;  // it lies there already
    // On a steep edge only 2 pixels hold, elsewhere 3 to 5.
    const int deep = slope > 8 ? 2 : 4 + std::lround(1.4 * std::sin(x * 0.7));
    c.rect(x, std::max(1, tops[x] - 2), 1, deep, kDrift.light),
        c.rect(x, tops[x] - 2 + deep, 1, 1, kDrift.base), c.rect(x, tops[x] - 1 + deep, 1, 1, kDrift.dark);
  }
}

void drift(Canvas& c, int x, int y, int width) {
  for (int at = 0; at < width; ++at) {
    // The waves go by the place on the canvas, not within the drift, and hang stays between 0 and
    // 4.
    const int hang = 2 + std::lround(1.2 * std::sin((x + at) * 0.6) + 0.8 * std::sin((x + at) * 0.23));
    const bool isEnd = at == 0 || at == width - 1;
    c.rect(x + at, y - 2 + isEnd, 1, hang + 2 - isEnd, kDrift.light),
        c.rect(x + at, y + hang, 1, 1, kDrift.base);
    if (at % 11 == 4) c.rect(x + at, y + hang + 1, 1, 3, kSnow.base);  // icicles
  }
}

void stones(Canvas& c, int x, int y, int width, int height) {
  // A canvas of its own cuts off what sticks out: odd rows begin at -7, half a block to the left,
  // and the last block of a row may pass the right edge.
  Canvas wall(width, height, kSlate.dark);
  for (int v = 0, row = 0; v < height; v += 8, ++row)
    for (int u = -(row % 2 * 7); u < width; u += 14)
      block(wall, u, v, 13, 7, grain(u + x, v) > 0.1 ? Tones(0x283C4C, 0x4C6870, 0x84A4A0) : kSlate);
  c.stamp(wall, x, y);
}

// Fields of clay between posts, each braced in its own way.
void frame(Canvas& c, int x, int y, int width, int height, int fields, int seed, Tones glass) {
  for (int i = 0; i < fields; ++i) {
    const double left = x + 1 + i * (width - 3.0) / fields, right = x + 1 + (i + 1) * (width - 3.0) / fields,
                 middle = (left + right) / 2, foot = y + height - 2;
    // Even cases are windows and odd ones braces, so they take turns, and seed says which comes
    // first. There must be at least one field, as the width is divided by their number.
    switch ((seed + i) % 4) {
      case 0: pane(c, middle - 4, y + 9, 9, 13, glass); break;
      case 1: brace(c, {left, foot}, {right, y + 2.0}), brace(c, {left, y + 2.0}, {right, foot}); break;
      case 2: pane(c, middle - 4, y + 9, 9, 13, glass); break;
      default:
        brace(c, {left, y + height * 0.4}, {middle, foot}),
            brace(c, {right, y + height * 0.4}, {middle, foot});
        beam(c, left, y + height * 0.4, right - left, 2);
    }
  }
  for (int i = 0; i <= fields; ++i) beam(c, x + i * (width - 3) / fields, y, 3, height);
  beam(c, x, y, width, 3), beam(c, x, y + height - 3, width, 3);
}

void dormer(Canvas& c, double middle, int foot, Tones plaster, Tones roof, Tones glass, bool isSnowy) {
  c.over(kThingOutline, [&] {
    c.rect(middle - 8, foot - 16, 17, 16, plaster.base),
        c.polygon({{middle - 8, foot - 15.0}, {middle + 0.5, foot - 24.0}, {middle + 9, foot - 15.0}},
                  plaster.base);
  });
  pane(c, middle - 4, foot - 13, 9, 10, glass);
  for (const double side : {-1.0, 1.0})
    c.over(kThingOutline, [&] {
      c.polygon({{middle + 0.5, foot - 28.0},
                 {middle + 0.5 + side * 13, foot - 14.0},
                 {middle + 0.5 + side * 10, foot - 11.0},
                 {middle + 0.5, foot - 22.0}},
                isSnowy    ? kDrift.light
                : side < 0 ? roof.light
                           : roof.base);
    });
}

// No floor stands quite above the one below it.
Canvas settled(const Canvas& house, std::initializer_list<std::pair<int, int>> floors) {
  Canvas all(house.width(), house.height());
  // Each strip starts where the last one ended, so the lines must come from top to bottom and end
  // at the height, or the rows below stay empty.
  for (int from = 0; const auto& [to, shift] : floors) {
    all.stamp(house.cropped(0, from, house.width(), to - from), shift, from);
    from = to;
  }
  return all;
}

Canvas standing(int width, int height, const Drawing& draw) {
  // The outline under whatever ends at the foot falls into the extra row, which is cut off here.
  return outlined(width, height + 1, draw).cropped(0, 0, width, height);
}
}  // namespace MinersParts
