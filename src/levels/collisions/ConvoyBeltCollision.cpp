/*
 * Builds a belt from end and middle pieces and shifts its riders by one pixel per update.
 * carries() decides who counts as a rider, and release() may add one last push for a rider that
 * leaves past the end.
 */
#include "levels/collisions/ConvoyBeltCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/collisions/vehicles/VehicleCollision.h"
#include "sprites/collisions/MachineCollisionSprites.h"

ConvoyBeltCollision::ConvoyBeltCollision(Level& level, double x, double y, double width, int direction)
    : CarrierCollision(level, x, y), DIRECTION(direction) {
  WIDTH = width, HEIGHT = 8;
  // The box reaches 4 pixels above the belt and 4 past either end.
  aabb = {-4, -4, width + 8, 12};

  using Piece = ConvoyBeltCollisionSprite;
  constexpr double kSize = Utils::TILE_WIDTH;
  const bool isReversed = direction == Entity::RIGHT;
  const int count = width / kSize;
  convoySprites.put<Piece>({}, Piece::end, isReversed);
  for (int i = 1; i < count - 1; ++i) convoySprites.put<Piece>({i * kSize, 0}, Piece::middle, isReversed);
  // The closing piece is turned round its origin by the scale of -1, so the origin lies at the far
  // lower corner: on a belt of three tiles at (3, 1) in tiles, which makes it cover tile 2.
  if (count > 1) convoySprites.put<Piece>({count * kSize, kSize}, Piece::end, isReversed).setScale(-1);
  Utils::topWorld->addChild(convoySprites);
}

void ConvoyBeltCollision::destroy() {
  convoySprites.destroy();
  CarrierCollision::destroy();
}

void ConvoyBeltCollision::update() {
  forEachRider([this](Entity& rider) { push(rider); });
}

void ConvoyBeltCollision::push(Entity& rider) const {
  (rider.vehicleCollision ? rider.vehicleCollision->xPos : rider.xPos) += DIRECTION == Entity::LEFT ? -1 : 1;
}

// Who falls takes a step forward: a cat that faces the belt would step back onto it, and hang there for good.
void ConvoyBeltCollision::release(Entity& entity) {
  CarrierCollision::release(entity);
  const Rectangle belt = getAABB(), body = entity.getAABBPhysics();
  // Past the end means wholly clear of the box on the side towards which the belt runs.
  const bool isPastEnd = DIRECTION == Entity::LEFT ? body.right() <= belt.x : body.x >= belt.right();
  if (isPastEnd && entity.DIRECTION != DIRECTION) push(entity);
}

bool ConvoyBeltCollision::carries(const Entity& entity) const {
  // A climbing hero is left alone, or the belt would drag him sideways.
  if (&entity == level.hero && entity.is(IS_CLIMBING_STATE)) return false;
  const Rectangle body = entity.vehicleCollision ? entity.getAABB() : entity.getAABBPhysics();
  return getAABB().intersects(body) && entity.allowPlatformCollision(*this);
}

void ConvoyBeltCollision::updateScreenPosition(const ScreenCamera& camera) {
  convoySprites.placeAt(camera.place(xPos, yPos));
}
