#pragma once

#include <vector>

#include "tiles/Ground.h"

// Rock that has broken into flat faces.
namespace Crag {
struct Tip {
  double x, y, height, turn = 0;
};

// Each tip stands out as far as its height, and has four faces: what lies towards the upper left is lit. With
// `isAlone` the ground between them stays free.
void paint(Canvas& picture, const std::vector<Tip>& tips, const Body& body, double contrast,
           bool isAlone = false);
}  // namespace Crag
