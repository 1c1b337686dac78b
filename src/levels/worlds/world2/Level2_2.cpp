// Level 2-2: the island.
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax = {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.8, 1}}};

struct Level_2_2_1 : StoryRoom {
  Level_2_2_1() : StoryRoom({0, "Map2_2_1", "island", BackgroundsManager::SEASIDE, kParallax}) { init(); }
};

struct Level_2_2_2 : StoryRoom {
  Level_2_2_2() : StoryRoom({1, "Map2_2_2", "island", BackgroundsManager::SEASIDE, kParallax}) { init(); }
};

struct Level_2_2_3 : StoryRoom {
  Level_2_2_3() : StoryRoom({2, "Map2_2_3", "island", BackgroundsManager::SEASIDE, kParallax}) {
    init();
    holdCentre(288);
  }
};

struct Level_2_2_4 : StoryRoom {
  Level_2_2_4() : StoryRoom({3, "Map2_2_4", "island", BackgroundsManager::SEASIDE, kParallax}) { init(); }
};
}  // namespace

RoomClasses kLevel2_2 = {{RoomIds::LEVEL_2_2_1, room<Level_2_2_1>},
                         {RoomIds::LEVEL_2_2_2, room<Level_2_2_2>},
                         {RoomIds::LEVEL_2_2_3, room<Level_2_2_3>},
                         {RoomIds::LEVEL_2_2_4, room<Level_2_2_4>}};
