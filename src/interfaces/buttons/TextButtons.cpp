/*
 * Centers a label on each button, and does so again whenever the text is replaced, since its width
 * changes with it.
 */
#include "interfaces/buttons/TextButtons.h"

LabelButton::LabelButton(Style style, const std::string& text, Font::Type font, int width, int height)
    : FramedButton(style, width, height), buy_text("", font) {
  buy_text.touchable = false;
  addChild(buy_text);
  setLabel(text);
}

void LabelButton::setLabel(const std::string& text) {
  buy_text.updateText(text);
  buy_text.centerAt(WIDTH / 2, HEIGHT / 2);
}

BigTextButton::BigTextButton(int width, int height, const std::string& text)
    : TextButton(text, width, height) {
  // The limit is the whole button: at WIDTH 100 a label of 95 stays as it is, but one of 101 is
  // squeezed to 84.
  if (buy_text.WIDTH > WIDTH) buy_text.squeezeTo(WIDTH - 16);
}

void BigTextButton::allowTouch(bool on) {
  touchable = on;
  buy_text.alpha = on ? 1 : 0.5;
}

BuyButton::BuyButton(int width, int height) : TextButton("panel_buy"_text, width, height) {}

void BuyButton::updateText() { setLabel("panel_buy"_text); }

void BuyButton::updatePurchased(bool owned) {
  touchable = true;
  if (owned) setLabel("panel_equip"_text);
}
