#pragma once

#include "interfaces/buttons/FramedButton.h"
#include "interfaces/texts/GameText.h"

// Flat buttons with a label in their middle, which stays where it is when they are pressed.
class LabelButton : public FramedButton {
 public:
  GameText buy_text;

 protected:
  LabelButton(Style style, const std::string& text, Font::Type font, int width, int height);
  void setLabel(const std::string& text);
};

struct TextButton : LabelButton {
  TextButton(const std::string& text, int width, int height)
      : LabelButton(flat, text, Font::TYPE_BIG, width, height) {}
};

// Squeezes a label that is wider than itself, and can be switched off.
struct BigTextButton : TextButton {
  BigTextButton(int width, int height, const std::string& text);
  void allowTouch(bool on);
};

// The answer in a question's balloon.
struct BalloonTextButton : LabelButton {
  BalloonTextButton(const std::string& text, int width, int height)
      : LabelButton(answer, text, Font::TYPE_SMALL_DARK, width, height) {}
};

// On a helper's page in the shop: buys it, or equips it once it is owned.
struct BuyButton : TextButton {
  BuyButton(int width, int height);
  void updateText();  // back to buying
  void updatePurchased(bool owned);
};
