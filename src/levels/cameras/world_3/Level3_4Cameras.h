#pragma once

#include "levels/cameras/RoomCamera.h"

// The great tomb of the graveyard: through it, or over its roof.
class Level3_4_2Camera : public RoomCamera {
 public:
  explicit Level3_4_2Camera(Level& level);
};
