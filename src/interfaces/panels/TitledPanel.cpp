/*
 * Works out the geometry of the usual panel from the screen's size and puts title, pages and
 * buttons into it. PanelLayout does all the arithmetic once, in whole pixels, and TitledPanel then
 * reads the results. The layout has to be built before the title, whose width comes from it.
 */
#include "interfaces/panels/TitledPanel.h"

namespace {
// The body and a column as shares of the screen's width, the gap as a share of a column.
struct Shares {
  double body, column, gap;
};
constexpr Shares kShares[] = {{0.9, 0.15, 0.2}, {0.75, 0.15, 0.15}, {0.58, 0.15, 0.15}};  // by Columns
constexpr Shares kNarrowShares{0.56, 0.18, 0.12};
constexpr int kNarrowestColumn = 40;
// A height of 160 takes (180 - 160) / 2 = 10 from the upper and lower margins, but leaves them at
// least 4.
constexpr int kUsualHeight = 180, kLeastMargin = 4;
}  // namespace

PanelLayout::PanelLayout(Columns columns) {
  const int width = int(Utils::SCREEN_WIDTH * Utils::GFX_INV_SCALE) - Utils::X_SCREEN_MARGIN;
  const int height = int(Utils::SCREEN_HEIGHT * Utils::GFX_INV_SCALE) - Utils::Y_SCREEN_MARGIN;
  Shares shares = kShares[columns];
  // At a width of 256 a column would get 38, so the narrow shares apply and give it 46.
  if (columns != none && int(width * shares.column) < kNarrowestColumn) shares = kNarrowShares;
  body_width = width * shares.body;
  column_width = width * shares.column;
  inner_margin = column_width * shares.gap;
  // The value of Columns serves as their number. With width 300 and one column: body 225, column
  // 45, gap 6, so the margin is (300 - 225 - 51) / 2 = 12.
  outer_y_margin = (width - body_width - columns * (column_width + inner_margin)) / 2;
  // Taken before the cut for low screens, which thus leaves the side margins alone.
  outer_x_margin = outer_y_margin + int(Utils::X_SCREEN_MARGIN / 2);
  // A low screen gives up its margins first, or the texts would not fit their pages.
  if (height < kUsualHeight)
    outer_y_margin = std::max(kLeastMargin, outer_y_margin - (kUsualHeight - height) / 2);
  body_height = height - 2 * outer_y_margin;
  // Three rows and the two gaps between them fill the body's height.
  button_height = (body_height - 2 * inner_margin) / 3;
  body_x = outer_x_margin + (columns == none ? 0 : column_width + inner_margin);
  page_y = outer_y_margin + kTitleHeight + inner_margin;
  page_height = body_height - kTitleHeight - inner_margin;
}

TitledPanel::TitledPanel(const std::string& text, PanelLayout::Columns columns)
    : layout(columns), title(text, layout.body_width, PanelLayout::kTitleHeight) {
  addSliding(buttonSXContainer, {.x = layout.outer_x_margin},
             {.x = -layout.column_width - layout.outer_x_margin});
  title.x = layout.body_x;
  addSliding(title, {.y = layout.outer_y_margin}, {.y = -title.HEIGHT});
}

void TitledPanel::addPage(DisplayObject& page) {
  page.moveTo(layout.body_x, layout.page_y);
  addFading(page);
}

GameButton& TitledPanel::addButton(int row, const PictureName& icon, std::function<void()> act) {
  // The deque keeps the returned reference valid when more buttons are added.
  GameButton& button = buttons_.emplace_back(icon, layout.column_width, layout.button_height);
  button.y = layout.outer_y_margin + row * (layout.inner_margin + layout.button_height);
  buttonSXContainer.addChild(button);
  onPress(button, act);
  return button;
}
