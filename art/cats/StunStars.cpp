/*
 * Draws small stars circling on a flattened ellipse, as five-frame clips at 32 and 64 pixels. The
 * static Page names both clips and gives each a lambda around stars(), which calls star() for
 * every shape. A frame depends on nothing but its number and the size.
 */
#include <algorithm>
#include <cmath>

#include "Album.h"

namespace StunStars { namespace {
void star(Canvas& canvas, double x, double y, double radius) {
  canvas.polygon(starCorners({x, y}, 5, radius, radius * 0.5), kYellow);
}

// Three stars that turn around a dizzy head. Five frames take each to the place of the next.
Canvas stars(int frame, int size) {
  Canvas canvas(size, size);
  const double middle = size / 2.0;
  struct Star {
    double x, y, radius;
  };
  std::vector<Star> all;
  for (int i = 0; i < 3; ++i) {
    const double angle = (i + frame / 5.0) * kTurn / 3, near = (1 + std::sin(angle)) / 2;
    all.push_back({middle - size * 0.3 * std::cos(angle), middle + size * 0.13 * std::sin(angle),
                   size * (0.1 + 0.03 * near)});
  }
  // The lowest star comes last: it is also the largest, so it passes in front.
  std::ranges::sort(all, {}, &Star::y);
  for (const Star& one : all) {
    Canvas layer(size, size);
    star(layer, std::floor(one.x) + 0.5, std::floor(one.y) + 0.5, one.radius);
    layer.outline();
    canvas.stamp(layer, 0, 0);
  }
  return canvas;
}

const Album::Page stun([] {
  clip(Sheet::sprites, "stunSpriteAnim_", 5, [](int frame) { return stars(frame, 32); });
  clip(Sheet::sprites, "stunBigSpriteAnim_", 5, [](int frame) { return stars(frame, 64); });
});
}}  // namespace StunStars
