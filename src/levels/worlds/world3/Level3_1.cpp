// Level 3-1: the wind mountains. Its last two rooms are seen first, and only once: the cats take leave of
// Laal and jump off the train.
#include "entities/Hero.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/cats/KuroCatNPC.h"
#include "levels/cameras/world_3/Level3_1Cameras.h"
#include "levels/cutscenes/world3/KuroFirstMeetingCutscene.h"
#include "levels/cutscenes/world3/LaalGoodbyeCutscene.h"
#include "levels/cutscenes/world3/TrainTripCutscene.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class MountainRoom : public StoryRoom {
 protected:
  explicit MountainRoom(decltype(Plan::camera) camera)
      : StoryRoom(
            {"windy", BackgroundsManager::MOUNTAIN, {{{0.2, 0}, {0.4, 0.4}, {1, 1}, {0.8, 0.8}}}, camera}) {
    init();
  }
};

// The foot of the mountain.
struct Level_3_1_1 : MountainRoom {
  Level_3_1_1() : MountainRoom(ownCamera<Level3_1_1Camera>) {}
};

// The chimney and the abyss. One of Amy's kittens is here while she is looking for it.
struct Level_3_1_2 : MountainRoom {
  static constexpr int kKitten = 4;

  Level_3_1_2() : MountainRoom(ownCamera<Level3_1_2Camera>) {
    if (Kitty1NPC::isMissed(kKitten)) npcsManager->add<Kitty1NPC>(1424, 320, Entity::LEFT, kKitten);
  }

  void update() override {
    MountainRoom::update();
    if (hero->xPos < 560 && hero->yPos >= 336) exitThrough(2);
  }
};

// The pass. The dark cat waits there for somebody who carries coins.
class Level_3_1_3 : public MountainRoom {
 public:
  Level_3_1_3() : MountainRoom(ownCamera<Level3_1_3Camera>) {
    if (!Story::get(Story::kuroMet)) npcsManager->add<KuroCatNPC>(216, 160, Entity::LEFT);
  }

  void update() override {
    MountainRoom::update();
    using Scene = KuroFirstMeetingCutscene;
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::kuroMet) && hero->xPos < Scene::kBeginsAt))
      startCutscene<Scene>();
  }

 private:
  bool CUTSCENE_FLAG_1 = false;
};

// The station, in silence: the scene brings its own music.
class Level_3_1_4 : public StoryRoom {
 public:
  Level_3_1_4()
      : StoryRoom({"",
                   BackgroundsManager::WASTELAND,
                   {{{0.2, 1}, {0.4, 1}, {1, 1}, {0.8, 1}}},
                   ownCamera<Level3_1_4Camera>}) {
    init();
  }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::laalsFarewell))) startCutscene<LaalGoodbyeCutscene>();
  }

 private:
  bool CUTSCENE_FLAG_1 = false;
};

// On the train.
class Level_3_1_5 : public StoryRoom {
 public:
  Level_3_1_5()
      : StoryRoom({"outside_mountain_background",
                   BackgroundsManager::MOUNTAIN_TRAIN,
                   {{{0.2, 0}, {0.4, 0}, {1, 1}, {0.8, 0}}},
                   ownCamera<Level3_1_5Camera>}) {
    init();
  }

  void update() override {
    StoryRoom::update();
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::trainTrip))) startCutscene<TrainTripCutscene>();
  }

 private:
  bool fadesMusicIn() const override { return true; }

  bool CUTSCENE_FLAG_1 = false;
};
}  // namespace

RoomClasses kLevel3_1 = {{RoomIds::LEVEL_3_1_1, room<Level_3_1_1>},
                         {RoomIds::LEVEL_3_1_2, room<Level_3_1_2>},
                         {RoomIds::LEVEL_3_1_3, room<Level_3_1_3>},
                         {RoomIds::LEVEL_3_1_4, room<Level_3_1_4>, 0},
                         {RoomIds::LEVEL_3_1_5, room<Level_3_1_5>, 0}};
