/*
 * Declares a shop page that is built once and refilled for each helper by showItem().
 */
#pragma once

#include "interfaces/buttons/TextButtons.h"
#include "interfaces/panels/BluePanel.h"
#include "interfaces/texts/GameTextArea.h"

struct Helper;

// The page of one helper in the shop.
class ShopBuyPanel : public BluePanel {
 public:
  ShopBuyPanel(int width, int height);
  // Has to be called before the page is seen, as title and price start empty.
  void showItem(const Helper& helper);

  BuyButton buyButton;
  GameText titleText{"", GameText::TYPE_SMALL_WHITE};
  GameText priceText{"", GameText::TYPE_SMALL_WHITE, {.coin = true}};

 private:
  Image itemIcon;
  Container textContainer;
  std::optional<GameTextArea> descriptionText;
};
