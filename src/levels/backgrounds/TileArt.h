#pragma once

#include <span>

#include "TextureManager.h"

// The picture of a tile, the pixel of it that stands at the tile's place, and whether it is drawn behind the
// cats or before them.
struct TileArt {
  PictureName picture = ""_sprite;
  Point pivot;
  bool isBack = false;
  bool isEdge = false;  // of the ground, in the shade behind the cats
};

extern const std::span<const TileArt> kTileArt;  // by tile id
