/*
 * Finds out where a door leads and moves the working save slot there. Two constant tables hold the
 * connections, and doors() joins them into one list in which each entry counts for one direction
 * only. GetDoorAndPosition searches that list by room and door number. EvaluateRoom gives it the
 * room and the door from the slot's game variables and puts the answer back there; it changes only
 * memory and leaves saving to others.
 */
#include "game_utils/RoomsManager.h"

#include "Utils.h"
#include "levels/RoomIds.h"

namespace {
// Inheriting from RoomIds lets the tables use the room names without a prefix. A row reads: room,
// door, next room, start position there. A row in kPassages serves both directions, so a passage
// is entered once; a row in kOneWay counts only as written. Position 0 is the beginning of a room
// rather than a place beside a door.
struct Graph : RoomIds {
  // clang-format off
  // These are doors on both sides. A start has the number of the door beside it.
  static constexpr RoomsManager::Door kPassages[] = {
      {LEVEL_1_1_1, 1, LEVEL_1_1_2, 1},
      {LEVEL_1_1_2, 2, LEVEL_1_1_3, 2},
      {LEVEL_1_1_2, 3, LEVEL_1_1_5, 3},
      {LEVEL_1_1_3, 3, LEVEL_1_1_4, 3},
      {LEVEL_1_SECRET_1, 1, LEVEL_1_SECRET_2, 1},
      {LEVEL_1_SECRET_2, 2, LEVEL_1_SECRET_3, 2},
      {LEVEL_1_2_2, 2, LEVEL_1_2_3, 2},
      {LEVEL_1_2_3, 3, LEVEL_1_2_4, 3},
      {LEVEL_1_2_4, 4, LEVEL_1_2_5, 4},
      {LEVEL_1_2_4, 2, LEVEL_1_2_6, 3},
      {LEVEL_1_3_1, 1, LEVEL_1_3_2, 1},
      {LEVEL_1_3_2, 2, LEVEL_1_3_3, 2},
      {LEVEL_1_3_3, 3, LEVEL_1_3_4, 3},
      {LEVEL_1_3_3, 4, LEVEL_1_3_4, 4},
      {LEVEL_1_4_1, 1, LEVEL_1_4_2, 1},
      {LEVEL_1_4_2, 2, LEVEL_1_4_3, 2},
      {LEVEL_1_4_3, 3, LEVEL_1_4_4, 3},
      {LEVEL_1_4_3, 4, LEVEL_1_4_5, 4},
      {LEVEL_1_5_1, 1, LEVEL_1_5_2, 1},
      {LEVEL_1_5_2, 2, LEVEL_1_5_3, 2},
      {LEVEL_1_5_2, 3, LEVEL_1_5_4, 3},
      {LEVEL_1_6_1, 1, LEVEL_1_6_2, 1},
      {LEVEL_1_6_2, 2, LEVEL_1_6_3, 2},
      {LEVEL_1_6_3, 3, LEVEL_1_6_5, 3},
      {LEVEL_1_6_3, 4, LEVEL_1_6_4, 4},
      {LEVEL_1_7_1, 1, LEVEL_1_7_2, 1},
      {LEVEL_1_7_1, 2, LEVEL_1_7_2, 2},
      {LEVEL_1_7_2, 3, LEVEL_1_7_3, 3},
      {LEVEL_1_7_3, 4, LEVEL_1_7_4, 4},
      {LEVEL_1_8_1, 1, LEVEL_1_8_2, 1},
      {LEVEL_1_8_2, 2, LEVEL_1_8_3, 2},
      {LEVEL_2_1_3, 3, LEVEL_2_1_4, 3},
      {LEVEL_2_1_4, 4, LEVEL_2_1_5, 4},
      {LEVEL_2_2_1, 1, LEVEL_2_2_2, 1},
      {LEVEL_2_2_2, 2, LEVEL_2_2_3, 2},
      {LEVEL_2_2_2, 3, LEVEL_2_2_4, 3},
      {LEVEL_2_SECRET_1, 1, LEVEL_2_SECRET_2, 1},
      {LEVEL_2_SECRET_2, 2, LEVEL_2_SECRET_3, 2},
      {LEVEL_2_3_1, 1, LEVEL_2_3_2, 1},
      {LEVEL_2_3_2, 2, LEVEL_2_3_3, 2},
      {LEVEL_2_3_2, 3, LEVEL_2_3_5, 3},
      {LEVEL_2_3_3, 3, LEVEL_2_3_4, 3},
      {LEVEL_2_4_1, 1, LEVEL_2_4_2, 1},
      {LEVEL_2_4_2, 2, LEVEL_2_4_3, 2},
      {LEVEL_2_4_3, 3, LEVEL_2_4_4, 3},
      {LEVEL_2_5_1, 1, LEVEL_2_5_2, 1},
      {LEVEL_2_5_1, 2, LEVEL_2_5_2, 2},
      {LEVEL_2_5_2, 3, LEVEL_2_5_3, 3},
      {LEVEL_2_5_2, 4, LEVEL_2_5_4, 4},
      {LEVEL_2_6_1, 4, LEVEL_2_6_3, 4},
      {LEVEL_2_6_3, 5, LEVEL_2_6_4, 5},
      {LEVEL_2_7_1, 1, LEVEL_2_7_2, 1},
      {LEVEL_2_7_2, 3, LEVEL_2_7_5, 3},
      {LEVEL_2_7_2, 4, LEVEL_2_7_4, 4},
      {LEVEL_2_7_2, 5, LEVEL_2_7_3, 5},
      {LEVEL_2_8_1, 1, LEVEL_2_8_2, 1},
      {LEVEL_2_8_2, 2, LEVEL_2_8_3, 2},
      {LEVEL_2_8_3, 3, LEVEL_2_8_4, 3},
      {LEVEL_2_8_4, 4, LEVEL_2_8_5, 4},
      {LEVEL_2_8_4, 5, LEVEL_2_8_6, 5},
      {LEVEL_2_8_6, 6, LEVEL_2_8_7, 6},
      {LEVEL_3_1_1, 1, LEVEL_3_1_2, 1},
      {LEVEL_3_1_2, 3, LEVEL_3_1_3, 3},
      {LEVEL_3_2_1, 1, LEVEL_3_2_2, 1},
      {LEVEL_3_2_2, 2, LEVEL_3_2_3, 2},
      {LEVEL_3_2_3, 3, LEVEL_3_2_4, 3},
      {LEVEL_3_3_1, 1, LEVEL_3_3_2, 1},
      {LEVEL_3_3_1, 3, LEVEL_3_3_2, 3},
      {LEVEL_3_3_2, 2, LEVEL_3_3_3, 2},
      {LEVEL_3_SECRET_1, 1, LEVEL_3_SECRET_2, 1},
      {LEVEL_3_SECRET_2, 2, LEVEL_3_SECRET_3, 2},
      {LEVEL_3_SECRET_3, 3, LEVEL_3_SECRET_4, 3},
      {LEVEL_3_4_1, 1, LEVEL_3_4_2, 1},
      {LEVEL_3_4_2, 2, LEVEL_3_4_3, 2},
      {LEVEL_3_4_2, 3, LEVEL_3_4_4, 3},
      {LEVEL_3_5_1, 1, LEVEL_3_5_2, 1},
      {LEVEL_3_5_1, 2, LEVEL_3_5_4, 2},
      {LEVEL_3_5_4, 3, LEVEL_3_5_5, 3},
      {LEVEL_3_5_5, 4, LEVEL_3_5_6, 4},
      {LEVEL_3_6_1, 1, LEVEL_3_6_2, 1},
      {LEVEL_3_6_2, 2, LEVEL_3_6_3, 2},
      {LEVEL_3_6_3, 4, LEVEL_3_6_4, 4},
      {LEVEL_3_7_1, 1, LEVEL_3_7_3, 1},
      {LEVEL_3_7_1, 2, LEVEL_3_7_2, 2},
      {LEVEL_3_7_2, 5, LEVEL_3_7_4, 5},
      {LEVEL_3_7_3, 2, LEVEL_3_7_4, 2},
      {LEVEL_3_7_4, 3, LEVEL_3_7_5, 3},
      {LEVEL_3_8_1, 8, LEVEL_3_8_2, 8},
      {LEVEL_3_8_1, 1, LEVEL_3_8_3, 1},
      {LEVEL_3_8_3, 2, LEVEL_3_8_4, 2},
      {LEVEL_3_8_4, 3, LEVEL_3_8_6, 3},
      {LEVEL_3_8_6, 4, LEVEL_3_8_8, 4},
      {LEVEL_3_8_8, 5, LEVEL_3_8_9, 5},
  };
  // The last two lead back to the beginning of their own room.
  static constexpr RoomsManager::Door kOneWay[] = {
      {LEVEL_1_2_1, 1, LEVEL_1_2_2, 0},
      {LEVEL_1_6_4, 5, LEVEL_1_6_5, 5},
      {LEVEL_1_6_4, 6, LEVEL_1_6_5, 6},
      {LEVEL_1_6_4, 7, LEVEL_1_6_5, 7},
      {LEVEL_2_1_1, 1, LEVEL_2_1_2, 1},
      {LEVEL_2_1_2, 2, LEVEL_2_1_3, 2},
      {LEVEL_2_6_1, 1, LEVEL_2_6_2, 1},
      {LEVEL_2_6_1, 2, LEVEL_2_6_2, 2},
      {LEVEL_2_6_2, 3, LEVEL_2_6_1, 3},
      {LEVEL_2_7_3, 2, LEVEL_2_7_1, 2},
      {LEVEL_3_1_2, 2, LEVEL_3_1_1, 2},
      {LEVEL_3_1_4, 4, LEVEL_3_1_5, 4},
      {LEVEL_3_1_5, 4, LEVEL_3_1_1, 0},
      {LEVEL_3_5_2, 9, LEVEL_3_5_2, 9},
      {LEVEL_3_5_2, 8, LEVEL_3_5_3, 8},
      {LEVEL_3_5_3, 8, LEVEL_3_5_2, 9},
      {LEVEL_3_6_2, 3, LEVEL_3_6_4, 1},
      {LEVEL_3_8_3, 3, LEVEL_3_8_7, 3},
      {LEVEL_3_8_4, 4, LEVEL_3_8_5, 4},
      {LEVEL_3_8_5, 3, LEVEL_3_8_3, 4},
      {LEVEL_3_8_7, 3, LEVEL_3_8_1, 3},
      {LEVEL_2_SECRET_1, 2, LEVEL_2_SECRET_1, 0},
      {LEVEL_3_3_2, 9, LEVEL_3_3_2, 0},
  };
  // clang-format on
};
}  // namespace

