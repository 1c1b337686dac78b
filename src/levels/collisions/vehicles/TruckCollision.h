#pragma once

#include <array>

#include "levels/collisions/Mechanism.h"
#include "platform/Image.h"
#include "sprites/collisions/vehicles/VehicleSprites.h"

// A wind-up truck that a cutscene drives by its xVel. Its body and its cab rock against each other.
// Its position is the middle of its top.
class TruckCollision : public Mechanism {
 public:
  TruckCollision(Level& level, double x, double y, int direction);

  int DIRECTION;
  double xVel = 0, yVel = 0;
  double oldXPos;              // the end of the spring, which lags behind
  Container driversContainer;  // in the cab, for pictures that the cutscene holds

  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void addForce(double force) { engineSpringForce += force; }

 private:
  Container container;
  TankGearCollisionSprite gearSprite;
  Image backWheelsImage{"vehicleTruckPart0"_sprite}, bodyImage{"vehicleTruckPart1"_sprite},
      headImage{"vehicleTruckPart2"_sprite}, bottomImage{"vehicleTruckPart3"_sprite},
      sxWheelImage{"vehicleTruckPart4"_sprite}, dxWheelImage{"vehicleTruckPart4"_sprite},
      lightImage{"vehicleTruckPart5"_sprite};
  double engineSpringForce = 0, gear_frame_speed = 0;
};
