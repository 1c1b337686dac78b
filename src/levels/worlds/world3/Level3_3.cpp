// Level 3-3: over and through a train in full drive, to the dragon at its head.
#include <optional>

#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "levels/cameras/world_3/Level3_3Cameras.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/SpotCollisions.h"
#include "levels/cutscenes/world3/DragonTrainCutscene.h"
#include "levels/worlds/Rails.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/SoldierWaves.h"
#include "levels/worlds/StoryRoom.h"

namespace {
// The train stands still, and the rails run away below it.
class TrainRoom : public StoryRoom {
 public:
  void update() override {
    StoryRoom::update();
    if (!hero->is(IS_GAME_OVER_STATE)) rails->roll();
  }

 protected:
  explicit TrainRoom(decltype(Plan::camera) camera)
      : StoryRoom({"base_mission",
                   BackgroundsManager::MOUNTAIN_TRAIN,
                   {{{0.2, 0}, {0.4, 0}, {1, 1}, {0.8, 0}}},
                   camera}) {
    init();
    rails.emplace(*this);
  }

 private:
  std::optional<Rails> rails;
};

// The roofs. Who falls off begins again.
struct Level_3_3_1 : TrainRoom {
  Level_3_3_1() : TrainRoom(ownCamera<Level3_3_1Camera>) {}

  void update() override {
    TrainRoom::update();
    if (hero->yPos >= 208) exitThrough(0);
    hintFeather(1368, 1496, 136);
  }
};

// The wagons, and the secret goal on top of one.
struct Level_3_3_2 : TrainRoom {
  Level_3_3_2() : TrainRoom(ownCamera<Level3_3_2Camera>) {}
};

// The flat cars and the engine. The blue general walks ahead, once in a run, and then waits for the dragon.
// Until it has come there is no goal.
class Level_3_3_3 : public TrainRoom {
 public:
  Level_3_3_3() : TrainRoom(ownCamera<Level3_3_3Camera>) {
    Utils::WIND_X_VEL = -2;
    general.sprite->visible = false;
    general.stateMachine.setState(IS_WALKING_STATE);
    general.speed = 0.125;
    if (Story::get(Story::trainAttacked)) return;
    general.sprite->visible = Utils::LEVEL_LOCAL_PROGRESSION == 0;
    if (Utils::LEVEL_LOCAL_PROGRESSION == 0) Utils::LEVEL_LOCAL_PROGRESSION = 1;
    for (CheckeredSpotCollision& goal : collisionsManager->collisions.of<CheckeredSpotCollision>())
      goal.dead = true;
  }

  void update() override {
    TrainRoom::update();
    if (once(WALK_CHECK, general.xPos >= 480)) waitForDragon();
    soldiers.update();
    using Scene = DragonTrainCutscene;
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::trainAttacked) && hero->xPos > Scene::kBeginsAt))
      startCutscene<Scene>();
  }

 private:
  void waitForDragon() {
    general.sprite->visible = !Story::get(Story::trainAttacked);
    general.stateMachine.setState(IS_STANDING_STATE);
    general.xPos = 1936, general.yPos = 96;
    general.xVel = 0;
  }

  BlueGeneralNPC& general = npcsManager->add<BlueGeneralNPC>(192, 176, Entity::RIGHT);
  TrainWaves soldiers{*this};
  bool WALK_CHECK = false, CUTSCENE_FLAG_1 = false;
};
}  // namespace

RoomClasses kLevel3_3 = {{RoomIds::LEVEL_3_3_1, room<Level_3_3_1>},
                         {RoomIds::LEVEL_3_3_2, room<Level_3_3_2>},
                         {RoomIds::LEVEL_3_3_3, room<Level_3_3_3>}};
