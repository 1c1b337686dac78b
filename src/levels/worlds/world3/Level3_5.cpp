// Level 3-5: the miners' town. The first snow falls while the cats sit in its tavern.
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/WalkingFolkNPCs.h"
#include "game_utils/Cat.h"
#include "game_utils/LevelItems.h"
#include "levels/cameras/behaviours/CenteredBehaviours.h"
#include "levels/cameras/world_3/Level3_5Cameras.h"
#include "levels/cutscenes/world3/BarCustomerFluteCutscene.h"
#include "levels/cutscenes/world3/MinersTavernCutscene.h"
#include "levels/cutscenes/world3/TavernFirstCutscene.h"
#include "levels/cutscenes/world3/TavernFourthCutscene.h"
#include "levels/cutscenes/world3/TavernSecondCutscene.h"
#include "levels/cutscenes/world3/TavernThirdCutscene.h"
#include "levels/cutscenes/world3/WorkersCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0.2, 0.4}, {0.4, 0.8}, {1, 1}, {0.5, 1}}};
constexpr std::array<Point, 4> kParallax2 = {{{1, 1}, {1, 1}, {1, 1}, {1, 1}}};
constexpr std::array<Point, 4> kParallax3 = {{{0.2, 0}, {0.4, 0.4}, {1, 1}, {0.8, 0.8}}};

bool hasSnowed() { return Story::get(Story::tavernLeft); }

// The main street, before the snow and after it.
struct Level_3_5_1 : StoryRoom {
  Level_3_5_1()
      : StoryRoom({hasSnowed() ? MusicId("snow") : "dark",
                   hasSnowed() ? BackgroundsManager::MOUNTAIN_SNOW_NIGHT : BackgroundsManager::MOUNTAIN_NIGHT,
                   kParallax1, ownCamera<Level3_5_1Camera>, hasSnowed() ? 2 : 1}) {
    init();
  }

  void update() override {
    StoryRoom::update();
    using Scene = WorkersCutscene;
    const bool isAtEnd = hero->xPos >= Scene::kHeroX && hero->yPos < Scene::kUpperStreet;
    if (isPlaying() && isAtEnd && !hasSnowed()) startCutscene<Scene>();
  }
};

// The tavern. Kallio sits there with his back to us until the cats come in, and is away while they carry the
// key of the mine.
class Level_3_5_2 : public StoryRoom {
 public:
  Level_3_5_2()
      : StoryRoom({"inside_house_background", BackgroundsManager::MOUNTAIN_NIGHT, kParallax2,
                   ownCamera<Level3_5_2Camera>, isKnown() ? 2 : 1}) {
    init();
    for (KallioNPC& kallio : npcsManager->npcs.of<KallioNPC>()) {
      if (!isKnown())
        kallio.stateMachine.setState(IS_CHILLING_BACK_STATE);
      else if (!Story::get(Story::bigCatLeft))
        kallio.dead = hasSnowed() && LevelItems::HasItem(LevelItems::ITEM_KEY);  // not before he has talked
      else
        kallio.stringId = 2;
    }
  }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1, !isKnown() && hero->xPos >= TavernFirstCutscene::kBeginsAt))
      startCutscene<TavernFirstCutscene>();
    if (once(CUTSCENE_FLAG_1, isKnown() && !hasSnowed())) {
      if (Utils::LEVEL_LOCAL_PROGRESSION == 0)
        startCutscene<TavernSecondCutscene>();
      else
        startCutscene<TavernFourthCutscene>();
    }
    using Flute = BarCustomerFluteCutscene;
    const bool isAtSleeper = isPlaying() && isKnown() && !Story::get(Story::guestWoken) &&
                             Flute::kFirstX <= hero->xPos && hero->xPos <= Flute::kLastX;
    hint(LevelItems::ITEM_FLUTE, isAtSleeper);
    if (isAtSleeper && LevelItems::IsEquipped(LevelItems::ITEM_FLUTE)) startCutscene<Flute>();
  }

 private:
  static bool isKnown() { return Story::get(Story::tavernReached); }
  bool fadesMusicIn() const override { return isKnown() && !hasSnowed(); }

  bool CUTSCENE_FLAG_1 = false;  // one scene a visit
};

// What Kallio saw.
class Level_3_5_3 : public StoryRoom {
 public:
  Level_3_5_3()
      : StoryRoom({"villain", BackgroundsManager::MOUNTAIN, kParallax3, ownCamera<Level3_5_3Camera>}) {
    init();
    fadeColours();
  }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1, !hasSnowed())) startCutscene<TavernThirdCutscene>();
  }

 private:
  bool CUTSCENE_FLAG_1 = false;
};

// The snow lane.
struct Level_3_5_4 : StoryRoom {
  Level_3_5_4()
      : StoryRoom(
            {"snow", BackgroundsManager::MOUNTAIN_SNOW_NIGHT, kParallax1, ownCamera<Level3_5_1Camera>}) {
    init();
  }
};

// The edge of the quarry.
class Level_3_5_5 : public StoryRoom {
 public:
  Level_3_5_5()
      : StoryRoom(
            {"snow", BackgroundsManager::MOUNTAIN_SNOW_NIGHT, kParallax1, ownCamera<Level3_5_5Camera>}) {
    init();
  }

  void update() override {
    StoryRoom::update();
    using Scene = MinersTavernCutscene;
    const bool isAtDoor = hero->xPos <= Scene::kHeroX && hero->yPos >= Scene::kLowerLane;
    if (isPlaying() && hero->xPos > Scene::kHeroX) comesFromInside_ = false;
    if (isPlaying() && isAtDoor && !comesFromInside_ && Cat::played() != Cat::dark) startCutscene<Scene>();
  }

 private:
  static constexpr int kMinersDoor = 4;

  // Who has been let in may stand at the door in any shape.
  bool comesFromInside_ = Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] == kMinersDoor;
};

// The miners' own tavern.
struct Level_3_5_6 : StoryRoom {
  Level_3_5_6() : StoryRoom({"inside_house_background", BackgroundsManager::MOUNTAIN_NIGHT, kParallax2}) {
    init();
    camera->changeHorBehaviour(std::make_shared<CenteredProgressiveHorScrollBehaviour>(*this));
    holdGround(160);
  }
};
}  // namespace

RoomClasses kLevel3_5 = {
    {RoomIds::LEVEL_3_5_1, room<Level_3_5_1>}, {RoomIds::LEVEL_3_5_2, room<Level_3_5_2>},
    {RoomIds::LEVEL_3_5_3, room<Level_3_5_3>}, {RoomIds::LEVEL_3_5_4, room<Level_3_5_4>},
    {RoomIds::LEVEL_3_5_5, room<Level_3_5_5>}, {RoomIds::LEVEL_3_5_6, room<Level_3_5_6>}};
