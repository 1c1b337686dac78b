/*
 * Looks up what the shop sells, names its pictures and handles a purchase. buy() works directly on
 * the current slot and saves what it changed.
 */
#include "game_utils/Helper.h"

#include "Utils.h"
#include "game_utils/SaveManager.h"

const Helper* Helper::find(int item) {
  const Helper* found = std::ranges::find(kHelpers, item, &Helper::item);
  return found == std::end(kHelpers) ? nullptr : found;
}

PictureName Helper::picture(bool isUnlocked) const {
  // Picture numbers start at 1, so index 0 becomes 1, while 16 stays as it is.
  return "shopItem{1..8,16}{Locked,Unlocked}Anim_a"_hud(shopIndex == 16 ? 16 : shopIndex + 1, 1 + isUnlocked);
}

Helper::Reply Helper::buy() const {
  GameSlot& slot = Utils::Slot;
  const bool isOwned = LevelItems::HasItem(item);
  if (!isOwned && slot.playerInventory[LevelItems::ITEM_COIN] < price) return tooFewCoins;
  // Set before the paths part, because an owned item and a newly bought one are both equipped.
  slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] = item;
  if (isOwned) {
    SaveManager::SaveGameVariables();
    return equipped;
  }
  slot.playerInventory[LevelItems::ITEM_COIN] -= price;
  slot.playerInventory[item] = 1;
  SaveManager::SaveItemsAndVariables();
  return bought;
}
