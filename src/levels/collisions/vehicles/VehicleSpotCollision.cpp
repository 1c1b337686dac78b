/*
 * Hands the hero's vehicle over to its parking routine as soon as the hero touches an active spot.
 */
#include "levels/collisions/vehicles/VehicleSpotCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"
#include "levels/collisions/vehicles/VehicleCollision.h"

VehicleSpotCollision::VehicleSpotCollision(Level& level, double x, double y, int parkingOn)
    : SpotCollision(level, x, y, std::make_unique<VehicleSpotCollisionSprite>()),
      IS_PARKING_ON(parkingOn > 0) {
  aabb = {0, -16, 96, 16};
  backImage.setWidth(98);
}

void VehicleSpotCollision::checkEntitiesCollision() {
  if (!IS_PARKING_ON || !level.hero->vehicleCollision || !touchesHero()) return;
  level.hero->vehicleCollision->setParking(*this);
  // Cleared at once, or each further update on the spot would start the parking anew.
  IS_PARKING_ON = false;
}

void VehicleSpotCollision::updateScreenPosition(const ScreenCamera& camera) {
  SpotCollision::updateScreenPosition(camera);
  // The picture is 2 wider than the area of 96, so this centres it.
  backImage.x -= 1;
}
