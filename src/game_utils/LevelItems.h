#pragma once

#include <array>
#include <memory>
#include <vector>

class GameSprite;

// The items of the game. An item's number is also its place in GameSlot::playerInventory. Nothing here saves:
// the caller does, by SaveManager.
struct LevelItems {
  static constexpr int ITEM_BELL = 0;
  static constexpr int ITEM_KEY = 1;
  static constexpr int ITEM_BIG_CAT = 2;  // above 0 while that cat can be played
  static constexpr int ITEM_WATER_CAT = 3;
  static constexpr int ITEM_COIN = 4;
  static constexpr int ITEM_DARK_CAT = 5;
  static constexpr int ITEM_SMALL_CAT = 6;
  static constexpr int ITEM_GLIDE_CAT = 7;
  static constexpr int ITEM_FEATHER = 8;
  static constexpr int ITEM_SHIELD = 9;
  static constexpr int ITEM_SCUBA_MASK = 10;
  static constexpr int ITEM_SHOWEL = 11;
  static constexpr int ITEM_FIRE = 12;
  static constexpr int ITEM_ICE_POP = 13;
  static constexpr int ITEM_GENIES_LAMP = 14;
  static constexpr int ITEM_PEPPER = 15;
  static constexpr int ITEM_FLUTE = 16;
  static constexpr int ITEM_BAND_AID = 17;

  // What the shop sells; one of them is equipped at a time.
  static constexpr int kHelperItems[] = {ITEM_FEATHER,     ITEM_SHIELD, ITEM_SCUBA_MASK,
                                         ITEM_SHOWEL,      ITEM_FIRE,   ITEM_ICE_POP,
                                         ITEM_GENIES_LAMP, ITEM_FLUTE,  ITEM_BAND_AID};

  // The special items that each level hides, by level number minus one.
  static const std::array<std::vector<int>, 300> Items;

  static bool HasItem(int item);
  static bool IsEquipped(int item);      // the helper item that the hero carries
  static bool HasAnItem();               // any helper item
  static bool IsTier(int item);          // is it a helper item?
  static bool HasItemBeenGot(int slot);  // that special item of the current level, in an earlier run
  static bool HasAllItems(int level);
  static void AddNewItemsToInventory();  // after a won run, before its items count as got
  static void RemoveItem(int item, int count);
  static std::unique_ptr<GameSprite> GetItemSprite(int item);  // a bell for what has no picture of its own
  static void TraceInventory();
};
