#pragma once

#include "StringsManager.h"
#include "TextureManager.h"
#include "game_utils/LevelItems.h"

// An item that the shop sells.
struct Helper {
  enum Reply { tooFewCoins, bought, equipped = 3 };

  int item;
  int shopIndex;  // names its picture and its texts
  int price;

  static const Helper* find(int item);  // none for other items

  PictureName picture(bool isUnlocked = true) const;
  TextName title() const { return "panel_shop_title_{0..7,16}"_text(shopIndex); }
  TextName description() const { return "panel_shop_description_{0..7,16}"_text(shopIndex); }

  // Equips it, and first pays for it unless it is owned. All of that is saved before this returns.
  Reply buy() const;
};

// In the order of the shop.
inline constexpr Helper kHelpers[] = {
    {LevelItems::ITEM_BAND_AID, 16, 250},    {LevelItems::ITEM_FEATHER, 0, 500},
    {LevelItems::ITEM_SCUBA_MASK, 2, 500},   {LevelItems::ITEM_SHIELD, 1, 750},
    {LevelItems::ITEM_SHOWEL, 3, 750},       {LevelItems::ITEM_ICE_POP, 5, 1000},
    {LevelItems::ITEM_FIRE, 4, 1000},        {LevelItems::ITEM_FLUTE, 7, 2500},
    {LevelItems::ITEM_GENIES_LAMP, 6, 5000},
};
