// Level 3-8: the ancient mine. The grey cat goes through it alone.
#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/Boss3Enemy.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/LunaCatNPC.h"
#include "entities/npcs/cats/RuVeruCatNPC.h"
#include "entities/npcs/generals/BlueGeneralNPC.h"
#include "levels/cameras/world_3/Level3_8Cameras.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/DoorExitCollision.h"
#include "levels/collisions/SpotCollisions.h"
#include "levels/cutscenes/world3/BlueBossIntroCutscene.h"
#include "levels/cutscenes/world3/BlueGeneralBossCutscene.h"
#include "levels/cutscenes/world3/Boss3DeadCutscene.h"
#include "levels/cutscenes/world3/DoorLockedAncientMineCutscene.h"
#include "levels/cutscenes/world3/DragonEscapeCutscene.h"
#include "levels/cutscenes/world3/RuVeruLeavesTheTeamCutscene.h"
#include "levels/cutscenes/world3/RuVeruSorryCutscene.h"
#include "levels/cutscenes/world3/RuVeruVsIridiumCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr int bossBeaten = 10;  // the last step of Utils::LEVEL_LOCAL_PROGRESSION

// Outside.
class CliffRoom : public StoryRoom {
 protected:
  CliffRoom()
      : StoryRoom({"outside_mountain_background",
                   BackgroundsManager::SNOW_STORM,
                   {{{0.2, 1}, {0.3, 1}, {1, 1}, {0.6, 1}}}}) {
    init();
  }
};

class MineRoom : public StoryRoom {
 protected:
  explicit MineRoom(decltype(Plan::camera) camera, MusicId music = "emotional")
      : StoryRoom(
            {music, BackgroundsManager::MINERAL_CAVE, {{{0.05, 0.1}, {0, 0}, {1, 1}, {0.15, 0.3}}}, camera}) {
  }
};

// The door of the mine, which wants a key.
class Level_3_8_1 : public CliffRoom {
 public:
  Level_3_8_1() { holdGround(272); }

  void update() override {
    CliffRoom::update();
    if (DoorExitCollision::isBarred(2)) {
      if (once(CUTSCENE_FLAG_1, hero->xPos >= DoorLockedAncientMineCutscene::kHeroX))
        startCutscene<DoorLockedAncientMineCutscene>();
    } else if (!Story::get(Story::bigCatLeft)) {
      if (once(CUTSCENE_FLAG_1, hero->xPos >= RuVeruLeavesTheTeamCutscene::kBeginsAt))
        startCutscene<RuVeruLeavesTheTeamCutscene>();
    }
  }

 private:
  bool CUTSCENE_FLAG_1 = false;
};

// What the big cat remembers.
class Level_3_8_2 : public StoryRoom {
 public:
  Level_3_8_2()
      : StoryRoom({"villain",
                   BackgroundsManager::MOUNTAIN,
                   {{{0.2, 0}, {0.4, 0.4}, {1, 1}, {0.8, 0.8}}},
                   ownCamera<Level3_8_2Camera>}) {
    init();
    fadeColours();
  }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::bigCatLeft))) startCutscene<RuVeruVsIridiumCutscene>();
  }

 private:
  bool CUTSCENE_FLAG_1 = false;
};

// Into the glow. A chimney leads out to the cliff.
struct Level_3_8_3 : MineRoom {
  Level_3_8_3() : MineRoom(ownCamera<Level3_8_3Camera>) { init(); }

  void update() override {
    MineRoom::update();
    if (hero->xPos > 528 && hero->yPos < 96) exitThrough(3);
  }
};

// The great wheel. Who falls into the pit lands in the lake.
struct Level_3_8_4 : MineRoom {
  Level_3_8_4() : MineRoom(ownCamera<Level3_8_4Camera>) { init(); }

  void update() override {
    MineRoom::update();
    if (704 < hero->xPos && hero->xPos < 1040 && hero->yPos >= 304) exitThrough(4);
  }
};

// The lake below, in the dark.
struct Level_3_8_5 : MineRoom {
  Level_3_8_5() : MineRoom(ownCamera<Level3_8_5Camera>, "dark") {
    Utils::IS_DARK = true;
    init();
  }

  void update() override {
    MineRoom::update();
    if (hero->xPos < 256 && hero->yPos < 104) exitThrough(3);
  }
};

// The forge.
struct Level_3_8_6 : MineRoom {
  Level_3_8_6() : MineRoom(ownCamera<Level3_8_6Camera>) { init(); }
};

