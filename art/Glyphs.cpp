#include "Glyphs.h"

#include <algorithm>
#include <sstream>

Glyphs read(std::span<const Specimen> specimens) {
  Glyphs glyphs;
  for (const auto& [characters, rows] : specimens) {
    const int height = std::ranges::count(rows, '\n') - 1;
    std::istringstream in{std::string(rows)};
    for (int y = 0; y < height; ++y)
      for (const char16_t character : characters) {
        std::string row;
        in >> row;
        Canvas& glyph = glyphs.try_emplace(character, row.size(), height).first->second;
        glyph.pixels(0, y, {row}, {{'#', kWhite.base}});
      }
  }
  return glyphs;
}
