#pragma once

#include <vector>

#include "interfaces/texts/Font.h"
#include "platform/Container.h"

// What a line and a block of text share. The origin is the upper left corner of the letters.
class Lettering : public Container {
 public:
  using enum Font::Type;

  const Font::Type type;
  int WIDTH = 0, HEIGHT;
  std::vector<std::unique_ptr<Image>> images;  // the glyphs, or the one picture of the device's font

  void setColor(unsigned rgb);  // tints the letters

 protected:
  explicit Lettering(Font::Type type) : type(type), HEIGHT(font().height) {}
  const Font& font() const { return Font::of(type); }

  // Each moves the pen on.
  void write(int character, Container& row);
  DeviceFontImage& writeInDeviceFont(const std::string& text, const TextFormat& format);

  int advance_x = 0, advance_y = 0;  // the pen
};
