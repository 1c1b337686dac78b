#pragma once

#include <filesystem>

// Makes a page of the world map from its sketch (assets/maps/README.md): a map of the editor Tiled, with the
// pictures of its tiles in a folder beside it. Throws std::runtime_error with the line that is wrong.
void writeMapPage(const std::filesystem::path& sketch, const std::filesystem::path& file);
