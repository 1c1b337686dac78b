/*
 * Moves a block of ice with the sea and carries the hero on it. update derives its place from the
 * sea's shift and level, while checkEntitiesCollision finds out whether the hero stands on it and
 * adjusts the height for the next update.
 */
#include "levels/collisions/FloatingIceCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "sprites/collisions/BlockCollisionSprites.h"

static constexpr double kLoaded = -4, kUnloaded = -12, kSettling = 0.2;
static constexpr double kSway = 0.02, kDriftFriction = 0.95;

FloatingIceCollision::FloatingIceCollision(Level& level, double x, double y)
    : HeroCarrierCollision(level, x, y), exactX(x) {
  WIDTH = 64, HEIGHT = 8;
  aabb = {0, -1, 32, 34};
  show(std::make_unique<BigIceBlockCollisionSprite>());
}

// The hero follows it a frame late.
void FloatingIceCollision::update() {
  carry();
  // The push comes from the change in the sea's shift, so in a still sea the sway dies out by 5%
  // an update. exactX keeps the fraction that xPos drops, or slow drifting would be lost.
  xVel = (xVel + (Utils::SEA_X_SHIFT - oldShift) * kSway) * kDriftFriction;
  oldShift = Utils::SEA_X_SHIFT;
  xPos = std::trunc(exactX += xVel);
  sinCounter1 = std::fmod(sinCounter1 + 0.05, kTurn);
  yPos = std::trunc(Utils::SEA_LEVEL - HEIGHT + 1.5 * std::sin(sinCounter1) + lighter_y_diff);
}

bool FloatingIceCollision::carries(const Hero& hero) const {
  return getAABB().intersects(hero.getAABBPhysics()) && hero.yPos + 8 < yPos && hero.yVel >= 0;
}

void FloatingIceCollision::checkEntitiesCollision() {
  // The old load is read before checkHero, so that IS_ON_ICE is also cleared on the frame the hero
  // leaves. A block without the hero does not touch the flag, which another one may have set.
  const bool hasCarried = entity, isLoaded = checkHero();
  if (isLoaded || hasCarried) level.hero->IS_ON_ICE = isLoaded;
  // A smaller value is higher. Settling from -12 to -4 takes 40 checks at 0.2 each.
  lighter_y_diff = isLoaded ? std::min(lighter_y_diff + kSettling, kLoaded)
                            : std::max(lighter_y_diff - kSettling, kUnloaded);
}
