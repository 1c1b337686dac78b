/*
 * Plays through level wins to check how special items and coins reach the inventory, and which
 * sprite stands for each item. The wins build on each other through the global save slot, so their
 * order matters.
 */
#include "game_utils/LevelItems.h"

#include <gtest/gtest.h>

#include "Utils.h"
#include "sprites/hud/ItemHudSprites.h"

namespace {
// Wins a level with these special items and coins.
void win(int level, int items, int coins) {
  Utils::CurrentLevel = level;
  Utils::PlayerItems = items;
  Utils::PlayerCoins = coins;
  // This must run before the items are marked in the slot below, because items already marked
  // there are not counted again.
  LevelItems::AddNewItemsToInventory();
  Utils::Slot.levelItems[level - 1] |= items;
}
}  // namespace

TEST(LevelItemsTest, CountsASpecialItemOnceAndCoinsAlways) {
  const auto& count = Utils::Slot.playerInventory;
  win(5, 7, 10);
  EXPECT_TRUE(LevelItems::HasAllItems(5));
  win(5, 7, 20);
  EXPECT_EQ(
      std::tuple(count[LevelItems::ITEM_BELL], count[LevelItems::ITEM_KEY], count[LevelItems::ITEM_COIN]),
      std::tuple(2, 1, 30));
  // Mask 5 is binary 101, so item 1 of this level is still missing. Winning it later with mask 2
  // brings the peppers to three.
  win(15, 5, 0);
  EXPECT_FALSE(LevelItems::HasItemBeenGot(1));
  EXPECT_FALSE(LevelItems::HasAllItems(15));
  win(15, 2, 0);
  EXPECT_EQ(count[LevelItems::ITEM_PEPPER], 3);
  win(252, 1, 0);
  EXPECT_EQ(count[LevelItems::ITEM_BELL], 3);
  win(25, 7, 0);
  EXPECT_EQ(count[LevelItems::ITEM_BELL], 3);
  EXPECT_TRUE(LevelItems::HasAllItems(25));
}

TEST(LevelItemsTest, ShowsAnItemHiddenTakenAndOwned) {
  TextureManager::Init();
  // Coins and flutes have no sprite of their own here and get the bell's.
  EXPECT_TRUE(dynamic_cast<BellItemHudSprite*>(LevelItems::GetItemSprite(LevelItems::ITEM_COIN).get()));
  EXPECT_TRUE(dynamic_cast<BellItemHudSprite*>(LevelItems::GetItemSprite(LevelItems::ITEM_FLUTE).get()));
  for (const int item : {LevelItems::ITEM_BELL, LevelItems::ITEM_KEY, LevelItems::ITEM_PEPPER,
                         LevelItems::ITEM_BIG_CAT, LevelItems::ITEM_GLIDE_CAT}) {
    const auto sprite = LevelItems::GetItemSprite(item);
    std::vector<int> frames;
    for (const int face : {1, 2, 3}) {
      sprite->gotoAndStop(face);
      frames.push_back(sprite->gfxHandleClip().numFrames());
    }
    // Of the three faces, the second alone is animated, with eight frames.
    EXPECT_EQ(frames, (std::vector{1, 8, 1})) << item;
  }
}
