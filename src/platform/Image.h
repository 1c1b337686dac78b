/*
 * Shows one region of a texture, tinted and placed like any other picture.
 */
#pragma once

#include "platform/DisplayObject.h"
#include "platform/Texture.h"

class Image : public DisplayObject {
 public:
  explicit Image(const TextureRegion& picture = {}) : picture(picture) {}

  TextureRegion picture;
  unsigned tint = 0xFFFFFF;  // multiplies the colours
  bool smooth = false;       // pixel art is drawn without smoothing

  Rectangle bounds(const Matrix& matrix) const override {
    // Measures the whole picture, not the part in picture.drawn, so that margins left undrawn
    // still count.
    return matrix * Rectangle{0, 0, picture.width, picture.height};
  }
  void draw(Renderer& renderer, const Matrix& matrix, double alpha) const override;
};
