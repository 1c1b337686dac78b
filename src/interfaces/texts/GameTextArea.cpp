/*
 * Breaks a text into lines that fit an area's width. For a bitmap font it writes glyphs into one
 * container per line and looks ahead at each space; for the device's font it hands the wrapping
 * over to the device's text. Both ways fill LINES_AMOUNT, but LINES_WIDTH and the containers
 * belong to the bitmap way.
 */
#include "interfaces/texts/GameTextArea.h"

#include "Utils.h"

namespace {
constexpr int kSmallRussianSize = 24;
}

GameTextArea::GameTextArea(const std::string& text, Font::Type type, int areaWidth, int areaHeight,
                           bool centered)
    : Lettering(type),
      AREA_WIDTH(areaWidth),
      AREA_HEIGHT(areaHeight),
      CENTERED(centered),
      line_height(font().lineHeight) {
  Utils::EnableFontStrings ? generateFontText(text) : generateText(charactersOf(text));
}

void GameTextArea::generateText(std::u32string_view text) {
  addChild(containers.emplace_back());
  for (size_t i = 0; i < text.size(); ++i) {
    write(text[i], containers.back());
    // The space is already written when the break is decided, so it stays at the end of the old
    // line.
    if (!isSpace(text[i]) || !isNextTokenOutsideWidth(text.substr(i + 1))) continue;
    endLine(font().spacing);
    advance_x = 0;
    advance_y += line_height;
    ++LINES_AMOUNT;
    addChild(containers.emplace_back());
  }
  endLine(0);
}

// Small font, advance_x 100, next word abc: 98 + 8 + 7 + 7 = 120, which fits into 128. Reaching
// AREA_WIDTH exactly already breaks. A word wider than the area is not split and runs over.
bool GameTextArea::isNextTokenOutsideWidth(std::u32string_view rest) const {
  int end = advance_x - font().pitch;
  for (const char32_t character : rest.substr(0, rest.find(' ')))
    end += font().getCharWidth(font().getCharCode(character)) + font().pitch;
  return end >= AREA_WIDTH;
}

void GameTextArea::endLine(int trailingSpace) {
  const int width = advance_x - font().pitch;
  WIDTH = LINES_WIDTH.empty() ? width : std::max(WIDTH, width);
  // The closing space is left out here, or centred lines would sit too far left.
  LINES_WIDTH.push_back(width - trailingSpace);
  if (CENTERED) containers.back().x = (AREA_WIDTH - LINES_WIDTH.back()) / 2;
}

void GameTextArea::generateFontText(const std::string& text) {
  TextFormat format = font().device;
  format.centered = CENTERED;
  // The drawing is three times as large as shown, so an area of 128 wraps at 384.
  format.wrapWidth = AREA_WIDTH * DeviceFontImage::kFactor;
  if (Utils::Lang != "_ru")
    format.color = Font::kLight;  // for the owner to tint
  else if (type != TYPE_BIG)
    format.size = kSmallRussianSize;
  DeviceFontImage& image = writeInDeviceFont(text, format);
  image.pivotY = 1;
  LINES_AMOUNT = image.numLines() - 1;
  // Rounded up, so that getLinesHeight doesn't fall short of the block.
  if (image.picture) line_height = std::ceil(image.height() / image.numLines());
}
