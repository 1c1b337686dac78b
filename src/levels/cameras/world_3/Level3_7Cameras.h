#pragma once

#include "levels/cameras/RoomCamera.h"

// The frozen peak.

// Its foot, and the upper way. The lower one opens for who stands before it.
class Level3_7_1Camera : public RoomCamera {
 public:
  explicit Level3_7_1Camera(Level& level);

 private:
  void updateAreas() override;
};

// The long way down.
class Level3_7_4Camera : public RoomCamera {
 public:
  explicit Level3_7_4Camera(Level& level);
};
