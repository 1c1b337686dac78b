#pragma once

#include <memory>
#include <string_view>
#include <vector>

#include "platform/Texture.h"

// Pictures by their names, embedded as "atlases/NAME.pixels" and "atlases/NAME.txt". art/Atlas.h tells what
// these hold.
class TextureAtlas {
 public:
  explicit TextureAtlas(std::string_view name);

  // The picture of exactly that name; none for a name that is not there.
  TextureRegion getTexture(std::string_view name) const;
  // Every picture whose name begins so, in the order of their names.
  std::vector<TextureRegion> getTextures(std::string_view prefix) const;

 private:
  struct Entry {
    std::string_view name;
    TextureRegion picture;
  };
  std::unique_ptr<Texture> colors_;
  std::vector<std::unique_ptr<Texture>> textures_;
  std::vector<Entry> entries_;  // sorted by name
};
