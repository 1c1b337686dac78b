/*
 * Draws the picture as one quad with the same tint and opacity at each corner, or nothing when
 * there is no picture.
 */
#include "platform/Image.h"

#include "platform/Renderer.h"

void Image::draw(Renderer& renderer, const Matrix& matrix, double alpha) const {
  if (!picture) return;
  const Color color{tint, alpha};
  renderer.quad(*picture.texture, smooth, matrix, picture.drawn, picture.source,
                {color, color, color, color});
}
