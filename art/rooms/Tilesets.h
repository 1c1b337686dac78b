#pragma once

#include <filesystem>
#include <pugixml.hpp>
#include <string>
#include <string_view>

#include "Canvas.h"

// The tiles of a family's tileset of shapes, for layers that the build dresses: what Pieces.h knows, then
// walls behind the cats. Through those of the last kind only the small cat can pass.
constexpr std::string_view kShapes = "#/\\abcd=wp";

// In the numbers of tiles in a map.
constexpr unsigned kMirrored = 0x80000000, kMirroredVer = 0x40000000, kFlips = 0xF0000000;

// Writes what the editor Tiled needs to show the real art: "tiles" with the tiles of the game by their
// numbers, and a tileset of shapes for each family of ground.
void writeTilesets(const std::filesystem::path& folder);

Canvas tilePicture(int tile);

// Says what a tile is, with its picture in that folder.
void describeTile(pugi::xml_node tileset, int tile, const std::string& folder);
