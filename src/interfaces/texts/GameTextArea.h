#pragma once

#include <deque>

#include "StringsManager.h"
#include "interfaces/texts/Lettering.h"

// Text that is broken at its spaces into lines as wide as an area. There may be any number of them.
// In a bitmap font HEIGHT is that of one line. In the device's font it is that of the whole block, which
// begins at the area's left edge even when its lines are centred against each other.
class GameTextArea : public Lettering {
 public:
  explicit GameTextArea(const std::string& text, Font::Type type = TYPE_BIG, int areaWidth = 128,
                        int areaHeight = 64, bool centered = false);

  const int AREA_WIDTH, AREA_HEIGHT;
  const bool CENTERED;
  int line_height;
  int LINES_AMOUNT = 0;  // the breaks: one less than there are lines
  std::vector<int> LINES_WIDTH;
  std::deque<Container> containers;  // one for each line of a bitmap font

  int getLinesHeight() const { return (LINES_AMOUNT + 1) * line_height; }

 private:
  void generateText(std::u32string_view text);
  void generateFontText(const std::string& text);
  bool isNextTokenOutsideWidth(std::u32string_view rest) const;
  void endLine(int trailingSpace);
};
