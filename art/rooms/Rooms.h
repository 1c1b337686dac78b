#pragma once

#include <filesystem>

#include "Canvas.h"

// Writes a room as the game reads it. In the map that is edited, ground is painted with the shapes of its
// family; here each such layer becomes tiles, the walls behind them, and the areas that are solid.
void dressRoom(const std::filesystem::path& from, const std::filesystem::path& to);

// The tiles of a room, before they are dressed or after, to look at.
Canvas roomPicture(const std::filesystem::path& room);
