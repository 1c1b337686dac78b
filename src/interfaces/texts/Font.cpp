/*
 * Describes the three bitmap fonts and turns text into what they can draw. UTF-8 is first split
 * into characters, then a code is folded to the case that the font has, and with that code its
 * width and its picture are looked up. DeviceFontImage is the other way to show text, through the
 * device's font.
 */
#include "interfaces/texts/Font.h"

#include <SDL_log.h>

#include <bit>
#include <span>

#include "TextureManager.h"
#include "Utils.h"

namespace {
// In the order of Font::Type, because Font::of uses the type as an index.
constexpr Font kFonts[] = {
    {Font::TYPE_BIG, "titleFont_", 8, -1, 10, 14, 16, {.size = 60, .color = Font::kLight, .bold = true}},
    {Font::TYPE_SMALL_WHITE, "whiteSmallFontChar_", 6, 2, 8, 8, 10, {.size = 30, .color = Font::kLight}},
    {Font::TYPE_SMALL_DARK, "dialogChar_", 6, 2, 8, 8, 10, {.size = 30, .color = Font::kDark}}};

struct Width {
  int pixels;
  std::u32string_view characters;
};
constexpr Width kBigWidths[] = {{23, U"œ"}, {17, U"MW"}, {16, U"Y*-"}, {14, U"ITZíî"},
                                {12, U"1"}, {8, U"!'¡"}, {7, U".,"}};
constexpr Width kSmallWidths[] = {
    {1, U"iI!':¡"}, {2, U".í"}, {3, U"l,1()î"}, {4, U"jks?¿-0234578"}, {6, U"aefßàáâãäèéêõ"}, {7, U"mw©"},
    {8, U"@"},      {9, U"œ"},  {16, U"&^"}};
constexpr int kUsualBigWidth = 15, kUsualSmallWidth = 5;

// Characters that no list names get the usual width, such as 5 for a small b.
int lookUp(std::span<const Width> widths, int code, int usual) {
  for (const auto& [pixels, characters] : widths)
    if (characters.find(code) != characters.npos) return pixels;
  return usual;
}
}  // namespace

const Font& Font::of(Type type) { return kFonts[type]; }

// Folds plain Latin letters only; accented ones and signs pass unchanged.
int Font::getCharCode(int code) const {
  constexpr int kCase = 'a' - 'A';
  if (type == TYPE_BIG) return 'a' <= code && code <= 'z' ? code - kCase : code;
  return 'A' <= code && code <= 'Z' && code != 'I' ? code + kCase : code;
}

int Font::getCharWidth(int code) const {
  if (type != TYPE_BIG) return lookUp(kSmallWidths, code, kUsualSmallWidth);
  // A big M takes 17 in English and 16 elsewhere.
  return lookUp(kBigWidths, code, kUsualBigWidth) - (Utils::Lang != "_en");  // their words are longer
}

std::unique_ptr<Image> Font::makeGlyph(int code, const char* asker) const {
  // The name ends in the decimal code: a big A is titleFont_65.
  const TextureRegion picture = TextureManager::hudTextureAtlas->getTexture(prefix + std::to_string(code));
  if (!picture) {
    SDL_LogDebug(SDL_LOG_CATEGORY_APPLICATION, "%s - Missing char code %d", asker, code);
    return nullptr;
  }
  auto glyph = std::make_unique<Image>(picture);
  glyph->pivotY = pivotY;
  return glyph;
}

// A first byte loses its leading ones, and each following byte adds six bits: C3 A9 gives 3, then
// 3 << 6 | 0x29 = 0xE9, which is é. A following byte with nothing before it starts a character
// itself.
std::u32string charactersOf(const std::string& utf8) {
  std::u32string characters;
  for (const unsigned char byte : utf8)
    if (byte >> 6 == 2 && !characters.empty())
      characters.back() = characters.back() << 6 | (byte & 0x3F);
    else
      characters += byte & 0xFF >> std::countl_one(byte);
  return characters;
}

DeviceFontImage::DeviceFontImage(const std::string& text, const TextFormat& format, int indent)
    : DeviceText(text, format) {
  constexpr int kAir = 8;
  setScale(kScale);
  y = kAir / 2 * kScale;
  smooth = true;
  touchable = false;
  // Without a picture the size stays 0 by 0.
  if (!picture) return;
  WIDTH = (indent + picture.width + 1 + kAir) * kScale;
  HEIGHT = (picture.height + kAir) * kScale;
}
