#pragma once

#include <array>

#include "TextureManager.h"
#include "platform/Container.h"
#include "platform/Image.h"

// A box of any size: four corners as they are drawn, and stretched edges and centre between them.
class NinePieces : public Container {
 public:
  // The pieces are numbered clockwise from the upper left corner, 1 to 8.
  NinePieces(const PictureName& rim, const TextureRegion& centre, int width, int height);

  const int WIDTH, HEIGHT;

 private:
  std::array<Image, 9> parts_;
};
