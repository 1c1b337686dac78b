#include "entities/enemies/MetalGiants.h"

#include "entities/enemies/TinEnemy.h"
#include "sprites/particles/ParticleSprites.h"

namespace {
constexpr GiantTraits kTin{.pace = 0.8,
                           .strolls = true,
                           .stunSound = "big_enemy_hit"_sound,
                           .lastSound = "enemy_big_metal_hurt"_sound,
                           .defeatSound = "explosion"_sound};
constexpr GiantTraits kTank{.pace = 0.75,
                            .stunSound = "enemy_big_metal_hurt"_sound,
                            .lastSound = "enemy_big_metal_hurt"_sound,
                            .defeatSound = "explosion"_sound,
                            .contact = {-6, 12, 44, 20},
                            .tiles = {-4, 4, 38, 28}};
constexpr double kMirrorLine = 15;  // of its picture, from its position
}  // namespace

MetalGiant::MetalGiant(Level& level, double x, double y, int direction,
                       std::unique_ptr<WalkingGiantSprite> look, const GiantTraits& traits)
    : WalkingGiant(level, x, y, direction, std::move(look), traits) {
  addPart(giantEnemyGearSprite, Utils::world);
  onTop();
  GameMovieClip& gear = giantEnemyGearSprite.gfxHandleClip();
  state(IS_WALKING_STATE).enter([&gear] { gear.play(); });
  for (const State still : {IS_STANDING_STATE, IS_HURT_STATE}) state(still).enter([&gear] { gear.stop(); });
}

void MetalGiant::hit(double sourceX, double sourceY, bool byAttack) {
  WalkingGiant::hit(sourceX, sourceY, byAttack);
  TinEnemy::scatterPieces(*this, sourceX, MetalBigNutParticleSprite);
}

void MetalGiant::updateScreenPosition(const ScreenCamera& camera) {
  WalkingGiant::updateScreenPosition(camera);
  GameSprite& gear = giantEnemyGearSprite;
  const Point place = gearPlace();
  gear.visible = !is(IS_TURNING_STATE, IS_HIT_STATE);
  gear.scaleX = -forward();
  gear.moveTo(sprite->x + kMirrorLine + (place.x - kMirrorLine) * gear.scaleX, sprite->y + place.y);
}

GiantTinSoldierEnemy::GiantTinSoldierEnemy(Level& level, double x, double y, int direction, int ai)
    : MetalGiant(level, x, y, direction, std::make_unique<GiantTinSoldierEnemySprite>(), kTin) {
  stunHandler->stun_y_offset = 0;
  startBy(ai);
}

// The gear goes up and down with its steps.
Point GiantTinSoldierEnemy::gearPlace() const {
  const bool isUp = is(IS_WALKING_STATE) && shownFrame() % 2 == 1;
  return {25, isUp ? 7.0 : 8.0};
}

GiantTankSoldierEnemy::GiantTankSoldierEnemy(Level& level, double x, double y, int direction, int ai)
    : MetalGiant(level, x, y, direction, std::make_unique<GiantTankSoldierEnemySprite>(), kTank) {
  state(IS_WALKING_STATE).enter([this] { stride(0); }).step([this] {
    if (is(IS_WALKING_STATE)) stride(0.2);
  });
  state(IS_HURT_STATE).then(IS_WALKING_STATE);
  start(IS_WALKING_STATE, ai == kWalker ? IS_WALKING_STATE : IS_STANDING_STATE);
}
