#pragma once

#include "levels/decorations/Decoration.h"

// It hangs over the edge of the ground; its far edge is behind the cats.
class CarpetDecoration : public Decoration {
 public:
  // Kinds: 0 a rug, 1 the red carpet, 2 a piece of a long runner, 3 the raiders'.
  CarpetDecoration(Level& level, double x, double y, double length, int kind, int number);

  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  const int overhang;  // of the far edge, on each side
  Image &backImage, &image;
};
