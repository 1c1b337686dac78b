// Conveyor belts, and geysers with their rocks.
#include <numbers>

#include "Album.h"
#include "collisions/Molten.h"

namespace Machines { namespace {
// Its stripes go as fast as it carries. Upside down it looks the same, so that one end serves for both.
Canvas belt(bool isEnd, int frame) {
  Canvas upper(16, 16);
  upper.rect(0, 0, 16, 4, kOutline);
  for (int x = 0; x < 16; ++x)
    for (const int y : {1, 2}) {
      // The pattern slides 6 pixels to the left with each frame: in row 1 the stripe covers
      // columns 1 to 6 in frame 0, and columns 11 to 15 and 0 in frame 1. Eight frames make 48
      // pixels, three whole periods of 16, so the clip closes. The + 16 keeps the sum from falling
      // below zero at the left edge, where % would give a negative rest.
      const bool isStripe = (x + 6 * frame - y + 16) % 16 < 6;
      upper.dot(x, y, isStripe ? (y == 1 ? kYellow.base : kYellow.dark) : y == 1 ? kGrey.dark : kCoal.light);
    }
  Canvas c(16, 16, kInk.light);
  c.stamp(upper, 0, 0);
  c.stamp(upper.turned(2), 0, 0);

  // Rounds the left half only, over the straight strips already there; the right half must stay
  // straight to join the next tile.
  for (int y = 0; isEnd && y < 16; ++y)
    for (int x = 0; x < 8; ++x) {
      const double distance = std::hypot(x - 7.5, y - 7.5);
      // Angle times 6.5 is roughly the way along the rim in pixels, so the stripes keep their
      // width and pace around the bend. On this half the angle lies between -pi and 0, so the
      // product is never below about -20.4, and the + 32 keeps the rest positive.
      const int way = 6.5 * std::atan2(x - 7.5, 7.5 - y) + 8 + 6 * frame + 32;
      c.dot(x, y,
            distance > 8.2                   ? kClear
            : distance > 7.1 || distance < 5 ? kOutline
            : way % 16 < 6                   ? kYellow.dark
                                             : kGrey.dark);
    }
  const Tones wheel = isEnd ? kRed : kSilver;
  c.over(kOutline, [&] { c.ellipse(8, 8, 4, 4, wheel.base); });
  c.placed({.at = {8, 8}, .angle = -frame * std::numbers::pi / 4},
           [&] { c.rect(-3.6, -1, 7.2, 2, wheel.dark); });
  c.rect(7, 7, 2, 2, kWhite.base);
  return c;
}

// A slab of basalt. The heat below shows in its cracks.
Canvas geyserRock(int frame) {
  // One colour for each of the 8 frames. The row reads the same backwards, so the glow swells,
  // fades and starts again without a jump.
  constexpr Color kGlow[] = {kMolten.dark,   kMolten.base,  kMolten.light, kWhiteHot.base,
                             kWhiteHot.base, kMolten.light, kMolten.base,  kMolten.dark};
  Canvas c(32, 16);
  c.polygon({{3, 1}, {29, 1}, {31, 4}, {31, 10}, {27, 15}, {5, 15}, {1, 11}, {1, 3}}, kLavender.dark);
  c.onArt([&] {
    c.polygon({{0, 0}, {32, 0}, {32, 5}, {24, 8}, {17, 6}, {9, 9}, {0, 7}}, kLavender.base);
    c.polygon({{0, 0}, {32, 0}, {30, 3}, {20, 3}, {14, 4}, {0, 4}}, kLavender.light);
    c.rect(0, 13, 32, 2, kPlum.base);
  });
  c.specks(kLavender.base, kLavender.dark, 0.04, 3, 2);
  c.pixels(5, 7,
           {"....x............x....",  //
            "....x.......x...xg....",  //
            "...xg.......x...g.....",  //
            "...gg......xg..xgg....",  //
            "..xg.g.....gg..g..gx..",  //
            "..gg..g...gg..gg...g..",  //
            ".ggg..gg.gggg.gg...gg.",  //
            "gggggggggggggggggggggg"},
           {{'x', kThingOutline}, {'g', kGlow[frame]}});
  c.outline(kThingOutline);
  return c;
}

Canvas geyserBody(int height) {
  constexpr Color kColumns[] = {kClear,        kMolten.dark,   kMolten.base,   kMolten.base,
                                kMolten.light, kMolten.base,   kMolten.base,   kMolten.light,
                                kMolten.light, kMolten.base,   kMolten.light,  kWhiteHot.base,
                                kMolten.light, kWhiteHot.base, kWhiteHot.base, kWhiteHot.light};
  Canvas c(32, height);
  // Each colour goes to a column and to its mirror image, so 16 entries fill 32 columns, clear at
  // the rims and brightest in columns 15 and 16. No row differs from another, so any height will
  // do.
  for (int x = 0; x < 16; ++x)
    for (const int column : {x, 31 - x}) c.rect(column, 0, 1, height, kColumns[x]);
  return c;
}

// Where the column strikes the rock it billows, and drops fly off.
Canvas geyserHead(int frame) {
  const double turn = frame * std::numbers::pi / 3;
  Canvas c(34, 20);
  c.stamp(geyserBody(8), 1, 8);
  // From the outside inwards, so that the middle billow lies over its neighbours.
  for (const int i : {0, 4, 1, 3, 2}) {
    const double x = 5 + 6 * i, y = 9 + 1.4 * std::sin(turn + 2.1 * i),
                 radius = 4.2 + 0.6 * std::cos(turn + 2.1 * i);
    c.ellipse(x, y + 1, radius + 0.4, radius + 0.4, kMolten.base);
    c.ellipse(x, y, radius, radius, kWhiteHot);
  }
  // A drop falls one row a frame, from row 12 to 17. The right one is three frames ahead: it is at
  // row 15 when the left one starts.
  for (const int side : {0, 1}) c.rect(32 * side, 12 + (frame + 3 * side) % 6, 2, 2, kMolten.light);
  return c;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "convoyBeltEndCollisionSpriteAnim_", 8, [](int frame) { return belt(true, frame); });
  clip(Sheet::sprites, "convoyBeltMiddleCollisionSpriteAnim_", 8,
       [](int frame) { return belt(false, frame); });
  clip(Sheet::sprites, "geiserRockCollisionSpriteAnim_", 8, geyserRock);
  clip(Sheet::sprites, "geiserHeadCollisionSpriteAnim_", 6, geyserHead);
  picture(Sheet::sprites, "geiserBody", [] { return geyserBody(8); });
});
}}  // namespace Machines
