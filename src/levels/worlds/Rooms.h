#pragma once

#include <functional>
#include <initializer_list>
#include <memory>
#include <string>
#include <vector>

#include "levels/RoomIds.h"

class Level;

struct RoomClass {
  int id;
  std::unique_ptr<Level> (*make)();
  int number = -1;  // Utils::CurrentSubLevel, where it isn't the room's place in its level
};
template <class Class>
std::unique_ptr<Level> room() {
  return std::make_unique<Class>();
}

// The file of each level ends with its rooms, in their order: {{RoomIds::LEVEL_1_1_1, room<Level_1_1_1>}, …}
using RoomClasses = const std::initializer_list<RoomClass>;
extern RoomClasses kLevel1_1, kLevel1_2, kLevel1_3, kLevel1_4, kLevel1_5, kLevel1_6, kLevel1_7, kLevel1_8,
    kLevel1_Secret, kLevel2_1, kLevel2_2, kLevel2_3, kLevel2_4, kLevel2_5, kLevel2_6, kLevel2_7, kLevel2_8,
    kLevel2_Secret, kLevel3_1, kLevel3_2, kLevel3_3, kLevel3_4, kLevel3_5, kLevel3_6, kLevel3_7, kLevel3_8,
    kLevel3_Secret;

// What follows from that.
struct Room : RoomClass {
  int level;
  std::string layout;  // "Map1_1_1"
};
const std::vector<Room>& allRooms();
const Room* findRoom(int id);

// The room of that id; the test room for one that no level has.
std::unique_ptr<Level> makeRoom(int id);
// Whoever tries things in rooms of their own puts them in its place.
extern std::function<std::unique_ptr<Level>()> makeTestRoom;
