#pragma once

#include "platform/Renderer.h"
#include "platform/Texture.h"

// A texture that pictures are drawn into.
class RenderTexture : public Texture {
 public:
  RenderTexture(int width, int height) : Texture(std::vector<uint8_t>(), width, height) {}

  // Draws the picture where it stands, over what is there already or in place of it.
  void draw(const DisplayObject& picture, bool clearFirst = false) {
    Renderer::instance().draw(picture, *this, {}, clearFirst || !used_);
    used_ = true;
  }

 private:
  bool used_ = false;
};
