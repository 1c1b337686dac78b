#pragma once

#include "levels/cameras/RoomCamera.h"

// The town.

// Centres the cat before the town hall.
class Level1_5_2Camera : public RoomCamera {
 public:
  explicit Level1_5_2Camera(Level& level);
};

class Level1_5_4Camera : public RoomCamera {
 public:
  explicit Level1_5_4Camera(Level& level);
};
