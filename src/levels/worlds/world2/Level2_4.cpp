// Level 2-4: the army's pleasure boat, from its hull to the funnel.
#include "SoundSystem.h"
#include "entities/Hero.h"
#include "levels/cameras/world_2/Level2_4Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/SoldierWaves.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class BoatRoom : public StoryRoom {
 protected:
  explicit BoatRoom(decltype(Plan::camera) camera)
      : StoryRoom(
            {"base_mission", BackgroundsManager::BOAT, {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {1, 1}}}, camera}) {
    init();
  }

  // Who falls into the sea begins the room again, where it is entered from the map.
  void updateOverboard(bool isOverboard) {
    if (!isOverboard) return;
    if (once(hasSplashed_, hero->yPos >= camera->yPos() + Utils::HEIGHT))
      SoundSystem::PlaySound("water_splash");
    exitThrough(0);
  }

 private:
  bool hasSplashed_ = false;
};

// The hull.
struct Level_2_4_1 : BoatRoom {
  Level_2_4_1() : BoatRoom(ownCamera<Level2_4_1Camera>) {}

  void update() override {
    BoatRoom::update();
    updateOverboard(hero->yPos >= 320 && hero->xPos < 480);
  }
};

// The laundry and the ballroom.
struct Level_2_4_2 : BoatRoom {
  Level_2_4_2() : BoatRoom(ownCamera<Level2_4_2Camera>) {}
};

// The vehicle deck.
class Level_2_4_3 : public BoatRoom {
 public:
  Level_2_4_3() : BoatRoom(ownCamera<Level2_4_3Camera>) {}

  void update() override {
    BoatRoom::update();
    soldiers.update();
  }

 private:
  GateWaves soldiers{*this};
};

// The sun deck.
struct Level_2_4_4 : BoatRoom {
  Level_2_4_4() : BoatRoom(ownCamera<Level2_4_4Camera>) {}

  void update() override {
    BoatRoom::update();
    updateOverboard(hero->yPos >= 272 && hero->xPos > 912);
  }
};
}  // namespace

RoomClasses kLevel2_4 = {{RoomIds::LEVEL_2_4_1, room<Level_2_4_1>},
                         {RoomIds::LEVEL_2_4_2, room<Level_2_4_2>},
                         {RoomIds::LEVEL_2_4_3, room<Level_2_4_3>},
                         {RoomIds::LEVEL_2_4_4, room<Level_2_4_4>}};
