/*
 * Writes one line of text, with a symbol in front or behind if asked, either glyph by glyph or as
 * one image in the device's font. The constructor chooses the way of writing and reserves the room
 * for the symbol in front; updateText can then rewrite the line as often as needed, starting from
 * that room.
 */
#include "interfaces/texts/GameText.h"

#include "TextureManager.h"
#include "Utils.h"

namespace {
constexpr struct {
  bool TextOptions::*option;
  PictureName picture;
  int pivotY, room, deviceRoom;
} kSymbols[] = {{&TextOptions::coin, "coin_text_symbol"_hud, 1, 9, 29},
                {&TextOptions::key, "key_text_symbol"_hud, 0, 13, 33},
                {&TextOptions::bell, "bell_text_symbol"_hud, 1, 12, 32}};
constexpr int kEndKeyRoom = 14;
constexpr int kTallLetters = 46;  // these fill their whole height, and would touch what titles are written on
}  // namespace

GameText::GameText(const std::string& text, Font::Type type, TextOptions options)
    : Lettering(type), usesDeviceFont_(options.forceFonts || Utils::EnableFontStrings) {
  // There is one icon in front, so the first option set wins, in the order coin, key, bell.
  for (const auto& symbol : kSymbols) {
    if (!(options.*symbol.option)) continue;
    coinIcon.picture = symbol.picture;
    coinIcon.pivotY = symbol.pivotY;
    base_advance_x = usesDeviceFont_ ? symbol.deviceRoom : symbol.room;
    addChild(coinIcon);
    break;
  }
  if (options.key) {
    if (usesDeviceFont_) coinIcon.x = -3;  // it is longer than its room there
    coinEndIcon.picture = "key_text_symbol"_hud;
    addChild(coinEndIcon);
  }
  updateText(text);
}

void GameText::updateText(const std::string& text) {
  images.clear();
  advance_x = base_advance_x;
  if (usesDeviceFont_) {
    TextFormat format = font().device;
    const bool hasTallLetters = type == TYPE_BIG && (Utils::Lang == "_ja" || Utils::Lang == "_zh");
    if (hasTallLetters) format.size = kTallLetters;
    Image& image = writeInDeviceFont(text, format);
    // A negative pivot pushes the text to the right of the symbol: the coin's room of 29 gives
    // -27.
    if (base_advance_x > 0) image.pivotX = 2 - base_advance_x;
    image.pivotY = hasTallLetters ? 0 : type == TYPE_BIG ? 3 : base_advance_x > 0 ? 6 : 1;
  } else {
    for (const char32_t character : charactersOf(text)) write(character, *this);
    // Takes back the pitch after the last glyph. The big font's pitch is -1, so there this adds a
    // pixel.
    WIDTH = advance_x - font().pitch;
  }
  if (coinEndIcon.picture) {
    // The text's length may have changed, so the symbol behind it is placed anew.
    coinEndIcon.x = advance_x + 1;
    WIDTH += kEndKeyRoom;
  }
}

void GameText::centerAt(int centerX, int centerY) {
  // Uses the present size; after updateText the text must be centred again.
  pivotX = WIDTH / 2, pivotY = HEIGHT / 2;
  moveTo(centerX, centerY);
}

void GameText::squeezeTo(int width) {
  // Squeezes add up: from 200 to 100 and then to 50 leaves a quarter of the scale. WIDTH must not
  // be 0.
  scaleX *= double(width) / WIDTH;
  WIDTH = width;
}
