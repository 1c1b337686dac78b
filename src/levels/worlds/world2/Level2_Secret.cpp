// The castle beach: who leaves enough sand castles standing on the way to the end of a room gets a bell.
#include <algorithm>
#include <cmath>
#include <utility>

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/enemies/BurrowerEnemies.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/npcs/NPCsManager.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/decorations/BlowableDecorations.h"
#include "levels/decorations/DecorationsManager.h"
#include "levels/items/ItemsManager.h"
#include "levels/worlds/Rooms.h"
#include "levels/worlds/StoryRoom.h"
#include "sprites/decorations/DecorationSprite.h"
#include "sprites/particles/ParticleSprites.h"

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
// Castles that hold a coin are there to be run over, and don't count.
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
  CastleRoom(int mark, int castlesToStand)
      : StoryRoom({"island", BackgroundsManager::SEASIDE, {{{0.4, 0.4}, {0.6, 1}, {1, 1}, {0.25, 1}}}}),
        number_(Utils::CurrentSubLevel),
        mark_(mark),
        castlesToStand_(castlesToStand) {
    IS_SECRET_LEVEL = true;
    init();
    holdGround(184);
    for (auto& castle : decorationsManager->decorations.of<SandCastleDecoration>())
      standing_.push_back(&castle);
    const bool isBellGone = Utils::LEVEL_LOCAL_PROGRESSION > number_ && !ItemsManager::isRewardTaken();
    for (auto* castle : standing_) {
      if (castle->HAS_COIN) continue;
      if (isBellGone)
        castle->lieInRuins();
      else
        decorationsManager->decorations.push_back(make<CastleFlag>(*castle));
    }
  }

 private:
  static constexpr int kAhead = 128, kOverStep = 120;
  static constexpr int kThanks = 7, kMineWasTheOne = 8;  // lines of the tribe

  static constexpr Point kBreaks{8, -24};
  static constexpr double kDrift = 0.7, kApart = 0.5, kRise = 2.5;

  bool isBellLost() const {
    return std::ranges::count(standing_, false, &SandCastleDecoration::HAS_COIN) < castlesToStand_;
  }

  // Nobody thanks for it. With one castle too many the bell breaks over the cat, which leaves the halves
  // behind.
  void mourn() {
    for (NPC& owner : npcsManager->npcs)
      if (owner.stringId == kThanks) owner.stringId = kMineWasTheOne;
    if (Utils::LEVEL_LOCAL_PROGRESSION != number_ || ItemsManager::isRewardTaken()) return;
    if (!isBellLost() || std::exchange(hasBellBroken_, true)) return;
    SoundSystem::PlaySound("error");
    for (const int half : {1, 2})
      topParticlesManager
          ->pushParticle(BrokenBellParticleSprite, hero->xPos + kBreaks.x, hero->yPos + kBreaks.y,
                         hero->xVel * kDrift + (half == 1 ? -kApart : kApart), -kRise)
          .sprite->gotoAndStop(half);
  }

  const int number_, mark_, castlesToStand_;
  std::vector<SandCastleDecoration*> standing_;
  bool hasBellBroken_ = false;
};

// Low tide.
struct Level_2_Secret_1 : CastleRoom {
  Level_2_Secret_1() : CastleRoom(1328, 5) {}
};

// The windy dunes. A castle with legs runs after the cat, as far as the sea; or before one that came too
// slowly.
class Level_2_Secret_2 : public CastleRoom {
 public:
  Level_2_Secret_2() : CastleRoom(1304, 5) {}
  void update() override {
    CastleRoom::update();
    for (auto& castle : enemiesManager->enemies.of<SandCastleEnemy>()) {
      const double lead = hero->xPos - castle.xPos;
      castle.x_friction = kGrip;
      castle.MAX_X_VEL = lead < 0 || lead > kInSight ? kSprint : kTrot;
      if (std::abs(lead) > kNoRest && castle.is(IS_STANDING_STATE))
        castle.stateMachine.performAction(WALK_ACTION);
      if (castle.yPos > kSea && !castle.is(IS_HIT_STATE)) castle.hit(castle.xPos, castle.yPos);
    }
  }

 private:
  // It stays in sight of a cat that runs, at 3.5, at the heels of one that walks, and gets one that stands.
  static constexpr double kTrot = 2.6, kSprint = 5, kGrip = 0.85;
  static constexpr int kNoRest = 64, kInSight = 88, kSea = 188;
};

// The town of sand.
struct Level_2_Secret_3 : CastleRoom {
  Level_2_Secret_3() : CastleRoom(1360, 6) {}
};
}  // namespace

RoomClasses kLevel2_Secret = {{RoomIds::LEVEL_2_SECRET_1, room<Level_2_Secret_1>},
                              {RoomIds::LEVEL_2_SECRET_2, room<Level_2_Secret_2>},
                              {RoomIds::LEVEL_2_SECRET_3, room<Level_2_Secret_3>}};
