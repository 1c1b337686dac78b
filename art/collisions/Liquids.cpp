// The surfaces of water and lava. All these tiles repeat sideways, the lava's bubbles also downwards.
#include <numbers>

#include "Album.h"

namespace Liquids { namespace {
constexpr int kSize = 32, kLine = 8;  // the surface as the game reckons it lies on that row

// A swell that rises and falls where it is, highest in the first frame and lowest in the fourth.
int crest(int x, int frame, double height) {
  const double swell = std::sin(kTurn * x / kSize) * std::cos(kTurn * frame / 6);
  const double ripple = 0.4 * std::sin(kTurn * (2.0 * x / kSize + frame / 6.0));
  return kLine - 2 - std::lround(height * (swell + ripple));
}

Canvas water(int frame) {
  constexpr Color kDim = veiled(kWhite.light, 0.2);
  Canvas picture(kSize, 52);
  for (int x = 0; x < kSize; ++x) {
    const int top = crest(x, frame, 1.6);
    picture.rect(x, top, 1, kLine - top, kSky.light);
    picture.rect(x, top, 1, 2, kWhite.light);
  }
  // Light that plays below the surface, ever fainter.
  for (const auto [x, y, length] : {std::array{3, 10, 7},
                                    {17, 11, 9},
                                    {8, 13, 4},
                                    {25, 14, 4},
                                    {14, 18, 9},
                                    {30, 21, 6},
                                    {5, 25, 7},
                                    {20, 30, 5},
                                    {10, 37, 4},
                                    {26, 43, 3},
                                    {4, 50, 2}}) {
    const int drift = std::lround(1.5 * std::cos(std::numbers::pi / 3 * (frame + y)));
    for (int i = 0; i < length; ++i)
      picture.dot((x + drift + i + kSize) % kSize, y, y < 16 ? kSky.light : kDim);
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

// Hot streams wind through it, and now and then a bubble swells and bursts.
Canvas lavaBubbles(int frame) {
  constexpr Color kHot = 0xEA8510, kCrust = 0xBC5628;
  Canvas picture(kSize, kSize, kOrange.dark);
  for (int x = 0; x < kSize; ++x) {
    const double bend = std::sin(kTurn * x / kSize),
                 ripple = std::sin(kTurn * (2.0 * x / kSize + frame / 8.0));
    if (x < 18) picture.rect(x, std::lround(6 + 2 * bend + ripple), 1, 3 < x && x < 14 ? 2 : 1, kHot);
    if (x > 12) picture.dot(x, std::lround(20 + 2 * bend + ripple), kCrust);
  }
  const auto bubble = [&](int x, int y, int phase) {
    static constexpr double kRadii[] = {0, 0, 0.6, 1.6, 2.5, 3.2, 3.6, 0};
    const int age = (frame + phase) % 8;
    if (age == 7)
      for (const auto [dx, dy] : {Point{-4, 0}, {4, 0}, {0, -4}, {0, 4}}) picture.dot(x + dx, y + dy, kHot);
    picture.ellipse(x + 0.5, y + 0.5, kRadii[age], kRadii[age], kHot);
    if (age > 3 && age < 7) picture.dot(x - 1, y - 1, kOrange.light);
  };
  bubble(23, 15, 0);
  bubble(8, 27, 4);
  return picture;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "waterCollisionSpriteAnim_", 6, water);
  clip(Sheet::sprites, "lavaCollisionSpriteAnim_", 6, lava);
  clip(Sheet::sprites, "lavaBubblesSpriteAnim_", 8, lavaBubbles);
});
}}  // namespace Liquids
