#pragma once

#include <cstdint>
#include <memory>
#include <span>
#include <string_view>
#include <vector>

#include "platform/Geometry.h"

// Pixels on the graphics card. They go there when they are drawn for the first time, so that play that nobody
// looks at never decodes a picture.
class Texture {
 public:
  Texture(std::vector<uint8_t> rgba, int width, int height);
  // Two bytes for each pixel, compressed by zlib: the column and the row of its colour in the other texture.
  // The data and the colours must outlive this one.
  Texture(std::span<const unsigned char> packed, int width, int height, const Texture& colors);
  Texture(const Texture&) = delete;
  Texture& operator=(const Texture&) = delete;
  virtual ~Texture();

  // A PNG or JPEG picture from outside; none when it is damaged or too large.
  static std::shared_ptr<Texture> decode(std::string_view file);

  const int width, height;
  const Texture* const colors = nullptr;
  // The card's name for it. Takes it there if it isn't, in the place of an atlas that was not drawn for long.
  virtual unsigned onCard() const;

 private:
  std::span<const unsigned char> packed_;
  mutable std::vector<uint8_t> rgba_;
  mutable unsigned id_ = 0;
};

// A picture inside a texture. Its transparent borders may have been cut away: the rest lies at `drawn`.
struct TextureRegion {
  const Texture* texture = nullptr;
  Rectangle source;  // in pixels of the texture
  double width = 0, height = 0;
  Rectangle drawn;

  TextureRegion() = default;
  TextureRegion(const Texture& whole)  // NOLINT: a texture is a picture too
      : texture(&whole),
        source{0, 0, double(whole.width), double(whole.height)},
        width(whole.width),
        height(whole.height),
        drawn(source) {}
  explicit operator bool() const { return texture != nullptr; }
};
