#pragma once

#include "StringsManager.h"
#include "interfaces/texts/Lettering.h"

struct TextOptions {
  bool coin = false, bell = false;  // its symbol in front
  bool key = false;                 // in front and behind
  bool forceFonts = false;          // the device's font, whatever the language
};

// One line of text:  GameText title{"panel_pause"_text}, price{"250", GameText::TYPE_SMALL_WHITE, {.coin =
// true}};
class GameText : public Lettering {
 public:
  explicit GameText(const std::string& text, Font::Type type = TYPE_BIG, TextOptions options = {});

  static int getCharWidth(int code, Font::Type type) { return Font::of(type).getCharWidth(code); }

  void updateText(const std::string& text);
  void centerAt(int centerX, int centerY);  // by its pivot
  void squeezeTo(int width);                // sideways only

  Image coinIcon, coinEndIcon;  // empty unless the options ask for them

 private:
  const bool usesDeviceFont_;
  int base_advance_x = 0;  // the room of the symbol in front
};
