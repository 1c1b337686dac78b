#include "levels/worlds/Rooms.h"

#include "levels/TestLevel.h"

std::function<std::unique_ptr<Level>()> makeTestRoom = [] { return std::make_unique<TestLevel>(); };

std::unique_ptr<Level> makeRoom(int id) {
  for (RoomClasses& level :
       {kLevel1_1, kLevel1_2,      kLevel1_3, kLevel1_4,      kLevel1_5, kLevel1_6,     kLevel1_7,
        kLevel1_8, kLevel1_Secret, kLevel2_1, kLevel2_2,      kLevel2_3, kLevel2_4,     kLevel2_5,
        kLevel2_6, kLevel2_7,      kLevel2_8, kLevel2_Secret, kLevel3_1, kLevel3_2,     kLevel3_3,
        kLevel3_4, kLevel3_5,      kLevel3_6, kLevel3_7,      kLevel3_8, kLevel3_Secret})
    for (const RoomClass& room : level)
      if (room.id == id) return room.make();
  return makeTestRoom();
}
