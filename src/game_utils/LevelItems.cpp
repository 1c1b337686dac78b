/*
 * Holds the table of special items per level and answers questions about the player's inventory.
 * Inventory counts and the bits in levelItems are separate records: the first can be spent, the
 * second tells which slots of a level were already taken. AddNewItemsToInventory() compares the
 * bits of the current run with those earlier ones, so that an item is counted once.
 */
#include "game_utils/LevelItems.h"

#include <SDL_log.h>

#include <algorithm>

#include "Utils.h"
#include "sprites/hud/ItemHudSprites.h"

const std::array<std::vector<int>, 300> LevelItems::Items = [] {
  std::array<std::vector<int>, 300> items;
  for (int level = 1; level <= 24; ++level) items[level - 1] = {ITEM_BELL, ITEM_BELL, ITEM_BELL};
  // Copies the three bells of level 1, so the loop above has to run first.
  for (const int secretLevel : {251, 252, 253}) items[secretLevel - 1] = items[0];
  // Only the middle slot changes: these levels hold a bell, a key and a bell.
  for (const int level : {5, 13, 23}) items[level - 1][1] = ITEM_KEY;
  items[15 - 1] = {ITEM_PEPPER, ITEM_PEPPER, ITEM_PEPPER};
  return items;
}();

bool LevelItems::HasItem(int item) { return Utils::Slot.playerInventory[item] > 0; }

bool LevelItems::IsEquipped(int item) {
  return Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] == item;
}

bool LevelItems::HasAnItem() { return std::ranges::any_of(kHelperItems, HasItem); }

bool LevelItems::IsTier(int item) { return std::ranges::count(kHelperItems, item) > 0; }

bool LevelItems::HasItemBeenGot(int slot) {
  // The range check comes first, as a shift by a negative number is undefined.
  return slot >= 0 && slot < 3 && Utils::Slot.levelItems[Utils::CurrentLevel - 1] >> slot & 1;
}

bool LevelItems::HasAllItems(int level) {
  // Three items give the mask 7, so all three low bits must be set. A level without items gives 0
  // and counts as complete.
  const int all = (1 << Items[level - 1].size()) - 1;
  return (Utils::Slot.levelItems[level - 1] & all) == all;
}

void LevelItems::AddNewItemsToInventory() {
  const std::vector<int>& items = Items[Utils::CurrentLevel - 1];
  // With PlayerItems 6 and an earlier levelItems of 2, slots 1 and 2 were taken now, but only slot
  // 2 is new and counted. If the run's bits were merged into levelItems beforehand, nothing would
  // be added.
  for (size_t slot = 0; slot < items.size(); ++slot)
    if (Utils::PlayerItems >> slot & 1 && !HasItemBeenGot(slot)) ++Utils::Slot.playerInventory[items[slot]];
  Utils::Slot.playerInventory[ITEM_COIN] += Utils::PlayerCoins;
}

// There is no floor at zero; HasItem() treats a negative count as none.
void LevelItems::RemoveItem(int item, int count) { Utils::Slot.playerInventory[item] -= count; }

std::unique_ptr<GameSprite> LevelItems::GetItemSprite(int item) {
  switch (item) {
    case ITEM_KEY: return std::make_unique<KeyItemHudSprite>();
    case ITEM_PEPPER: return std::make_unique<PepperItemHudSprite>();
    case ITEM_BIG_CAT: return std::make_unique<BigCatHudSprite>();
    case ITEM_WATER_CAT: return std::make_unique<WaterCatHudSprite>();
    case ITEM_DARK_CAT: return std::make_unique<DarkCatHudSprite>();
    case ITEM_SMALL_CAT: return std::make_unique<SmallCatHudSprite>();
    case ITEM_GLIDE_CAT: return std::make_unique<GlideCatHudSprite>();
    default: return std::make_unique<BellItemHudSprite>();
  }
}

void LevelItems::TraceInventory() {
  const auto& count = Utils::Slot.playerInventory;
  SDL_LogDebug(SDL_LOG_CATEGORY_APPLICATION, "bells %d, keys %d, peppers %d", count[ITEM_BELL],
               count[ITEM_KEY], count[ITEM_PEPPER]);
}
