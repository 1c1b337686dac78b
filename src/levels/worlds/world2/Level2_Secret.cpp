// The castle beach.
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax = {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.25, 1}}};

struct Level_2_Secret_1 : StoryRoom {
  Level_2_Secret_1() : StoryRoom({0, "Map2_Secret_1", "island", BackgroundsManager::SEASIDE, kParallax}) {
    IS_SECRET_LEVEL = true;
    init();
    holdGround(184);
  }
};

struct Level_2_Secret_2 : StoryRoom {
  Level_2_Secret_2() : StoryRoom({1, "Map2_Secret_2", "island", BackgroundsManager::SEASIDE, kParallax}) {
    IS_SECRET_LEVEL = true;
    init();
    holdGround(184);
  }
};

struct Level_2_Secret_3 : StoryRoom {
  Level_2_Secret_3() : StoryRoom({2, "Map2_Secret_3", "island", BackgroundsManager::SEASIDE, kParallax}) {
    IS_SECRET_LEVEL = true;
    init();
    holdGround(184);
  }
};
}  // namespace

RoomClasses kLevel2_Secret = {{RoomIds::LEVEL_2_SECRET_1, room<Level_2_Secret_1>},
                              {RoomIds::LEVEL_2_SECRET_2, room<Level_2_Secret_2>},
                              {RoomIds::LEVEL_2_SECRET_3, room<Level_2_Secret_3>}};
