// Level 1-6: the industrial area by night, over its roofs or through its streets.
#include "entities/Hero.h"
#include "levels/cameras/world_1/Level1_6Cameras.h"
#include "levels/collisions/DoorExitCollision.h"
#include "levels/cutscenes/world1/DoorLockedIndustrialAreaCutscene.h"
#include "levels/cutscenes/world1/IndustrialArea1Cutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr int kNight = BackgroundsManager::CITY_NIGHT;
using Parallax = std::array<Point, 4>;
constexpr Parallax kStreet = {{{0.4, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}};
constexpr Parallax kYard = {{{0.6, 0.6}, {0.8, 1}, {1, 1}, {1, 1}}};
constexpr Parallax kCrossroads = {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.8, 1}}};

// The gate wants the mayor's key.
struct Level_1_6_1 : StoryRoom {
  Level_1_6_1() : StoryRoom({"outside_night_background", kNight, kStreet}) {
    init();
    holdGround(160);
  }

  bool fadesMusicIn() const override { return isEnteredFromMap(); }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1, DoorExitCollision::isBarred(0) && hero->xPos >= 344))
      startCutscene<DoorLockedIndustrialAreaCutscene>();
  }

  bool CUTSCENE_FLAG_1 = false;
};

// On the first visit the generals meet in the yard.
struct Level_1_6_2 : StoryRoom {
  Level_1_6_2() : StoryRoom({"tin_army", kNight, kYard, ownCamera<Level1_6_2Camera>}) { init(); }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::generalsMeeting) && isPlaying()))
      startCutscene<IndustrialArea1Cutscene>();
  }

  bool CUTSCENE_FLAG_1 = false;
};

struct Level_1_6_3 : StoryRoom {
  Level_1_6_3() : StoryRoom({"tin_army", kNight, kCrossroads, ownCamera<Level1_6_3Camera>}) { init(); }
};

// Who falls off the roofs lands in the street below them.
struct Level_1_6_4 : StoryRoom {
  Level_1_6_4() : StoryRoom({"tin_army", kNight, kStreet}) {
    init();
    holdGround(184);
  }

  void update() override {
    StoryRoom::update();
    if (hero->yPos >= camera->yPos() + camera->HEIGHT)
      exitThrough(hero->xPos < 640 ? 5 : hero->xPos < 1472 ? 6 : 7);
  }
};

struct Level_1_6_5 : StoryRoom {
  Level_1_6_5() : StoryRoom({"tin_army", kNight, kStreet, ownCamera<Level1_6_5Camera>}) { init(); }
};
}  // namespace

RoomClasses kLevel1_6 = {{RoomIds::LEVEL_1_6_1, room<Level_1_6_1>},
                         {RoomIds::LEVEL_1_6_2, room<Level_1_6_2>},
                         {RoomIds::LEVEL_1_6_3, room<Level_1_6_3>},
                         {RoomIds::LEVEL_1_6_4, room<Level_1_6_4>},
                         {RoomIds::LEVEL_1_6_5, room<Level_1_6_5>}};
