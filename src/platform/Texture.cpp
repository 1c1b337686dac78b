#include "platform/Texture.h"

#include <GLES2/gl2.h>

#include <stdexcept>

#include "platform/Renderer.h"

#define STB_IMAGE_IMPLEMENTATION
#define STBI_ONLY_PNG
#define STBI_ONLY_JPEG
#include <stb/stb_image.h>

Texture::Texture(std::span<const unsigned char> png, int width, int height)
    : width(width), height(height), png_(png) {}

Texture::Texture(std::vector<uint8_t> rgba, int width, int height)
    : width(width), height(height), rgba_(std::move(rgba)) {}

Texture::~Texture() {
  if (id_ && Renderer::running()) glDeleteTextures(1, &id_);
}

unsigned Texture::id() const {
  if (id_) return id_;
  if (!png_.empty()) {
    int pngWidth, pngHeight, channels;
    uint8_t* pixels =
        stbi_load_from_memory(png_.data(), int(png_.size()), &pngWidth, &pngHeight, &channels, 4);
    if (!pixels || pngWidth != width || pngHeight != height) throw std::runtime_error("A picture is damaged");
    rgba_.assign(pixels, pixels + size_t(width) * height * 4);
    stbi_image_free(pixels);
  }
  // Colours go to the card multiplied with their alpha.
  for (size_t i = 0; i < rgba_.size(); i += 4)
    if (const int alpha = rgba_[i + 3]; alpha != 255)
      for (int channel = 0; channel < 3; ++channel)
        rgba_[i + channel] = uint8_t(rgba_[i + channel] * alpha / 255);
  glGenTextures(1, &id_);
  glBindTexture(GL_TEXTURE_2D, id_);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_NEAREST);
  glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA, width, height, 0, GL_RGBA, GL_UNSIGNED_BYTE,
               rgba_.empty() ? nullptr : rgba_.data());
  rgba_ = {};
  return id_;
}
