// The surfaces of water and lava. All these tiles repeat sideways, the lava's bubbles also downwards.
#include <numbers>

#include "Album.h"

namespace {
constexpr int kSize = 32, kLine = 8;  // the surface as the game reckons it lies on that row

// A swell that rises and falls where it is, highest in the first frame and lowest in the fourth.
int crest(int x, int frame, double height) {
  const double turn = 2 * std::numbers::pi;
  const double swell = std::sin(turn * x / kSize) * std::cos(turn * frame / 6);
  const double ripple = 0.4 * std::sin(turn * (2.0 * x / kSize + frame / 6.0));
  return kLine - 2 - std::lround(height * (swell + ripple));
}

Canvas water(int frame) {
  Canvas picture(kSize, kSize / 2);
  for (int x = 0; x < kSize; ++x) {
    const int top = crest(x, frame, 1.6);
    picture.rect(x, top, 1, kLine - top, kSky.light);
    picture.rect(x, top, 1, 2, kWhite.light);
  }
  // Light that plays below the surface.
  for (const auto [x, y, length] :
       {std::array{3, 10, 7}, {17, 11, 9}, {8, 13, 4}, {25, 14, 4}, {12, 16, 2}}) {
    const int drift = std::lround(1.5 * std::cos(std::numbers::pi / 3 * (frame + y)));
    for (int i = 0; i < length; ++i) picture.dot((x + drift + i + kSize) % kSize, y, kSky.light);
  }
  return picture;
}

Canvas lava(int frame) {
  Canvas picture(kSize, kSize / 2);
  for (int x = 0; x < kSize; ++x) {
    const int top = crest(x, frame, 1.2);
    picture.rect(x, top, 1, kSize / 2 - top, kOrange.dark);
    picture.rect(x, top, 1, 5 - (x / 4 + frame / 3) % 2, kOrange.base);
    picture.rect(x, top, 1, 2, kYellow.base);
    picture.dot(x, top, kYellow.light);
  }
  return picture;
}

// Bubbles that swell and burst, each in its turn.
Canvas lavaBubbles(int frame) {
  Canvas picture(kSize, kSize, kOrange.dark);
  const auto bubble = [&](int x, int y, int phase) {
    static constexpr double kRadii[] = {0, 0.6, 1.2, 1.6, 2.5, 3.2, 3.6, 0};
    const int age = (frame + phase) % 8;
    if (age == 7)
      for (const auto [dx, dy] : {Point{-4, 0}, {3, 0}, {0, -4}, {0, 3}})
        picture.dot(x + dx, y + dy, kOrange.base);
    picture.ellipse(x + 0.5, y + 0.5, kRadii[age], kRadii[age], kOrange.base);
    if (age > 2 && age < 7) picture.rect(x - 1, y - 1, 1, 1, kYellow.base);
  };
  for (const int y : {3, 17, 27}) picture.rect(4 + y, y, 6, 1, kBrown.base);
  for (const int y : {9, 22}) picture.rect(28 - y, y, 5, 1, kBrown.base);
  bubble(7, 8, 0);
  bubble(24, 12, 3);
  bubble(14, 21, 5);
  bubble(27, 27, 1);
  return picture;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "waterCollisionSpriteAnim_", 6, water);
  clip(Sheet::sprites, "lavaCollisionSpriteAnim_", 6, lava);
  clip(Sheet::sprites, "lavaBubblesSpriteAnim_", 8, lavaBubbles);
});
}  // namespace
