// Level 2-7: the pepper canyon.
#include "levels/cameras/world_2/Level2_7Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0.2, 1}, {0.4, 1}, {1, 1}, {0.8, 1}}};
constexpr std::array<Point, 4> kParallax2 = {{{0.2, 0.2}, {0.4, 0.4}, {1, 1}, {0.8, 0.8}}};

struct Level_2_7_1 : StoryRoom {
  Level_2_7_1()
      : StoryRoom({0, "Map2_7_1", "rocky", BackgroundsManager::WASTELAND, kParallax1,
                   ownCamera<Level2_7_1Camera>}) {
    init();
  }
};

struct Level_2_7_2 : StoryRoom {
  Level_2_7_2()
      : StoryRoom({1, "Map2_7_2", "rocky", BackgroundsManager::WASTELAND, kParallax2,
                   ownCamera<Level2_7_2Camera>}) {
    init();
  }
};

struct Level_2_7_3 : StoryRoom {
  Level_2_7_3() : StoryRoom({2, "Map2_7_3", "dark", BackgroundsManager::CAVE, kParallax2}) {
    Utils::IS_DARK = true;
    init();
    holdGround(208);
  }
};

struct Level_2_7_4 : StoryRoom {
  Level_2_7_4() : StoryRoom({3, "Map2_7_4", "dark", BackgroundsManager::CAVE, kParallax2}) {
    Utils::IS_DARK = true;
    init();
    holdGround(208);
  }
};

struct Level_2_7_5 : StoryRoom {
  Level_2_7_5()
      : StoryRoom({4, "Map2_7_5", "rocky", BackgroundsManager::WASTELAND, kParallax2,
                   ownCamera<Level2_7_5Camera>}) {
    init();
  }
};
}  // namespace

RoomClasses kLevel2_7 = {{RoomIds::LEVEL_2_7_1, room<Level_2_7_1>},
                         {RoomIds::LEVEL_2_7_2, room<Level_2_7_2>},
                         {RoomIds::LEVEL_2_7_3, room<Level_2_7_3>},
                         {RoomIds::LEVEL_2_7_4, room<Level_2_7_4>},
                         {RoomIds::LEVEL_2_7_5, room<Level_2_7_5>}};
