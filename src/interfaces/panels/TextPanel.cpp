/*
 * Centres a text on a plate that is either given a size or grows with the text.
 */
#include "interfaces/panels/TextPanel.h"

#include "Utils.h"

TextPanel::TextPanel(const std::string& text, int width, int height)
    : gameText(text),
      WIDTH(width ? width : gameText.WIDTH + 32),
      HEIGHT(width ? height : gameText.HEIGHT + 12),
      bluePanel(WIDTH, HEIGHT, BluePanel::TYPE_B) {
  addChild(bluePanel);
  addChild(gameText);
  gameText.y = (HEIGHT - gameText.HEIGHT) / 2;
  if (Utils::IS_ANDROID && Utils::EnableFontStrings) gameText.y += Utils::Lang == "_ru" ? 1 : 2;
  fit();
}

void TextPanel::fit() {
  if (gameText.WIDTH > WIDTH - 8) gameText.squeezeTo(WIDTH - 16);
  gameText.x = (WIDTH - gameText.WIDTH) / 2;
}

void TextPanel::updateText(const std::string& text) {
  gameText.updateText(text);
  // squeezeTo multiplies the scale, so an earlier squeeze must be undone before fit measures
  // again.
  gameText.scaleX = 1;
  fit();
}
