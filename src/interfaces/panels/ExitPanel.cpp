#include "interfaces/panels/ExitPanel.h"

#include "StringsManager.h"

namespace {
constexpr int kTitleHeight = 26, kLeastScreenMargin = 4;
}

ExitTextPanel::ExitTextPanel(int width, int height)
    : BluePanel(width, height),
      yesButton((width - 36) / 2, height * 0.4, "yes"_text),
      noButton(yesButton.WIDTH, yesButton.HEIGHT, "no"_text),
      question_("reset_line_0"_text, Font::TYPE_BIG, width - 48, 128, true) {
  question_.moveTo(Utils::EnableFontStrings ? (width - question_.WIDTH) / 2 : 24, int(height * 0.225));
  addChild(question_);
  yesButton.name = "yes", noButton.name = "no";
  yesButton.moveTo(12, height - yesButton.HEIGHT - 10);
  noButton.moveTo(24 + yesButton.WIDTH, yesButton.y);
  for (Button* button : {&yesButton, &noButton}) {
    addChild(*button);
    presses_.push_back(button->triggered.listen([this](Button& pressed) {
      QUIT_FLAG = &pressed == &yesButton;
      CONTINUE_FLAG = !QUIT_FLAG;
    }));
  }
}

// The height follows the width, as far as the screen has room for it.
struct ExitPanel::Layout {
  const int width = Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE;
  const int height = Utils::SCREEN_HEIGHT * Utils::GFX_INV_SCALE;
  const int body_width = width * 0.9, column_width = width * 0.15, inner_margin = column_width * 0.2;
  const int body_height = std::min(3 * column_width + 2 * inner_margin, height - 2 * kLeastScreenMargin);
  const int outer_x_margin = (width - body_width) / 2, outer_y_margin = (height - body_height) / 2;
};

ExitPanel::ExitPanel() : ExitPanel(Layout()) {}

ExitPanel::ExitPanel(const Layout& layout)
    : title("exit"_text, layout.body_width, kTitleHeight),
      exitTextPanel(layout.body_width, layout.body_height - layout.inner_margin - kTitleHeight) {
  isLockedWhileSliding = false;
  title.x = layout.outer_x_margin;
  addSliding(title, {.y = layout.outer_y_margin}, {.y = -kTitleHeight});
  exitTextPanel.moveTo(title.x, layout.outer_y_margin + kTitleHeight + layout.inner_margin);
  addFading(exitTextPanel);
}

void ExitPanel::popUp() {
  EXIT_GAME = isAnswered_ = false;
  exitTextPanel.resetValues();
  exitTextPanel.alpha = 0;
  focus.select(exitTextPanel.noButton);
  Panel::popUp();
}

void ExitPanel::update() {
  if (isAnswered_ || !(exitTextPanel.CONTINUE_FLAG || exitTextPanel.QUIT_FLAG)) return;
  isAnswered_ = true;
  EXIT_GAME = exitTextPanel.QUIT_FLAG;
  close();
}
