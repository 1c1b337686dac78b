#include "platform/PixelMask.h"

#include "platform/Renderer.h"

void PixelMask::draw(Renderer& renderer, const Matrix& matrix, double alpha) const {
  if (!mask) return Container::draw(renderer, matrix, alpha);
  const auto scope = renderer.outside([&] { mask->draw(renderer, matrix * mask->matrix(), mask->alpha); });
  Container::draw(renderer, matrix, alpha);
}
