/*
 * Plays the cutscene at the start of a level in a small built room. The first test reads the cat's
 * place and a tile of the wall at fixed frames, waits until play begins and then follows the cat
 * out of the level; the second hands over to another cat at many different moments and asks only
 * that play begins in the end.
 */
#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/LevelData.h"
#include "support/TestRoom.h"

namespace {
// A floor, a wall at the left edge of the room with an exit to door 3 before it, and a start on the right.
const std::string kRoom = marker("CollisionArea", {0, 112, 640, 16}) +
                          marker("CollisionArea", {0, 64, 16, 48}) + marker("ExitScript", {16, 96, 16, 16}) +
                          marker("NumberScript3", {20, 100}) +
                          marker("HeroScript_1", {160, 96, 16, 16}, "", true);

TEST(LevelIntroCutscene, TheCatRunsInThroughTheWallAndOutAgain) {
  for (const int cat : {0, 2}) {  // the other one takes over on the way
    SCOPED_TRACE(cat);
    TestRoom room(kRoom);
    // Column 0, row 6 is the lowest tile of the wall, y 96 to 112 with tiles of 16, level with the
    // exit. It reads 0 while the way is open and 1 once it is closed again.
    const auto wall = [&] { return room.levelData->getTileValueAt(0, 6); };
    room.updates(60);
    EXPECT_EQ(room.hero->xPos, 16 - 24);
    room.updates(30);
    EXPECT_GT(room.hero->xPos, 16);
    EXPECT_EQ(wall(), 0);
    room.changeCat(cat);
    // The level's clock must not run during the scene. After 300 frames the loop gives up, and the
    // check of the state below fails instead of the test hanging.
    for (int frame = 0; frame < 300 && room.stateMachine.currentState != IS_PLAYING_STATE; ++frame) {
      EXPECT_EQ(room.level_tick, 0);
      room.updates(1);
    }
    EXPECT_EQ(room.stateMachine.currentState, IS_PLAYING_STATE);
    EXPECT_EQ(room.hero->xPos, 160);
    EXPECT_EQ(room.hero->DIRECTION, Entity::RIGHT);
    EXPECT_EQ(wall(), 1);

    room.exit();
    room.updates(29);
    EXPECT_FALSE(room.CHANGE_ROOM_FLAG);
    room.updates(1);
    EXPECT_TRUE(room.CHANGE_ROOM_FLAG);
    EXPECT_LT(room.hero->xPos, 160);
    room.exitLevel();
  }
}

TEST(LevelIntroCutscene, EndsWheneverAnotherCatTakesOver) {
  // From 55 to 133, as the cat is still outside at frame 60 and past the wall by frame 90.
  for (int frames = 55; frames < 135; frames += 3) {
    TestRoom room(kRoom);
    room.changeCat(0);
    room.updates(frames);
    room.changeCat(1);
    room.updates(300);
    EXPECT_EQ(room.stateMachine.currentState, IS_PLAYING_STATE) << frames;
    room.exitLevel();
  }
}
}  // namespace
