#include "platform/TextureAtlas.h"

#include <charconv>
#include <string>

#include "platform/Embedded.h"

namespace {
std::string_view nextWord(std::string_view& text) {
  text.remove_prefix(std::min(text.find_first_not_of(" \n"), text.size()));
  const std::string_view word = text.substr(0, text.find_first_of(" \n"));
  text.remove_prefix(word.size());
  return word;
}

int nextNumber(std::string_view& text) {
  const std::string_view word = nextWord(text);
  int number = 0;
  std::from_chars(word.data(), word.data() + word.size(), number);
  return number;
}
}  // namespace

TextureAtlas::TextureAtlas(std::string_view name) {
  const std::string path = "atlases/" + std::string(name);
  const auto list = embeddedFile(path + ".txt");
  std::string_view text(reinterpret_cast<const char*>(list.data()), list.size());
  std::span<const unsigned char> pixels = embeddedFile(path + ".pixels");
  const auto next = [&](size_t bytes) {
    const auto result = pixels.first(bytes);
    pixels = pixels.subspan(bytes);
    return result;
  };

  nextWord(text);  // "colors"
  constexpr int kColorsInRow = 256;
  const int rows = nextNumber(text);
  const auto rgba = next(size_t(rows) * kColorsInRow * 4);
  colors_ = std::make_unique<Texture>(std::vector(rgba.begin(), rgba.end()), kColorsInRow, rows);
  std::string_view word = nextWord(text);
  for (; word == "texture"; word = nextWord(text)) {
    const int width = nextNumber(text), height = nextNumber(text), bytes = nextNumber(text);
    textures_.push_back(std::make_unique<Texture>(next(bytes), width, height, *colors_));
  }
  for (; !word.empty(); word = nextWord(text)) {
    TextureRegion picture;
    picture.texture = textures_[nextNumber(text)].get();
    double numbers[8];
    for (double& number : numbers) number = nextNumber(text);
    picture.source = {numbers[0], numbers[1], numbers[2], numbers[3]};
    picture.drawn = {numbers[4], numbers[5], numbers[2], numbers[3]};
    picture.width = numbers[6];
    picture.height = numbers[7];
    entries_.push_back({word, picture});
  }
}

TextureRegion TextureAtlas::getTexture(std::string_view name) const {
  const auto found = std::ranges::lower_bound(entries_, name, {}, &Entry::name);
  return found != entries_.end() && found->name == name ? found->picture : TextureRegion();
}

std::vector<TextureRegion> TextureAtlas::getTextures(std::string_view prefix) const {
  std::vector<TextureRegion> result;
  auto entry = std::ranges::lower_bound(entries_, prefix, {}, &Entry::name);
  for (; entry != entries_.end() && entry->name.starts_with(prefix); ++entry)
    result.push_back(entry->picture);
  return result;
}
