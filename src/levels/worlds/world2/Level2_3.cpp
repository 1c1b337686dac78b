// Level 2-3: the jungle and the flooded temple.
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax = {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.8, 1}}};

struct Level_2_3_1 : StoryRoom {
  Level_2_3_1() : StoryRoom({0, "Map2_3_1", "island", BackgroundsManager::SEASIDE, kParallax}) { init(); }
};

struct Level_2_3_2 : StoryRoom {
  Level_2_3_2() : StoryRoom({1, "Map2_3_2", "island", BackgroundsManager::SEASIDE, kParallax}) {
    init();
    holdGround(160);
  }
};

struct Level_2_3_3 : StoryRoom {
  Level_2_3_3() : StoryRoom({2, "Map2_3_3", "dark", BackgroundsManager::WATER_CAVE, kParallax}) {
    Utils::IS_DARK = true;
    init();
  }
};

struct Level_2_3_4 : StoryRoom {
  Level_2_3_4() : StoryRoom({3, "Map2_3_4", "island", BackgroundsManager::SEASIDE, kParallax}) { init(); }
};

struct Level_2_3_5 : StoryRoom {
  Level_2_3_5() : StoryRoom({4, "Map2_3_5", "island", BackgroundsManager::SEASIDE, kParallax}) {
    init();
    holdGround(208);
  }
};
}  // namespace

RoomClasses kLevel2_3 = {{RoomIds::LEVEL_2_3_1, room<Level_2_3_1>},
                         {RoomIds::LEVEL_2_3_2, room<Level_2_3_2>},
                         {RoomIds::LEVEL_2_3_3, room<Level_2_3_3>},
                         {RoomIds::LEVEL_2_3_4, room<Level_2_3_4>},
                         {RoomIds::LEVEL_2_3_5, room<Level_2_3_5>}};
