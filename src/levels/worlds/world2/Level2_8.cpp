// Level 2-8: the pyramid.
#include "levels/cameras/world_2/Level2_8Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0.2, 0.2}, {0.4, 0.4}, {1, 1}, {0.8, 0.8}}};
constexpr std::array<Point, 4> kParallax2 = {{{0.4, 1}, {0.5, 1}, {1, 1}, {1, 1}}};
constexpr std::array<Point, 4> kParallax3 = {{{0.4, 1}, {1, 1}, {1, 1}, {1, 1}}};
constexpr std::array<Point, 4> kParallax4 = {{{0.2, 0.2}, {0.4, 0.4}, {1, 1}, {1, 1}}};

struct Level_2_8_1 : StoryRoom {
  Level_2_8_1()
      : StoryRoom({0, "Map2_8_1", "outside_desert_background", BackgroundsManager::WASTELAND, kParallax1}) {
    init();
  }
};

struct Level_2_8_2 : StoryRoom {
  Level_2_8_2() : StoryRoom({1, "Map2_8_2", "cave_dungeon", BackgroundsManager::CAVE, kParallax2}) {
    init();
    holdGround(208);
  }
};

struct Level_2_8_3 : StoryRoom {
  Level_2_8_3()
      : StoryRoom({2, "Map2_8_3", "cave_dungeon", BackgroundsManager::CAVE, kParallax3,
                   ownCamera<Level2_8_3Camera>}) {
    init();
  }
};

struct Level_2_8_4 : StoryRoom {
  Level_2_8_4()
      : StoryRoom({3, "Map2_8_4", "cave_dungeon", BackgroundsManager::CAVE, kParallax3,
                   ownCamera<Level2_8_4Camera>}) {
    init();
  }
};

struct Level_2_8_5 : StoryRoom {
  Level_2_8_5()
      : StoryRoom({4, "Map2_8_5", "outside_desert_background", BackgroundsManager::WASTELAND, kParallax4}) {
    init();
    holdCentre(352);
    holdGround(256);
  }
};

struct Level_2_8_6 : StoryRoom {
  Level_2_8_6()
      : StoryRoom({5, "Map2_8_6", "cave_dungeon", BackgroundsManager::CAVE, kParallax2,
                   ownCamera<Level2_8_6Camera>}) {
    init();
  }
};

struct Level_2_8_7 : StoryRoom {
  Level_2_8_7()
      : StoryRoom({6, "Map2_8_7", "outside_desert_background", BackgroundsManager::WASTELAND, kParallax1}) {
    init();
  }
};
}  // namespace

RoomClasses kLevel2_8 = {{RoomIds::LEVEL_2_8_1, room<Level_2_8_1>}, {RoomIds::LEVEL_2_8_2, room<Level_2_8_2>},
                         {RoomIds::LEVEL_2_8_3, room<Level_2_8_3>}, {RoomIds::LEVEL_2_8_4, room<Level_2_8_4>},
                         {RoomIds::LEVEL_2_8_5, room<Level_2_8_5>}, {RoomIds::LEVEL_2_8_6, room<Level_2_8_6>},
                         {RoomIds::LEVEL_2_8_7, room<Level_2_8_7>}};
