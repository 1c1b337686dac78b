// Level 2-7: the pepper canyon.
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/RaiderEnemy.h"
#include "levels/cameras/world_2/Level2_7Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0.2, 1}, {0.4, 1}, {1, 1}, {0.8, 1}}};
constexpr std::array<Point, 4> kParallax2 = {{{0.2, 0.2}, {0.4, 0.4}, {1, 1}, {0.8, 0.8}}};

// The rim.
struct Level_2_7_1 : StoryRoom {
  Level_2_7_1()
      : StoryRoom({"rocky", BackgroundsManager::WASTELAND, kParallax1, ownCamera<Level2_7_1Camera>}) {
    init();
  }
};

// The shaft. The raiders at its foot look at who comes back from the river.
struct Level_2_7_2 : StoryRoom {
  Level_2_7_2()
      : StoryRoom({"rocky", BackgroundsManager::WASTELAND, kParallax2, ownCamera<Level2_7_2Camera>}) {
    init();
    if (Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] != 3) return;
    for (RaiderEnemy& raider : enemiesManager->enemies.of<RaiderEnemy>()) raider.DIRECTION = Entity::LEFT;
  }
};

// The left tunnel. It ends in the daylight, up on the rim.
struct Level_2_7_3 : StoryRoom {
  Level_2_7_3() : StoryRoom({"dark", BackgroundsManager::CAVE, kParallax2}) {
    Utils::IS_DARK = true;
    init();
    holdGround(208);
  }

  void update() override {
    StoryRoom::update();
    if (hero->xPos < 184 && hero->yPos < 88) exitThrough(2);
  }
};

// The right tunnel.
struct Level_2_7_4 : StoryRoom {
  Level_2_7_4() : StoryRoom({"dark", BackgroundsManager::CAVE, kParallax2}) {
    Utils::IS_DARK = true;
    init();
    holdGround(208);
  }
};

// The dry river.
struct Level_2_7_5 : StoryRoom {
  Level_2_7_5()
      : StoryRoom({"rocky", BackgroundsManager::WASTELAND, kParallax2, ownCamera<Level2_7_5Camera>}) {
    init();
  }
};
}  // namespace

RoomClasses kLevel2_7 = {{RoomIds::LEVEL_2_7_1, room<Level_2_7_1>},
                         {RoomIds::LEVEL_2_7_2, room<Level_2_7_2>},
                         {RoomIds::LEVEL_2_7_3, room<Level_2_7_3>},
                         {RoomIds::LEVEL_2_7_4, room<Level_2_7_4>},
                         {RoomIds::LEVEL_2_7_5, room<Level_2_7_5>}};
