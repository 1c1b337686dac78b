#include "platform/RenderTexture.h"

#include <utility>

#include "platform/DisplayObject.h"
#include "platform/Renderer.h"

unsigned RenderTexture::onCard() const {
  const unsigned id = Texture::onCard();
  if (const auto paint = std::exchange(paint_, nullptr)) {
    Renderer& renderer = Renderer::instance();
    renderer.paint(*this, [&] {
      paint([&](const DisplayObject& picture) { picture.draw(renderer, picture.matrix(), picture.alpha); });
    });
  }
  return id;
}
