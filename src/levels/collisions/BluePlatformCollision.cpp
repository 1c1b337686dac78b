/*
 * Runs a platform through five phases on one counter, which begin() clears at every change. The
 * hero's weight starts the cycle, and from then on it runs to its end whether he stays or not. The
 * sprite is still solid while it blinks and fades in; carries() refuses him only while it is gone.
 */
#include "levels/collisions/BluePlatformCollision.h"

#include "SoundSystem.h"
#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/collisions/CollisionsManager.h"
#include "sprites/collisions/PlatformCollisionSprites.h"

static constexpr int kTouchedFrames = 11, kGoneFrames = 121;
static constexpr int kBeat = 3, kBlinks = 17;  // an odd number leaves it hidden

BluePlatformCollision::BluePlatformCollision(Level& level, double x, double y, int type)
    : HeroCarrierCollision(level, x, y) {
  WIDTH = type == 0 ? 48 : 40, HEIGHT = 8;
  aabb = {-4, -4, WIDTH + 8, 12};
  show(std::make_unique<BluePlatformCollisionSprite>(type));
}

void BluePlatformCollision::update() {
  switch (STATE) {
    case STATE_VISIBLE:
      if (entity) begin(STATE_TOUCHED);
      break;
    case STATE_TOUCHED:
      if (++counter1 == kTouchedFrames) begin(STATE_DISAPPEAR);
      break;
    case STATE_DISAPPEAR:
      if (++counter1 % kBeat) break;
      SoundSystem::PlaySound("blue_platform");
      sprite->visible = !sprite->visible;
      // The 17th toggle falls on update 51, and the phase ends with it.
      if (counter1 == kBlinks * kBeat) begin(STATE_INVISIBLE);
      break;
    case STATE_INVISIBLE:
      if (++counter1 < kGoneFrames) break;
      sprite->visible = true, sprite->alpha = 0;
      begin(STATE_APPEAR);
      break;
    case STATE_APPEAR:
      if (++counter1 % kBeat == 0) sprite->alpha += 0.3;
      if (sprite->alpha == 1) begin(STATE_VISIBLE);
  }
}

bool BluePlatformCollision::carries(const Hero& hero) const {
  return STATE != STATE_INVISIBLE && HeroCarrierCollision::carries(hero);
}

void BluePlatformCollision::checkEntitiesCollision() {
  // Read first, because checkHero() clears entity. On letting go it also clears the hero's
  // IS_ON_PLATFORM, which a neighbour may need set, so the other platforms are asked again. entity
  // is null by then, so a call that comes back here does not recurse further.
  const bool hasCarried = entity;
  if (checkHero())
    level.hero->IS_ON_ICE = false;
  else if (hasCarried)
    level.collisionsManager->checkHeroPlatformsCollision();
}
