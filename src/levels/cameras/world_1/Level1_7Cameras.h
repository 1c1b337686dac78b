#pragma once

#include "levels/cameras/RoomCamera.h"

// The works.

// Rises to a gallery in the middle of the room.
class Level1_7_1Camera : public RoomCamera {
 public:
  explicit Level1_7_1Camera(Level& level);
};

// A low and a high way, and a tower at the right.
class Level1_7_2Camera : public RoomCamera {
 public:
  explicit Level1_7_2Camera(Level& level);
};

// Down into the cellar, up the shaft, and down again.
class Level1_7_3Camera : public RoomCamera {
 public:
  explicit Level1_7_3Camera(Level& level);

 private:
  void updateAreas() override;

  int forced_updates = 6;  // the first ones show the ground at the entrance
};

class Level1_7_4Camera : public Level1_7_1Camera {
 public:
  explicit Level1_7_4Camera(Level& level);

  void startCutscene() { yStateMachine.setState(IS_CUTSCENE_STATE); }  // up to the moon
  void endCutscene() { yStateMachine.setState(IS_CUTSCENE_1_STATE); }
};
