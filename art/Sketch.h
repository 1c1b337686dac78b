#pragma once

#include <string_view>

#include "Album.h"

// Rows of letters in the colours of the palette, parted by white space. 1, 2 and 3 are the dark, base and
// light of `own`; Sketch.cpp has the other letters.
void paint(Canvas& c, int x, int y, std::string_view rows, Tones own = kStone);

// A small picture in letters, so that related effects share it in colours of their own: l, b and d are light,
// base and dark, x is the rim, W is white.
Canvas sketch(std::string_view letters, Tones tones, Color rim);

// Enters each picture of `frames` as a frame of the clip.
template <std::size_t Count>
void sketches(const char* prefix, const std::string_view (&frames)[Count], Tones tones, Color rim,
              Sheet sheet = Sheet::sprites) {
  clip(sheet, prefix, Count, [=, &frames](int frame) { return sketch(frames[frame], tones, rim); });
}
