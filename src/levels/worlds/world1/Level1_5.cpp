// The town: the shop, the town hall with the mayor's key, and the fair. Once the first boss is beaten it has
// a party.
#include "entities/Hero.h"
#include "entities/npcs/Kitty1NPC.h"
#include "entities/npcs/NPCsManager.h"
#include "levels/cameras/world_1/Level1_5Cameras.h"
#include "levels/cutscenes/world1/MayorKeyCutscene.h"
#include "levels/cutscenes/world1/ShopIntroCutscene.h"
#include "levels/cutscenes/world1/TownHallElevatorCutscene.h"
#include "levels/items/ItemsManager.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
class TownRoom : public StoryRoom {
 protected:
  explicit TownRoom(decltype(Plan::camera) camera = nullptr, MusicId music = "city",
                    double nearParallax = 0.8)
      : StoryRoom({music,
                   BackgroundsManager::TURNIP_GARDEN,
                   {{{0.4, 1}, {0.6, 1}, {1, 1}, {nearParallax, 1}}},
                   camera,
                   Story::get(Story::boss1Defeated) > 0 ? 2 : 1}) {}

  // A cat that stands still on the lift at that x rides it. Who came by it has to have been away first.
  void updateLift(double x, bool isAway, TownHallElevatorCutscene::Way way) {
    const bool standsOnIt =
        hero->is(IS_STANDING_STATE) && x <= hero->getMidXPos() && hero->getMidXPos() <= x + kLiftWidth;
    if (once(isRiding_, wasAway_ && standsOnIt)) startCutscene<TownHallElevatorCutscene>(way);
    wasAway_ |= isAway;
  }

 private:
  static constexpr double kLiftWidth = 64;

  bool wasAway_ = false, isRiding_ = false;
};

// The market street.
class Level_1_5_1 : public TownRoom {
 public:
  Level_1_5_1() {
    init();
    holdGround(160);
  }

  void update() override {
    TownRoom::update();
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::shop) && hero->xPos >= ShopIntroCutscene::kHeroX))
      startCutscene<ShopIntroCutscene>();
  }

 private:
  bool CUTSCENE_FLAG_1 = false;
};

// The square before the town hall. Who sits on the founder's knee gets a bell.
class Level_1_5_2 : public TownRoom {
 public:
  Level_1_5_2() : TownRoom(ownCamera<Level1_5_2Camera>) { init(); }

  void update() override {
    TownRoom::update();
    updateLift(1008, hero->xPos <= 1000 || hero->xPos >= 1080, TownHallElevatorCutscene::up);
    if (once(BONUS_FLAG, hero->getAABB().intersects(kKnee))) offerBell(0, *hero);
  }

 private:
  static constexpr Rectangle kKnee{464, 96, 32, 16};

  bool BONUS_FLAG = false;
};

// The mayor's office.
class Level_1_5_3 : public TownRoom {
 public:
  Level_1_5_3() : TownRoom(nullptr, "neko_house", 1) {
    init();
    holdGround(160);
    holdCentre(240);
    if (Story::get(Story::mayorsKey) && !ItemsManager::isRewardTaken())
      MayorKeyCutscene::createKeyItem(*this, 144);
  }

  void update() override {
    TownRoom::update();
    if (once(CUTSCENE_FLAG_1, !Story::get(Story::mayorsKey))) startCutscene<MayorKeyCutscene>();
    updateLift(96, hero->xPos > 168, TownHallElevatorCutscene::down);
  }

 private:
  bool CUTSCENE_FLAG_1 = false;
};

// The fair. One of Amy's kittens hides here while she is looking for it.
struct Level_1_5_4 : TownRoom {
  Level_1_5_4() : TownRoom(ownCamera<Level1_5_4Camera>) {
    init();
    npcsManager->last<Kitty1NPC>()->dead = !Kitty1NPC::isMissed(1);
  }
};
}  // namespace

RoomClasses kLevel1_5 = {{RoomIds::LEVEL_1_5_1, room<Level_1_5_1>},
                         {RoomIds::LEVEL_1_5_2, room<Level_1_5_2>},
                         {RoomIds::LEVEL_1_5_3, room<Level_1_5_3>},
                         {RoomIds::LEVEL_1_5_4, room<Level_1_5_4>}};
