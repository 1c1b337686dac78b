#pragma once

#include "levels/cameras/RoomCamera.h"

// The cruise ship. All of it rocks.
class ShipCamera : public RoomCamera {
 protected:
  using RoomCamera::RoomCamera;
  void updateAreas() override;
};

// The hull. Follows who climbs the lifeboats.
class Level2_4_1Camera : public ShipCamera {
 public:
  explicit Level2_4_1Camera(Level& level);
};

// Up the laundry shaft, and then into the ballroom.
class Level2_4_2Camera : public ShipCamera {
 public:
  explicit Level2_4_2Camera(Level& level);

 private:
  void updateAreas() override;
};

// The vehicle deck.
class Level2_4_3Camera : public ShipCamera {
 public:
  explicit Level2_4_3Camera(Level& level);
};

// Down to the pool, and up the funnel.
class Level2_4_4Camera : public ShipCamera {
 public:
  explicit Level2_4_4Camera(Level& level);
};
