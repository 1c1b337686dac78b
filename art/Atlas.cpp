#include "Atlas.h"

#define STB_RECT_PACK_IMPLEMENTATION
#include <stb/stb_rect_pack.h>

#include <fstream>
#include <map>
#include <stdexcept>

#include "Png.h"

namespace {
constexpr int kLargest = 4096;  // what every GPU takes

struct Frame {
  int width, height;  // of the whole frame
  int x, y;           // of the part within it
  int part;           // its number in the atlas
};

struct Box {
  int x, y, width, height;
};

// What is left without the transparent borders; one pixel of a wholly transparent picture.
Box trimmed(const Canvas& picture) {
  int left = picture.width(), top = picture.height(), right = 0, bottom = 0;
  for (int y = 0; y < picture.height(); ++y)
    for (int x = 0; x < picture.width(); ++x) {
      if (picture.empty(x, y)) continue;
      left = std::min(left, x), right = std::max(right, x + 1);
      top = std::min(top, y), bottom = std::max(bottom, y + 1);
    }
  return right ? Box{left, top, right - left, bottom - top} : Box{0, 0, 1, 1};
}

// Gives every rectangle its place, and the size of the sheet that holds them.
Box pack(std::vector<stbrp_rect>& rects) {
  long area = 0;
  for (const stbrp_rect& rect : rects) area += long(rect.w) * rect.h;
  for (int width = 64; width <= kLargest; width *= 2) {
    if (long(width) * width < area) continue;
    std::vector<stbrp_node> nodes(width);
    stbrp_context context;
    stbrp_init_target(&context, width, kLargest, nodes.data(), width);
    if (!stbrp_pack_rects(&context, rects.data(), int(rects.size()))) continue;
    int height = 1;
    for (const stbrp_rect& rect : rects) height = std::max(height, rect.y + rect.h);
    return {0, 0, width, height};
  }
  throw std::runtime_error("the pictures do not fit into one sheet");
}
}  // namespace

void writeAtlas(const std::vector<Album::Entry>& entries, const std::string& file) {
  std::vector<Canvas> parts;
  std::vector<stbrp_rect> rects;
  std::vector<Frame> frames;
  std::map<Canvas, int> known;
  for (const Canvas& picture : Album::drawn(entries)) {
    const Box box = trimmed(picture);
    const auto [found, isNew] =
        known.emplace(picture.cropped(box.x, box.y, box.width, box.height), int(parts.size()));
    if (isNew) {
      parts.push_back(found->first);
      rects.push_back({.id = int(rects.size()),
                       .w = box.width + 1,
                       .h = box.height + 1,
                       .x = 0,
                       .y = 0,
                       .was_packed = 0});
    }
    frames.push_back({picture.width(), picture.height(), box.x, box.y, found->second});
  }

  const Box size = pack(rects);
  Canvas sheet(size.width, size.height);
  for (const stbrp_rect& rect : rects) sheet.stamp(parts[rect.id], rect.x, rect.y);
  writePng(sheet, file + ".png");

  std::ofstream list(file + ".txt");
  list << "size " << size.width << ' ' << size.height << '\n';
  for (std::size_t i = 0; i < frames.size(); ++i) {
    const Frame& frame = frames[i];
    const stbrp_rect& rect = rects[frame.part];
    list << entries[i].name << ' ' << rect.x << ' ' << rect.y << ' ' << rect.w - 1 << ' ' << rect.h - 1 << ' '
         << frame.x << ' ' << frame.y << ' ' << frame.width << ' ' << frame.height << '\n';
  }
  if (!list.flush()) throw std::runtime_error("cannot write " + file + ".txt");
}
