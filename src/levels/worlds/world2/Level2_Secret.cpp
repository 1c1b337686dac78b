// The castle beach: who leaves enough sand castles standing on the way to the end of a room gets a bell.
#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/npcs/townsfolk/PlainFolk.h"
#include "levels/decorations/BlowableDecorations.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"

namespace {
// The rooms count in their order, each once in a run. Utils::LEVEL_LOCAL_PROGRESSION tells how many have.
class CastleRoom : public StoryRoom {
 public:
  void update() override {
    StoryRoom::update();
    if (Utils::LEVEL_LOCAL_PROGRESSION != number_ || hero->xPos < mark_) return;
    ++Utils::LEVEL_LOCAL_PROGRESSION;
    int standing = 0;
    for (const auto& castle : decorationsManager->decorations.of<SandCastleDecoration>())
      standing += !castle.isBlown;
    if (standing >= castlesToStand_)
      showBell();
    else
      mourn();
  }

 protected:
  CastleRoom(int number, const char* layout, int mark, int castlesToStand)
      : StoryRoom({number,
                   layout,
                   "island",
                   BackgroundsManager::SEASIDE,
                   {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.25, 1}}}}),
        number_(number),
        mark_(mark),
        castlesToStand_(castlesToStand) {
    IS_SECRET_LEVEL = true;
    init();
    holdGround(184);
  }

 private:
  static constexpr int kAhead = 96, kMineWasTheOne = 8;

  // Before the cat, who comes running: above it, the bell would be left behind.
  void showBell() {
    if (ItemsManager::isRewardTaken()) return;
    itemsManager->offerReward(make<BellItem>(hero->xPos + kAhead, hero->yPos - 32, number_));
  }

  // Whose house has fallen thanks nobody.
  void mourn() {
    SoundSystem::PlaySound("error");
    if (auto* owner = npcsManager->last<PurpleTribeNPC>()) owner->stringId = kMineWasTheOne;
  }

  const int number_, mark_, castlesToStand_;
};

// Low tide.
struct Level_2_Secret_1 : CastleRoom {
  Level_2_Secret_1() : CastleRoom(0, "Map2_Secret_1", 1328, 5) {}
};

// The windy dunes.
struct Level_2_Secret_2 : CastleRoom {
  Level_2_Secret_2() : CastleRoom(1, "Map2_Secret_2", 1304, 5) {}
};

// The town of sand.
struct Level_2_Secret_3 : CastleRoom {
  Level_2_Secret_3() : CastleRoom(2, "Map2_Secret_3", 1360, 6) {}
};
}  // namespace

RoomClasses kLevel2_Secret = {{RoomIds::LEVEL_2_SECRET_1, room<Level_2_Secret_1>},
                              {RoomIds::LEVEL_2_SECRET_2, room<Level_2_Secret_2>},
                              {RoomIds::LEVEL_2_SECRET_3, room<Level_2_Secret_3>}};
