#pragma once

#include <map>
#include <string>

// A kind of tile of the world map: its class in the editor, and its picture. They were numbered apart.
struct MapTileKind {
  std::string editorClass, picture;
};

const std::map<int, MapTileKind>& mapTileKinds();  // by tile id
