#pragma once

#include <vector>

#include "interfaces/dialogs/Markup.h"
#include "platform/Container.h"
#include "platform/Image.h"

class Dialog;

// One word of a dialog, which shows itself glyph by glyph. In the device's font it is the whole text.
class Token : public Container {
 public:
  Token(Dialog& dialog, const Word& word);

  Word word;
  int WIDTH = 0, HEIGHT = 0;  // the height only in the device's font
  bool HAS_FINISHED = false;
  std::vector<std::unique_ptr<Image>> images;

  void startRendering();
  void renderAll();
  void update();

 private:
  void addChars();
  void addFontText();
  void add(std::unique_ptr<Image> image);
  void showNextGlyph();
  void animate();

  Dialog& dialog;
  const int firstGlyph_;  // its number in the dialog: a wave runs through all words
  bool IS_WAITING = true;
  int counter = 0;
  size_t char_index = 0;
  double original_x = 0, original_y = 0;
};
