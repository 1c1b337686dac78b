// The river. Behind its great fall lies a grotto with the secret exit.
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/RiverFishEnemy.h"
#include "game_utils/Chance.h"
#include "levels/cameras/world_1/Level1_4Cameras.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class RiverRoom : public StoryRoom {
 protected:
  // `far` and `near`: how much those layers of the landscape move up and down with the view.
  explicit RiverRoom(decltype(Plan::camera) camera, double far = 1, double near = 1)
      : StoryRoom(
            {"windy", BackgroundsManager::RIVER, {{{0.4, far}, {0.8, near}, {1, 1}, {0.25, 1}}}, camera}) {
    init();
  }
};

// The bank.
struct Level_1_4_1 : RiverRoom {
  Level_1_4_1() : RiverRoom(ownCamera<Level1_4_1Camera>, 0.4) {}
};

// The rapids.
struct Level_1_4_2 : RiverRoom {
  Level_1_4_2() : RiverRoom(ownCamera<Level1_4_2Camera>, 0.4, 0.8) {}
};

// The great fall. Fish come tumbling after a cat in its upper part.
class Level_1_4_3 : public RiverRoom {
 public:
  Level_1_4_3() : RiverRoom(ownCamera<Level1_4_3Camera>, 0.4, 0.8) {}

  void update() override {
    RiverRoom::update();
    if (216 < hero->yPos && hero->yPos < 368 && fish_spawn_counter++ > 180) dropFish();
    if (hero->yPos >= 592 && hero->xPos <= camera->xPos() + 16) exitThrough(4);
  }

 private:
  void dropFish() {
    fish_spawn_counter = 0;
    const double x = Chance::between(240, 272);
    const int direction = Chance::oneOf({Entity::LEFT, Entity::RIGHT}), flops = Chance::oneOf({0, 1, 2});
    auto& fish = make<RiverFishEnemy>(x, 8, direction, flops, RiverFishEnemy::kDownTheFalls);
    fish.updateScreenPosition(*camera);
    enemiesManager->enemies.push_back(&fish);
  }

  int fish_spawn_counter = 128;
};

// The reed shore.
struct Level_1_4_4 : RiverRoom {
  Level_1_4_4() : RiverRoom(ownCamera<Level1_4_1Camera>) {}
};

// Behind the fall.
struct Level_1_4_5 : RiverRoom {
  Level_1_4_5() : RiverRoom(ownCamera<Level1_4_1Camera>) {}
};
}  // namespace

RoomClasses kLevel1_4 = {{RoomIds::LEVEL_1_4_1, room<Level_1_4_1>},
                         {RoomIds::LEVEL_1_4_2, room<Level_1_4_2>},
                         {RoomIds::LEVEL_1_4_3, room<Level_1_4_3>},
                         {RoomIds::LEVEL_1_4_4, room<Level_1_4_4>},
                         {RoomIds::LEVEL_1_4_5, room<Level_1_4_5>}};