// The cliff, high above the door. Every fall ends there.
struct Level_3_8_7 : CliffRoom {
  Level_3_8_7() { holdGround(192); }

  void update() override {
    CliffRoom::update();
    if (hero->yPos >= camera->yPos() + camera->HEIGHT) exitThrough(3);
  }
};

// The hall of the blue general's machine. Who was struck down there lies there until he has said what he has
// to say.
class Level_3_8_8 : public MineRoom {
 public:
  Level_3_8_8() : MineRoom(ownCamera<Level3_8_8Camera>, "inside_cave_background") {
    init();
    if (!Story::get(Story::generalInMine))
      npcsManager->add<BlueGeneralNPC>(488, 240, Entity::RIGHT);
    else if (!Story::get(Story::bigCatSorry))
      npcsManager->add<RuVeruCatNPC>(654, 240, Entity::LEFT).playClip(RuVeruCatNPC::injuredClip);
    if (!Story::get(Story::boss3Met)) npcsManager->add<LunaCatNPC>(1464, 240, Entity::RIGHT);
    boss3Enemy = enemiesManager->enemies.find<Boss3Enemy>();
  }

  void update() override {
    MineRoom::update();
    int& progress = Utils::LEVEL_LOCAL_PROGRESSION;
    if (CUTSCENE_FLAG_4 && isPlaying()) progress = bossBeaten;
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::generalInMine) && isPlaying()))
      startCutscene<BlueGeneralBossCutscene>();
    if (once(CUTSCENE_FLAG_2,
             !Story::get(Story::bigCatSorry) && hero->xPos >= RuVeruSorryCutscene::kBeginsAt))
      startCutscene<RuVeruSorryCutscene>();
    if (once(CUTSCENE_FLAG_3, progress < bossBeaten && hero->xPos >= BlueBossIntroCutscene::kBeginsAt))
      startCutscene<BlueBossIntroCutscene>();
    if (once(CUTSCENE_FLAG_4, boss3Enemy && boss3Enemy->is(IS_EXPLODING_STATE))) {
      SoundSystem::StopMusic();
      startCutscene<Boss3DeadCutscene>();
    }
  }
  MusicId getMusicName() const override {
    return CUTSCENE_FLAG_3 && !CUTSCENE_FLAG_4 ? "boss" : MineRoom::getMusicName();
  }

 private:
  Boss3Enemy* boss3Enemy;
  // The scenes of the big cat; then those before the fight and after it.
  bool CUTSCENE_FLAG_1 = false, CUTSCENE_FLAG_2 = false, CUTSCENE_FLAG_3 = false, CUTSCENE_FLAG_4 = false;
};

// The way out. While the story has no end there is no goal: the dragon comes.
class Level_3_8_9 : public MineRoom {
 public:
  Level_3_8_9() : MineRoom(ownCamera<Level3_8_9Camera>, "inside_cave_background") {
    init();
    if (Story::get(Story::escapedOnDragon)) return;
    for (CheckeredSpotCollision& goal : collisionsManager->collisions.of<CheckeredSpotCollision>())
      goal.dead = true;
    npcsManager->add<LunaCatNPC>(360, 240, Entity::LEFT);
  }

  void update() override {
    MineRoom::update();
    const bool isAtEnd = !Story::get(Story::escapedOnDragon) && hero->xPos > DragonEscapeCutscene::kBeginsAt;
    if (once(CUTSCENE_FLAG_1, isAtEnd)) startCutscene<DragonEscapeCutscene>();
  }

 private:
  bool CUTSCENE_FLAG_1 = false;
};
}  // namespace

RoomClasses kLevel3_8 = {
    {RoomIds::LEVEL_3_8_1, room<Level_3_8_1>},    {RoomIds::LEVEL_3_8_2, room<Level_3_8_2>, 0},
    {RoomIds::LEVEL_3_8_3, room<Level_3_8_3>, 0}, {RoomIds::LEVEL_3_8_4, room<Level_3_8_4>, 1},
    {RoomIds::LEVEL_3_8_5, room<Level_3_8_5>, 2}, {RoomIds::LEVEL_3_8_6, room<Level_3_8_6>, 3},
    {RoomIds::LEVEL_3_8_7, room<Level_3_8_7>, 4}, {RoomIds::LEVEL_3_8_8, room<Level_3_8_8>, 5},
    {RoomIds::LEVEL_3_8_9, room<Level_3_8_9>, 6}};
