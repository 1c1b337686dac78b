/*
 * Checks the table of doors that joins rooms: single lookups, the table as a whole, and the step
 * that moves the saved position through a door.
 */
#include "game_utils/RoomsManager.h"

#include <gtest/gtest.h>

#include <set>

#include "Utils.h"
#include "levels/worlds/Rooms.h"

namespace {
// Inheriting the ids lets the tests name rooms without a qualifier.
struct Rooms : RoomIds, testing::Test {};

TEST_F(Rooms, LieBehindTheirDoors) {
  const struct {
    int room, door;
    RoomsManager::Entrance behind;
  } doors[] = {
      {LEVEL_1_1_1, 1, {LEVEL_1_1_2, 1}}, {LEVEL_1_1_2, 4, {LEVEL_1_1_2, 0}},  // no such door
      {LEVEL_1_2_1, 1, {LEVEL_1_2_2, 0}}, {LEVEL_1_2_6, 3, {LEVEL_1_2_4, 2}},
      {LEVEL_2_7_3, 2, {LEVEL_2_7_1, 2}}, {LEVEL_3_5_2, 9, {LEVEL_3_5_2, 9}},
      {LEVEL_3_8_5, 3, {LEVEL_3_8_3, 4}}, {LEVEL_3_8_9, 5, {LEVEL_3_8_8, 5}},
      {LEVEL_1_1_1, 0, {LEVEL_1_1_1, 0}},
  };
  for (const auto& [room, door, behind] : doors)
    EXPECT_EQ(RoomsManager::GetDoorAndPosition(room, door), behind);
}

TEST_F(Rooms, StayWithinTheirLevelAndCanBeLeft) {
  std::set<int> left;
  for (const auto& [room, number, nextRoom, position] : RoomsManager::doors()) {
    // A door that led into another level would take the player out of the one being played.
    EXPECT_EQ(levelOf(nextRoom), levelOf(room)) << room;
    left.insert(room);
  }
  for (const Room& room : allRooms()) EXPECT_TRUE(left.contains(room.id)) << room.layout;
}

TEST_F(Rooms, AreEnteredThroughTheSaveSlot) {
  auto& variables = Utils::Slot.gameVariables;
  variables[GameSlot::VARIABLE_LEVEL] = LEVEL_1_2_4;
  variables[GameSlot::VARIABLE_DOOR] = 2;
  // The room and door are read from the slot, and the room is overwritten with the one behind.
  // This is the way back through door 3 of LEVEL_1_2_6 in the table above.
  RoomsManager::EvaluateRoom();
  EXPECT_EQ(variables[GameSlot::VARIABLE_LEVEL], LEVEL_1_2_6);
  EXPECT_EQ(variables[GameSlot::VARIABLE_HERO_POSITION_ID], 3);
}
}  // namespace
