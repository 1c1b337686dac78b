#pragma once

#include "levels/cameras/RoomCamera.h"

// The wasteland.

// The road. Who climbs out of the cave is shown from below, until it stands on the road.
class Level2_6_1Camera : public RoomCamera {
 public:
  explicit Level2_6_1Camera(Level& level);
};

// Up the spine, down the gorge, which is held in the middle of the view, and out at its foot.
class Level2_6_3Camera : public RoomCamera {
 public:
  explicit Level2_6_3Camera(Level& level);
};

// The raiders' camp, and their tower over it.
class Level2_6_4Camera : public RoomCamera {
 public:
  explicit Level2_6_4Camera(Level& level);
};
