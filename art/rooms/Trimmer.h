#pragma once

#include <vector>

#include "rooms/Terrain.h"

// A tile that lies over the pieces of the ground, stretched to its area.
struct Trimming {
  int tile;
  Rectangle area;
  bool flipX = false, flipY = false;
  bool isInShade = false;  // behind the cats, over the edge of the ground
};

struct Trimmings {
  std::vector<Trimming> laid;  // from the back to the front
  Cells replaced;              // they stand for the whole cell: its own piece before the cats gives way
};

// What the `Trim` of its families lays over a terrain, and the shadows of the ground on the walls behind it.
// Inlays keep off the cells that are taken.
Trimmings trim(const Terrain& terrain, const Cells& taken, bool hasInlays);
