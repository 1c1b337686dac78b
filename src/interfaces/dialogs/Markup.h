#pragma once

#include <string>
#include <vector>

// A word of a dialog with what the tags before it say.
struct Word {
  static constexpr unsigned WHITE = 0xFFFFFF, RED = 0xFF0000, CYAN = 0x99FFFF, YELLOW = 0xFFFF00,
                            GREEN = 0x00FF00;
  enum Animation { NONE, SHAKE, WAVE, HOR_WAVE, RADIO };
  enum Break { NO_BREAK, BREAK, LINE };  // it begins a page, or a line

  std::string text;
  unsigned color = WHITE;
  Animation animation = NONE;
  Break pendingBreak = NO_BREAK;
  bool isButton = false;  // not drawn; a tap does not leave the page that ends in one
};

// Tags stand between spaces like words: "get [shake] off my roof! [/shake] [br] please."
// Text for the device's font is not cut, and so has no tags. There is always at least one word.
std::vector<Word> readMarkup(const std::string& text, bool isOneWord);
