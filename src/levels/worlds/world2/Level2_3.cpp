// Level 2-3: through the jungle and a flooded temple to the shore, and a valley where a kitten hides.
#include "entities/Hero.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/NPCsManager.h"
#include "levels/cameras/world_2/Level2_3Cameras.h"
#include "levels/cutscenes/world2/BoatDistanceCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class JungleRoom : public StoryRoom {
 protected:
  explicit JungleRoom(decltype(Plan::camera) camera = nullptr, MusicId music = "island",
                      int background = BackgroundsManager::SEASIDE)
      : StoryRoom({music, background, {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.8, 1}}}, camera}) {}
};

// The swamp.
struct Level_2_3_1 : JungleRoom {
  Level_2_3_1() : JungleRoom(ownCamera<Level2_3_1Camera>) { init(); }
};

// The fork before the temple.
struct Level_2_3_2 : JungleRoom {
  Level_2_3_2() {
    init();
    holdGround(160);
  }
};

// The temple, in the dark.
struct Level_2_3_3 : JungleRoom {
  Level_2_3_3() : JungleRoom(ownCamera<Level2_3_3Camera>, "dark", BackgroundsManager::WATER_CAVE) {
    Utils::IS_DARK = true;
    init();
  }
};

// The shore.
struct Level_2_3_4 : JungleRoom {
  Level_2_3_4() : JungleRoom(ownCamera<Level2_3_4Camera>) { init(); }

  void update() override {
    JungleRoom::update();
    if (once(CUTSCENE_FLAG_1,
             !Story::get(Story::distantShip) && hero->xPos > BoatDistanceCutscene::kBeginsAt))
      startCutscene<BoatDistanceCutscene>();
  }

  bool CUTSCENE_FLAG_1 = false;
};

// The hidden valley. One of Amy's kittens is here while she is looking for it.
struct Level_2_3_5 : JungleRoom {
  static constexpr int kKitten = 2;

  Level_2_3_5() {
    init();
    holdGround(208);
    if (Kitty1NPC::isMissed(kKitten)) npcsManager->add<Kitty1NPC>(384, 128, Entity::LEFT, kKitten);
  }
};
}  // namespace

RoomClasses kLevel2_3 = {{RoomIds::LEVEL_2_3_1, room<Level_2_3_1>},
                         {RoomIds::LEVEL_2_3_2, room<Level_2_3_2>},
                         {RoomIds::LEVEL_2_3_3, room<Level_2_3_3>},
                         {RoomIds::LEVEL_2_3_4, room<Level_2_3_4>},
                         {RoomIds::LEVEL_2_3_5, room<Level_2_3_5>}};
