#include "levels/cutscenes/StoryCutscene.h"

#include <gtest/gtest.h>

#include "entities/npcs/cats/CatNPCs.h"
#include "support/HeroRoom.h"

namespace {
struct Scene : StoryCutscene {
  using StoryCutscene::StoryCutscene;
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
  room.updates(10);
  EXPECT_EQ(scene.step, 0);
  room.updates(1);
  EXPECT_EQ(scene.step, 1);
  room.updates(600);
  EXPECT_EQ(scene.step, 1);
  room.stage.touch(0, TouchPhase::began, {600, 300});
  room.stage.touch(0, TouchPhase::ended, {600, 300});
  room.updates(300);
  EXPECT_EQ(scene.step, 140);
  EXPECT_EQ(room.stateMachine.currentState, IS_PLAYING_STATE);
}
}  // namespace
