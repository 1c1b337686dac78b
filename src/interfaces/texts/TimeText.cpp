/*
 * Sets a word and a formatted time side by side, centred as one on the origin.
 */
#include "interfaces/texts/TimeText.h"

#include "Utils.h"

TimeText::TimeText(const std::string& word, int seconds)
    : label(word, GameText::TYPE_SMALL_WHITE),
      value(Utils::GetFormattedTimeString(seconds), GameText::TYPE_SMALL_WHITE) {
  constexpr int kGap = 16;
  // Widths of 40 and 44 make 100 with the gap, so the word starts at -50 and the time at 6.
  label.moveTo(-(label.WIDTH + kGap + value.WIDTH) / 2, -label.HEIGHT / 2);
  value.moveTo(label.x + label.WIDTH + kGap, -value.HEIGHT / 2);
  addChild(label);
  addChild(value);
}
