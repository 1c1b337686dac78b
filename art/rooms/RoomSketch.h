#pragma once

#include <filesystem>
#include <pugixml.hpp>

// Makes a Tiled map of a room that is sketched as text. assets/rooms/README.md tells how a sketch is written.
void readRoomSketch(const std::filesystem::path& file, pugi::xml_document& map);
