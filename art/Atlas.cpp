#include "Atlas.h"

#define STB_RECT_PACK_IMPLEMENTATION
#include <stb/stb_rect_pack.h>

#include <fstream>
#include <map>
#include <stdexcept>

#include "Png.h"

namespace {
constexpr int kLargest = 2048;  // what every phone takes
constexpr int kColorsInRow = 256;

struct Frame {
  int width, height;  // of the whole frame
  int x, y;           // of the part within it
  int part;           // its number in the atlas
};

struct Part {
  Canvas picture;
  int texture = 0, x = 0, y = 0;
};

struct Size {
  int width, height;
};

// What shares textures. A room shows the landscapes of one file or two, so each file has its own, and the
// game unpacks no others. All else is seen together.
int groupOf(const Album::Entry& entry) { return entry.sheet == Sheet::background ? entry.page : 0; }

// Gives every part its place among the textures, and adds the sizes of those that its group needs.
void pack(std::vector<stbrp_rect> rest, std::vector<Part>& parts, std::vector<Size>& textures) {
  while (!rest.empty()) {
    long area = 0;
    for (const stbrp_rect& rect : rest) area += long(rect.w) * rect.h;
    int width = 64;
    while (width < kLargest && long(width) * width < area) width *= 2;
    std::vector<stbrp_node> nodes(kLargest);
    for (;; width *= 2) {
      stbrp_context context;
      stbrp_init_target(&context, width, kLargest, nodes.data(), width);
      if (stbrp_pack_rects(&context, rest.data(), int(rest.size())) || width == kLargest) break;
    }
    Size size{width, 1};
    for (const stbrp_rect& rect : rest) {
      if (!rect.was_packed) continue;
      Part& part = parts[rect.id];
      part.texture = int(textures.size()), part.x = rect.x, part.y = rect.y;
      size.height = std::max(size.height, rect.y + rect.h);
    }
    if (!std::erase_if(rest, [](const stbrp_rect& rect) { return rect.was_packed; }))
      throw std::runtime_error("a picture is too large for a texture");
    textures.push_back(size);
  }
}

// The colours of an atlas by their numbers.
class Colors {
 public:
  int numberOf(Color color) {
    const auto [found, isNew] = numbers_.emplace(color, int(numbers_.size()));
    if (isNew) rgba_ += {char(color >> 16), char(color >> 8), char(color), char(~(color >> 24))};
    return found->second;
  }
  std::string rows() const {
    constexpr std::size_t kRow = kColorsInRow * 4;
    std::string whole = rgba_;
    whole.resize((rgba_.size() + kRow - 1) / kRow * kRow);
    return whole;
  }

 private:
  std::map<Color, int> numbers_;
  std::string rgba_;
};
}  // namespace

void writeAtlas(const std::vector<Album::Entry>& entries, const std::string& file) {
  std::vector<Part> parts;
  std::vector<Frame> frames;
  std::map<std::pair<int, Canvas>, int> known;
  std::map<int, std::vector<stbrp_rect>> groups;
  const std::vector<Canvas> pictures = Album::drawn(entries);
  for (std::size_t i = 0; i < pictures.size(); ++i) {
    const Canvas& picture = pictures[i];
    const Canvas::Box box = picture.bounds();
    const int group = groupOf(entries[i]), next = int(parts.size());
    const auto [found, isNew] = known.emplace(std::pair(group, picture.trimmed()), next);
    if (isNew) {
      parts.push_back({found->first.second});
      groups[group].push_back(
          {.id = next, .w = box.width + 1, .h = box.height + 1, .x = 0, .y = 0, .was_packed = 0});
    }
    frames.push_back({picture.width(), picture.height(), box.x, box.y, found->second});
  }

  std::vector<Size> sizes;
  for (const auto& [group, rects] : groups) pack(rects, parts, sizes);
  std::vector<Canvas> textures;
  for (const Size& size : sizes) textures.emplace_back(size.width, size.height);
  for (const Part& part : parts) textures[part.texture].stamp(part.picture, part.x, part.y);

  Colors colors;
  std::string pixels, sizeLines;
  for (const Canvas& texture : textures) {
    std::string numbers;
    for (int y = 0; y < texture.height(); ++y)
      for (int x = 0; x < texture.width(); ++x) {
        const int number = colors.numberOf(texture.at(x, y));
        numbers += {char(number % kColorsInRow), char(number / kColorsInRow)};
      }
    const std::string packed = compressed(numbers);
    pixels += packed;
    sizeLines += "texture " + std::to_string(texture.width()) + ' ' + std::to_string(texture.height()) + ' ' +
                 std::to_string(packed.size()) + '\n';
  }
  const std::string rows = colors.rows();
  if (!(std::ofstream(file + ".pixels", std::ios::binary) << rows << pixels).flush())
    throw std::runtime_error("cannot write " + file + ".pixels");

  std::ofstream list(file + ".txt");
  list << "colors " << rows.size() / (kColorsInRow * 4) << '\n' << sizeLines;
  for (std::size_t i = 0; i < frames.size(); ++i) {
    const Frame& frame = frames[i];
    const Part& part = parts[frame.part];
    list << entries[i].name << ' ' << part.texture << ' ' << part.x << ' ' << part.y << ' '
         << part.picture.width() << ' ' << part.picture.height() << ' ' << frame.x << ' ' << frame.y << ' '
         << frame.width << ' ' << frame.height << '\n';
  }
  if (!list.flush()) throw std::runtime_error("cannot write " + file + ".txt");
}
