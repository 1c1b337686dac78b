#include "entities/enemies/BurrowerEnemies.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "sprites/enemies/BurrowerEnemySprites.h"

namespace {
using Look = BurrowerEnemySprite;
constexpr double kPace = 0.25;
constexpr int kStirsFor = 32;
}  // namespace

BurrowerEnemy::BurrowerEnemy(Level& level, double x, double y, int direction, double unhideDistance,
                             std::unique_ptr<BurrowerEnemySprite> look, const ParticleKind& soil)
    : StrollerEnemy(level, x, y, direction), unhide_distance(unhideDistance) {
  appear(std::move(look), kWalkerBody);
  MAX_X_VEL = kPace;
  state(IS_HIDDEN_STATE, Look::hidden)
      .harmless()
      .enter([this] {
        Utils::topWorld->addChild(*sprite);  // over the edge of the ground
        awake_time = 0;
      })
      .step([this] { lurk(); })
      .then(IS_UNHIDING_STATE);
  state(IS_UNHIDING_STATE, Look::unhide)
      .harmless()
      .enter([this, &soil] { popOut(soil); })
      .lands(IS_STANDING_STATE);
  state(IS_STANDING_STATE).step([this] { fidget({0, 1}); });
  strollStates(Look::stand, Look::walk, Look::turn);
  state(IS_WALKING_STATE).turnsAtWalls();
  knockOutState(Look::hurt);
}

bool BurrowerEnemy::noticesHero() const {
  return std::abs(level.hero->getMidXPos() - getMidXPos()) < unhide_distance;
}

void BurrowerEnemy::lurk() {
  if (awake_time == 0 && !noticesHero()) return;
  ++awake_time;
  stir();
  if (awake_time == kStirsFor) perform(END_ACTION);
}

void BurrowerEnemy::stir() {
  if (awake_time % 6 == 3) SoundSystem::PlaySound("blue_platform");
  xPos = originalXPos + (awake_time % 6 >= 3 ? 2 : 0);
}

void BurrowerEnemy::popOut(const ParticleKind& soil) {
  SoundSystem::PlaySound("dig");
  Utils::world->addChild(*sprite);
  throwUp(soil);
  yVel = -1.5, gravity_friction = 0.4;
  stroll_.walk_counter = 20;
}

TurnipEnemy::TurnipEnemy(Level& level, double x, double y, int direction, int ai, double unhideDistance)
    : BurrowerEnemy(level, x, y, direction, unhideDistance, std::make_unique<TurnipEnemySprite>(),
                    DirtParticleSprite) {
  start(ai == kWalker ? IS_WALKING_STATE : IS_HIDDEN_STATE);
}

SandWormEnemy::SandWormEnemy(Level& level, double x, double y, int direction, int ai, double unhideDistance)
    : BurrowerEnemy(level, x, y, direction, unhideDistance, std::make_unique<SandWormEnemySprite>(),
                    DirtParticleSprite) {
  state(IS_HIDDEN_STATE).holds();
  start(ai == kWalker ? IS_WALKING_STATE : IS_HIDDEN_STATE);
}

void SandWormEnemy::stir() {
  if (awake_time == 1) play(Look::hidden);
}

SandCastleEnemy::SandCastleEnemy(Level& level, double x, double y, int direction, int ai,
                                 double unhideDistance)
    : BurrowerEnemy(level, x, y, direction, unhideDistance,
                    std::make_unique<SandCastleEnemySprite>(ai == kArmed), SandParticleSprite),
      IS_ARMED(ai == kArmed) {
  state(IS_HIT_STATE).every(5, [this] { crumble(); });
  start(ai == kBuried ? IS_HIDDEN_STATE : IS_WALKING_STATE);
}

bool SandCastleEnemy::noticesHero() const {
  return BurrowerEnemy::noticesHero() && level.hero->getMidYPos() > yPos - 48;
}

void SandCastleEnemy::crumble() {
  const Point way{-1.25 * forward() * Chance::between(1, 2), -Chance::between(1, 3)};
  const Particle& grain =
      level.particlesManager->pushParticle(SandParticleSprite, getMidXPos(), getMidYPos(), way.x, way.y);
  grain.clip().gotoAndStop(Chance::oneOf({1, 2}));
}
