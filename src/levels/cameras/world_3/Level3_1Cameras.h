#pragma once

#include "levels/cameras/world_3/TrainCamera.h"

// The wind mountains.

// The meadow, and up the rock beside it.
class Level3_1_1Camera : public RoomCamera {
 public:
  explicit Level3_1_1Camera(Level& level);
};

// Up the chimney, which stays in the middle, and over the abyss, whose depth is not shown.
class Level3_1_2Camera : public RoomCamera {
 public:
  explicit Level3_1_2Camera(Level& level);

 private:
  void updateAreas() override;
};

// The pass, from right to left: the slope, the plateau, and the steep up to the top.
class Level3_1_3Camera : public RoomCamera {
 public:
  explicit Level3_1_3Camera(Level& level);
};

// The station. Its scene shows the platform with GETS_INTO_AREA_2_ACTION sideways; xTween tells when the view
// is there.
class Level3_1_4Camera : public RoomCamera {
 public:
  explicit Level3_1_4Camera(Level& level);
};

// An open wagon, held in the middle.
class Level3_1_5Camera : public TrainCamera {
 public:
  explicit Level3_1_5Camera(Level& level);
};
