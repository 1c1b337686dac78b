#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "game_utils/Story.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "levels/collisions/AlarmCollision.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/SpotCollisions.h"
#include "levels/collisions/vehicles/BarrierCollision.h"
#include "play/Play.h"

namespace {
struct FlyingShip : testing::Test {
  Play play;

  static int story(Story::Flag flag) { return Utils::Slot.gameProgression[flag]; }
  Level& room() { return *play.room(); }
  bool isInScene() { return room().stateMachine.currentState == IS_CUTSCENE_STATE; }
  bool plays(const std::string& music) { return play.state().ends_with("music=" + music); }

  void enter(int id, int start, int scenesBegun = 0) {
    play.enterRoom(id, start);
    Utils::LEVEL_LOCAL_PROGRESSION = scenesBegun;
  }
  void tapThrough() {
    play.frames(2);
    for (int tap = 0; tap < 500 && isInScene(); ++tap) {
      play.tap(Utils::SCREEN_WIDTH / 2, Utils::SCREEN_HEIGHT / 2);
      for (int frame = 0; frame < 10 && isInScene(); ++frame) play.frames(1);
    }
    ASSERT_FALSE(isInScene());
  }
};
}  // namespace

TEST_F(FlyingShip, TheCrashSiteIsSeenOnlyOnceItHasEnded) {
  enter(RoomIds::LEVEL_1_2_1, 0);
  play.frames(2000);  // nobody reads
  EXPECT_TRUE(isInScene());
  EXPECT_EQ(story(Story::crashSite), 0);
  tapThrough();
  EXPECT_EQ(story(Story::crashSite), 1);
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL], RoomIds::LEVEL_1_2_2);
}

TEST_F(FlyingShip, ThePrisonHandsOverToTheBigCatOnceInARun) {
  enter(RoomIds::LEVEL_1_2_2, 0);
  play.frames(10);
  EXPECT_TRUE(plays("inside_flyingship"));
  tapThrough();
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT], 1);
  EXPECT_EQ(room().hero->xPos, 160);
  EXPECT_GT(room().level_tick, 0u);

  enter(RoomIds::LEVEL_1_2_2, 2, 1);
  play.frames(200);
  EXPECT_FALSE(isInScene());
  EXPECT_TRUE(plays("base_mission"));
}

TEST_F(FlyingShip, ScenesThatBeginInMidAirComeToTheirEnd) {
  enter(RoomIds::LEVEL_1_2_3, 2, 1);
  tapThrough();
  play.changeCat(1);
  play.putCat(890, 140);
  tapThrough();
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_CAT], 0);
  EXPECT_EQ(room().hero->xPos, 928);
  EXPECT_EQ(room().hero->yPos, 208);

  enter(RoomIds::LEVEL_1_2_5, 4, 2);
  tapThrough();
  EXPECT_FALSE(room().collisionsManager->collisions.find<CheckeredSpotCollision>());
  play.putCat(1200, 180);
  tapThrough();
  EXPECT_TRUE(room().LEVEL_WON_FLAG);
  EXPECT_EQ(story(Story::escape), 1);
}

TEST_F(FlyingShip, TheBrokenGateRaisesTheAlarmAndEightSoldiersAtMost) {
  enter(RoomIds::LEVEL_1_2_5, 4);
  const auto& collisions = room().collisionsManager->collisions;
  play.putCat(400, 176);  // on the gallery, out of their reach
  play.frames(200);
  const int guards = room().enemiesManager->getEnemiesAlive();
  EXPECT_FALSE(collisions.find<AlarmCollision>()->IS_ON);

  collisions.find<BarrierCollision>()->stateMachine.setState(IS_DESTROYED_STATE);
  play.frames(3);
  EXPECT_EQ(room().enemiesManager->getEnemiesAlive(), guards + 1);
  for (AlarmCollision& alarm : collisions.of<AlarmCollision>()) EXPECT_TRUE(alarm.IS_ON);
  play.frames(300);
  EXPECT_EQ(room().enemiesManager->getEnemiesAlive(), 8);
}

TEST_F(FlyingShip, TheDecksViewOpensOnlyOnTheRoof) {
  enter(RoomIds::LEVEL_1_2_4, 4);
  tapThrough();
  EXPECT_EQ(room().camera->RIGHT_MARGIN, 960);
  play.putCat(930, 160);
  play.frames(20);
  EXPECT_EQ(room().camera->RIGHT_MARGIN, 1136);

  enter(RoomIds::LEVEL_1_2_4, 2);
  EXPECT_EQ(room().camera->RIGHT_MARGIN, 1136);
}
