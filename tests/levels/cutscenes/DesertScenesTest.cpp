/*
 * Plays the desert's story scenes with different cats and with too few or enough coins. Each case
 * sets the story flag and the inventory, enters the room, waits out any scene that starts there
 * and puts the cat where the next one is triggered. Tapping through the scene must then leave
 * flag, coins and cat as expected.
 */
#include "entities/Hero.h"
#include "entities/npcs/BlueTomoNPC.h"
#include "entities/npcs/NPCsManager.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/items/ItemsManager.h"
#include "support/MenuPlay.h"

namespace {
struct DesertScenes : testing::Test, MenuPlay {
  static int& owned(int item) { return Utils::Slot.playerInventory[item]; }
  bool isInScene() { return room()->stateMachine.currentState == IS_CUTSCENE_STATE; }

  void enter(int id, int start) {
    enterRoom(id, start), until([&] { return !isInScene(); });
  }
  // Returns the frames it took, in steps of 5. A result of most means that the scene did not end
  // in time.
  int tapThrough(int most = 3000) {
    int count = 0;
    for (; count < most && isInScene(); count += 5) press(Key::enter), frames(5);
    return count;
  }
};

TEST_F(DesertScenes, EndWithEveryCatAlsoWithOneThatTakesOverInMidAir) {
  owned(LevelItems::ITEM_PEPPER) = 3;
  const struct {
    int room, start;
    double x;
    Story::Flag flag;
    int before, after;
  } scenes[] = {{RoomIds::LEVEL_2_5_3, 3, 232, Story::townQuest, 1, 2},
                {RoomIds::LEVEL_2_8_1, 1, 736, Story::boss2, 0, 0},
                {RoomIds::LEVEL_2_8_6, 5, 536, Story::boss2, 1, 2}};
  for (const auto& scene : scenes)
    for (int cat = Cat::grey; cat <= Cat::glide; ++cat) {
      SCOPED_TRACE(testing::Message() << scene.room << " with cat " << cat);
      Story::set(scene.flag, scene.before);
      enter(scene.room, scene.start);
      // The cat is put 4 pixels beside the scene's mark and 24 above its ground, and changes while
      // it falls. The scene has to bring it down, standing exactly on the mark.
      putCat(scene.x + 4, room()->hero->yPos - 24);
      changeCat(cat);
      frames(2);
      ASSERT_TRUE(isInScene());
      EXPECT_LT(tapThrough(), 3000);
      EXPECT_EQ(Story::get(scene.flag), scene.after);
      EXPECT_TRUE(room()->hero->is(IS_STANDING_STATE));
      EXPECT_EQ(room()->hero->xPos, scene.x);
    }
}

TEST_F(DesertScenes, TheSpiritComesOnlyForWhoStillHasFiveCoins) {
  for (const int left : {4, 5}) {
    Story::set(Story::townQuest, 2);
    owned(LevelItems::ITEM_COIN) = 5;
    enter(RoomIds::LEVEL_2_5_4, 4);
    const BlueTomoNPC& tomo = *room()->npcsManager->last<BlueTomoNPC>();
    putCat(tomo.xPos - 24, tomo.yPos);
    frames(200);
    owned(LevelItems::ITEM_COIN) = left;  // the shop was open meanwhile
    press(Key::enter);
    frames(5);
    EXPECT_EQ(isInScene(), left == 5);
    tapThrough();
    // Five coins are spent (5 % 5 = 0), while four stay four. The round with five comes last, so
    // the reward checked below is from a scene that has played.
    EXPECT_EQ(owned(LevelItems::ITEM_COIN), left % 5);
    EXPECT_EQ(Story::get(Story::townQuest), left == 5 ? 3 : 2);
  }
  frames(120);  // her bell drops on the cat
  EXPECT_TRUE(Utils::LEVEL_ITEMS[ItemsManager::rewardSlot()]);
}
}  // namespace
