// Level 3-6: the snow plains, and the storm on their hill.
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/WalkingGiants.h"
#include "game_utils/LevelItems.h"
#include "levels/cameras/world_3/Level3_6Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0.2, 0.2}, {0.3, 0.4}, {1, 1}, {0.6, 0.6}}};
constexpr std::array<Point, 4> kParallax2 = {{{0.2, 0.2}, {0.4, 0.4}, {1, 1}, {0.6, 0.6}}};
constexpr std::array<Point, 4> kParallax3 = {{{1, 0.2}, {1, 0.4}, {1, 1}, {1, 0.6}}};

class SnowRoom : public StoryRoom {
 public:
  void update() override {
    StoryRoom::update();
    hint(LevelItems::ITEM_ICE_POP, hero->IS_ON_ICE);
  }

 protected:
  explicit SnowRoom(const Plan& plan) : StoryRoom(plan) { init(); }
};

// The white plain. Its giant holds a bell.
class Level_3_6_1 : public SnowRoom {
 public:
  Level_3_6_1()
      : SnowRoom({"snow", BackgroundsManager::SNOW_PLAINS, kParallax1, ownCamera<Level3_6_1Camera>}) {}

  void update() override {
    SnowRoom::update();
    if (once(BONUS_FLAG, enemy && enemy->is(IS_HIT_STATE))) offerBell(0, *enemy);
  }

 private:
  GiantSnowmanEnemy* const enemy = enemiesManager->enemies.find<GiantSnowmanEnemy>();
  bool BONUS_FLAG = false;
};

// The hill. A second way leads out of its top. Who comes back from beyond it finds the door free.
struct Level_3_6_2 : SnowRoom {
  Level_3_6_2()
      : SnowRoom({"snow", BackgroundsManager::SNOW_STORM, kParallax3, ownCamera<Level3_6_2Camera>}) {
    if (Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] != 2) return;
    for (Enemy& guard : enemiesManager->enemies)
      if (guard.xPos > 272 && 212 < guard.yPos && guard.yPos < 272) guard.dead = true;
  }

  void update() override {
    SnowRoom::update();
    if (hero->xPos < 240 && hero->yPos < 80) exitThrough(3);
  }
};

// Downhill.
struct Level_3_6_3 : SnowRoom {
  Level_3_6_3()
      : SnowRoom({"snow", BackgroundsManager::SNOW_PLAINS, kParallax2, ownCamera<Level3_6_3Camera>}) {}
};

// Above the storm.
struct Level_3_6_4 : SnowRoom {
  Level_3_6_4() : SnowRoom({"outside_mountain_background", BackgroundsManager::SNOW_STORM, kParallax3}) {
    holdCentre(256);
    holdGround(208);
  }
};
}  // namespace

RoomClasses kLevel3_6 = {{RoomIds::LEVEL_3_6_1, room<Level_3_6_1>},
                         {RoomIds::LEVEL_3_6_2, room<Level_3_6_2>},
                         {RoomIds::LEVEL_3_6_3, room<Level_3_6_3>},
                         {RoomIds::LEVEL_3_6_4, room<Level_3_6_4>}};
