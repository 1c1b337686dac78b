/*
 * Checks shop, helper, cat and text buttons without running a game. A button is put on a test
 * stage and tapped, or is asked directly for its texts and pictures. What is owned comes from the
 * inventory in the global slot, which some buttons read when they are built and others when they
 * are refreshed, so the order of building and changing it matters.
 */
#include <gtest/gtest.h>

#include "game_utils/LevelItems.h"
#include "interfaces/buttons/ShopItemButton.h"
#include "interfaces/buttons/SlotButtons.h"
#include "interfaces/buttons/TextButtons.h"
#include "support/TestRoom.h"

struct ButtonsTest : TestStage, testing::Test {
  ButtonsTest() { StringsManager::Init(); }

  bool answersATap(Button& button) {
    bool triggered = false;
    const Subscription listening = button.triggered.listen([&](Button&) { triggered = true; });
    // A touch reaches the button through the stage, so it has to be a child of the movie while the
    // tap lasts.
    rootMovie.addChild(button);
    for (const TouchPhase phase : {TouchPhase::began, TouchPhase::ended}) stage.touch(0, phase, {20, 15});
    button.removeFromParent();
    return triggered;
  }
  static bool shows(const Image& image, const TextureRegion& picture) {
    // Equal source areas count as the same picture; where the image stands does not matter.
    return image.picture.source == picture.source;
  }
};

TEST_F(ButtonsTest, ABigTextButtonSqueezesOnlyWhatIsWiderAndCanBeSwitchedOff) {
  // The text has margins of 8 pixels on both sides: it fits in 57 - 16 = 41 pixels, but a button
  // of 56 leaves just 40, from 8 to 48.
  EXPECT_EQ(BigTextButton(57, 30, "aaaa").buy_text.scaleX, 1);
  BigTextButton button(56, 30, "aaaa");
  EXPECT_NEAR(button.buy_text.boundsInParent().x, 8, 1);
  EXPECT_NEAR(button.buy_text.boundsInParent().right(), 48, 1);
  button.allowTouch(false);
  EXPECT_FALSE(answersATap(button));
  EXPECT_EQ(button.buy_text.alpha, 0.5);
  button.allowTouch(true);
  EXPECT_TRUE(answersATap(button));
}

TEST_F(ButtonsTest, TheShopOffersToEquipWhatIsOwned) {
  ShopItemButton tile("shopItem1UnlockedAnim_a"_hud, 250, 64, 80, LevelItems::ITEM_FEATHER);
  tile.refreshButton();
  EXPECT_TRUE(tile.item_price_text.visible && !tile.sold_text.visible);
  Utils::Slot.playerInventory[LevelItems::ITEM_FEATHER] = 1;
  tile.refreshButton();
  EXPECT_TRUE(!tile.item_price_text.visible && tile.sold_text.visible);

  BuyButton button(160, 30);
  // Buying first and then passing false leaves a button that offers to equip. The width of the
  // text tells which wording is shown.
  button.updatePurchased(true);
  button.updatePurchased(false);
  EXPECT_EQ(button.buy_text.WIDTH, GameText("panel_equip"_text).WIDTH);
  // The new wording is centred again on the middle of the button, 160 / 2 = 80.
  EXPECT_NEAR(button.buy_text.boundsInParent().x, 80 - button.buy_text.WIDTH / 2, 1);
  button.updateText();
  EXPECT_EQ(button.buy_text.WIDTH, GameText("panel_buy"_text).WIDTH);
}

TEST_F(ButtonsTest, OnlySlotsOfWhatIsOwnedAnswer) {
  // Built before the item is owned, this button keeps isHelperUnlocked as it was, whereas
  // isHelperAvailable() looks at the inventory as it is now.
  HelperButton builtBefore(3, 48, 48);
  Utils::Slot.playerInventory[LevelItems::ITEM_DARK_CAT] =
      Utils::Slot.playerInventory[LevelItems::ITEM_SCUBA_MASK] = 1;
  EXPECT_TRUE(builtBefore.isHelperAvailable() && !builtBefore.isHelperUnlocked);
  for (int slot = 0; slot < 12; ++slot) {
    CatButton cat(slot, 60, 70);
    HelperButton helper(slot, 48, 48);
    // Slot 0 answers without anything being owned, and slot 3 belongs to the two items given
    // above.
    EXPECT_EQ(answersATap(cat), slot == 0 || slot == 3) << slot;
    EXPECT_EQ(answersATap(helper), slot == 0 || slot == 3) << slot;
  }
  EXPECT_TRUE(shows(CatButton(3, 60, 70).catIcon, "darkCatItemHudSpriteVisibleAnim_a"_hud));
  EXPECT_TRUE(shows(CatButton(2, 60, 70).catIcon, "waterCatItemHudSpriteHiddenAnim_a"_hud));
  EXPECT_TRUE(shows(HelperButton(3, 48, 48).helperIcon, "shopItem3UnlockedAnim_a"_hud));
  // The slot's number is not always the number in the picture's name: helper 1 uses shop item 16.
  EXPECT_TRUE(shows(HelperButton(1, 48, 48).helperIcon, "shopItem16LockedAnim_a"_hud));
}

TEST_F(ButtonsTest, AHeldSlotSinksAndACatShowsSkillAndNameByTurns) {
  CatButton cat(0, 60, 70);
  const auto nameAfter = [&](int frames) {
    while (frames-- > 0) cat.update();
    return double(cat.catName.alpha);
  };
  // The counts add up from one call to the next. The name begins to fade in at update 124, is full
  // at 136, still shows at 271 and is gone at 272, when the skill is back in full.
  EXPECT_EQ(nameAfter(123), 0);
  EXPECT_NEAR(nameAfter(1), 0.3, 1e-9);
  EXPECT_EQ(nameAfter(12), 1);
  EXPECT_GT(nameAfter(135), 0);
  EXPECT_EQ(nameAfter(1), 0);
  EXPECT_EQ(cat.skillIcon.alpha, 1);

  const double top = cat.catIcon.localToGlobal({}).y;
  cat.setDown(true);
  cat.update();
  // The sinking is applied in update(), not in setDown(), and measured on the stage so that it
  // holds whichever part moves.
  EXPECT_EQ(cat.catIcon.localToGlobal({}).y, top + 8);

  HelperButton none(0, 48, 48);
  none.setDown(true);
  none.update();
  EXPECT_TRUE(shows(none.helperIcon, "helper0UnlockedAnim_b"_hud));
}
