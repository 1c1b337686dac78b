#pragma once

#include "levels/cameras/RoomCamera.h"

// The jungle.

// The swamp. Sinks for a cat in the mire until it is out of the water.
class Level2_3_1Camera : public RoomCamera {
 public:
  explicit Level2_3_1Camera(Level& level);
};

// The flooded temple, and the way out of it.
class Level2_3_3Camera : public RoomCamera {
 public:
  explicit Level2_3_3Camera(Level& level);
};

// The shore, with a shallow bay and palms to climb.
class Level2_3_4Camera : public RoomCamera {
 public:
  explicit Level2_3_4Camera(Level& level);
};
