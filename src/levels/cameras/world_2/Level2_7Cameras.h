#pragma once

#include "levels/cameras/RoomCamera.h"

// Pepper canyon.

// The rim. Follows who climbs out of the gully, and then stays on the road.
class Level2_7_1Camera : public RoomCamera {
 public:
  explicit Level2_7_1Camera(Level& level);
};

// Holds the shaft in its middle and follows the cat down, after a look at where it came in. At the foot it
// opens to the sides.
class Level2_7_2Camera : public RoomCamera {
 public:
  explicit Level2_7_2Camera(Level& level);
};

// The river bed, and its bank at the end.
class Level2_7_5Camera : public RoomCamera {
 public:
  explicit Level2_7_5Camera(Level& level);
};
