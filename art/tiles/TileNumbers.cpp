/*
 * Goes through the table of tiles and gathers the first picture number of those in one family and
 * layer, without doubles and in ascending order.
 */
#include "tiles/TileNumbers.h"

#include <set>

#include "levels/backgrounds/TileArt.h"

std::vector<int> tileNumbers(std::string_view family, bool isBack) {
  std::set<int> numbers, others;  // a picture that serves both layers belongs to its first tile
  for (const TileArt& tile : kTileArt) {
    const std::string_view name = tile.picture.pattern;
    // The family must be followed at once by "_tile_", so a longer name that merely begins alike
    // drops out.
    if (!name.starts_with(family) || !name.substr(family.size()).starts_with("_tile_")) continue;
    const int number = tile.picture.numbers[0];
    if (!numbers.contains(number) && !others.contains(number))
      (tile.isBack == isBack ? numbers : others).insert(number);
  }
  return {numbers.begin(), numbers.end()};
}
