#pragma once

#include "levels/cameras/RoomCamera.h"

// The river.

// Sinks while the cat is under water. It serves the fourth and the fifth room too.
class Level1_4_1Camera : public RoomCamera {
 public:
  explicit Level1_4_1Camera(Level& level);
};

// The same, and climbs the cliff at the right.
class Level1_4_2Camera : public RoomCamera {
 public:
  explicit Level1_4_2Camera(Level& level);
};

// The great fall: a still view, a look down, then after the cat to the bottom.
class Level1_4_3Camera : public RoomCamera {
 public:
  explicit Level1_4_3Camera(Level& level);

 private:
  void updateAreas() override;
};
