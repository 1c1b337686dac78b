// Level 2-1: from the harbour out to sea. Its first two rooms are there for their scenes; later the level
// begins in the third.
#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/enemies/GiantFishEnemy.h"
#include "game_utils/LevelItems.h"
#include "interfaces/SoundHud.h"
#include "levels/cameras/world_2/Level2_1Cameras.h"
#include "levels/cutscenes/world2/BaburoFluteCutscene.h"
#include "levels/cutscenes/world2/BigFinCutscene.h"
#include "levels/cutscenes/world2/PostFishAttackCutscene.h"
#include "levels/cutscenes/world2/ShinjiFirstMeetingCutscene.h"
#include "levels/items/SpecialItems.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class SeaRoom : public StoryRoom {
 protected:
  explicit SeaRoom(decltype(Plan::camera) camera, MusicId music = "ocean", double nearParallax = 0.8)
      : StoryRoom(
            {music, BackgroundsManager::SEASIDE, {{{0.4, 1}, {0.6, 1}, {1, 1}, {nearParallax, 1}}}, camera}) {
  }
};

// The harbour, at night.
class Level_2_1_1 : public StoryRoom {
 public:
  Level_2_1_1()
      : StoryRoom({"outside_harbor_background",
                   BackgroundsManager::CITY_NIGHT,
                   {{{0, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}},
                   ownCamera<Level2_1_1Camera>}) {
    init();
  }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1,
             !Story::get(Story::shinjiMet) && hero->xPos > ShinjiFirstMeetingCutscene::kBeginsAt))
      startCutscene<ShinjiFirstMeetingCutscene>();
  }

 private:
  bool fadesMusicIn() const override { return isEnteredFromMap(); }

  bool CUTSCENE_FLAG_1 = false;
};

// The boat.
class Level_2_1_2 : public SeaRoom {
 public:
  Level_2_1_2() : SeaRoom(ownCamera<Level2_1_2Camera>, "outside_sea_background", 1) { init(); }

  void update() override {
    SeaRoom::update();
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::bigFin))) startCutscene<BigFinCutscene>();
  }

 private:
  bool fadesMusicIn() const override { return true; }

  bool CUTSCENE_FLAG_1 = false;
};

// The rock where the cats are washed ashore.
class Level_2_1_3 : public SeaRoom {
 public:
  Level_2_1_3() : SeaRoom(ownCamera<Level2_1_3Camera>) { init(); }

  MusicId getMusicName() const override {
    return fadesMusicIn() ? "outside_sea_background" : SeaRoom::getMusicName();
  }

  void update() override {
    SeaRoom::update();
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::fishAttack))) startCutscene<PostFishAttackCutscene>();
  }

 private:
  bool fadesMusicIn() const override { return !Story::get(Story::fishAttack); }

  bool CUTSCENE_FLAG_1 = false;
};

// The wreck.
struct Level_2_1_4 : SeaRoom {
  Level_2_1_4() : SeaRoom(ownCamera<Level2_1_4Camera>) { init(); }
};

// The hunter's sea, and Baburo's cave far below it. Once he has heard the flute he leaves a bell there.
class Level_2_1_5 : public SeaRoom {
 public:
  Level_2_1_5() : SeaRoom(ownCamera<Level2_1_5Camera>) {
    init();
    enemiesManager->enemies.push_back(&make<GiantFishEnemy>(912, 240, Entity::LEFT, GiantFishEnemy::kHunter));
    constexpr Point bell = BaburoFluteCutscene::kBell;
    if (Story::get(Story::baburoWoken)) leaveReward<BellItem>(bell.x, bell.y, BaburoFluteCutscene::kBellSlot);
  }

  MusicId getMusicName() const override {
    return Utils::IS_DARK ? "underwater_background" : SeaRoom::getMusicName();
  }

  void update() override {
    SeaRoom::update();
    if (std::exchange(isDark_, Utils::IS_DARK) != Utils::IS_DARK) playMusic();
    if (hero->yPos < kCave) return;
    if (!LevelItems::IsEquipped(LevelItems::ITEM_FLUTE))
      soundHud->showHint(LevelItems::ITEM_FLUTE);
    else if (once(CUTSCENE_FLAG_1, !Story::get(Story::baburoWoken)))
      startCutscene<BaburoFluteCutscene>();
  }

 private:
  static constexpr int kCave = 1464;

  bool CUTSCENE_FLAG_1 = false;
  bool isDark_ = false;
};
}  // namespace

RoomClasses kLevel2_1 = {{RoomIds::LEVEL_2_1_1, room<Level_2_1_1>},
                         {RoomIds::LEVEL_2_1_2, room<Level_2_1_2>},
                         {RoomIds::LEVEL_2_1_3, room<Level_2_1_3>},
                         {RoomIds::LEVEL_2_1_4, room<Level_2_1_4>},
                         {RoomIds::LEVEL_2_1_5, room<Level_2_1_5>}};
