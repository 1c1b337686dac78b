/*
 * Walks through the desert rooms with a saved game set to chosen points of the story, and checks
 * who is there, what they say, which rewards lie ready and which scenes start. The progress and
 * inventory are written before a room is entered, since that is when its contents are chosen.
 * Scenes are recognised by the room's cutscene state, and people by the number of the line they
 * hold.
 */
#include "entities/Hero.h"
#include "entities/enemies/Boss2Enemy.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/RaiderEnemy.h"
#include "entities/npcs/BlueTomoNPC.h"
#include "entities/npcs/DragonSellerNPC.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "levels/LevelData.h"
#include "levels/RoomIds.h"
#include "levels/backgrounds/Background.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "sprites/background/BackgroundSprites.h"
#include "support/MenuPlay.h"

namespace {
struct Desert : testing::Test, MenuPlay {
  void SetUp() override {
    frames(1);
    story(Story::ramalTown) = 1;
  }

  static int& story(Story::Flag flag) { return Utils::Slot.gameProgression[flag]; }
  static int& owned(int item) { return Utils::Slot.playerInventory[item]; }
  bool isInScene() { return room()->stateMachine.currentState == IS_CUTSCENE_STATE; }

  void visit(int id, int start) {
    enterRoom(id, start);
    frames(120);
  }
  template <class Kind>
  int lineOf() {
    // Yields -1 if no such person is in the room, which the tables use for someone who has left.
    const Kind* npc = room()->npcsManager->npcs.find<Kind>();
    return npc ? npc->stringId : -1;
  }
  template <class Reward>
  bool hasReward() {
    const Reward* reward = room()->itemsManager->items.find<Reward>();
    // The slot tells a reward handed out by the story from an item of the same kind placed in the
    // layout.
    return reward && reward->level_index == ItemsManager::rewardSlot();
  }
  // Moves the cat sideways only, at its present height; two frames are enough for the trigger to
  // act.
  bool startsSceneAt(double x) {
    putCat(x, room()->hero->yPos);
    frames(2);
    return isInScene();
  }
};

TEST_F(Desert, RamalGoesAlongWithItsErrand) {
  constexpr int kGone = -1, kAsksForCoins = 1, kOwn = 3;  // the tomo's line in the layout
  constexpr struct {
    int quest, boss, coins, crateColumn, seller;
    bool hasKey;
    int tomo;
    // One row for each point of the errand. Coins alone do not change the seller's line: with five
    // coins it is 1 at quest 0 and 2 at quest 1. Once the boss value is no longer 0, the seller is
    // gone.
    bool hasBell;
  } kSteps[] = {{0, 0, 5, 62, 1, false, kOwn, false},
                {1, 0, 5, 57, 2, false, kOwn, false},
                {2, 0, 4, 57, 1, true, kOwn, false},
                {2, 1, 5, 57, kGone, true, kAsksForCoins, false},
                {3, 3, 5, 57, kGone, true, 2, true}};
  for (const auto& step : kSteps) {
    SCOPED_TRACE(testing::Message() << "quest " << step.quest << ", boss " << step.boss);
    story(Story::townQuest) = step.quest, story(Story::boss2) = step.boss;
    owned(LevelItems::ITEM_COIN) = step.coins;
    visit(RoomIds::LEVEL_2_5_2, 1);
    // Exactly one of the two columns is blocked: at quest 0 the crate stands at 62 and leaves 57
    // open, and from quest 1 on it is the other way round.
    for (const int column : {57, 62})
      EXPECT_EQ(room()->levelData->getTileValueAt(column, 12) == TileCode::solid, column == step.crateColumn);
    EXPECT_EQ(lineOf<DragonSellerNPC>(), step.seller);
    if (step.quest > 0) {
      visit(RoomIds::LEVEL_2_5_3, 3);
      EXPECT_EQ(lineOf<LaalNPC>(), step.hasKey ? 2 : 1);
      EXPECT_EQ(hasReward<KeyItem>(), step.hasKey);
    }
    visit(RoomIds::LEVEL_2_5_4, 4);
    EXPECT_EQ(lineOf<BlueTomoNPC>(), step.tomo);
    EXPECT_EQ(hasReward<BellItem>(), step.hasBell);
  }
}

TEST_F(Desert, LaalWantsThreePeppers) {
  story(Story::townQuest) = 1;
  // The room is entered anew for each amount, so the scene with three peppers owes nothing to the
  // round with two.
  for (const int peppers : {2, 3}) {
    owned(LevelItems::ITEM_PEPPER) = peppers;
    visit(RoomIds::LEVEL_2_5_3, 3);
    EXPECT_EQ(startsSceneAt(232), peppers == 3);
  }
}

TEST_F(Desert, WaysOutWithoutADoor) {
  using Place = std::pair<int, int>;
  // The same room leads to different starts of the next one, depending on where the cat leaves it:
  // x 600 gives start 1, x 1000 gives start 2.
  EXPECT_EQ(leadsTo(RoomIds::LEVEL_2_6_1, 0, 600, 230), Place(RoomIds::LEVEL_2_6_2, 1));
  EXPECT_EQ(leadsTo(RoomIds::LEVEL_2_6_1, 0, 1000, 230), Place(RoomIds::LEVEL_2_6_2, 2));
  EXPECT_EQ(leadsTo(RoomIds::LEVEL_2_6_2, 1, 128, 80), Place(RoomIds::LEVEL_2_6_1, 3));
  EXPECT_EQ(leadsTo(RoomIds::LEVEL_2_7_3, 5, 128, 70), Place(RoomIds::LEVEL_2_7_1, 2));
}

TEST_F(Desert, TheRaidersOfTheRoadAreThereOnlyFromTheMap) {
  for (const int start : {0, 4}) {
    enterRoom(RoomIds::LEVEL_2_6_1, start);
    frames(3);
    EXPECT_EQ(room()->enemiesManager->enemies.find<RaiderEnemy>() != nullptr, start == 0);
  }
}

TEST_F(Desert, ARestartBringsTheGeneralBackUntilHeIsBeaten) {
  story(Story::boss2) = 3;
  const auto comes = [&] {
    frames(120);
    return startsSceneAt(540);
  };
  const auto watch = [&] { until([&] { return !isInScene(); }); };
  enterRoom(RoomIds::LEVEL_2_8_6, 5);
  ASSERT_TRUE(comes());
  // Restarts in the middle of the scene, which must not count as having seen it off.
  restartRoom();
  ASSERT_TRUE(comes());
  watch();
  // Sets the boss's last state directly instead of fighting, and only after the opening scene has
  // ended. The closing scene must then start by itself within two frames.
  room()->enemiesManager->enemies.find<Boss2Enemy>()->stateMachine.setState(IS_EXPLODING_STATE);
  frames(2);
  ASSERT_TRUE(isInScene());
  watch();
  frames(1);
  EXPECT_TRUE(state().ends_with("music=cave_dungeon"));
  restartRoom();
  EXPECT_FALSE(comes());
}

TEST_F(Desert, TheFreedDragonIsSeenOnceAndOnlyBeforeTheFirstVictory) {
  const auto isSeen = [&] {
    frames(2);
    return std::ranges::any_of(room()->backgroundsManager->background->elements, [](const auto& element) {
      const auto* shown = dynamic_cast<const SpriteElement*>(element.get());
      // Elements of other kinds give null in the first cast and are passed over before their
      // sprite is asked for.
      return shown && dynamic_cast<const FlyingDragonBackgroundSprite*>(shown->sprite.get());
    });
  };
  enterRoom(RoomIds::LEVEL_2_8_7, 6);
  EXPECT_TRUE(isSeen());
  restartRoom();
  EXPECT_FALSE(isSeen());
  Utils::Slot.levelSeqUnlocked[16] = true;
  // Enters as the first time and does not restart, so this repeats the case that did show the
  // dragon, now with entry 16 unlocked.
  enterRoom(RoomIds::LEVEL_2_8_7, 6);
  EXPECT_FALSE(isSeen());
}
}  // namespace
