// Level 2-2: the island, with a grotto under its bay and a secret goal on its cliff.
#include "entities/Hero.h"
#include "levels/cameras/world_2/Level2_2Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class IslandRoom : public StoryRoom {
 protected:
  explicit IslandRoom(decltype(Plan::camera) camera = nullptr)
      : StoryRoom(
            {"island", BackgroundsManager::SEASIDE, {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.8, 1}}}, camera}) {
    init();
  }
};

// The beach.
struct Level_2_2_1 : IslandRoom {
  Level_2_2_1() : IslandRoom(ownCamera<Level2_2_1Camera>) {}
};

// The bay. Who dives through the hole in its floor comes into the grotto.
struct Level_2_2_2 : IslandRoom {
  Level_2_2_2() : IslandRoom(ownCamera<Level2_2_2Camera>) {}

  void update() override {
    IslandRoom::update();
    if (hero->yPos > 320) exitThrough(2);
  }
};

// The grotto. The hole is in its ceiling.
struct Level_2_2_3 : IslandRoom {
  Level_2_2_3() {
    holdCentre(288);
    holdMiddle(240);
  }

  void update() override {
    IslandRoom::update();
    const double x = hero->getMidXPos();
    if (256 < x && x < 320 && hero->yPos < camera->yPos() + 24) exitThrough(2);
  }
};

// The cliff.
struct Level_2_2_4 : IslandRoom {
  Level_2_2_4() : IslandRoom(ownCamera<Level2_2_4Camera>) {}
};
}  // namespace

RoomClasses kLevel2_2 = {{RoomIds::LEVEL_2_2_1, room<Level_2_2_1>},
                         {RoomIds::LEVEL_2_2_2, room<Level_2_2_2>},
                         {RoomIds::LEVEL_2_2_3, room<Level_2_2_3>},
                         {RoomIds::LEVEL_2_2_4, room<Level_2_2_4>}};
