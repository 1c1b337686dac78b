#include <csignal>

#include "game_utils/SaveManager.h"
#include "interfaces/panels/ShopPanel.h"
#include "support/PanelRoom.h"
#include "support/TemporaryFolder.h"

namespace {
auto& owned(int item) { return Utils::Slot.playerInventory[item]; }
auto& coins() { return owned(LevelItems::ITEM_COIN); }

ShopPanel& openShop(PanelRoom& play, int item = -1) {
  Utils::ShopIndex = item;
  return play.open<ShopPanel>(Utils::ShopOn);
}

TEST(Shop, SellsForThePriceAndNotForLess) {
  PanelRoom play({.phone = true});
  coins() = 499;
  ShopPanel& shop = openShop(play);
  play.tapOn(shop.helpersPanel.itemButtons[1]), play.tapOn(shop.buyPanel.buyButton), play.frames(5);
  EXPECT_EQ(shop.stateMachine.currentState, IS_MESSAGE_ITEM_STATE);
  EXPECT_EQ(coins(), 499);
  EXPECT_FALSE(owned(LevelItems::ITEM_FEATHER) || LevelItems::IsEquipped(LevelItems::ITEM_FEATHER));
  play.tap(1, 1), play.frames(1);
  ASSERT_EQ(shop.stateMachine.currentState, IS_ITEM_LIST_STATE);

  coins() = 750;
  play.tapOn(shop.helpersPanel.itemButtons[1]), play.tapOn(shop.buyPanel.buyButton), play.press(Key::back);
  EXPECT_TRUE(shop.helpersPanel.itemButtons[1].sold_text.visible);
  play.tapOn(shop.helpersPanel.itemButtons[0]), play.tapOn(shop.buyPanel.buyButton), play.tap(1, 1);
  EXPECT_TRUE(play.isClosed());
  EXPECT_EQ(coins(), 0);
  EXPECT_TRUE(LevelItems::IsEquipped(LevelItems::ITEM_BAND_AID));

  ShopPanel& again = openShop(play, LevelItems::ITEM_FEATHER);
  EXPECT_EQ(Utils::ShopIndex, -1);
  EXPECT_FALSE(again.buyPanel.priceText.visible);
  play.tapOn(again.buyPanel.buyButton);
  EXPECT_TRUE(play.isClosed());
  EXPECT_EQ(coins(), 0);
  EXPECT_EQ(SaveManager::LocalData.slot[0].gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED],
            LevelItems::ITEM_FEATHER);
}

TEST(Shop, ASecondFingerBuysNothing) {
  PanelRoom play({.phone = true});
  coins() = 5000;
  ShopPanel& shop = openShop(play, LevelItems::ITEM_FIRE);
  const Point button = PanelRoom::middleOf(shop.buyPanel.buyButton);
  for (const int finger : {1, 2, 3}) Utils::rootStage->touch(finger, TouchPhase::began, button);
  for (const int finger : {1, 2}) Utils::rootStage->touch(finger, TouchPhase::ended, button);
  play.press(Key::back);
  Utils::rootStage->touch(3, TouchPhase::ended, button);
  EXPECT_EQ(coins(), 4000);
  EXPECT_EQ(owned(LevelItems::ITEM_FIRE), 1);
  EXPECT_EQ(shop.stateMachine.currentState, IS_ITEM_LIST_STATE);
}

TEST(ShopDeathTest, LosesNothingWhenTheGameIsKilledInTheSameFrame) {
  const TemporaryFolder storage;
  const auto buyAndDie = [&] {
    PanelRoom play({.storage = storage.path});
    coins() = 1234;
    play.tapOn(openShop(play, LevelItems::ITEM_ICE_POP).buyPanel.buyButton);
    std::raise(SIGKILL);
  };
  ASSERT_EXIT(buyAndDie(), testing::KilledBySignal(SIGKILL), "");
  const Play next({.storage = storage.path});
  EXPECT_EQ(coins(), 234);
  EXPECT_EQ(owned(LevelItems::ITEM_ICE_POP), 1);
  EXPECT_TRUE(LevelItems::IsEquipped(LevelItems::ITEM_ICE_POP));
}

TEST(Shop, ItsListFollowsADragAndSpringsBack) {
  PanelRoom play({.phone = true});
  ShopPanel& shop = openShop(play);
  const Point start = PanelRoom::middleOf(shop.helpersPanel.itemButtons[1]);
  const struct {
    int drag;
    double pulled, rest;
  } drags[] = {{60, 40, 8}, {-20, -12, -12}, {-900, -397, -365}};
  Utils::rootStage->touch(2, TouchPhase::began, {4, 300});  // a thumb holds the phone
  for (const auto& [drag, pulled, rest] : drags) {
    const Point end{start.x + 4 * drag, start.y};
    Utils::rootStage->touch(1, TouchPhase::began, start);
    Utils::rootStage->touch(1, TouchPhase::moved, end);
    Utils::rootStage->touch(2, TouchPhase::moved, {5, 300});
    play.frames(40);
    EXPECT_NEAR(shop.helpersPanel.xPos, pulled, 0.01);
    Utils::rootStage->touch(1, TouchPhase::ended, end);
    play.frames(60);
    EXPECT_NEAR(shop.helpersPanel.xPos, rest, 0.01);
    EXPECT_EQ(shop.stateMachine.currentState, IS_ITEM_LIST_STATE);  // a drag chooses no tile
  }
  play.tapOn(shop.helpersPanel.itemButtons[8]);
  EXPECT_EQ(shop.stateMachine.currentState, IS_ITEM_STATE);
}

TEST(Shop, AKeyboardReachesTheLastHelper) {
  PanelRoom play;
  coins() = 5000;
  ShopPanel& shop = openShop(play);
  play.keys({Key::enter});
  EXPECT_EQ(shop.stateMachine.currentState, IS_ITEM_LIST_STATE);  // nobody has chosen anything yet
  for (int i = 0; i < 10; ++i) play.keys({Key::right});
  EXPECT_NEAR(shop.helpersPanel.xPos, -365, 0.1);
  play.keys({Key::enter, Key::enter});
  EXPECT_EQ(coins(), 5000);  // who presses once too often is back
  EXPECT_EQ(shop.focus.selected(), &shop.helpersPanel.itemButtons[8]);
  for (int i = 0; i < 8; ++i) play.keys({Key::left});
  EXPECT_EQ(shop.focus.selected(), &shop.helpersPanel.itemButtons[0]);
  play.keys({Key::enter, Key::right, Key::enter, Key::left, Key::enter});  // under the message is no button
  EXPECT_TRUE(play.isClosed());
  EXPECT_EQ(coins(), 4750);

  openShop(play);
  play.keys({Key::left, Key::left, Key::enter});
  EXPECT_TRUE(play.isClosed());
}
}  // namespace
