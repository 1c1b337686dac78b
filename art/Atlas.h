#pragma once

#include <string>

#include "Album.h"

// Packs the pictures into FILE.png and lists them in FILE.txt. Transparent borders are cut off, equal
// pictures are kept once, and one free pixel stands between them. The list begins with "size WIDTH HEIGHT";
// then comes a line for each frame, sorted by name:
//   name x y width height offsetX offsetY fullWidth fullHeight
// with the frame's place in the PNG, the place of that part within the whole frame, and the size of the whole
// frame.
void writeAtlas(const std::vector<Album::Entry>& entries, const std::string& file);
