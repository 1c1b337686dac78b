/*
 * Flattens the room lists of all levels into one table on first use and finds rooms in it by id.
 * makeRoom() builds what it finds and otherwise calls makeTestRoom, which can be replaced at run
 * time.
 */
#include "levels/worlds/Rooms.h"

#include "levels/TestLevel.h"

namespace {
constexpr int kWorlds = 3, kLevels = 9;  // the last one is secret
constexpr RoomClasses* kRooms[kWorlds][kLevels] = {
    {&kLevel1_1, &kLevel1_2, &kLevel1_3, &kLevel1_4, &kLevel1_5, &kLevel1_6, &kLevel1_7, &kLevel1_8,
     &kLevel1_Secret},
    {&kLevel2_1, &kLevel2_2, &kLevel2_3, &kLevel2_4, &kLevel2_5, &kLevel2_6, &kLevel2_7, &kLevel2_8,
     &kLevel2_Secret},
    {&kLevel3_1, &kLevel3_2, &kLevel3_3, &kLevel3_4, &kLevel3_5, &kLevel3_6, &kLevel3_7, &kLevel3_8,
     &kLevel3_Secret}};

std::vector<Room> readRooms() {
  std::vector<Room> rooms;
  for (int world = 0; world < kWorlds; ++world)
    for (int level = 0; level < kLevels; ++level) {
      const bool isSecret = level == kLevels - 1;
      const std::string name =
          "Map" + std::to_string(world + 1) + "_" + (isSecret ? "Secret" : std::to_string(level + 1)) + "_";
      for (int place = 0; const RoomClass& room : *kRooms[world][level]) {
        // Ordinary levels are numbered through the worlds, eight to each: world 1 and level 2,
        // both counted from 0, give 1 * 8 + 2 + 1 = 11.
        rooms.push_back({room, isSecret ? RoomIds::kFirstSecretLevel + world : world * 8 + level + 1,
                         name + std::to_string(place + 1)});
        // A negative number means that the list gave none. The place counts from 0 but the
        // layout's name from 1, so the first room is 0 with a name ending in "_1".
        if (room.number < 0) rooms.back().number = place;
        ++place;
      }
    }
  return rooms;
}
}  // namespace

const std::vector<Room>& allRooms() {
  // The table never changes once built, so the pointers that findRoom() hands out stay valid.
  static const std::vector<Room> rooms = readRooms();
  return rooms;
}

const Room* findRoom(int id) {
  const auto room = std::ranges::find(allRooms(), id, &Room::id);
  return room == allRooms().end() ? nullptr : &*room;
}

std::function<std::unique_ptr<Level>()> makeTestRoom = [] { return std::make_unique<TestLevel>(); };

std::unique_ptr<Level> makeRoom(int id) {
  const Room* room = findRoom(id);
  return room ? room->make() : makeTestRoom();
}
