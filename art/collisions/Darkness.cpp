// The darkness over rooms and caves, and the lights that cut holes into it: where a light is solid, the
// darkness is gone.
#include "Album.h"

namespace Darkness { namespace {
constexpr Color kDarkness = 0x0E0C18;

// Rings that grow fainter towards the edge.
Canvas light(int size, double radius) {
  Canvas picture(size, size);
  for (const auto [part, opacity] : {Point{1, 0.3}, {0.88, 0.6}, {0.76, 1}})
    picture.ellipse(size / 2.0, size / 2.0, part * radius, part * radius, veiled(kWhite.light, opacity));
  return picture;
}

// The ragged left edge of a shaded place.
Canvas edge() {
  Canvas picture(16, 16);
  static constexpr int kStarts[] = {6, 5, 7, 9, 8, 6, 4, 5, 7, 10, 9, 7, 8, 6, 5, 6};
  for (int y = 0; y < 16; ++y) picture.rect(kStarts[y], y, 16, 1, kDarkness);
  return picture;
}

const Album::Page pages([] {
  picture(Sheet::sprites, "dark_shade_1", [] { return Canvas(16, 16, kDarkness); });
  picture(Sheet::sprites, "dark_shade_2", edge);
  picture(Sheet::sprites, "dark_shade_3", [] { return edge().mirrored(); });
  clip(Sheet::sprites, "darkSmallSpotlightCollisionSpriteAnim_", 6, [](int frame) {
    static constexpr double kRadii[] = {38, 37, 36, 37, 38, 39};
    return light(80, kRadii[frame]);
  });
  picture(Sheet::sprites, "darkBigSpotlightCollisionSpriteAnim_a", [] { return light(256, 96); });
});
}}  // namespace Darkness
