#pragma once

#include <string>
#include <vector>

// The numbers of a family's tiles that the game draws behind the cats, or before them.
std::vector<int> tileNumbers(const std::string& family, bool isBack);

// A tile of a room: by its place in this list, its number in the tileset.
struct Tile {
  std::string editorClass;  // none for those that only the game places
  std::string picture;
  bool isBack;
};
const std::vector<Tile>& tiles();
