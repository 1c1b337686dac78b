#pragma once

#include "levels/cameras/RoomCamera.h"

// The pyramid.

// Along the upper way, down the stairs, up the shaft and out.
class Level2_8_3Camera : public RoomCamera {
 public:
  explicit Level2_8_3Camera(Level& level);
};

// The great lift, held in the middle of the view.
class Level2_8_4Camera : public RoomCamera {
 public:
  explicit Level2_8_4Camera(Level& level);
};

// The arena.
class Level2_8_6Camera : public RoomCamera {
 public:
  explicit Level2_8_6Camera(Level& level);

  // To the middle of the arena; xTween tells when the view is there. Then back, until yStateMachine is in
  // IS_AREA_1_STATE again. Forcing that state gives the view back to the cat at once.
  void startCutscene() { yStateMachine.setState(IS_CUTSCENE_STATE); }
  void endCutscene() { yStateMachine.setState(IS_CUTSCENE_END_STATE); }

 private:
  double old_x = 0;
};
