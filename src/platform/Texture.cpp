#include "platform/Texture.h"

#include <GLES2/gl2.h>
#include <zlib.h>

#include <array>
#include <cstdlib>
#include <utility>

#include "platform/Renderer.h"

// A small file may unpack to gigabytes. No picture of ours needs a buffer to grow beyond this.
constexpr size_t kLargestBuffer = 80 << 20;
#define STBI_REALLOC(buffer, size) (size_t(size) > kLargestBuffer ? nullptr : std::realloc(buffer, size))
#define STBI_MALLOC std::malloc
#define STBI_FREE std::free
#define STB_IMAGE_IMPLEMENTATION
#define STBI_ONLY_PNG
#define STBI_ONLY_JPEG
#include <stb/stb_image.h>

namespace {
// Empty when the picture is damaged or has another size.
std::vector<uint8_t> pixelsOf(std::span<const unsigned char> file, int width, int height) {
  int foundWidth, foundHeight, channels;
  const std::unique_ptr<uint8_t, decltype(&stbi_image_free)> pixels(
      stbi_load_from_memory(file.data(), int(file.size()), &foundWidth, &foundHeight, &channels, 4),
      stbi_image_free);
  if (!pixels || foundWidth != width || foundHeight != height) return {};
  return {pixels.get(), pixels.get() + size_t(width) * height * 4};
}

// Each scan of a JPEG goes over the whole picture, and takes only ten bytes to ask for.
bool hasTooManyScans(std::string_view file) {
  constexpr int kMostScans = 32;
  if (!file.starts_with('\xFF')) return false;
  int scans = 0;
  for (size_t at = 0; (at = file.find("\xFF\xDA", at + 1)) != file.npos;) ++scans;
  return scans > kMostScans;
}

// The textures of atlases that the card holds, the last one that was drawn first. No frame needs as many:
// what makes room for a new one is the landscape of a place that was left long ago. It can come back.
std::array<const Texture*, 10> unpacked{};

// Fills the texture that is bound, some rows at a time: a large one never lies in memory twice.
void unpackNumbers(std::span<const unsigned char> packed, int width, int height) {
  constexpr int kMostRows = 64;
  std::vector<uint8_t> rows(size_t(width) * 2 * kMostRows);
  z_stream stream{};
  stream.next_in = const_cast<unsigned char*>(packed.data());
  stream.avail_in = uInt(packed.size());
  inflateInit(&stream);
  for (int y = 0; y < height; y += kMostRows) {
    const int count = std::min(kMostRows, height - y);
    stream.next_out = rows.data();
    stream.avail_out = uInt(width * 2 * count);
    inflate(&stream, Z_SYNC_FLUSH);
    glTexSubImage2D(GL_TEXTURE_2D, 0, 0, y, width, count, GL_LUMINANCE_ALPHA, GL_UNSIGNED_BYTE, rows.data());
  }
  inflateEnd(&stream);
}
}  // namespace

Texture::Texture(std::vector<uint8_t> rgba, int width, int height)
    : width(width), height(height), rgba_(std::move(rgba)) {}

Texture::Texture(std::span<const unsigned char> packed, int width, int height, const Texture& colors)
    : width(width), height(height), colors(&colors), packed_(packed) {}

Texture::~Texture() {
  for (const Texture*& texture : unpacked)
    if (texture == this) texture = nullptr;
  if (id_ && Renderer::running()) glDeleteTextures(1, &id_);
}

std::shared_ptr<Texture> Texture::decode(std::string_view file) {
  constexpr int kLargestSide = 2048;
  const std::span bytes(reinterpret_cast<const unsigned char*>(file.data()), file.size());
  int width, height, channels;
  if (!stbi_info_from_memory(bytes.data(), int(bytes.size()), &width, &height, &channels)) return nullptr;
  if (std::max(width, height) > kLargestSide || hasTooManyScans(file)) return nullptr;
  auto pixels = pixelsOf(bytes, width, height);
  return pixels.empty() ? nullptr : std::make_shared<Texture>(std::move(pixels), width, height);
}

unsigned Texture::onCard() const {
  if (colors) {
    auto place = std::ranges::find(unpacked, this);
    if (place == unpacked.end() && *--place) {
      glDeleteTextures(1, &(*place)->id_);
      (*place)->id_ = 0;
    }
    *place = this;
    std::rotate(unpacked.begin(), place, place + 1);
  }
  if (id_) return id_;
  // Colours go to the card multiplied with their alpha.
  for (size_t i = 0; i < rgba_.size(); i += 4)
    if (const int alpha = rgba_[i + 3]; alpha != 255)
      for (int channel = 0; channel < 3; ++channel)
        rgba_[i + channel] = uint8_t(rgba_[i + channel] * alpha / 255);
  const std::vector<uint8_t> pixels = std::exchange(rgba_, {});
  glGenTextures(1, &id_);
  glBindTexture(GL_TEXTURE_2D, id_);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_S, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_WRAP_T, GL_CLAMP_TO_EDGE);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
  glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_NEAREST);
  const GLenum format = colors ? GL_LUMINANCE_ALPHA : GL_RGBA;
  glTexImage2D(GL_TEXTURE_2D, 0, format, width, height, 0, format, GL_UNSIGNED_BYTE,
               pixels.empty() ? nullptr : pixels.data());
  if (colors) unpackNumbers(packed_, width, height);
  return id_;
}
