#include "interfaces/buttons/ShopItemButton.h"

#include "game_utils/LevelItems.h"

ShopItemButton::ShopItemButton(const TextureRegion& picture, int price, int width, int height, int item)
    : FramedButton(flat, width, height),
      item_price(price),
      index(item),
      item_price_text(std::to_string(price), GameText::TYPE_SMALL_WHITE, {.coin = true}),
      sold_text("panel_equip"_text, GameText::TYPE_SMALL_WHITE),
      item_icon(picture) {
  item_icon.pivotX = int(picture.width) / 2, item_icon.pivotY = int(picture.height) / 2;
  item_icon.moveTo(WIDTH / 2, int(HEIGHT * 0.4));
  addChild(item_icon);
  for (GameText* text : {&item_price_text, &sold_text}) {
    text->centerAt(WIDTH / 2, HEIGHT * 0.82);
    if (text->WIDTH > WIDTH - 6) text->squeezeTo(WIDTH - 6);
    addChild(*text);
  }
  sold_text.visible = false;
  refreshButton();
}

void ShopItemButton::refreshButton() {
  if (!LevelItems::HasItem(index)) return;
  sold_text.visible = true;
  item_price_text.visible = false;
}
