#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/npcs/NPCsManager.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "levels/RoomIds.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/vehicles/TruckCollision.h"
#include "play/Play.h"

namespace {
struct IndustrialArea : testing::Test {
  Play play;

  void SetUp() override { play.frames(1); }
  Level& room() { return *play.room(); }
  bool isInScene() { return room().stateMachine.currentState == IS_CUTSCENE_STATE; }

  void readToTheEnd() {
    for (int taps = 0; taps < 300 && isInScene(); ++taps) play.tap(640, 400), play.frames(10);
    ASSERT_FALSE(isInScene());
    play.frames(2);
  }
  bool playsSceneAtTheGate() {
    play.enterRoom(RoomIds::LEVEL_1_6_1);
    play.frames(200);
    play.putCat(344, 144);
    play.frames(2);
    return isInScene();
  }
  int soldiersSeen() {
    int count = 0;
    for (const Enemy& soldier : room().enemiesManager->enemies) count += soldier.sprite->visible;
    return count;
  }
};

TEST_F(IndustrialArea, TheBigCatTriesTheDoorOnceAVisitUntilThereIsAKey) {
  ASSERT_TRUE(playsSceneAtTheGate());
  readToTheEnd();
  EXPECT_TRUE(room().hero->sprite->visible);
  EXPECT_EQ(room().hero->xPos, 344);
  EXPECT_EQ(room().hero->DIRECTION, Entity::LEFT);
  EXPECT_FALSE(isInScene());
  EXPECT_TRUE(playsSceneAtTheGate());

  Utils::Slot.playerInventory[LevelItems::ITEM_KEY] = 1;
  EXPECT_FALSE(playsSceneAtTheGate());
  Utils::Slot.playerInventory[LevelItems::ITEM_KEY] = 0;
  Utils::Slot.doorUnlocked[0] = true;
  EXPECT_FALSE(playsSceneAtTheGate());
}

TEST_F(IndustrialArea, TheMeetingCountsWhenItIsOverAndLeavesTheYardAsItWas) {
  play.enterRoom(RoomIds::LEVEL_1_6_2, 1);
  play.frames(1000);
  ASSERT_TRUE(isInScene());
  EXPECT_EQ(Utils::Slot.gameProgression[Story::generalsMeeting], 0);

  play.enterRoom(RoomIds::LEVEL_1_6_2, 1);
  const int soldiers = soldiersSeen();
  play.frames(200);
  ASSERT_TRUE(isInScene());
  readToTheEnd();
  EXPECT_EQ(Utils::Slot.gameProgression[Story::generalsMeeting], 1);
  EXPECT_EQ(soldiersSeen(), soldiers);
  EXPECT_EQ(room().npcsManager->last<NPC>(), nullptr);
  EXPECT_EQ(room().collisionsManager->collisions.find<TruckCollision>(), nullptr);

  play.enterRoom(RoomIds::LEVEL_1_6_2, 1);
  play.frames(200);
  EXPECT_FALSE(isInScene());
}

TEST_F(IndustrialArea, WhoFallsOffTheRoofsLandsInThatPartOfTheStreet) {
  for (const auto& [x, start] : {std::pair{639, 5}, {640, 6}, {1471, 6}, {1472, 7}}) {
    play.enterRoom(RoomIds::LEVEL_1_6_4, 4);
    play.frames(100);
    play.putCat(x, 300);
    play.frames(120);
    EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL], RoomIds::LEVEL_1_6_5) << x;
    EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID], start) << x;
  }
}
}  // namespace
