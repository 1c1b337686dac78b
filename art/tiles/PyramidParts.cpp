#include "tiles/PyramidParts.h"

#include "Dice.h"

namespace PyramidParts {
void eye(Canvas& c, double x, double y, double size, Color color, Color ground) {
  c.ellipse(x, y, size, size * 0.55, color), c.ellipse(x, y, size * 0.82, size * 0.36, ground);
  c.ellipse(x, y, size * 0.3, size * 0.38, color);
  c.strip({{x - size * 0.2, y + size * 0.5, 0.9}, {x - size * 0.3, y + size * 1.1, 0.8}}, color);
  c.strip({{x + size * 0.3, y + size * 0.5, 0.9},
           {x + size * 0.8, y + size * 1.05, 0.9},
           {x + size * 1.15, y + size * 0.75, 0.7}},
          color);
}

void sittingCat(Canvas& c, double x, double foot, double size, Color color) {
  c.strip({{x + size * 0.35, foot - 1, size * 0.07},
           {x + size * 0.62, foot - size * 0.2, size * 0.06},
           {x + size * 0.5, foot - size * 0.55, size * 0.05}},
          color);
  c.strip({{x + size * 0.1, foot - size * 0.16, size * 0.27},
           {x - size * 0.02, foot - size * 0.5, size * 0.17},
           {x - size * 0.08, foot - size * 0.72, size * 0.13}},
          color);
  c.rect(x - size * 0.2, foot - size * 0.5, size * 0.12, size * 0.5, color);
  c.ellipse(x - size * 0.12, foot - size * 0.84, size * 0.2, size * 0.15, color);
  for (const double ear : {-0.3, 0.0})
    c.polygon({{x + size * ear, foot - size * 0.84},
               {x + size * (ear + 0.03), foot - size * 1.13},
               {x + size * (ear + 0.17), foot - size * 0.9}},
              color);
}

void signs(Canvas& c, double x, double y, int count, Color color, int first) {
  for (int i = first; i < first + count; ++i, x += 10) switch (i % 5) {
      case 0:
        c.pixels(x, y, {"d.d....", "ddd....", "ddd..d.", ".dddd.d", ".dddddd", ".d.d.d."}, {{'d', color}});
        break;
      case 1:
        c.pixels(x, y, {".d...d.", "d.d.d.d", "...d...", ".d...d.", "d.d.d.d", "...d..."}, {{'d', color}});
        break;
      case 2:
        c.pixels(x, y, {"..ddd..", ".d...d.", "d..d..d", ".d...d.", "..ddd..", "...d..."}, {{'d', color}});
        break;
      case 3:
        c.pixels(x, y, {".......", ".ddd..d", "ddddddd", "ddddddd", ".ddd..d", "......."}, {{'d', color}});
        break;
      case 4:
        c.pixels(x, y, {"...d...", "..ddd..", "..d.d..", ".ddddd.", ".d...d.", "ddddddd"}, {{'d', color}});
        break;
    }
}

void wingedSun(Canvas& c, double x, double y, double span, Color color) {
  c.ellipse(x, y, span * 0.19, span * 0.19, color);
  for (const double side : {-1.0, 1.0})
    for (int feather = 0; feather < 3; ++feather)
      c.strip(
          {{x + side * span * 0.2, y - span * 0.08 + feather * span * 0.07, span * 0.03},
           {x + side * span * (0.62 - feather * 0.1), y - span * 0.1 + feather * span * 0.08, span * 0.03},
           {x + side * span * (1.0 - feather * 0.2), y + feather * span * 0.06, 0.6}},
          color);
}

void joints(Canvas& c, Tones stone, int width, int height) {
  const Color joint = mix(stone.base, stone.dark, 0.7);
  c.within({stone}, [&] {
    for (int y = height - 1, row = 0; y < c.height() + height; y += height, ++row) {
      for (int x = 0; x < c.width(); ++x)
        if (grain(x / 7, y) < 0.7) c.dot(x, y, joint);
      for (int x = row % 2 * width / 2 + 5; x < c.width(); x += width)
        c.rect(x, y - height + 1, 1, height, joint);
    }
  });
}
}  // namespace PyramidParts
