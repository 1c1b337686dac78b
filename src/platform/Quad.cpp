#include "platform/Quad.h"

#include "platform/Renderer.h"

void Quad::draw(Renderer& renderer, const Matrix& matrix, double alpha) const {
  const Texture& white = renderer.white();
  renderer.quad(white, false, matrix, {0, 0, width_, height_}, {0, 0, 1, 1},
                {Color{colors[0], alphas[0] * alpha}, Color{colors[1], alphas[1] * alpha},
                 Color{colors[2], alphas[2] * alpha}, Color{colors[3], alphas[3] * alpha}});
}
