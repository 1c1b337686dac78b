/*
 * Runs short scripts on the base class of the story scenes and checks how it paces them and hands
 * the room back. Each script is a coroutine: play waits with co_await for frames, for the reader
 * or for a walk, and goes on when the room has been updated often enough. The tests start a scene
 * in a built room, update it by counted frames and read the places of the cats and the state of
 * the room.
 */
#include "levels/cutscenes/StoryCutscene.h"

#include <gtest/gtest.h>

#include "entities/npcs/cats/CatNPCs.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "game_utils/Cat.h"
#include "support/HeroRoom.h"

namespace {
struct Scene : StoryCutscene {
  using StoryCutscene::StoryCutscene;
  // Written by the script between its waits, so that a test can see how far it has come. In the
  // end it holds the place where the walk stopped.
  int step = 0;

  Script play() override {
    AlexCatNPC& alex = makeAlex(100, 224, Entity::RIGHT);
    co_await frames(10);
    step = 1;
    co_await say(alex, "yes"_text);
    step = 2;
    co_await walkTo(alex, 140);
    step = alex.xPos;
  }
};

TEST(StoryCutscene, PlaysItsScriptWaitsForTheReaderAndGivesTheRoomBack) {
  HeroRoom room;
  const Scene& scene = room.startCutscene<Scene>();
  // A wait of ten frames is still on after ten updates and ends with the eleventh.
  room.updates(10);
  EXPECT_EQ(scene.step, 0);
  room.updates(1);
  EXPECT_EQ(scene.step, 1);
  // Long enough to show that the words do not pass by themselves: only the touch that follows lets
  // the script go on.
  room.updates(600);
  EXPECT_EQ(scene.step, 1);
  room.stage.touch(0, TouchPhase::began, {600, 300});
  room.stage.touch(0, TouchPhase::ended, {600, 300});
  room.updates(300);
  EXPECT_EQ(scene.step, 140);
  EXPECT_EQ(room.stateMachine.currentState, IS_PLAYING_STATE);
}

struct Exchange : StoryCutscene {
  using StoryCutscene::StoryCutscene;

  Script play() override {
    // Changes the cat in the middle of the script. The walk after it must move the cat that plays
    // now, whose xPos the test reads.
    level.changeCat(Cat::big, false);
    co_await walkHeroTo(150);
  }
};

TEST(StoryCutscene, DoesNotKeepWhoIsLeavingOrHasWon) {
  for (const bool wins : {false, true}) {
    HeroRoom room;
    // The cat is already winning or leaving when the scene begins, and the scene must not hold it
    // back.
    wins ? room.hero->levelComplete(100, false) : room.exit();
    room.startCutscene<Scene>();
    EXPECT_NE(room.updatesUntil([&] { return wins ? room.LEVEL_WON_FLAG : room.EXIT_FLAG; }),
              HeroRoom::kNever);
  }
}

TEST(StoryCutscene, GoesOnWithTheCatThatItHasChangedTo) {
  HeroRoom room;
  room.startCutscene<Exchange>();
  room.updates(100);
  EXPECT_EQ(room.hero->xPos, 150);
  EXPECT_EQ(room.stateMachine.currentState, IS_PLAYING_STATE);
}

// The using lines make the two doubles readable from the test.
struct Descent : StoryCutscene {
  using StoryCutscene::heroNPC, StoryCutscene::ruVeruNPC, StoryCutscene::StoryCutscene;

  Script play() override {
    makeAlex(hero->xPos, hero->yPos, Entity::RIGHT);
    makeRuVeru(hero->xPos, hero->yPos, Entity::RIGHT);
    co_await walkTo(*ruVeruNPC, 260, 1.5);
  }
};

TEST(StoryCutscene, DoublesComeDownFromTheAirAndKeepTheirPaceOverALedge) {
  HeroRoom room;
  // Twelve tiles of 16 pixels make a ledge that ends at x 192, with its top at y 192. The cat's
  // double comes down on it at 192 - 16 = 176, while the other walks on over the edge to 260 and
  // lands on the floor at 224.
  room.fill(TileCode::solid, {0, 12, 12, 1});
  room.place(100, 120);
  room.hero->stateMachine.setState(IS_JUMPING_STATE);
  const Descent& scene = room.startCutscene<Descent>();
  room.updates(200);
  EXPECT_EQ(scene.heroNPC->yPos, 176);
  EXPECT_NEAR(room.hero->xPos, scene.heroNPC->xPos, 2);  // who hides behind it, too
  EXPECT_EQ(scene.ruVeruNPC->xPos, 260);
  EXPECT_EQ(scene.ruVeruNPC->yPos, 224);
  EXPECT_EQ(scene.ruVeruNPC->speed, 1.5);
  EXPECT_EQ(room.stateMachine.currentState, IS_PLAYING_STATE);
}
}  // namespace
