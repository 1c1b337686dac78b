#pragma once

#include "platform/Container.h"

// Draws its children only as far as the mask is transparent. The mask is not drawn itself; it shares the
// coordinates of the children.
class PixelMask : public Container {
 public:
  const DisplayObject* mask = nullptr;

  void draw(Renderer& renderer, const Matrix& matrix, double alpha) const override;
};
