// Level 2-6: the wasteland and the cave below it.
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/RaiderEnemy.h"
#include "levels/cameras/world_2/Level2_6Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0.2, 1}, {0.4, 1}, {1, 1}, {0.8, 1}}};
constexpr std::array<Point, 4> kParallax2 = {{{0.2, 0.2}, {0.4, 0.4}, {1, 1}, {0.8, 0.8}}};

// The broken road. Who falls into its pits lands in that part of the cave. The raiders are gone once the cat
// has been further on.
struct Level_2_6_1 : StoryRoom {
  Level_2_6_1()
      : StoryRoom({"rocky", BackgroundsManager::WASTELAND, kParallax1, ownCamera<Level2_6_1Camera>}) {
    init();
    if (isEnteredFromMap()) return;
    for (RaiderEnemy& raider : enemiesManager->enemies.of<RaiderEnemy>()) raider.dead = true;
  }

  void update() override {
    StoryRoom::update();
    if (hero->xPos > 496 && hero->yPos >= 224) exitThrough(528 < hero->xPos && hero->xPos < 912 ? 1 : 2);
  }
};

// The cave. Its way out is up a shaft, into the daylight.
struct Level_2_6_2 : StoryRoom {
  Level_2_6_2() : StoryRoom({"dark", BackgroundsManager::CAVE, kParallax1}) {
    Utils::IS_DARK = true;
    init();
    holdGround(208);
  }

  void update() override {
    StoryRoom::update();
    if (hero->xPos < 176 && hero->yPos < 104) exitThrough(3);
  }
};

// The spine.
struct Level_2_6_3 : StoryRoom {
  Level_2_6_3()
      : StoryRoom({"rocky", BackgroundsManager::WASTELAND, kParallax2, ownCamera<Level2_6_3Camera>}) {
    init();
  }
};

// The raiders' tower.
struct Level_2_6_4 : StoryRoom {
  Level_2_6_4()
      : StoryRoom({"rocky", BackgroundsManager::WASTELAND, kParallax1, ownCamera<Level2_6_4Camera>}) {
    init();
  }
};
}  // namespace

RoomClasses kLevel2_6 = {{RoomIds::LEVEL_2_6_1, room<Level_2_6_1>},
                         {RoomIds::LEVEL_2_6_2, room<Level_2_6_2>},
                         {RoomIds::LEVEL_2_6_3, room<Level_2_6_3>},
                         {RoomIds::LEVEL_2_6_4, room<Level_2_6_4>}};
