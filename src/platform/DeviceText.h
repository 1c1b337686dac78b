#pragma once

#include <memory>
#include <string>

#include "platform/Image.h"

struct TextFormat {
  int size = 12;  // of the letters, in pixels
  unsigned color = 0xFFFFFF;
  bool bold = false;
  bool centered = false;  // the lines against each other
  int wrapWidth = 0;      // lines that would grow wider are broken; 0 breaks none
};

// A text in the machine's own font, as wide and high as its lines. The font is what serves for "Verdana";
// what it lacks comes from the fonts of the player's language.
class DeviceText : public Image {
 public:
  DeviceText(const std::string& text, const TextFormat& format);

  int numLines() const { return numLines_; }

 private:
  std::unique_ptr<Texture> texture_;
  int numLines_;
};
