// Level 2-5: Ramal, a town at the edge of the desert.
#include "levels/cameras/world_2/Level2_5Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0, 0.4}, {0.5, 0.5}, {1, 1}, {0.7, 1}}};
constexpr std::array<Point, 4> kParallax2 = {{{0.4, 1}, {0.5, 1}, {1, 1}, {0.7, 1}}};
constexpr std::array<Point, 4> kParallax3 = {{{0.4, 1}, {0.5, 1}, {1, 1}, {1, 1}}};

struct Level_2_5_1 : StoryRoom {
  Level_2_5_1()
      : StoryRoom(
            {0, "Map2_5_1", "solemn", BackgroundsManager::DESERT, kParallax1, ownCamera<Level2_5_1Camera>}) {
    init();
  }
};

struct Level_2_5_2 : StoryRoom {
  Level_2_5_2()
      : StoryRoom(
            {1, "Map2_5_2", "solemn", BackgroundsManager::DESERT, kParallax2, ownCamera<Level2_5_2Camera>}) {
    init();
  }
};

struct Level_2_5_3 : StoryRoom {
  Level_2_5_3()
      : StoryRoom({2, "Map2_5_3", "inside_house_background", BackgroundsManager::DESERT, kParallax3}) {
    init();
    holdCentre(232);
    holdGround(160);
  }
};

struct Level_2_5_4 : StoryRoom {
  Level_2_5_4()
      : StoryRoom(
            {3, "Map2_5_4", "solemn", BackgroundsManager::DESERT, kParallax1, ownCamera<Level2_5_4Camera>}) {
    init();
  }
};
}  // namespace

RoomClasses kLevel2_5 = {{RoomIds::LEVEL_2_5_1, room<Level_2_5_1>},
                         {RoomIds::LEVEL_2_5_2, room<Level_2_5_2>},
                         {RoomIds::LEVEL_2_5_3, room<Level_2_5_3>},
                         {RoomIds::LEVEL_2_5_4, room<Level_2_5_4>}};
