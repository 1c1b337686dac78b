#include "interfaces/Hud.h"

#include <utility>

#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/SoundHud.h"
#include "interfaces/unlocks/CatUnlockScene.h"
#include "platform/GamesService.h"
#include "support/HeroRoom.h"

namespace {
struct HudTest : HeroRoom, testing::Test {
  // The buttons of a player who has met the big cat and the shop.
  CatButtonPanel& allButtons() {
    Utils::Slot.playerInventory[LevelItems::ITEM_BIG_CAT] = 1;
    Story::set(Story::shop);
    soundHud = std::make_unique<SoundHud>(*this);
    soundHud->showPause(), soundHud->enablePause();
    updates(14);
    return soundHud->catButtonPanel;
  }
  bool tapAsksFor(const Button& button, bool& flag) {
    for (const TouchPhase phase : {TouchPhase::began, TouchPhase::ended})
      stage.touch(0, phase, button.localToGlobal({16, 20}));
    return std::exchange(flag, false);
  }
};

TEST_F(HudTest, CoversComeAndGoInElevenSteps) {
  hud->showDarkFade(60);
  EXPECT_EQ(updatesUntil([&] { return hud->darkFade.alpha == 1; }), 66);
  hud->showWhiteFade(5);
  EXPECT_EQ(updatesUntil([&] { return hud->whiteFade.alpha == 1; }), 11);
  EXPECT_TRUE(tapAsksFor(soundHud->hudPanel.pauseButton, Utils::PauseOn));
  hud->hideDarkFade(0);
  EXPECT_FALSE(hud->IS_DARK_FADE_ON || hud->darkFade.visible);
  hud->showDarkFade(0);
  EXPECT_TRUE(hud->darkFade.visible && hud->darkFade.alpha == 1);
  hud->hideDarkFade(60);
  EXPECT_EQ(updatesUntil([&] { return !hud->IS_DARK_FADE_ON; }), 132);
}

TEST_F(HudTest, BarsStayForACutsceneThatFollowsAtOnce) {
  hud->startCutscene();
  updates(16);
  EXPECT_EQ(hud->topBar.boundsInParent(), Rectangle(0, 0, 320, 26));
  EXPECT_EQ(hud->bottomBar.boundsInParent(), Rectangle(0, 154, 320, 26));
  hud->endCutscene();
  hud->startCutscene();
  updates(40);
  EXPECT_TRUE(hud->topBar.visible && hud->topBar.y == 0);
  hud->endCutscene();
  EXPECT_EQ(updatesUntil([&] { return !hud->bottomBar.visible; }), 16);
}

TEST_F(HudTest, ACatJoinsInFourSeconds) {
  CatUnlocksManager& unlocks = *hud->catUnlockManager;
  for (const int cat : {1, 2}) {
    unlocks.showUnlockScene(cat);
    updates(43);
    EXPECT_EQ(unlocks.unlockScene->catImage.x, 104);
    EXPECT_EQ(unlocks.unlockScene->nameContainer.y, 8);
    EXPECT_EQ(unlocks.unlockScene->dxCornerImage.x, 320);
    EXPECT_FALSE(tapAsksFor(soundHud->hudPanel.pauseButton, Utils::PauseOn));
    EXPECT_EQ(updatesUntil([&] { return unlocks.unlockScene->nameText.alpha == 1; }), 75 - 43);
    EXPECT_EQ(unlocks.unlockScene->catImage.x, 102);
    EXPECT_EQ(updatesUntil([&] { return !unlocks.unlockScene; }), 260 - 75);
    EXPECT_EQ(GamesService::isUnlocked("achievement_cat_" + std::to_string(cat)), cat == 2);
  }
}

TEST_F(HudTest, ButtonsAskForTheirPanelsWhenTheCatCanWait) {
  EXPECT_FALSE(soundHud->catButtonPanel.catButton.visible || soundHud->catButtonPanel.slotButton.visible);
  const CatButtonPanel& panel = allButtons();
  EXPECT_EQ(Point(panel.catButton.x, panel.catButton.y), Point(36, -3));
  const struct {
    State hero;
    bool cat, shop;
  } cases[] = {
      {IS_STANDING_STATE, true, true}, {IS_CLIMBING_STATE, false, true}, {IS_GAME_OVER_STATE, false, false}};
  for (const auto& [state, cat, shop] : cases) {
    hero->stateMachine.setState(state);
    EXPECT_EQ(tapAsksFor(panel.catButton, Utils::CatOn), cat) << nameOf(state);
    EXPECT_EQ(tapAsksFor(panel.slotButton, Utils::ShopOn), shop) << nameOf(state);
    EXPECT_EQ(tapAsksFor(soundHud->hudPanel.pauseButton, Utils::PauseOn), shop) << nameOf(state);
  }
}

TEST_F(HudTest, AFingerThatLiftsUnderAPanelAsksForNoOther) {
  const CatButtonPanel& panel = allButtons();
  hero->stateMachine.setState(IS_STANDING_STATE);
  Utils::ShopOn = true;
  EXPECT_FALSE(tapAsksFor(panel.catButton, Utils::CatOn));
  EXPECT_FALSE(tapAsksFor(soundHud->hudPanel.pauseButton, Utils::PauseOn));
}

TEST_F(HudTest, ABalloonOverAButtonLetsTheTapThrough) {
  const CatButtonPanel& panel = allButtons();
  hero->stateMachine.setState(IS_STANDING_STATE);
  hud->dialogsManager->createBalloonAt("a line that is long enough to make a few more of it",
                                       camera->xPos() + 60, camera->yPos() + 30);
  updates(30);
  EXPECT_TRUE(tapAsksFor(panel.catButton, Utils::CatOn));
}

TEST_F(HudTest, ThePocketShowsItsHelperAndLeavesWithTheCatButton) {
  const CatButtonPanel& panel = allButtons();
  EXPECT_FALSE(panel.itemSprite.visible);
  equipItem(LevelItems::ITEM_FLUTE);
  soundHud->showHint(LevelItems::ITEM_FIRE);
  soundHud->hideCatButton();
  updates(13);
  EXPECT_TRUE(panel.itemSprite.visible);
  EXPECT_EQ(panel.itemSprite.gfxHandleClip().frame, 8);
  EXPECT_LE(panel.itemSprite.boundsInParent().bottom(), 0);
  EXPECT_EQ(panel.slotButton.boundsInParent().bottom(), 0);
  EXPECT_FALSE(soundHud->isHintShown());
}

TEST_F(HudTest, AHintComesSeldomAndLeadsToItsHelperInTheShop) {
  const auto hints = [&](int item) { return soundHud->showHint(item), soundHud->isHintShown(); };
  EXPECT_FALSE(hints(LevelItems::ITEM_FIRE));  // no pocket yet
  const CatButtonPanel& panel = allButtons();
  Utils::Slot.playerInventory[LevelItems::ITEM_SHIELD] = 1;
  EXPECT_FALSE(hints(LevelItems::ITEM_SHIELD));
  EXPECT_TRUE(hints(LevelItems::ITEM_FIRE));
  EXPECT_EQ(updatesUntil([&] { return !soundHud->isHintShown(); }), 268);
  updates(1799 - 268);
  EXPECT_FALSE(hints(LevelItems::ITEM_FIRE));
  updates(1);
  EXPECT_TRUE(hints(LevelItems::ITEM_FIRE));
  updates(11);
  EXPECT_EQ(panel.hintButton.alpha, 0);
  EXPECT_TRUE(tapAsksFor(panel.hintButton, Utils::ShopOn));
  EXPECT_EQ(Utils::ShopIndex, LevelItems::ITEM_FIRE);
  EXPECT_TRUE(tapAsksFor(panel.slotButton, Utils::ShopOn));
  EXPECT_EQ(Utils::ShopIndex, -1);
}

TEST_F(HudTest, TheBannerComesDownForNewItemsOnly) {
  Utils::Slot.levelItems[Utils::CurrentLevel - 1] = 1;
  allButtons();
  const ItemsInLevelPanel& banner = soundHud->itemsInLevelPanel;
  Utils::ItemCollected(0);
  updates(60);
  EXPECT_EQ(banner.y, -20);
  Utils::ItemCollected(2);
  EXPECT_EQ(updatesUntil([&] { return banner.y > -20; }), 32);
  EXPECT_EQ(updatesUntil([&] { return banner.itemsSprite[2]->frame == 2; }), 48 - 32);
  EXPECT_EQ(banner.y, 20);
  EXPECT_EQ(banner.itemsSprite[0]->frame, 3);
  EXPECT_EQ(banner.itemsSprite[1]->frame, 1);
  EXPECT_EQ(updatesUntil([&] { return banner.stateMachine.currentState == IS_OUTSIDE_STATE; }), 156 - 48);
}

TEST_F(HudTest, TheFirstRoomsArrowsGoWithTheFirstStep) {
  ASSERT_TRUE(soundHud->arrows);
  hold(right, 6);
  EXPECT_TRUE(soundHud->arrows->visible);
  hold(none, 1);
  EXPECT_FALSE(soundHud->arrows->visible);
  Utils::Slot.levelUnlocked[4] = true;
  allButtons();
  EXPECT_FALSE(soundHud->arrows);
}
}  // namespace
