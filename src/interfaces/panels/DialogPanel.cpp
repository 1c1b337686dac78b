#include "interfaces/panels/DialogPanel.h"

#include "interfaces/panels/Panel.h"

DialogPanel::DialogPanel() : bluePanel(Utils::WIDTH * 0.55, Utils::HEIGHT * 0.35) {
  backgroundQuad.alpha = Panel::kVeilAlpha;
  addChild(backgroundQuad);
  box.moveTo((Utils::WIDTH - bluePanel.WIDTH) / 2, (Utils::HEIGHT - bluePanel.HEIGHT) / 2);
  box.addChild(bluePanel);
  addChild(box);
  events_ = {touched.listen([this](const Touch& touch) { DONE |= touch.phase == TouchPhase::ended; }),
             box.triggered.listen([this](Button&) { DONE = true; })};
}

void DialogPanel::setText(const std::string& text) {
  constexpr int kMargins = 32;
  GameTextArea& area = dialogText.emplace(text, Font::TYPE_SMALL_WHITE, bluePanel.WIDTH - kMargins,
                                          bluePanel.HEIGHT - kMargins);
  const int block = area.HEIGHT + (Utils::EnableFontStrings ? 0 : area.LINES_AMOUNT * area.line_height);
  area.moveTo((bluePanel.WIDTH - area.WIDTH) / 2, (bluePanel.HEIGHT - block) / 2 - 1);
  bluePanel.addChild(area);
  DONE = false;
}
