#pragma once

#include "levels/cameras/RoomCamera.h"

// The flying ship. It sways.

// The prison, with its stairs at the right.
class Level1_2_2Camera : public RoomCamera {
 public:
  explicit Level1_2_2Camera(Level& level);

 private:
  void updateAreas() override;
};

// The engine corridor. A scene forces IS_CUTSCENE_STATE up and down, and ends it with END_ACTION.
class Level1_2_3Camera : public RoomCamera {
 public:
  explicit Level1_2_3Camera(Level& level);

 private:
  void updateAreas() override;
};

// The hangar. A scene forces IS_CUTSCENE_STATE sideways: the view goes to the edge of the deck, and trembles.
class Level1_2_5Camera : public RoomCamera {
 public:
  explicit Level1_2_5Camera(Level& level);

 private:
  void updateAreas() override;
};
