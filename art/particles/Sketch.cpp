/*
 * Turns rows of letters into a canvas, each letter standing for a tone, the rim or white.
 */
#include "particles/Sketch.h"

#include <algorithm>

Canvas sketch(std::string_view letters, Tones tones, Color rim) {
  letters.remove_prefix(1);  // the end of the line before the first row
  // Rows must all be as wide as the first, since row y is sought at y * (width + 1).
  const int width = int(letters.find('\n')), height = int(std::ranges::count(letters, '\n'));
  Canvas picture(width, height);
  for (int y = 0; y < height; ++y)
    picture.pixels(0, y, {letters.substr(y * (width + 1), width)},
                   {{'l', tones.light}, {'b', tones.base}, {'d', tones.dark}, {'x', rim}, {'W', 0xFFFFFF}});
  return picture;
}
