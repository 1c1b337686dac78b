#include "levels/collisions/FallingHazards.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "game_utils/LevelItems.h"
#include "interfaces/SoundHud.h"
#include "levels/Level.h"
#include "levels/LevelData.h"
#include "sprites/collisions/HazardSprites.h"

namespace {
constexpr double kForesight = 16;  // updates for which it foresees the hero's way
constexpr double kDepth = 128, kFallingSpeed = 4;
constexpr int kShakes = 12, kUpdatesPerShake = 3;
}  // namespace

FallingHazard::FallingHazard(Level& level, double x, double y, const Kind& kind)
    : Mechanism(level, x, y), kind_(kind) {
  WIDTH = 13, HEIGHT = 12;
  aabb = {0, 0, WIDTH, HEIGHT};
  stateMachine = {{{IS_STANDING_STATE, END_ACTION, IS_SHAKING_STATE},
                   {IS_SHAKING_STATE, END_ACTION, IS_FALLING_STATE},
                   {IS_FALLING_STATE, END_ACTION, IS_DESTROYED_STATE}},
                  {{IS_SHAKING_STATE, [this] { hold(1), counter1 = 0; }},
                   {IS_DESTROYED_STATE, [this] { impactParticles(), sprite->visible = false; }}}};
  stateMachine.setState(IS_STANDING_STATE);
}

void FallingHazard::reset() {
  Mechanism::reset();
  stateMachine.setState(IS_STANDING_STATE);
  sprite->visible = true;
  play(1);
}

void FallingHazard::update() {
  if (is(IS_STANDING_STATE))
    hang();
  else if (is(IS_SHAKING_STATE))
    tremble();
  else if (is(IS_FALLING_STATE))
    fall();
}

void FallingHazard::checkEntitiesCollision() {
  const Hero& hero = *level.hero;
  if (is(IS_STANDING_STATE)) {
    const double aside = hero.getMidXPos() + kForesight * hero.xVel - getMidXPos(), below = hero.yPos - yPos;
    if (std::abs(aside) < kind_.reach && 0 < below && below < kDepth) perform(END_ACTION);
  } else if (is(IS_FALLING_STATE) && touchesHero()) {
    hitHero();
    perform(END_ACTION);
  }
}

void FallingHazard::tremble() {
  if (++counter1 % kUpdatesPerShake != 0) return;
  SoundSystem::PlaySound(kind_.shakeSound);
  xPos = originalXPos + (xPos <= originalXPos ? 1 : -1);
  if (counter1 == kShakes * kUpdatesPerShake) perform(END_ACTION);
}

void FallingHazard::fall() {
  yPos += kFallingSpeed;
  if (level.levelData->getTileValueAt(getMidXPos() / Utils::TILE_WIDTH, getMidYPos() / Utils::TILE_HEIGHT) ==
      0)
    return;
  if (isInsideScreen()) SoundSystem::PlaySound(kind_.landingSound);
  perform(END_ACTION);
}

void FallingHazard::hitHero() {
  Hero& hero = *level.hero;
  if (kind_.isStoppedByShield) {
    const double ahead = (getMidXPos() - hero.getMidXPos()) * hero.forward();
    if (ahead >= 0 && LevelItems::IsEquipped(LevelItems::ITEM_SHIELD))
      return level.particlesManager->shieldItemParticle(hero, xPos, yPos);
    level.soundHud->showHint(LevelItems::ITEM_SHIELD);
  }
  hero.hurt(getMidXPos(), getMidYPos(), nullptr);
}

BigIcycleCollision::BigIcycleCollision(Level& level, double x, double y)
    : FallingHazard(level, x, y, {80, "ice_shake"_sound, "ice_impact"_sound, true}) {
  show(std::make_unique<BigIcycleCollisionSprite>(), Utils::topWorld);
}

// It glints every few seconds.
void BigIcycleCollision::hang() {
  if (!clip().isComplete()) return;
  clip().setFrameDuration(0, rounded(Chance::between(2, 5)));
  play(1);
}

void BigIcycleCollision::impactParticles() {
  level.particlesManager->pushParticle(EnemyHurtParticleSprite, xPos + 8, yPos - 4);
}

BigRockIcicleCollision::BigRockIcicleCollision(Level& level, double x, double y)
    : FallingHazard(level, x, y, {80, "ice_shake"_sound, "ice_impact"_sound, false}) {
  show(std::make_unique<BigRockIcycleCollisionSprite>(), Utils::topWorld);
}

void BigRockIcicleCollision::impactParticles() {
  for (int i = 0, chips = Chance::of(0.2) ? 5 : 4; i < chips; ++i) {
    const Point velocity{(i % 2 ? -1.2 : 1.2) * Chance::between(0, i + 0.5), -Chance::between(1, 6)};
    Particle& chip = level.particlesManager->pushParticle(RockParticleSprite, xPos + 7, yPos + 6, velocity.x,
                                                          velocity.y, 0.96);
    chip.clip().gotoAndStop(1 + i % 2);
  }
}

CoconutCollision::CoconutCollision(Level& level, double x, double y, int flip, int ID)
    : FallingHazard(level, x, y,
                    {ID == 1 ? 64.0 : 0, "blue_platform"_sound, "coconut_bullet_impact"_sound, true}) {
  WIDTH = HEIGHT = 24;
  aabb = {-8, -8, 16, 16};
  show(std::make_unique<CoconutCollisionSprite>());
  if (flip > 0) sprite->scaleX = -1;
}

void CoconutCollision::impactParticles() {
  level.particlesManager->pushParticle(EnemyHurtParticleSprite, xPos, yPos - 8);
}
