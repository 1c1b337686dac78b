#pragma once

#include "interfaces/panels/BluePanel.h"
#include "interfaces/texts/GameText.h"

// A title on its plate.
class TextPanel : public Container {
 public:
  explicit TextPanel(const std::string& text, int width = 0, int height = 0);  // width 0: as the text needs

  GameText gameText;
  const int WIDTH, HEIGHT;

  void fit();  // squeezes a text that is too wide
  void updateText(const std::string& text);

 private:
  BluePanel bluePanel;
};
