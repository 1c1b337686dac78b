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

// Gives every rectangle its place, and the size of the sheet that holds them.
std::pair<int, int> pack(std::vector<stbrp_rect>& rects) {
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
    return {width, height};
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
    const Canvas::Box box = picture.bounds();
    const auto [found, isNew] = known.emplace(picture.trimmed(), int(parts.size()));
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

  const auto [width, height] = pack(rects);
  Canvas sheet(width, height);
  for (const stbrp_rect& rect : rects) sheet.stamp(parts[rect.id], rect.x, rect.y);
  writePng(sheet, file + ".png");

  std::ofstream list(file + ".txt");
  list << "size " << width << ' ' << height << '\n';
  for (std::size_t i = 0; i < frames.size(); ++i) {
    const Frame& frame = frames[i];
    const stbrp_rect& rect = rects[frame.part];
    list << entries[i].name << ' ' << rect.x << ' ' << rect.y << ' ' << rect.w - 1 << ' ' << rect.h - 1 << ' '
         << frame.x << ' ' << frame.y << ' ' << frame.width << ' ' << frame.height << '\n';
  }
  if (!list.flush()) throw std::runtime_error("cannot write " + file + ".txt");
}
