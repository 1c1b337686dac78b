// The surfaces of water and lava. All these tiles repeat sideways, the lava's bubbles also downwards.
#include <numbers>

#include "Album.h"
#include "collisions/Molten.h"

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

// White-hot where it meets the air, and red below.
Canvas lava(int frame) {
  Canvas picture(kSize, kSize / 2);
  for (int x = 0; x < kSize; ++x) {
    const int top = crest(x, frame, 1.2);
    picture.rect(x, top, 1, kSize / 2 - top, kMolten.base);
    picture.rect(x, top, 1, 5 + (x / 4 + frame / 3) % 2, 0xF85C2C);
    picture.rect(x, top, 1, 3, kMolten.light), picture.rect(x, top, 1, 2, kWhiteHot.base);
    picture.dot(x, top, kWhiteHot.light);
  }
  return picture;
}

// Plates of crust drift on it, with hot seams around them, and now and then a bubble swells and bursts.
Canvas lavaBubbles(int frame) {
  Canvas picture(kSize, kSize, kMolten.base);
  const auto plate = [&](double x, double y, double width, double height) {
    const double sway = std::sin(kTurn * frame / 8 + y);
    for (const double left : {x + sway, x + sway - kSize}) {
      const auto slab = [&](double grown, Color color) {
        picture.polygon({{left - grown, y + height * 0.6},
                         {left + width * 0.2, y - grown},
                         {left + width * 0.8, y + 1 - grown},
                         {left + width + grown, y + height * 0.5},
                         {left + width * 0.7, y + height + grown},
                         {left + width * 0.2, y + height + grown}},
                        color);
      };
      slab(1.2, 0xF0502C), slab(0, 0xB4282F);
      picture.rect(left + width * 0.3, y + 1, width * 0.4, 1, kMolten.dark);
    }
  };
  plate(3, 4, 12, 5), plate(20, 10, 9, 4), plate(10, 19, 15, 6), plate(28, 25, 8, 4);
  const auto bubble = [&](int x, int y, int phase) {
    static constexpr double kRadii[] = {0, 0, 0.6, 1.6, 2.5, 3.2, 3.6, 0};
    const int age = (frame + phase) % 8;
    if (age == 7)
      for (const auto [dx, dy] : {Point{-4, 0}, {4, 0}, {0, -4}, {0, 4}})
        picture.dot(x + dx, y + dy, kMolten.light);
    picture.ellipse(x + 0.5, y + 0.5, kRadii[age], kRadii[age], kMolten.light);
    if (age > 3 && age < 7) picture.dot(x - 1, y - 1, kWhiteHot.light);
  };
  bubble(22, 4, 0);
  bubble(5, 15, 4);
  return picture;
}

const Album::Page pages([] {
  clip(Sheet::sprites, "waterCollisionSpriteAnim_", 6, water);
  clip(Sheet::sprites, "lavaCollisionSpriteAnim_", 6, lava);
  clip(Sheet::sprites, "lavaBubblesSpriteAnim_", 8, lavaBubbles);
});
}}  // namespace Liquids
