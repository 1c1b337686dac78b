/*
 * Puts one exit door and the hero into a small room and checks the door's states, the snow it lets
 * in, the key that unlocks it and the pose that keeps the hero inside. The tests place the hero or
 * call the door's cutscene methods, let frames pass with stateAfter and compare the state it
 * returns. The clock, the inventory and the room number are global in Utils, so the room number is
 * written before the door is made.
 */
#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "game_utils/SaveManager.h"
#include "levels/LevelData.h"
#include "levels/RoomIds.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/DoorExitCollision.h"
#include "support/TestRoom.h"

namespace {
// A door to the right of the hero, who touches it.
struct DoorRoom : TestRoom {
  explicit DoorRoom(int room = RoomIds::LEVEL_1_1_1) : TestRoom(marker("NumberScript1", {300, 100})) {
    Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = room;
    door = &make<DoorExitCollision>(320, 96, 0, 0);
    collisionsManager->collisions.push_back(door);
    stateMachine.setState(IS_PLAYING_STATE);
    hero->xPos = 290, hero->yPos = 112;
  }
  DoorExitCollision* door;
  // The clock moves on before the collisions update, so each pass sees 1/60 s more. The hero's own
  // update isn't called here.
  State stateAfter(int frames) {
    while (frames-- > 0) {
      Utils::juggler.advanceTime(1 / 60.0);
      collisionsManager->update();
    }
    return door->stateMachine.currentState;
  }
};

TEST(DoorExit, OpensAndCloses) {
  DoorRoom room;
  // Far from the door at 320 the hero can't set off the exit, so the cutscene calls alone drive
  // the door.
  room.hero->xPos = 0;
  EXPECT_EQ(room.stateAfter(1), IS_CLOSED_STATE);
  room.door->startOutroCutscene();
  EXPECT_EQ(room.stateAfter(5), IS_OPENING_STATE);
  EXPECT_EQ(room.stateAfter(30), IS_OPEN_STATE);
  room.door->endIntroCutscene();
  EXPECT_EQ(room.stateAfter(5), IS_CLOSING_STATE);
  EXPECT_EQ(room.stateAfter(30), IS_CLOSED_STATE);
}

TEST(DoorExit, LetsTheSnowInWhileItIsOpen) {
  DoorRoom room;
  room.hero->xPos = 0;
  room.door->IS_SNOW = true;
  const auto flakes = [&] { return count(*room.particlesManager, SnowSmallParticleSprite); };
  room.stateAfter(10);
  EXPECT_EQ(flakes(), 0);
  room.door->startIntroCutscene();
  room.stateAfter(10);
  EXPECT_EQ(flakes(), 5);
  room.door->endIntroCutscene();
  room.stateAfter(10);
  EXPECT_EQ(flakes(), 5);
}

TEST(DoorExit, AKeyUnlocksItForGood) {
  DoorRoom room(RoomIds::LEVEL_2_8_1);
  const auto wall = [&] {
    // These are the two cells to the left of the door: column 19 starts at x 304, and rows 6 and 7
    // cover y 96 to 127.
    return std::pair(room.levelData->getTileValueAt(19, 6), room.levelData->getTileValueAt(19, 7));
  };
  int& keys = Utils::Slot.playerInventory[LevelItems::ITEM_KEY];
  EXPECT_EQ(room.stateAfter(40), IS_LOCKED_STATE);
  EXPECT_EQ(wall(), std::pair(11, 11));
  keys = 2;
  EXPECT_EQ(room.stateAfter(1), IS_UNLOCKING_STATE);
  // The key is still there after 21 frames of unlocking. The next frame takes it, clears the wall
  // and starts the opening.
  EXPECT_EQ(room.stateAfter(20), IS_UNLOCKING_STATE);
  EXPECT_EQ(keys, 2);
  EXPECT_EQ(room.stateAfter(1), IS_OPENING_STATE) << "the hero still touches it";
  EXPECT_EQ(keys, 1);
  EXPECT_EQ(wall(), std::pair(0, 0));
  EXPECT_TRUE(SaveManager::LocalData.slot[0].doorUnlocked[1]);
  EXPECT_EQ(room.make<DoorExitCollision>(320, 96, 0, 0).stateMachine.currentState, IS_CLOSED_STATE);
}

TEST(DoorExit, LetsNobodyOutWhoPoundsTheGround) {
  DoorRoom room;
  room.hero->stateMachine.setState(IS_HEAD_POUND_STATE);
  room.stateAfter(1);
  EXPECT_EQ(room.stateMachine.currentState, IS_PLAYING_STATE);
  room.hero->stateMachine.setState(IS_STANDING_STATE);
  room.stateAfter(1);
  EXPECT_EQ(room.stateMachine.currentState, IS_EXITING_LEVEL_STATE);
}
}  // namespace
