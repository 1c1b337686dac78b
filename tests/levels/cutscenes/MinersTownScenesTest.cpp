/*
 * Drops cats at the places in the miners' town where scenes begin and checks who is stopped, where
 * the cat stands afterwards and what it has gained. The fixture marks the tavern as already
 * visited, and the test of the tale clears both flags to hear it again. A test enters a room,
 * which waits until no scene runs, puts the cat at its spot and then taps the scene through to its
 * end.
 */
#include "entities/Hero.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/Hud.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "support/MenuPlay.h"

namespace {
struct MinersTownScenes : testing::Test, MenuPlay {
  MinersTownScenes() { Story::set(Story::tavernReached), Story::set(Story::tavernLeft); }

  bool isInScene() { return room()->stateMachine.currentState == IS_CUTSCENE_STATE; }
  void enter(int id, int start) {
    enterRoom(id, start), until([&] { return !isInScene(); });
  }
  void tapThrough() {
    // The commas tap and wait before the state is asked, so at least one tap is made even when no
    // scene is running.
    until([&] { return press(Key::enter), frames(5), !isInScene(); });
  }
};

TEST_F(MinersTownScenes, KalliosTaleGoesOnFromRoomToRoomAndLeavesTheGreyCatInTheTavern) {
  Utils::Slot.playerInventory[LevelItems::ITEM_KEY] = 1;  // of another door
  for (int cat = Cat::grey; cat <= Cat::glide; ++cat) {
    SCOPED_TRACE(cat);
    // The round of the cat before has set these flags, and with them the tale would not be told
    // again.
    Story::set(Story::tavernReached, 0), Story::set(Story::tavernLeft, 0);
    enter(RoomIds::LEVEL_3_5_2, 1);
    changeCat(cat);
    putCat(250, 100);
    int count = 0;
    // Counts frames, not taps: 12000 of them are 1200 taps. If the limit is reached, the ASSERT
    // below stops the test.
    for (; count < 12000 && !Story::get(Story::tavernLeft); count += 10) press(Key::enter), frames(10);
    ASSERT_LT(count, 12000);
    EXPECT_FALSE(isInScene());
    EXPECT_EQ(Cat::played(), Cat::grey);
    EXPECT_TRUE(room()->hero->sprite->visible);
    EXPECT_EQ(room()->hero->xPos, 462);
  }
}

TEST_F(MinersTownScenes, MinersSendCatsBackAsOftenAsTheyCome) {
  // The cat is dropped at x, y and must stand at backAt after the talk. A welcome of -1 matches
  // none of the cats, so the first way is closed to each of them.
  const struct {
    int room, start;
    double x, y, backAt;
    int welcome;  // the cat that may pass
  } ways[] = {{RoomIds::LEVEL_3_5_1, 0, 1720, 100, 1680, -1},
              {RoomIds::LEVEL_3_5_5, 3, 200, 230, 272, Cat::dark}};
  Story::set(Story::tavernLeft, 0);
  for (const auto& way : ways) {
    enter(way.room, way.start);
    for (int cat = Cat::grey; cat <= Cat::glide; ++cat) {
      SCOPED_TRACE(testing::Message() << way.room << " with cat " << cat);
      changeCat(cat);
      putCat(way.x, way.y);  // through the air
      frames(2);
      ASSERT_EQ(isInScene(), cat != way.welcome);
      // The welcome cat has no scene to tap through and is not sent back, so there is no place to
      // compare.
      if (!isInScene()) continue;
      tapThrough();
      EXPECT_EQ(room()->hero->xPos, way.backAt);
    }
  }
}

TEST_F(MinersTownScenes, TheDoorkeeperSaysOneThingAtATime) {
  const auto balloons = [&] { return room()->hud->dialogsManager->dialogs.size(); };
  enter(RoomIds::LEVEL_3_5_5, 3);
  putCat(245, 256), frames(60);
  EXPECT_EQ(balloons(), 1);
  // The step from 245 to 235 starts the scene while a balloon is already out. The scene's words
  // must take its place and not stand beside it.
  putCat(235, 256), frames(60);
  EXPECT_TRUE(isInScene());
  EXPECT_EQ(balloons(), 1);
}

TEST_F(MinersTownScenes, WhoComesOutOfTheMinersTavernMayHaveChanged) {
  enter(RoomIds::LEVEL_3_5_5, 4);
  frames(60);
  EXPECT_FALSE(isInScene());
  // A cat that has just come out is left alone for 60 frames. It is stopped only when it has been
  // farther off, at 300, and comes back to 200.
  putCat(300, 256), frames(2);
  putCat(200, 256), frames(2);
  EXPECT_TRUE(isInScene());
}

TEST_F(MinersTownScenes, TheSleepingGuestPaysForTheFluteOnce) {
  // A reference, so each round reads the count as it is then: 50 once the guest has paid, and
  // still 50 after the second visit, where no scene starts.
  const int& coins = Utils::Slot.playerInventory[LevelItems::ITEM_COIN];
  Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] = LevelItems::ITEM_FLUTE;
  for (const bool isAsleep : {true, false}) {
    enter(RoomIds::LEVEL_3_5_2, 1);
    putCat(400, 120);
    frames(2);
    EXPECT_EQ(isInScene(), isAsleep);
    tapThrough();
    EXPECT_EQ(coins, 50);
  }
}
}  // namespace
