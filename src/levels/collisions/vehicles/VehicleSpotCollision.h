#pragma once

#include "levels/collisions/SpotCollisions.h"

// Marks where a tank stands. An active one takes over the first tank that is driven onto it.
class VehicleSpotCollision : public SpotCollision {
 public:
  VehicleSpotCollision(Level& level, double x, double y, int parkingOn);

  bool IS_PARKING_ON;

  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  double getMidXPos() const override { return xPos + aabb.width / 2; }
};
