#include "rooms/TileNumbers.h"

#include <set>

#include "levels/ScriptsManager.h"
#include "levels/backgrounds/TileArt.h"

namespace {
std::string prefixOf(const TileArt& tile) {
  const std::string_view pattern = tile.picture.pattern;
  return std::string(pattern.substr(0, pattern.find_first_of("{0123456789")));
}
}  // namespace

std::vector<int> tileNumbers(const std::string& family, bool isBack) {
  std::set<int> numbers, others;  // a picture that serves both layers belongs to its first tile
  for (const TileArt& tile : kTileArt) {
    const int number = tile.picture.numbers[0];
    if (prefixOf(tile) == family + "_tile_" && !numbers.contains(number) && !others.contains(number))
      (tile.isBack == isBack ? numbers : others).insert(number);
  }
  return {numbers.begin(), numbers.end()};
}

const std::vector<Tile>& tiles() {
  static const std::vector<Tile> all = [] {
    std::vector<Tile> result;
    for (const TileArt& tile : kTileArt)
      result.push_back({ScriptsManager::getTileClass(result.size()),
                        prefixOf(tile) + std::to_string(tile.picture.numbers[0]), tile.isBack});
    return result;
  }();
  return all;
}
