// The flying ship. The first time, its story leads from the crash site through the prison to a leap off the
// hangar's deck; later the level begins in the prison and has a goal.
#include <optional>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/SoldierEnemies.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/LevelData.h"
#include "levels/cameras/world_1/Level1_2Cameras.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/SpotCollisions.h"
#include "levels/collisions/vehicles/TankVehicleCollision.h"
#include "levels/cutscenes/world1/ChangeCatPrisonCutscene.h"
#include "levels/cutscenes/world1/FlyingshipJumpCutscene.h"
#include "levels/cutscenes/world1/IntroCrashSiteCutscene.h"
#include "levels/cutscenes/world1/PrisonEscapeCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/SoldierWaves.h"
#include "levels/worlds/StoryRoom.h"

namespace {
// The crash site.
class Level_1_2_1 : public StoryRoom {
 public:
  Level_1_2_1()
      : StoryRoom(
            {"tin_army", BackgroundsManager::KITTY_HOUSE_ROOF, {{{0.4, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}}}) {
    init();
    holdGround(160);
  }

  void update() override {
    smoke(smoke_counter_1, {176, 176});
    smoke(smoke_counter_2, {368, 208});
    StoryRoom::update();
    if (once(CUTSCENE_FLAG, !Story::get(Story::crashSite))) startCutscene<IntroCrashSiteCutscene>();
  }

 private:
  void smoke(int& counter, Point fire) {
    if (counter-- >= 0) return;
    counter = Chance::between(10, 40);
    const double x = fire.x + Chance::between(-16, 16), phase = Chance::phase();
    const Particle& puff =
        particlesManager->pushBackParticle(SlowGreySmokeParticleSprite, x, fire.y, 0, -0.5, 1,
                                           Moves::SlowSmoke{phase, Chance::between(60, 240)});
    puff.clip().gotoAndStop(Chance::oneOf({1, 2}));
  }

  bool CUTSCENE_FLAG = false;
  int smoke_counter_1 = 0, smoke_counter_2 = 0;
};

// A room on board.
class ShipRoom : public StoryRoom {
 protected:
  // The scenes of the escape, in their order. Utils::LEVEL_LOCAL_PROGRESSION counts those that have begun.
  enum Scene { prison, changeOfCat, jump };

  explicit ShipRoom(decltype(Plan::camera) camera = nullptr)
      : StoryRoom({.music = "base_mission",
                   .background = BackgroundsManager::FLYING_SHIP_INSIDE,
                   .camera = camera}) {}

  // True once, when it is that scene's turn.
  static bool begins(Scene scene) {
    if (Story::get(Story::escape) || Utils::LEVEL_LOCAL_PROGRESSION != scene) return false;
    ++Utils::LEVEL_LOCAL_PROGRESSION;
    return true;
  }

  void letSoldiersRoamAfterEscape() {
    if (!Story::get(Story::escape)) return;
    for (TinSoldierEnemy& soldier : enemiesManager->enemies.of<TinSoldierEnemy>()) soldier.resetBoundaries();
  }
};

// The prison.
class Level_1_2_2 : public ShipRoom {
 public:
  Level_1_2_2() : ShipRoom(ownCamera<Level1_2_2Camera>) {
    init();
    letSoldiersRoamAfterEscape();
  }

  void update() override {
    ShipRoom::update();
    if (begins(prison)) startCutscene<PrisonEscapeCutscene>();
  }

  MusicId getMusicName() const override {
    return fadesMusicIn() ? "inside_flyingship" : ShipRoom::getMusicName();
  }

 private:
  bool fadesMusicIn() const override { return isEnteredFromMap() && !Story::get(Story::escape); }
};

// The engine corridor.
class Level_1_2_3 : public ShipRoom {
 public:
  Level_1_2_3() : ShipRoom(ownCamera<Level1_2_3Camera>) {
    init();
    letSoldiersRoamAfterEscape();
  }

  void update() override {
    ShipRoom::update();
    if (hero->xPos >= 872 && begins(changeOfCat)) startCutscene<ChangeCatPrisonCutscene>();
  }
};

// Under the open sky. The ship rocks, and jolts while a giant one passes.
class DeckRoom : public ShipRoom {
 public:
  void update() override {
    const double wake = Utils::GLOBAL_VAR_1;
    camera->sway(0.025 + 1.2 * wake, 4 + 1.5 * wake);
    ShipRoom::update();
  }

 protected:
  DeckRoom() {
    init();
    holdGround(240);
  }
};

// The deck. The view opens for who reaches the hangar's roof, and that takes the feather.
class Level_1_2_4 : public DeckRoom {
 public:
  Level_1_2_4() {
    if (isOnRoof()) camera->RIGHT_MARGIN = kEndOfRoof;  // back from the stern
  }

  void update() override {
    DeckRoom::update();
    if (isOnRoof()) camera->RIGHT_MARGIN = std::min(camera->RIGHT_MARGIN * 1.01, kEndOfRoof);
    hintFeather(792, 912, 200);
  }

 private:
  static constexpr double kEndOfRoof = 1136;

  bool isOnRoof() const { return hero->xPos >= 920 && hero->yPos <= 208; }
};

// The hangar. When the tank has shot its way through the gate, the alarm calls waves of soldiers.
class Level_1_2_5 : public ShipRoom {
 public:
  Level_1_2_5() : ShipRoom(ownCamera<Level1_2_5Camera>) {
    init();
    soldiers.emplace(*this);
    const auto& collisions = collisionsManager->collisions;
    tank = collisions.find<TankVehicleCollision>();
    if (!Story::get(Story::escape))
      for (Collision& goal : collisions.of<CheckeredSpotCollision>()) goal.dead = true;
  }

  void update() override {
    ShipRoom::update();
    soldiers->update();
    if (once(isHatchOpen_, tank && tank->is(IS_OFF_STATE)))
      levelData->setTileValueToArea(kHatch, TileCode::empty);
    if (hero->xPos >= 1200 && begins(jump)) startCutscene<FlyingshipJumpCutscene>();
  }

 private:
  static constexpr Rectangle kHatch{1152, 272, 32, 16};

  std::optional<GateWaves> soldiers;
  TankVehicleCollision* tank = nullptr;
  bool isHatchOpen_ = false;
};

// The stern.
struct Level_1_2_6 : DeckRoom {};
}  // namespace

RoomClasses kLevel1_2 = {
    {RoomIds::LEVEL_1_2_1, room<Level_1_2_1>}, {RoomIds::LEVEL_1_2_2, room<Level_1_2_2>},
    {RoomIds::LEVEL_1_2_3, room<Level_1_2_3>}, {RoomIds::LEVEL_1_2_4, room<Level_1_2_4>},
    {RoomIds::LEVEL_1_2_5, room<Level_1_2_5>}, {RoomIds::LEVEL_1_2_6, room<Level_1_2_6>}};
