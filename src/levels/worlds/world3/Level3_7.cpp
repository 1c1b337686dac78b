// Level 3-7: the frozen peak. One way leads over it, the other through its heart; that one wants fire.
#include "entities/Hero.h"
#include "game_utils/LevelItems.h"
#include "levels/cameras/behaviours/CenteredBehaviours.h"
#include "levels/cameras/behaviours/TunnelVelShiftVerScrollBehaviour.h"
#include "levels/cameras/world_3/Level3_7Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0.2, 0.2}, {0.3, 0.4}, {1, 1}, {0.6, 0.6}}};
constexpr std::array<Point, 4> kParallax2 = {{{1, 0.2}, {1, 0.4}, {1, 1}, {1, 0.6}}};

class PeakRoom : public StoryRoom {
 public:
  void update() override {
    StoryRoom::update();
    hint(LevelItems::ITEM_ICE_POP, hero->IS_ON_ICE);
  }

 protected:
  using StoryRoom::StoryRoom;

  // Before the ice that closes the way into the heart.
  void hintFire(double x, double y) {
    hint(LevelItems::ITEM_FIRE, hero->getAABB().intersects({x, y, 32, 32}));
  }
};

// The foot of the peak.
struct Level_3_7_1 : PeakRoom {
  Level_3_7_1()
      : PeakRoom({"snow", BackgroundsManager::SNOW_PLAINS, kParallax1, ownCamera<Level3_7_1Camera>}) {
    init();
  }

  void update() override {
    PeakRoom::update();
    hintFire(1376, 224);
  }
};

// The heart of the ice, in the dark.
struct Level_3_7_2 : PeakRoom {
  Level_3_7_2() : PeakRoom({"dark", BackgroundsManager::ICY_CAVE, kParallax1}) {
    Utils::IS_DARK = true;
    init();
    camera->changeHorBehaviour(std::make_shared<CenteredProgressiveHorScrollBehaviour>(*this));
    camera->y = camera->centreY(hero->getMidYPos() - 32);
    camera->changeVerBehaviour(std::make_shared<CenteredProgressiveVerScrollBehaviour>(*this, -32));
  }
};

// The wind wall, a shaft.
struct Level_3_7_3 : PeakRoom {
  Level_3_7_3() : PeakRoom({"snow", BackgroundsManager::SNOW_STORM, kParallax2}) {
    init();
    holdCentre(256);
    camera->y = camera->centreY(hero->yPos + 8);
    camera->changeVerBehaviour(std::make_shared<TunnelVelShiftVerScrollBehaviour>(*this));
  }
};

// The long way down.
struct Level_3_7_4 : PeakRoom {
  Level_3_7_4()
      : PeakRoom({"snow", BackgroundsManager::SNOW_STORM, kParallax2, ownCamera<Level3_7_4Camera>}) {
    init();
  }

  void update() override {
    PeakRoom::update();
    hintFire(208, 896);
  }
};

// Above the mine.
struct Level_3_7_5 : PeakRoom {
  Level_3_7_5() : PeakRoom({"snow", BackgroundsManager::SNOW_PLAINS, kParallax1}) {
    init();
    holdGround(272);
  }
};
}  // namespace

RoomClasses kLevel3_7 = {{RoomIds::LEVEL_3_7_1, room<Level_3_7_1>},
                         {RoomIds::LEVEL_3_7_2, room<Level_3_7_2>},
                         {RoomIds::LEVEL_3_7_3, room<Level_3_7_3>},
                         {RoomIds::LEVEL_3_7_4, room<Level_3_7_4>},
                         {RoomIds::LEVEL_3_7_5, room<Level_3_7_5>}};
