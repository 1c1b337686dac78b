// Level 3-2: over the frozen lake, after the dark cat.
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "game_utils/LevelItems.h"
#include "levels/cameras/world_3/Level3_2Cameras.h"
#include "levels/cutscenes/world3/KuroCaveCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
constexpr std::array<Point, 4> kParallax1 = {{{0.1, 1}, {0.2, 1}, {1, 1}, {0.3, 1}}};
constexpr std::array<Point, 4> kParallax2 = {{{0.2, 0}, {0.4, 0.4}, {1, 1}, {0.8, 0.8}}};
constexpr std::array<Point, 4> kParallax3 = {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.8, 1}}};

// The shore.
struct Level_3_2_1 : StoryRoom {
  Level_3_2_1()
      : StoryRoom({"windy", BackgroundsManager::FROZEN_LAKE, kParallax1, ownCamera<Level3_2_1Camera>}) {
    init();
  }
};

// The chase. The dark cat runs from who comes near him, once in a run, and can be found in his cave below.
class Level_3_2_2 : public StoryRoom {
 public:
  Level_3_2_2()
      : StoryRoom({"windy", BackgroundsManager::MOUNTAIN, kParallax2, ownCamera<Level3_2_2Camera>}) {
    init();
    if (!Story::get(Story::kurosCave) && Utils::LEVEL_LOCAL_PROGRESSION == 0)
      kuroNPC = &npcsManager->add<KuroCatNPC>(1320, 112, Entity::LEFT);
    if (isKuroHome()) npcsManager->add<KuroCatNPC>(1232, 416, Entity::RIGHT, kOffersToJoin);
  }

  void update() override {
    StoryRoom::update();
    if (kuroNPC) updateEscape();
    using Scene = KuroCaveCutscene;
    const bool isInCave = Scene::kLeft < hero->xPos && hero->xPos < Scene::kRight && hero->yPos > Scene::kTop;
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::kurosCave) && isKuroHome() && isInCave))
      startCutscene<Scene>();
  }

 private:
  static constexpr int kOffersToJoin = 1;

  static bool isKuroHome() { return !LevelItems::HasItem(LevelItems::ITEM_DARK_CAT); }

  void updateEscape() {
    switch (KURO_PROGRESSION) {
      case waits:
        if (hero->xPos <= 1248) return;
        Utils::LEVEL_LOCAL_PROGRESSION = 1;
        kuroNPC->setEmotionParticle(Entity::EMOTION_SHOCKED);
        KURO_PROGRESSION = startles;
        return;
      case startles:
        hero->xVel = 0;
        if (kuro_counter++ <= 20) return;
        kuroNPC->DIRECTION = Entity::RIGHT;
        kuroNPC->stateMachine.setState(IS_RUNNING_STATE);
        kuroNPC->speed = 8;
        kuroNPC->MAX_X_VEL = 3;
        KURO_PROGRESSION = runs;
        return;
      case runs:
        if (kuroNPC->xPos <= camera->x + camera->WIDTH && kuroNPC->yPos <= camera->y + camera->HEIGHT) return;
        kuroNPC->dead = true;
        kuroNPC = nullptr;
    }
  }

  KuroCatNPC* kuroNPC = nullptr;  // until he has got away
  enum { waits, startles, runs } KURO_PROGRESSION = waits;
  int kuro_counter = 0;
  bool CUTSCENE_FLAG_1 = false;
};

// Thin ice. Who falls through it comes into the water below.
struct Level_3_2_3 : StoryRoom {
  Level_3_2_3()
      : StoryRoom({"windy", BackgroundsManager::FROZEN_LAKE, kParallax1, ownCamera<Level3_2_1Camera>}) {
    init();
  }

  void update() override {
    StoryRoom::update();
    if (hero->yPos > 456) exitThrough(3);
  }
};

// Under the ice. The way out is the hole at the top.
struct Level_3_2_4 : StoryRoom {
  Level_3_2_4() : StoryRoom({"windy", BackgroundsManager::SEASIDE, kParallax3}) {
    init();
    holdCentre(288);
    camera->TOP_MARGIN = 64;
  }

  void update() override {
    StoryRoom::update();
    const double x = hero->getMidXPos();
    if (256 < x && x < 320 && hero->yPos < camera->yPos() + 24) exitThrough(3);
  }
};
}  // namespace

RoomClasses kLevel3_2 = {{RoomIds::LEVEL_3_2_1, room<Level_3_2_1>},
                         {RoomIds::LEVEL_3_2_2, room<Level_3_2_2>},
                         {RoomIds::LEVEL_3_2_3, room<Level_3_2_3>},
                         {RoomIds::LEVEL_3_2_4, room<Level_3_2_4>}};
