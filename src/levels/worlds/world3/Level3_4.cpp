// Level 3-4: a graveyard at midnight.
#include <ctime>

#include "entities/Hero.h"
#include "game_utils/LevelItems.h"
#include "levels/cameras/world_3/Level3_4Cameras.h"
#include "levels/cutscenes/world3/DraculaFluteCutscene.h"
#include "levels/items/SpecialItems.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"
#include "platform/Runtime.h"

namespace {
// By the device's clock.
bool isFirstHourOfDay() {
  const std::time_t now = std::chrono::system_clock::to_time_t(Runtime::now());
  return std::localtime(&now)->tm_hour == 0;
}

class GraveyardRoom : public StoryRoom {
 protected:
  GraveyardRoom(MusicId music = "graveyard", decltype(Plan::camera) camera = nullptr, int frame = 1)
      : StoryRoom(
            {music, BackgroundsManager::GRAVEYARD, {{{0.4, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}}, camera, frame}) {
    init();
  }
};

// The gate.
struct Level_3_4_1 : GraveyardRoom {
  Level_3_4_1() { holdGround(272); }
};

// The great tomb. In the first hour of the day the ghosts have a party. Who falls through its floor comes
// into the crypt.
struct Level_3_4_2 : GraveyardRoom {
  Level_3_4_2() : GraveyardRoom("graveyard", ownCamera<Level3_4_2Camera>, isFirstHourOfDay() ? 2 : 1) {}

  void update() override {
    GraveyardRoom::update();
    if (688 <= hero->xPos && hero->xPos <= 1136 && hero->yPos >= 400) exitThrough(3);
  }
};

// In the fog.
struct Level_3_4_3 : GraveyardRoom {
  Level_3_4_3() { holdGround(272); }
};

// The crypt. The flute drives its owner away, and he leaves a bell.
class Level_3_4_4 : public GraveyardRoom {
 public:
  Level_3_4_4() : GraveyardRoom("inside_cave_background") {
    holdCentre(320);
    holdGround(192);
    if (Utils::DRACULA_GONE) leaveReward<BellItem>(Scene::kBellX, 160, Scene::kBellSlot);
  }

  void update() override {
    GraveyardRoom::update();
    const bool isAtBed = isPlaying() && !Utils::DRACULA_GONE && hero->xPos >= Scene::kBeginsAt;
    hint(LevelItems::ITEM_FLUTE, isAtBed);
    if (once(CUTSCENE_FLAG_1, isAtBed && LevelItems::IsEquipped(LevelItems::ITEM_FLUTE)))
      startCutscene<Scene>();
  }

 private:
  using Scene = DraculaFluteCutscene;

  bool CUTSCENE_FLAG_1 = false;
};
}  // namespace

RoomClasses kLevel3_4 = {{RoomIds::LEVEL_3_4_1, room<Level_3_4_1>},
                         {RoomIds::LEVEL_3_4_2, room<Level_3_4_2>},
                         {RoomIds::LEVEL_3_4_3, room<Level_3_4_3>},
                         {RoomIds::LEVEL_3_4_4, room<Level_3_4_4>}};
