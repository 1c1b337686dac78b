#include "interfaces/dialogs/Token.h"

#include "SoundSystem.h"
#include "Utils.h"
#include "interfaces/dialogs/Dialog.h"

namespace {
constexpr double kDeviceFontWrap = 2.625;  // for each pixel of the dialog's width
constexpr int kWobbleFrames = 30;          // after the page is complete
}  // namespace

Token::Token(Dialog& dialog, const Word& word) : word(word), dialog(dialog), firstGlyph_(dialog.char_index) {
  if (word.isButton) return;
  Utils::EnableFontStrings ? addFontText() : addChars();
}

void Token::addChars() {
  const Font& font = dialog.font;
  const std::u32string characters = charactersOf(word.text);
  int pen = 0;
  for (size_t i = 0; i < characters.size(); ++i) {
    const int code = font.getCharCode(characters[i]);
    auto glyph = isSpace(code) ? nullptr : font.makeGlyph(code, "Token::addChars");
    if (!glyph) continue;
    glyph->x = pen;
    glyph->tint = word.color;
    add(std::move(glyph));
    pen += font.getCharWidth(code) + Dialog::char_spacing;
    WIDTH = i + 1 < characters.size() ? pen : pen - Dialog::char_spacing;
  }
}

void Token::addFontText() {
  TextFormat format = Font::of(Font::TYPE_SMALL_DARK).device;
  format.wrapWidth = kDeviceFontWrap * dialog.MAX_WIDTH;
  auto image = std::make_unique<DeviceFontImage>(word.text, format);
  image->pivotX = 2, image->pivotY = 4;
  WIDTH = image->WIDTH + (charactersOf(word.text).size() > 1 ? Dialog::char_spacing : 0);
  HEIGHT = image->HEIGHT;
  add(std::move(image));
}

void Token::add(std::unique_ptr<Image> image) {
  image->visible = false;
  addChild(*images.emplace_back(std::move(image)));
  ++dialog.char_index;
}

void Token::startRendering() {
  if (!IS_WAITING) return;
  IS_WAITING = false;
  original_x = x, original_y = y;
}

void Token::renderAll() {
  startRendering();
  for (const auto& image : images) image->visible = true;
  HAS_FINISHED = true;
}

void Token::update() {
  if (IS_WAITING) return;
  if (!HAS_FINISHED && ++counter > dialog.charRenderTime) showNextGlyph();
  animate();
}

void Token::showNextGlyph() {
  counter = 0;
  if (char_index < images.size()) {
    images[char_index++]->visible = true;
    if (Utils::LAST_DIALOG != Dialog::NO_SOUND) SoundSystem::PlaySound("hud_font");
  }
  HAS_FINISHED = char_index == images.size();
}

void Token::animate() {
  switch (word.animation) {
    case Word::NONE: break;
    case Word::SHAKE: moveTo(original_x + dialog.anim_x, original_y + dialog.anim_y); break;
    case Word::WAVE:
      for (size_t i = 0; i < images.size(); ++i)
        images[i]->y = int(std::sin(dialog.wave_sin_counter + (firstGlyph_ + i) * 0.75) * 2);
      break;
    case Word::HOR_WAVE:
    case Word::RADIO:
      x = original_x + int(std::sin(dialog.wave_sin_counter * 3) * 2);
      if (dialog.tick_since_complete > kWobbleFrames && x == original_x) word.animation = Word::NONE;
      break;
  }
}
