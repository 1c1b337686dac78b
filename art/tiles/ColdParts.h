/*
 * Paints things of the cold onto a canvas that the caller owns: snow, icicles, log walls, lit
 * windows and penguins, in shared colours. The helpers paint over what is there, so walls come
 * first and snow last. Snow and icicles are scattered by dice made anew from the seed in each
 * call, so two stretches that should differ need different seeds.
 */
#pragma once

#include <functional>

#include "Canvas.h"
#include "Dice.h"
#include "tiles/TownParts.h"

// What all that stands in the cold has in common.
namespace ColdParts {
constexpr Color kLine = 0x2A2148, kIceLine = 0x2C68B0;
constexpr Tones kPowder{0xA4B8E8, 0xE4ECFC, 0xFFFFFF}, kGlaze{0x4CA0D4, 0x94DCF0, 0xE8FFFF},
    kLog{0x6C3844, 0xA4604C, 0xD49468}, kPlank{0x54384C, 0x84545C, 0xB88070},
    kScarlet{0xA02044, 0xDC3C50, 0xFF8478}, kSpruce{0x1C4C64, 0x2C7478, 0x5CA894},
    kBrass{0xB06C3C, 0xDCA458, 0xF8DC9C}, kSteel{0x54608C, 0x8494B8, 0xC4D4E8};

inline std::function<Canvas()> standing(int width, int height, Drawing draw) {
  // The spare row at the bottom is cut off again, so that no outline closes the foot.
  return [=] { return outlined(width, height + 1, draw, kLine).cropped(0, 0, width, height); };
}

// Snow along that line, heavy enough to hang over.
inline void snow(Canvas& c, const std::vector<Knot>& line, int seed = 1) {
  c.over(kLine, [&] {
    c.strip(line, kPowder);
    Dice dice(seed);
    for (const Knot& knot : line)
      c.ellipse(knot.x + dice(-3, 3), knot.y + knot.radius * 0.5, knot.radius * 1.3, knot.radius * 0.8,
                kPowder.base);
    c.strip(line, kPowder.base);
  });
  // The shine joins pairs of knots, so it needs at least two. Starting at 1 also keeps an empty
  // line from going wrong.
  for (std::size_t i = 1; i < line.size(); ++i)
    c.rod({line[i - 1].x, line[i - 1].y - line[i - 1].radius * 0.4},
          {line[i].x, line[i].y - line[i].radius * 0.4}, line[i].radius * 0.45, kPowder.light);
}

inline void icicles(Canvas& c, int x, int y, int width, int seed = 1) {
  Dice dice(seed);
  // The last icicle may start just before the end and stick out by up to 2.5 pixels.
  for (const int end = x + width; x < end; x += dice(4, 8)) {
    const int length = dice(3, 10);
    c.over(kIceLine, [&] {
      c.polygon({{x - 0.5, y + 0.0}, {x + 3.5, y + 0.0}, {x + 1.5, y + length + 1.0}}, kGlaze.base);
    });
    c.rect(x, y, 1, length / 2, kGlaze.light);
  }
}

// Round ends tell that it is built of whole trunks.
inline void logs(Canvas& c, int x, int y, int width, int rows, Tones wood = kLog) {
  for (int row = 0; row < rows; ++row) {
    c.rect(x, y + row * 7, width, 7, wood.base), c.rect(x, y + row * 7, width, 2, wood.light),
        c.rect(x, y + row * 7 + 6, width, 1, wood.dark);
    // Marks in the wood start elsewhere in each of the first rows: 9, 26, 20 from the left. The
    // limit keeps them more than 4 pixels away from the right end.
    for (int u = x + 9 + row * 17 % 23; u < x + width - 12; u += 37)
      c.rect(u, y + row * 7 + 3, 8, 1, wood.dark);
  }
  // The ends need a loop of their own; in the first one, the next trunk would paint over the
  // outline of the end above it.
  for (int row = 0; row < rows; ++row)
    for (const int end : {x, x + width})
      c.over(kLine, [&] { c.ellipse(end, y + row * 7 + 3.5, 3.5, 3.5, wood.light); }),
          c.ellipse(end, y + row * 7 + 3.5, 1.5, 1.5, wood.dark);
}

inline void pane(Canvas& c, int x, int y, int width, int height, Tones frame = kPlank) {
  c.over(kLine, [&] { c.rect(x, y, width, height, frame.base); });
  c.rect(x + 2, y + 2, width - 4, height - 4, TownParts::kLamplight.base);
  c.polygon({{x + 2.0, y + 2.0}, {x + width - 5.0, y + 2.0}, {x + 2.0, y + height - 5.0}},
            TownParts::kLamplight.light);
  c.rect(x + width / 2, y + 2, 1, height - 4, frame.base),
      c.rect(x + 2, y + height / 2, width - 4, 1, frame.base);
}

// The people here. They feel the cold.
inline void penguin(Canvas& c, double x, double foot, Tones cap, bool hasBody = true) {
  // Without a body the head still floats 14 above foot, so foot has to be given as if the body
  // were there.
  if (hasBody) {
    c.over(kLine, [&] { c.ellipse(x, foot - 6, 6.5, 7, kNavy); });
    c.ellipse(x - 0.5, foot - 4.5, 4, 5.5, kWhite.base);
    for (const double u : {-3.0, 3.0}) c.rect(x + u - 2, foot - 1, 4, 2, kOrange.dark);
  }
  c.over(kLine, [&] { c.ellipse(x, foot - 14, 7, 6, kNavy.light); });
  for (const double u : {-3.4, 1.6})
    c.ellipse(x + u, foot - 13.4, 2.6, 3, kWhite.light), c.rect(x + u - 1, foot - 14, 2, 2, kOutline);
  c.rect(x - 2.5, foot - 11.5, 4, 2, kOrange.base);
  c.over(kLine, [&] {
    c.polygon({{x - 6.5, foot - 16}, {x - 4, foot - 22}, {x + 4, foot - 22}, {x + 6.5, foot - 16}}, cap);
  });
  c.rect(x - 7, foot - 17, 14, 2.4, kWhite.base), c.ellipse(x, foot - 23, 2.4, 2.4, kWhite);
}
}  // namespace ColdParts
