/*
 * Holds riders to a moving platform in two steps. carry() shifts them sideways by what the
 * platform moved since the last call; the collision check sets their height, stops their fall and
 * lets go of those who no longer fit. The general carrier keeps a record for each entity that has
 * ridden it, the hero's carrier a single pointer.
 */
#include "levels/collisions/CarrierCollision.h"

#include <algorithm>
#include <utility>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "levels/Level.h"

// Nobody is taken along to where it starts.
void CarrierCollision::reset() {
  Collision::reset();
  oldXPos = xPos;
}

void CarrierCollision::forEachRider(const std::function<void(Entity&)>& visit) const {
  for (const CollisionId& rider : _entities)
    if (rider.IS_COLLIDING && !rider.entity->dead) visit(*rider.entity);
}

void CarrierCollision::carry() {
  forEachRider([this](Entity& rider) { rider.xPos += xPos - oldXPos; });
  oldXPos = xPos;
}

void CarrierCollision::checkEntitiesCollision() {
  for (CollisionId& rider : _entities)  // a cat that was changed for another one rides no longer
    if (rider.IS_COLLIDING && rider.entity != level.hero && dynamic_cast<Hero*>(rider.entity)) letGo(rider);
  checkRider(*level.hero);
  for (Enemy& enemy : level.enemiesManager->enemies) checkRider(enemy);
}

bool CarrierCollision::carries(const Entity& entity) const {
  return getAABB().intersects(entity.getAABBPhysics()) && entity.allowPlatformCollision(*this);
}

void CarrierCollision::checkRider(Entity& entity) {
  auto rider = std::ranges::find(_entities, &entity, &CollisionId::entity);
  if (carries(entity)) {
    // emplace may move the vector's storage, so the iterator it returns replaces the old one.
    // Records stay after a ride and are used again.
    if (rider == _entities.end()) rider = _entities.emplace(rider, entity);
    rider->IS_COLLIDING = true;
    // Puts the bottom of the physics box on the platform's top: with the top at 100 and a bottom
    // of 16, yPos becomes 84.
    entity.yPos = yPos - entity.aabbPhysics.bottom();
    entity.yVel = 0;
    entity.setOnPlatform(*this);
  } else if (rider != _entities.end()) {
    letGo(*rider);
  }
}

void CarrierCollision::letGo(CollisionId& rider) {
  // The exchange makes release() run once per ride, not in every check after it.
  if (std::exchange(rider.IS_COLLIDING, false)) release(*rider.entity);
}

void CarrierCollision::release(Entity& entity) {
  entity.IS_ON_PLATFORM = false;
  if (&entity != level.hero) entity.colliding_platform = nullptr;
}

void HeroCarrierCollision::carry() {
  if (entity) entity->xPos += xPos - oldXPos;
  oldXPos = xPos;
}

bool HeroCarrierCollision::carries(const Hero& hero) const {
  // He must be more than 13 pixels above the top and not rising, so a jump from below passes
  // through.
  return getAABB().intersects(hero.getAABBPhysics()) && hero.yPos + 13 < yPos && hero.yVel >= 0;
}

bool HeroCarrierCollision::checkHero() {
  Hero& hero = *level.hero;
  if (carries(hero)) {
    hero.setOnPlatform(*this);
    hero.yPos = yPos - hero.HEIGHT;
    hero.yVel = 0;
    entity = &hero;
    return true;
  }
  // Only the platform that held him clears the flag; otherwise each one he is not on would undo
  // another's hold.
  if (entity) hero.IS_ON_PLATFORM = false;
  entity = nullptr;
  return false;
}
