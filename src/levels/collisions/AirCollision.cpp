/*
 * Pushes the hero upwards while a column of air has hold of him. A column takes him with
 * setInsideAir when he touches it, and then acts only while hero.airCollision points to it, so he
 * is lifted by one at a time. Steam uses the same path, but changes through isBlowing, multiplier
 * and lift when and how strongly it works.
 */
#include "levels/collisions/AirCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

static constexpr double kLift = 0.3, kKick = 0.1, kFade = 0.01;
static constexpr int kPhaseFrames = 241, kEndless = 2;

// The added 1 counts the first row itself: with y at 100, tiles of 16 and groundTiles 4, the
// ground line is at 180.
AirCollision::AirCollision(Level& level, double x, double y, double width, double height, int groundTiles)
    : StreamCollision(level, x, y, width, height, {0, -1}),
      outer_aabb{x - 8, y - 16, width + 16, height + 32},
      ground_level(y + (groundTiles + 1) * Utils::TILE_HEIGHT) {}

void AirCollision::update() {
  if (isParticleDue()) drift(StreamAirParticleSprite);
}

void AirCollision::checkEntitiesCollision() {
  Hero& hero = *level.hero;
  if (!hero.IS_IN_AIR) {
    // The extra power is cleared while he is in no air, so it does not carry over to the next
    // catch.
    additional_power = 0;
    if (isBlowing() && touchesHero()) hero.setInsideAir(*this);
    return;
  }
  if (hero.airCollision != this) return;
  // After a burst has ended it still holds him, until multiplier has faded to 0.
  if (!outer_aabb.intersects(hero.getAABB()) || (!isBlowing() && multiplier <= 0))
    return hero.setOutsideAir();

  // This adds up with every update spent below the line, and stays when he has risen above it.
  if (hero.yPos >= ground_level) additional_power += kKick;
  if (!hero.is(IS_CLIMBING_STATE, IS_DRIFTING_STATE))
    lift(evaluateCenterDistance(hero) * kLift + additional_power);
}

void AirCollision::lift(double power) { level.hero->yVel -= power * multiplier; }

double AirCollision::evaluateCenterDistance(const Entity& entity) const {
  return 1 - std::abs(getMidXPos() - entity.getMidXPos()) / (WIDTH / 2);
}

SteamCollision::SteamCollision(Level& level, double x, double y, double width, double height, int groundTiles,
                               int mode)
    : AirCollision(level, x, y, width, height, groundTiles), ai_index(mode) {
  // These are where the fades begin, not where they end: a pause sinks from 1 to 0, a burst rises
  // from 0 to 1, each within 100 of its 241 updates.
  stateMachine = {{{IS_OFF_STATE, ON_ACTION, IS_ON_STATE}, {IS_ON_STATE, OFF_ACTION, IS_OFF_STATE}},
                  {{IS_OFF_STATE, [this] { counter1 = counter2 = 0, multiplier = 1; }},
                   {IS_ON_STATE, [this] { counter1 = counter2 = 0, multiplier = 0; }}}};
  stateMachine.setState(mode > 0 ? IS_ON_STATE : IS_OFF_STATE);
}

void SteamCollision::update() {
  // Kept from before the switch: the update that switches still fades the old way, and the clamp
  // then leaves the new start value as it is.
  const bool blows = isBlowing();
  if (ai_index != kEndless && ++counter2 == kPhaseFrames)
    stateMachine.performAction(blows ? OFF_ACTION : ON_ACTION);
  multiplier = std::clamp(multiplier + (blows ? kFade : -kFade), 0.0, 1.0);
  if (blows && isParticleDue()) puff();
}

// A cloud has its rim behind all others, so that they merge.
void SteamCollision::puff() {
  const double x = xPos + Chance::between(16, WIDTH - 16), y = yPos + HEIGHT;
  const double speed = Chance::between(3, 4);
  const int look = Chance::oneOf({1, 2});
  ParticlesManager& particles = *level.particlesManager;
  particles.pushParticle(SteamParticleSprite, x, y, 0, -speed).clip().gotoAndStop(look);
  // The same place, speed and look as the cloud in front, so both rise as one: look 1 goes with
  // frame 3, 2 with 4.
  particles.pushBackParticle(SteamParticleSprite, x, y, 0, -speed).clip().gotoAndStop(look + 2);
}

void SteamCollision::lift(double power) {
  AirCollision::lift(power);
  SoundSystem::PlaySound("wind_breeze");
}
