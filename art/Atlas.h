#pragma once

#include <string>

#include "Album.h"

// Packs the pictures into as many textures as they need. Transparent borders are cut off, equal pictures are
// kept once, and one free pixel stands between them.
//
// FILE.pixels holds the colours, RGBA, 256 to a row; then each texture, compressed, with two bytes for a
// pixel: the column and the row of its colour. That takes half the memory of the colours themselves. FILE.txt
// begins with "colors ROWS" and, for each texture, "texture WIDTH HEIGHT BYTES"; then comes a line for each
// frame, sorted by name:
//   name texture x y width height offsetX offsetY fullWidth fullHeight
// with the frame's place in that texture (they count from 0), the place of that part within the whole frame,
// and the size of the whole frame.
void writeAtlas(const std::vector<Album::Entry>& entries, const std::string& file);
