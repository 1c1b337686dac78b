/*
 * Shows one helper at a time on a page whose fixed parts are placed once in the constructor.
 * showItem() refills the texts, the picture and the button, and has to run again when the helper
 * or its ownership changes.
 */
#include "interfaces/panels/ShopBuyPanel.h"

#include "Utils.h"
#include "game_utils/Helper.h"

namespace {
constexpr int kIconMiddle = 29, kTextLeft = 56, kDescriptionTop = 16;
}

ShopBuyPanel::ShopBuyPanel(int width, int height)
    : BluePanel(width, height), buyButton(width - 2 * kMargin, height / 2 - 2 * kMargin) {
  divideAt(height / 2 - 2);
  buyButton.moveTo(kMargin, height / 2 + kMargin);
  textContainer.x = kTextLeft;
  textContainer.addChild(titleText);
  textContainer.addChild(priceText);
  addChild(itemIcon);
  addChild(textContainer);
  addChild(buyButton);
}

void ShopBuyPanel::showItem(const Helper& helper) {
  const bool isOwned = LevelItems::HasItem(helper.item);
  buyButton.updateText();
  buyButton.updatePurchased(isOwned);

  titleText.updateText(helper.title());
  priceText.updateText(std::to_string(helper.price));
  // Positions count from the container, which starts at 56. With WIDTH 240 and a price 30 wide, x
  // is 142, so the text ends at 228, 12 before the panel's edge.
  priceText.x = WIDTH - kTextLeft - 12 - priceText.WIDTH;
  priceText.visible = !isOwned;
  GameTextArea& description =
      descriptionText.emplace(helper.description(), GameText::TYPE_SMALL_WHITE, WIDTH - 80);
  description.y = kDescriptionTop;
  textContainer.addChild(description);
  const int top_mid_y = HEIGHT / 4;
  // Title and description are centred as one block on a quarter of the height: at HEIGHT 200 a
  // block of 40 starts at 30.
  const int block = Utils::EnableFontStrings ? titleText.HEIGHT + description.HEIGHT
                                             : kDescriptionTop + description.getLinesHeight();
  textContainer.y = int(top_mid_y - block * 0.5);

  itemIcon.picture = helper.picture();
  // The pivot follows the size of each new picture.
  itemIcon.pivotX = int(itemIcon.picture.width) / 2, itemIcon.pivotY = int(itemIcon.picture.height) / 2;
  itemIcon.moveTo(kIconMiddle, top_mid_y - 4);
}
