/*
 * Sets letters from left to right at a shared pen, either glyph by glyph or as one picture drawn
 * by the device. The list of images owns the pictures; containers get them only by reference.
 */
#include "interfaces/texts/Lettering.h"

void Lettering::setColor(unsigned rgb) {
  for (const auto& image : images) image->tint = rgb;
}

void Lettering::write(int character, Container& row) {
  const int code = font().getCharCode(character);
  // A space draws nothing. Subtracting the pitch takes back what the glyph before it added.
  if (isSpace(code)) {
    advance_x += font().spacing - font().pitch;
  } else if (auto glyph = font().makeGlyph(code, "GameText::generateText")) {
    glyph->moveTo(advance_x, advance_y);
    row.addChild(*images.emplace_back(std::move(glyph)));
    advance_x += font().getCharWidth(code) + font().pitch;
  }
}

DeviceFontImage& Lettering::writeInDeviceFont(const std::string& text, const TextFormat& format) {
  auto image = std::make_unique<DeviceFontImage>(text, format, advance_x);
  DeviceFontImage& drawn = *image;
  addChild(*images.emplace_back(std::move(image)));
  advance_x = WIDTH = drawn.WIDTH;
  HEIGHT = drawn.HEIGHT;
  return drawn;
}
