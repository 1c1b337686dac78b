// Level 2-4: the cruise ship.
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax = {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {1, 1}}};

struct Level_2_4_1 : StoryRoom {
  Level_2_4_1() : StoryRoom({0, "Map2_4_1", "base_mission", BackgroundsManager::BOAT, kParallax}) { init(); }
};

struct Level_2_4_2 : StoryRoom {
  Level_2_4_2() : StoryRoom({1, "Map2_4_2", "base_mission", BackgroundsManager::BOAT, kParallax}) { init(); }
};

struct Level_2_4_3 : StoryRoom {
  Level_2_4_3() : StoryRoom({2, "Map2_4_3", "base_mission", BackgroundsManager::BOAT, kParallax}) {
    init();
    holdGround(288);
  }
};

struct Level_2_4_4 : StoryRoom {
  Level_2_4_4() : StoryRoom({3, "Map2_4_4", "base_mission", BackgroundsManager::BOAT, kParallax}) { init(); }
};
}  // namespace

RoomClasses kLevel2_4 = {{RoomIds::LEVEL_2_4_1, room<Level_2_4_1>},
                         {RoomIds::LEVEL_2_4_2, room<Level_2_4_2>},
                         {RoomIds::LEVEL_2_4_3, room<Level_2_4_3>},
                         {RoomIds::LEVEL_2_4_4, room<Level_2_4_4>}};
