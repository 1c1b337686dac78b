// The castle beach: who leaves enough sand castles standing on the way to the end of a room gets a bell.
#include <algorithm>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/decorations/BlowableDecorations.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/items/ItemsManager.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"
#include "sprites/decorations/DecorationSprite.h"
#include "sprites/items/ItemSprites.h"

namespace {
// It stands behind its castle, and falls with it.
class CastleFlag : public Decoration {
 public:
  CastleFlag(Level& level, const SandCastleDecoration& castle)
      : Decoration(level, castle.xPos + kFoot.x, castle.yPos + kFoot.y), castle_(castle) {
    show(std::make_unique<DecorationSprite>(Clip{.frames = "sand_town_tile_7"_sprite, .at = kCorner}),
         Utils::backWorld);
  }
  void update() override {
    if (!castle_.isBlown || sprite->rotation >= kLies) return;
    speed_ += 0.01;
    sprite->rotation = std::min(sprite->rotation + speed_, kLies);
  }

 private:
  static constexpr Point kFoot{12, 16}, kCorner{-18, -37};
  static constexpr double kLies = 1.5;

  const SandCastleDecoration& castle_;
  double speed_ = 0;
};

// The rooms count in their order, each once in a run. Utils::LEVEL_LOCAL_PROGRESSION tells how many have.
class CastleRoom : public StoryRoom {
 public:
  void update() override {
    StoryRoom::update();
    if (std::erase_if(standing_, [](const auto* castle) { return castle->isBlown; })) mourn();
    if (Utils::LEVEL_LOCAL_PROGRESSION != number_ || hero->xPos < mark_) return;
    ++Utils::LEVEL_LOCAL_PROGRESSION;
    if (isBellLost())
      SoundSystem::PlaySound("error");
    else  // on the step at the end, to which the cat is running: above the cat, it would be left behind
      offerBell(number_, {hero->xPos + kAhead, kOverStep});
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
    for (const auto& castle : decorationsManager->decorations.of<SandCastleDecoration>())
      standing_.push_back(&castle);
    // No flags over castles that stand again when the room has had its count, and gave nothing.
    if (Utils::LEVEL_LOCAL_PROGRESSION > number_ && !ItemsManager::isRewardTaken()) return;
    for (const auto* castle : standing_) decorationsManager->decorations.push_back(make<CastleFlag>(*castle));
  }

 private:
  static constexpr int kAhead = 128, kOverStep = 120;
  static constexpr int kThanks = 7, kMineWasTheOne = 8;  // lines of the tribe

  bool isBellLost() const { return std::ssize(standing_) < castlesToStand_; }

  // Nobody thanks for it. With the castle that costs the room its bell, that falls out of the picture.
  void mourn() {
    for (NPC& owner : npcsManager->npcs)
      if (owner.stringId == kThanks) owner.stringId = kMineWasTheOne;
    if (Utils::LEVEL_LOCAL_PROGRESSION != number_ || ItemsManager::isRewardTaken() || hasBellFallen_) return;
    hasBellFallen_ = isBellLost();
    if (!hasBellFallen_) return;
    SoundSystem::PlaySound("error");
    topParticlesManager->pushParticle(std::make_unique<BellItemSprite>(), hero->xPos, hero->yPos - 32, 0, 1,
                                      1.05);
  }

  const int number_, mark_, castlesToStand_;
  std::vector<const SandCastleDecoration*> standing_;
  bool hasBellFallen_ = false;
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
