// The scenes that lead the cats over the sea and into Ramal.
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/townsfolk/SleeperNPCs.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "levels/RoomIds.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "support/MenuPlay.h"

namespace {
struct SeaScenes : testing::Test, MenuPlay {
  static int roomId() { return Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL]; }
  // The room is asked for first, as there may be none at the moment, and the state is read only if
  // there is one.
  bool isPlaying() { return room() && room()->stateMachine.currentState == IS_PLAYING_STATE; }

  void enter(int room, int start) {
    enterRoom(room, start), until([&] { return isPlaying(); });
  }
  // Taps up to 600 times, ten frames apart, and tells whether the condition came true, so the
  // caller can stop with an ASSERT.
  bool tapUntil(const std::function<bool()>& holds) {
    for (int tap = 0; tap < 600 && !holds(); ++tap) press(Key::enter), frames(10);
    return holds();
  }
};

TEST_F(SeaScenes, ShinjiTakesTheCatsToSeaAndComesAlongWithoutHisBoat) {
  enter(RoomIds::LEVEL_2_1_1, 0);
  putCat(260, 120);
  ASSERT_TRUE(tapUntil([] { return roomId() == RoomIds::LEVEL_2_1_2; }));
  EXPECT_TRUE(LevelItems::HasItem(LevelItems::ITEM_WATER_CAT));
  EXPECT_EQ(Story::get(Story::lostKittens), 1);
  // The scene goes on from the room on the sea into the next one. The flag is set at its end, and
  // from then on the water cat plays.
  ASSERT_TRUE(tapUntil([] { return Story::get(Story::fishAttack) == 1; }));
  EXPECT_EQ(roomId(), RoomIds::LEVEL_2_1_3);
  EXPECT_EQ(Cat::played(), Cat::water);
  EXPECT_TRUE(room()->hero->sprite->visible);

  // Remembered before the walk, to show that the camera follows the cat again after the scene.
  const double view = room()->camera->x;
  hold(Key::left), frames(90), release(Key::left);
  EXPECT_LT(room()->hero->xPos, 350);  // down the step, which is one again
  EXPECT_EQ(room()->hero->yPos, 160);
  EXPECT_LT(room()->camera->x, view);
}

TEST_F(SeaScenes, BaburosBellLiesThereUntilItIsTaken) {
  const auto bell = [&] {
    // Other bells may lie in the room, so only the one with the number of the reward counts.
    for (BellItem& item : room()->itemsManager->items.of<BellItem>())
      if (item.level_index == ItemsManager::rewardSlot()) return true;
    return false;
  };
  const auto dive = [&] {
    putCat(700, 240), frames(10);  // over the shaft, or the view stays above
    // The cat is set 1230 pixels deeper in one go, so the camera is moved after it by hand.
    putCat(700, 1470), room()->camera->y = 1400, frames(10);
  };
  enter(RoomIds::LEVEL_2_1_5, 4);
  dive();
  EXPECT_TRUE(isPlaying());
  // The cat already stands at the right place, and the scene starts only now that it holds the
  // flute.
  room()->equipItem(LevelItems::ITEM_FLUTE);
  frames(5);
  ASSERT_FALSE(isPlaying());
  room()->hero->hurt(700, 1460, nullptr);
  EXPECT_TRUE(Utils::PERFECT_GAME) << "who can't move can't be hurt";
  ASSERT_TRUE(tapUntil([&] { return isPlaying(); }));
  EXPECT_TRUE(bell());
  // Entering again builds the room anew. The bell must come back with it, while the dive below
  // starts no second scene, as Baburo has had his.
  enter(RoomIds::LEVEL_2_1_5, 4);
  EXPECT_TRUE(bell());
  dive();
  EXPECT_TRUE(isPlaying());
}

TEST_F(SeaScenes, TheSleeperOfRamalWakesAtEveryTune) {
  Story::set(Story::ramalTown);
  enter(RoomIds::LEVEL_2_5_1, 0);
  // This refers to an object of the room, so the room is entered only once and both tunes are
  // played in it.
  const NPC& tomo = *room()->npcsManager->last<GreySleepingTomoNPC>();
  room()->equipItem(LevelItems::ITEM_FLUTE);
  for (int tune = 0; tune < 2; ++tune) {
    // Goes 200 pixels away first, so that the second tune, too, begins with the cat coming near.
    putCat(tomo.xPos - 200, tomo.yPos), frames(20);
    putCat(tomo.xPos - 16, tomo.yPos), frames(5);
    ASSERT_FALSE(isPlaying());
    ASSERT_TRUE(tapUntil([&] { return isPlaying(); }));
    EXPECT_EQ(tomo.xPos, tomo.originalXPos);
    // The cat still stands beside the sleeper, and the scene must not start again by itself.
    frames(60);
    EXPECT_TRUE(isPlaying());
  }
}

TEST_F(SeaScenes, HoweverACatComesToTheBazaarItGetsIntoLaalsHouse) {
  for (const int cat : {Cat::grey, Cat::big, Cat::water})
    for (const int direction : {Entity::LEFT, Entity::RIGHT}) {
      // The scene sets the story on, so each round has to begin with the quest not yet given.
      Story::set(Story::townQuest, 0);
      enter(RoomIds::LEVEL_2_5_2, 1);
      changeCat(cat);
      putCat(976, 150);  // against the crate
      // A blow from 1000 throws the cat at 976 to the left, one from 950 to the right, so it
      // reaches the scene in mid-air from both directions.
      room()->hero->hurt(direction == Entity::LEFT ? 1000 : 950, 150, nullptr);
      EXPECT_TRUE(tapUntil([] { return roomId() == RoomIds::LEVEL_2_5_3; })) << state();
    }
}
}  // namespace
