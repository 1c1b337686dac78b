// Level 2-1: from the harbour out to sea.
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}};
constexpr std::array<Point, 4> kParallax2 = {{{0.4, 1}, {0.6, 1}, {1, 1}, {1, 1}}};
constexpr std::array<Point, 4> kParallax3 = {{{0.4, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}};

struct Level_2_1_1 : StoryRoom {
  Level_2_1_1()
      : StoryRoom({0, "Map2_1_1", "outside_harbor_background", BackgroundsManager::CITY_NIGHT, kParallax1}) {
    init();
    holdGround(240);
  }
};

struct Level_2_1_2 : StoryRoom {
  Level_2_1_2()
      : StoryRoom({1, "Map2_1_2", "outside_sea_background", BackgroundsManager::SEASIDE, kParallax2}) {
    init();
    holdCentre(544);
    holdGround(248);
  }
};

struct Level_2_1_3 : StoryRoom {
  Level_2_1_3() : StoryRoom({2, "Map2_1_3", "ocean", BackgroundsManager::SEASIDE, kParallax3}) {
    init();
    holdGround(192);
  }
};

struct Level_2_1_4 : StoryRoom {
  Level_2_1_4() : StoryRoom({3, "Map2_1_4", "ocean", BackgroundsManager::SEASIDE, kParallax3}) { init(); }
};

struct Level_2_1_5 : StoryRoom {
  Level_2_1_5() : StoryRoom({4, "Map2_1_5", "ocean", BackgroundsManager::SEASIDE, kParallax3}) { init(); }
};
}  // namespace

RoomClasses kLevel2_1 = {{RoomIds::LEVEL_2_1_1, room<Level_2_1_1>},
                         {RoomIds::LEVEL_2_1_2, room<Level_2_1_2>},
                         {RoomIds::LEVEL_2_1_3, room<Level_2_1_3>},
                         {RoomIds::LEVEL_2_1_4, room<Level_2_1_4>},
                         {RoomIds::LEVEL_2_1_5, room<Level_2_1_5>}};
