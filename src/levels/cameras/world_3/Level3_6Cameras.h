#pragma once

#include "levels/cameras/RoomCamera.h"

// The snow plains.

// The plain, and up the foot of the hill.
class Level3_6_1Camera : public RoomCamera {
 public:
  explicit Level3_6_1Camera(Level& level);
};

// The hill. Shows where the cat comes in, and then climbs with it.
class Level3_6_2Camera : public RoomCamera {
 public:
  explicit Level3_6_2Camera(Level& level);
};

// Downhill. Only who comes from above sees the pocket at the top, until it leaves that.
class Level3_6_3Camera : public RoomCamera {
 public:
  explicit Level3_6_3Camera(Level& level);

 private:
  void updateAreas() override;
};
