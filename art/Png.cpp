#include "Png.h"

#include <zlib.h>

#include <fstream>
#include <map>
#include <stdexcept>

namespace {
void appendNumber(std::string& bytes, std::uint32_t number) {
  for (int shift = 24; shift >= 0; shift -= 8) bytes += char(number >> shift);
}

void appendChunk(std::string& png, const std::string& type, const std::string& data) {
  const std::string body = type + data;
  appendNumber(png, data.size());
  png += body;
  appendNumber(png, crc32(0, reinterpret_cast<const Bytef*>(body.data()), body.size()));
}

}  // namespace

std::string compressed(const std::string& bytes) {
  uLongf size = compressBound(bytes.size());
  std::string packed(size, 0);
  compress2(reinterpret_cast<Bytef*>(packed.data()), &size, reinterpret_cast<const Bytef*>(bytes.data()),
            bytes.size(), Z_BEST_SPEED);
  packed.resize(size);
  return packed;
}

void writePng(const Canvas& picture, const std::string& file) {
  std::map<Color, int> palette;
  for (int y = 0; y < picture.height(); ++y)
    for (int x = 0; x < picture.width(); ++x) palette.emplace(picture.at(x, y), 0);
  const bool indexed = palette.size() <= 256;

  std::string colors, alphas, rows;
  for (int index = 0; auto& [color, place] : palette) {
    place = index++;
    colors += {char(color >> 16), char(color >> 8), char(color)};
    alphas += char(~(color >> 24));
  }
  for (int y = 0; y < picture.height(); ++y) {
    rows += '\0';  // no filter
    for (int x = 0; x < picture.width(); ++x) {
      const Color color = picture.at(x, y);
      if (indexed)
        rows += char(palette[color]);
      else
        appendNumber(rows, color << 8 | (~color >> 24));
    }
  }

  std::string png = "\x89PNG\r\n\x1a\n", header;
  appendNumber(header, picture.width());
  appendNumber(header, picture.height());
  header += {8, char(indexed ? 3 : 6), 0, 0, 0};
  appendChunk(png, "IHDR", header);
  if (indexed) {
    appendChunk(png, "PLTE", colors);
    appendChunk(png, "tRNS", alphas);
  }
  appendChunk(png, "IDAT", compressed(rows));
  appendChunk(png, "IEND", "");
  if (!(std::ofstream(file, std::ios::binary) << png).flush())
    throw std::runtime_error("cannot write " + file);
}
