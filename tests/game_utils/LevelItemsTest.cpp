#include "game_utils/LevelItems.h"

#include <gtest/gtest.h>

#include "Utils.h"

namespace {
// Wins a level with these special items and coins.
void win(int level, int items, int coins) {
  Utils::CurrentLevel = level;
  Utils::PlayerItems = items;
  Utils::PlayerCoins = coins;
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
