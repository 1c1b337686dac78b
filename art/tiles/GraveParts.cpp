#include "tiles/GraveParts.h"

#include <cmath>

#include "Dice.h"

namespace GraveParts {
std::function<Canvas()> standing(int width, int height, Drawing draw) {
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

void eyes(Canvas& c, double x, double y, Color color) {
  for (const int u : {0, 5}) c.rect(x + u, y, 2, 2, color);
}

void moss(Canvas& c, double x, double y, double width, double drop, Tones green) {
  for (int u = 0; u < width; ++u) {
    const double reach =
        std::max(1.0, drop * (0.5 + 0.3 * std::sin(u * 0.9 + x) + 0.3 * grain(u / 2, int(x))));
    c.rect(x + u, y, 1, reach, green.base), c.dot(x + u, y, green.light), c.dot(x + u, y + reach, green.dark);
  }
}

void blocks(Canvas& c, double x, double y, double width, double height, int size, Tones stone) {
  c.over(kLine, [&] { c.rect(x, y, width, height, stone.base); });
  const Color joint = mix(stone.base, stone.dark, 0.7), lit = mix(stone.base, stone.light, 0.35);
  for (int row = 0; row * 8 < height; ++row) {
    const double top = y + row * 8, tall = std::min(8.0, height - row * 8);
    c.rect(x, top, width, 1, lit), c.rect(x, top + tall - 1, width, 1, joint);
    for (int u = row % 2 * size / 2; u < width; u += size) c.rect(x + u, top, 1, tall, joint);
  }
  c.rect(x, y, 2, height, mix(stone.base, stone.light, 0.6)),
      c.rect(x + width - 3, y, 3, height, mix(stone.base, stone.dark, 0.6));
}

void slab(Canvas& c, double x, double y, double width, double height, Tones stone) {
  c.over(kLine, [&] { c.rect(x, y, width, height, stone.base); });
  c.rect(x, y, width, 1, stone.light), c.rect(x, y + height - 1, width, 1, stone.dark),
      c.rect(x + width - 2, y + 1, 2, height - 1, stone.dark);
}

void column(Canvas& c, double x, double y, double height) {
  c.over(kLine, [&] { c.rect(x + 2, y + 5, 10, height - 10, kPale.base); });
  c.rect(x + 3, y + 6, 2, height - 12, kPale.light);
  for (const int u : {6, 9}) c.rect(x + u, y + 6, 1, height - 12, kPale.dark);
  c.rect(x + 11, y + 6, 1, height - 12, kMarble.dark);
  slab(c, x, y, 14, 5), slab(c, x, y + height - 6, 14, 6);
}

void candle(Canvas& c, double x, double foot, double height) {
  c.over(kLine, [&] { c.rect(x - 1, foot - height, 4, height, kBone.base); });
  c.rect(x - 1, foot - height, 1, height, kBone.light);
  c.ellipse(x + 1, foot - height - 4, 2, 3.4, kCandle.base),
      c.ellipse(x + 1, foot - height - 3, 1, 1.6, kCandle.light);
}

void bat(Canvas& c, double x, double y, double span, Color color) {
  const double s = span / 2;
  c.ellipse(x, y, s * 0.2, s * 0.26, color);
  for (const double side : {-1.0, 1.0}) {
    c.polygon({{x, y - s * 0.12},
               {x + side * s * 0.45, y - s * 0.42},
               {x + side * s, y - s * 0.16},
               {x + side * s * 0.78, y + s * 0.12},
               {x + side * s * 0.5, y + s * 0.02},
               {x + side * s * 0.3, y + s * 0.24}},
              color);
    c.polygon({{x + side * s * 0.02, y - s * 0.15},
               {x + side * s * 0.16, y - s * 0.5},
               {x + side * s * 0.2, y - s * 0.1}},
              color);
  }
}

void carved(Canvas& c, Tones stone, const std::function<void(Color)>& draw) {
  c.placed({{1, 1}}, [&] { draw(mix(stone.base, stone.light, 0.85)); }),
      draw(mix(stone.base, stone.dark, 0.85));
}
}  // namespace GraveParts
