/*
 * Lays out the helpers as a strip of tiles and scrolls it behind a clipped window. Touches and
 * keyboard choices only record what is wanted; update() turns that into xPos and moves the strip,
 * so it has to run once a frame. xPos is the strip's left edge, resting between lastRest_, which
 * is usually negative, and kMargin.
 */
#include "interfaces/panels/ShopItemsPanel.h"

#include "game_utils/Helper.h"
#include "platform/Stage.h"

namespace {
constexpr int kStripTop = 40, kTileGap = 6;
constexpr int kTapTolerance = 8, kOverpull = 32;
constexpr double kApproach = 0.5, kSpring = 0.25;
}  // namespace

ShopItemsPanel::ShopItemsPanel(int width, int height)
    : BluePanel(width, height), titlePanel("panel_shop_helpers"_text) {
  titlePanel.moveTo(kMargin, Utils::EnableFontStrings ? 4 : 9);
  addChild(titlePanel);
  coinsPanel.y = kMargin;
  addChild(coinsPanel);
  divideAt(30);

  const int tileWidth = width * 0.255, tileHeight = height - kStripTop - kMargin;
  for (const Helper& helper : kHelpers) {
    // The size before the tile is added is its index. In a panel 240 wide a tile is 61, so the
    // fifth starts at 268 and lastRest_ becomes -89 - kMargin; the last tile's value stays.
    const int left = itemButtons.size() * (tileWidth + kTileGap);
    itemsContainer.addChild(
        itemButtons.emplace_back(helper.picture(), helper.price, tileWidth, tileHeight, helper.item));
    itemButtons.back().x = left;
    lastRest_ = width - kMargin - left - tileWidth;
  }
  itemsContainer.moveTo(xPos, kStripTop);
  window.clip = Rectangle{kMargin, kStripTop, width - 2.0 * kMargin, double(tileHeight)};
  window.addChild(itemsContainer);
  addChild(window);
  // The stage hears of a lifted finger after the tile under it, which so ignores the end of a drag.
  touches_ = Utils::rootStage->touched.listen([this](const Touch& finger) { touch(finger); });
}

// The amount comes first because it sets the width of the coins, from which their place and the
// room for the title follow.
void ShopItemsPanel::updateListAndCoins() {
  coinsPanel.updateAmount();
  coinsPanel.x = WIDTH - coinsPanel.WIDTH - kMargin;
  if (const int room = coinsPanel.x - 2 * kMargin; titlePanel.WIDTH > room) titlePanel.squeezeTo(room);
  for (ShopItemButton& tile : itemButtons) tile.refreshButton();
}

// Finds the least move that shows the whole tile; one already in view gives 0. With WIDTH 240, a
// margin of 8 and xPos 8, a tile 61 wide at 268 needs xPos -97, so wayLeft_ is -105.
void ShopItemsPanel::bringIntoView(const Button& tile) {
  if (tile.parent() != &itemsContainer) return;
  drag_.x_diff = 0;
  wayLeft_ = std::clamp(xPos, kMargin - tile.x, WIDTH - kMargin - tile.x - tile.width()) - xPos;
}

// Pushes the tile's place into the visible stretch and takes the tile nearest to it. A tile that
// is fully in view is its own answer.
Button& ShopItemsPanel::nearestInView(const Button& tile) {
  const double left = std::clamp(tile.x, kMargin - xPos, WIDTH - kMargin - xPos - tile.width());
  return *std::ranges::min_element(itemButtons, {},
                                   [=](const Button& other) { return std::abs(other.x - left); });
}

// A drag has to begin inside the panel but may go on outside it. Beginning one cancels the way to
// a tile the keyboard chose, and lifting the finger enables the tiles again.
void ShopItemsPanel::touch(const Touch& touch) {
  if (drag_.isOther(touch)) return;
  const Point point = globalToLocal(touch.position);
  switch (touch.phase) {
    case TouchPhase::began:
      if (!Rectangle{0, 0, double(WIDTH), double(HEIGHT)}.contains(point)) return;
      drag_.begin(touch, point.x);
      xPosWhenTouched = xPos;
      wayLeft_ = 0;
      return;
    case TouchPhase::moved: drag_.x_new = point.x; return;
    case TouchPhase::ended: drag_.letGo(); setButtonsEnabled(true);
  }
}

void ShopItemsPanel::update() {
  xPos += drag_.step();
  if (drag_.IS_PRESSED) {
    // Past 8 the touch is a drag and no longer a tap, so the tiles stay disabled until the finger
    // lifts, even if it comes back.
    if (std::abs(xPos - xPosWhenTouched) > kTapTolerance) setButtonsEnabled(false);
    xPos = std::clamp<double>(xPos, lastRest_ - kOverpull, kMargin + kOverpull);
  } else {
    // Half of the way is covered in each call: 40 goes 20, 10, 5. Both lines use the same
    // remainder, so nothing is lost between them.
    xPos += wayLeft_ * kApproach;
    wayLeft_ -= wayLeft_ * kApproach;
    // Beyond a resting place a quarter of the excess is taken back per call, while between the two
    // this adds nothing.
    xPos += (std::clamp<double>(xPos, lastRest_, kMargin) - xPos) * kSpring;
  }
  itemsContainer.x = int(xPos);
}

void ShopItemsPanel::setButtonsEnabled(bool on) {
  for (ShopItemButton& tile : itemButtons) tile.enabled = on;
}
