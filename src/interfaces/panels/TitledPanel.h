#pragma once

#include <deque>

#include "interfaces/buttons/FramedButton.h"
#include "interfaces/panels/Panel.h"
#include "interfaces/panels/TextPanel.h"

// How the screen is shared between a title over a body and the columns of buttons beside them.
struct PanelLayout {
  enum Columns { none, left, both };
  static constexpr int kTitleHeight = 26;
  explicit PanelLayout(Columns columns);

  int body_width, body_height;  // the height of title and body together
  int column_width, button_height;
  int inner_margin, outer_x_margin, outer_y_margin;
  int body_x, page_y, page_height;  // what is left under the title
};

// The usual panel: a title that comes from above, pages under it, and buttons that come from the left.
class TitledPanel : public Panel {
 protected:
  TitledPanel(const std::string& text, PanelLayout::Columns columns);

  void addPage(DisplayObject& page);  // of body_width by page_height
  // Into one of the column's three rows.
  GameButton& addButton(int row, const PictureName& icon, std::function<void()> act);

  const PanelLayout layout;
  TextPanel title;

 private:
  Container buttonSXContainer;
  std::deque<GameButton> buttons_;
};
