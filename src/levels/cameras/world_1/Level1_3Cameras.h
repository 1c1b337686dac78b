#pragma once

#include "levels/cameras/RoomCamera.h"

// The turnip garden.

class Level1_3_1Camera : public RoomCamera {
 public:
  explicit Level1_3_1Camera(Level& level);

  void startCutscene();  // a cut to the top of the tree
  void endCutscene();
};

// Follows the cat down the beds, and stays below.
class Level1_3_2Camera : public RoomCamera {
 public:
  explicit Level1_3_2Camera(Level& level);
};

// Holds the shaft in its middle, and opens to the right at the top.
class Level1_3_4Camera : public RoomCamera {
 public:
  explicit Level1_3_4Camera(Level& level);
};
