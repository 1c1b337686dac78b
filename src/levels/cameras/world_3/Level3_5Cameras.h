#pragma once

#include "levels/cameras/RoomCamera.h"

// The miners' town.

// The main street and the snow lane, and their roofs.
class Level3_5_1Camera : public RoomCamera {
 public:
  explicit Level3_5_1Camera(Level& level);
};

// The tavern. Its scenes lead the view sideways: by GETS_INTO_AREA_2_ACTION to the table, 3 to the bar, 4 to
// the door and 5 back to the bar. IS_AREA_6_STATE holds the guests, IS_AREA_7_STATE gives the view back.
class Level3_5_2Camera : public RoomCamera {
 public:
  explicit Level3_5_2Camera(Level& level);
};

// What Kallio saw. IS_AREA_2_STATE sideways passes slowly along the castle; xTween tells when the view is at
// the gate.
class Level3_5_3Camera : public RoomCamera {
 public:
  explicit Level3_5_3Camera(Level& level);
};

// The edge of the quarry: a gallery, the way under it, and the sheds behind.
class Level3_5_5Camera : public RoomCamera {
 public:
  explicit Level3_5_5Camera(Level& level);
};