const std::vector<RoomsManager::Door>& RoomsManager::doors() {
  // Built on the first call and kept until the program ends, so callers may hold on to the
  // reference.
  static const std::vector<Door> doors = [] {
    // The one-way doors stand first, and the search takes the first match. If a room and door
    // number were in both tables, the one-way row would win.
    std::vector<Door> doors(std::begin(Graph::kOneWay), std::end(Graph::kOneWay));
    for (const Door& door : Graph::kPassages) {
      doors.push_back(door);
      // The way back. Since a start has the number of the door beside it, the two numbers simply
      // change places: {LEVEL_1_2_4, 2, LEVEL_1_2_6, 3} also yields {LEVEL_1_2_6, 3, LEVEL_1_2_4,
      // 2}.
      doors.push_back({door.nextRoom, door.position, door.room, door.number});
    }
    return doors;
  }();
  return doors;
}

RoomsManager::Entrance RoomsManager::GetDoorAndPosition(int room, int number) {
  for (const Door& door : doors())
    if (door.room == room && door.number == number) return {door.nextRoom, door.position};
  // An unknown room ends here too and is handed back unchanged, so the result is not a check that
  // the room exists.
  return {room, 0};
}

// Call this once for each door taken. The door variable stays as it is, so a second call would
// look up the same number in the new room: from LEVEL_1_1_1 door 1 leads to LEVEL_1_1_2, whose own
// door 1 leads straight back.
void RoomsManager::EvaluateRoom() {
  auto& variables = Utils::Slot.gameVariables;
  // The game variables are doubles and become whole numbers as they are passed. The lookup has to
  // be finished before the level is overwritten below, because it needs the old room.
  const Entrance next =
      GetDoorAndPosition(variables[GameSlot::VARIABLE_LEVEL], variables[GameSlot::VARIABLE_DOOR]);
  variables[GameSlot::VARIABLE_LEVEL] = next.room;
  variables[GameSlot::VARIABLE_HERO_POSITION_ID] = next.position;
}
