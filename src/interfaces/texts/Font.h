#pragma once

#include <memory>
#include <string>

#include "platform/DeviceText.h"

// One of the three bitmap fonts. Its glyphs are pictures of the interface atlas, named by character code.
struct Font {
  enum Type { TYPE_BIG, TYPE_SMALL_WHITE, TYPE_SMALL_DARK };
  static const Font& of(Type type);

  static constexpr unsigned kLight = 0xFFF1E8, kDark = 0x7E2553;

  Type type;
  const char* prefix;
  int spacing;  // a space is as wide as this less the pitch
  int pitch;    // between two glyphs
  int pivotY;   // the rows of a glyph's picture that lie above the line, for accents
  int height, lineHeight;
  TextFormat device;  // what stands in for it where the device's font is used

  // The big font has capitals only, the small ones have none but I. The others take codes that went through
  // getCharCode.
  int getCharCode(int code) const;
  int getCharWidth(int code) const;
  // None for a character that the font lacks; `asker` is named in the log then.
  std::unique_ptr<Image> makeGlyph(int code, const char* asker) const;
};

std::u32string charactersOf(const std::string& utf8);
constexpr bool isSpace(int code) { return code == ' ' || code == 0xA0; }

// Text in the device's font: drawn three times as large as it is shown, so that it is sharp on a scaled
// layer.
struct DeviceFontImage : DeviceText {
  static constexpr int kFactor = 3;
  static constexpr double kScale = 0.3333;

  // `indent` is in the pixels of the large drawing.
  DeviceFontImage(const std::string& text, const TextFormat& format, int indent = 0);

  int WIDTH = 0, HEIGHT = 0;  // as shown, with a little air around it
};
