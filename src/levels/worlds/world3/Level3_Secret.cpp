// The sunken dark: a drowned tower, seen by the light of its fish. Each room leads down into the next.
#include "entities/Hero.h"
#include "levels/cameras/behaviours/CenteredBehaviours.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class SunkenRoom : public StoryRoom {
 protected:
  explicit SunkenRoom(MusicId music = "underwater_background")
      : StoryRoom({music, BackgroundsManager::WATER_CAVE, {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.25, 1}}}}) {
    IS_SECRET_LEVEL = true;
    Utils::IS_DARK = true;
    init();
  }
};

// The well, still dry. The way on is through the water.
struct Level_3_Secret_1 : SunkenRoom {
  Level_3_Secret_1() : SunkenRoom("dark") { holdGround(192); }

  void update() override {
    SunkenRoom::update();
    if (hero->IS_IN_WATER) exitThrough(1);
  }
};

// A piece of the tower, under water.
class ShaftRoom : public SunkenRoom {
 public:
  void update() override {
    SunkenRoom::update();
    if (hero->yPos <= 112) exitThrough(doorAbove_);
    if (hero->yPos >= 544 && doorBelow_) exitThrough(doorBelow_);
  }

 protected:
  ShaftRoom(int doorAbove, int doorBelow = 0) : doorAbove_(doorAbove), doorBelow_(doorBelow) {
    holdCentre(240);
    camera->changeVerBehaviour(std::make_shared<CenteredVerScrollBehaviour>(*this));
    camera->y = camera->centreY(hero->yPos);
    camera->TOP_MARGIN = 64;
  }

 private:
  const int doorAbove_, doorBelow_;
};

// The shaft of lamps.
struct Level_3_Secret_2 : ShaftRoom {
  Level_3_Secret_2() : ShaftRoom(1, 2) {}
};

// The garden.
struct Level_3_Secret_3 : ShaftRoom {
  Level_3_Secret_3() : ShaftRoom(2, 3) {}
};

// The sleeper, at the bottom.
struct Level_3_Secret_4 : ShaftRoom {
  Level_3_Secret_4() : ShaftRoom(3) {}
};
}  // namespace

RoomClasses kLevel3_Secret = {{RoomIds::LEVEL_3_SECRET_1, room<Level_3_Secret_1>},
                              {RoomIds::LEVEL_3_SECRET_2, room<Level_3_Secret_2>},
                              {RoomIds::LEVEL_3_SECRET_3, room<Level_3_Secret_3>},
                              {RoomIds::LEVEL_3_SECRET_4, room<Level_3_Secret_4>}};
