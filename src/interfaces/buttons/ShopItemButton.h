#pragma once

#include "interfaces/buttons/FramedButton.h"
#include "interfaces/texts/GameText.h"

// A helper in the shop's list, with its price or, once it is owned, the word for equipping it.
class ShopItemButton : public FramedButton {
 public:
  ShopItemButton(const TextureRegion& picture, int price, int width, int height, int item);
  void refreshButton();  // after a purchase

  const int item_price;
  const int index;  // the item, of LevelItems
  GameText item_price_text, sold_text;

 private:
  Image item_icon;
};
