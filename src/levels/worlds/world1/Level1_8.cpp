// Level 1-8: the crane hall and the green general.
#include "entities/Hero.h"
#include "levels/cameras/world_1/Level1_8Cameras.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/CraneBossBoulderCollision.h"
#include "levels/cutscenes/world1/Boss1Cutscene.h"
#include "levels/cutscenes/world1/Boss1DeadCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr int kNight = BackgroundsManager::CITY_NIGHT;
constexpr std::array<Point, 4> kCellarParallax = {{{0.4, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}},
                               kParallax = {{{0.4, 1}, {0.6, 1}, {1, 1}, {1, 1}}};

struct Level_1_8_1 : StoryRoom {
  Level_1_8_1() : StoryRoom({"power_plant", kNight, kCellarParallax, ownCamera<Level1_8_1Camera>}) { init(); }
};

struct Level_1_8_2 : StoryRoom {
  Level_1_8_2() : StoryRoom({"power_plant", kNight, kParallax, ownCamera<Level1_8_2Camera>}) { init(); }
};

// The boss is there until he has been beaten in this run: a restart begins the fight anew.
struct Level_1_8_3 : StoryRoom {
  using Arena = Boss1ArenaCutscene;

  Level_1_8_3() : StoryRoom({"power_plant", kNight, kParallax, ownCamera<Level1_8_3Camera>}) {
    init();
    if (Utils::LEVEL_LOCAL_PROGRESSION == Arena::kBossBeaten) return;
    craneBossCollision = &make<CraneBossBoulderCollision>(Arena::xRef + 126, Arena::yRef + 39);
    collisionsManager->collisions.push_back(craneBossCollision);
    craneBossCollision->postInit();
  }

  void update() override {
    StoryRoom::update();
    // The layout lets no cat into the arena on foot.
    if (!craneBossCollision || !hero->isInsideVehicle()) return;
    if (once(CUTSCENE_FLAG_1, hero->xPos >= Arena::xRef + 40)) {
      startCutscene<Boss1Cutscene>(*craneBossCollision);
      Utils::LEVEL_LOCAL_PROGRESSION = Arena::kBossMet;
    }
    if (once(CUTSCENE_FLAG_2, craneBossCollision->is(IS_DESTROYED_STATE))) startCutscene<Boss1DeadCutscene>();
  }

  MusicId getMusicName() const override {
    return CUTSCENE_FLAG_1 && !CUTSCENE_FLAG_2 ? "boss" : StoryRoom::getMusicName();
  }

  CraneBossBoulderCollision* craneBossCollision = nullptr;
  bool CUTSCENE_FLAG_1 = false, CUTSCENE_FLAG_2 = false;  // the scenes before and after the fight
};
}  // namespace

RoomClasses kLevel1_8 = {{RoomIds::LEVEL_1_8_1, room<Level_1_8_1>},
                         {RoomIds::LEVEL_1_8_2, room<Level_1_8_2>},
                         {RoomIds::LEVEL_1_8_3, room<Level_1_8_3>}};
