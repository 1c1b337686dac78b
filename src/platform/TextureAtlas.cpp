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
  nextWord(text);  // "size"
  const int width = nextNumber(text), height = nextNumber(text);
  texture_ = std::make_unique<Texture>(embeddedFile(path + ".png"), width, height);
  for (std::string_view frame = nextWord(text); !frame.empty(); frame = nextWord(text)) {
    double numbers[8];
    for (double& number : numbers) number = nextNumber(text);
    TextureRegion picture;
    picture.texture = texture_.get();
    picture.source = {numbers[0], numbers[1], numbers[2], numbers[3]};
    picture.drawn = {numbers[4], numbers[5], numbers[2], numbers[3]};
    picture.width = numbers[6];
    picture.height = numbers[7];
    entries_.push_back({frame, picture});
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
