#include "interfaces/panels/ItemRow.h"

#include "game_utils/LevelItems.h"

ItemRow::ItemRow(int spacing) {
  const std::vector<int>& items = LevelItems::Items[Utils::CurrentLevel - 1];
  const int count = items.size();
  for (int slot = 0; slot < count; ++slot) {
    GameSprite& icon = *itemsSprite.emplace_back(LevelItems::GetItemSprite(items[slot]));
    icon.x = slot * spacing - spacing / 2 * (count - 1);
    addChild(icon);
    show(slot, LevelItems::HasItemBeenGot(slot) ? owned : hidden);
  }
}

void ItemRow::showItemsOfThisRun() {
  for (size_t slot = 0; slot < itemsSprite.size(); ++slot)
    if (Utils::PlayerItems >> slot & 1) show(slot, owned);
}

void ItemRow::show(int slot, Face face) {
  itemsSprite[slot]->gotoAndStop(face);
  itemsSprite[slot]->updateScreenPosition();
}
