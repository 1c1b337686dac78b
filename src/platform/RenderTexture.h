#pragma once

#include <functional>

#include "platform/Texture.h"

class DisplayObject;

// A texture that pictures are drawn into, once, when it is first seen. `paint` gets a function that draws a
// picture where it stands:
//   RenderTexture face(16, 16, [](const auto& draw) { draw(Image("whiteQuad"_hud)); });
class RenderTexture : public Texture {
 public:
  using Draw = std::function<void(const DisplayObject&)>;
  RenderTexture(int width, int height, std::function<void(const Draw&)> paint)
      : Texture(std::vector<uint8_t>(), width, height), paint_(std::move(paint)) {}

  unsigned onCard() const override;

 private:
  mutable std::function<void(const Draw&)> paint_;  // none once it has run
};
