// Level 1-7: through the works and out onto their roof.
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/MetalGiants.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "levels/cameras/world_1/Level1_7Cameras.h"
#include "levels/cutscenes/world1/IndustrialAreaMoonCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr int kNight = BackgroundsManager::CITY_NIGHT;
constexpr std::array<Point, 4> kParallax = {{{0.6, 0.6}, {0.8, 1}, {1, 1}, {1, 1}}};

// The giant who guards the hall has a bell.
struct Level_1_7_1 : StoryRoom {
  Level_1_7_1() : StoryRoom({"power_plant", kNight, kParallax, ownCamera<Level1_7_1Camera>}) {
    init();
    enemy = enemiesManager->enemies.find<GiantTinSoldierEnemy>();
  }

  void update() override {
    StoryRoom::update();
    if (once(BONUS_FLAG, enemy && enemy->is(IS_HIT_STATE))) offerBell(0, *enemy);
  }

  GiantTinSoldierEnemy* enemy = nullptr;
  bool BONUS_FLAG = false;
};

struct Level_1_7_2 : StoryRoom {
  Level_1_7_2() : StoryRoom({"power_plant", kNight, kParallax, ownCamera<Level1_7_2Camera>}) { init(); }
};

struct Level_1_7_3 : StoryRoom {
  Level_1_7_3() : StoryRoom({"power_plant", kNight, kParallax, ownCamera<Level1_7_3Camera>}) { init(); }
};

// On the first visit a strange cat looks at the moon.
struct Level_1_7_4 : StoryRoom {
  Level_1_7_4() : StoryRoom({"outside_night_background", kNight, kParallax, ownCamera<Level1_7_4Camera>}) {
    init();
    if (Story::get(Story::moon)) return;
    luna = &npcsManager->add<LunaCatNPC>(288, 176, Entity::RIGHT);
    luna->stateMachine.setState(IS_BACK_STATE);
  }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1, luna && isPlaying())) startCutscene<IndustrialAreaMoonCutscene>(*luna);
  }

  LunaCatNPC* luna = nullptr;
  bool CUTSCENE_FLAG_1 = false;
};
}  // namespace

RoomClasses kLevel1_7 = {{RoomIds::LEVEL_1_7_1, room<Level_1_7_1>},
                         {RoomIds::LEVEL_1_7_2, room<Level_1_7_2>},
                         {RoomIds::LEVEL_1_7_3, room<Level_1_7_3>},
                         {RoomIds::LEVEL_1_7_4, room<Level_1_7_4>}};
