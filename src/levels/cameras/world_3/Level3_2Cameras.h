#pragma once

#include "levels/cameras/RoomCamera.h"

// The frozen lake.

// The ice, also of the third room. Sinks with a cat that falls in.
class Level3_2_1Camera : public RoomCamera {
 public:
  explicit Level3_2_1Camera(Level& level);
};

// The chase: past the frozen waterfall, over the mountain and into the thief's cave below it.
class Level3_2_2Camera : public RoomCamera {
 public:
  explicit Level3_2_2Camera(Level& level);
};
