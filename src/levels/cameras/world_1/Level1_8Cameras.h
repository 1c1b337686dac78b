#pragma once

#include "levels/cameras/RoomCamera.h"

// The crane hall.

// A floor, a cellar below it, and in some rooms a climb above it at the right.
class CraneHallCamera : public RoomCamera {
 protected:
  CraneHallCamera(Level& level, int floor, bool hasClimb);
};

class Level1_8_1Camera : public CraneHallCamera {
 public:
  explicit Level1_8_1Camera(Level& level);
};

class Level1_8_2Camera : public CraneHallCamera {
 public:
  explicit Level1_8_2Camera(Level& level);
};

class Level1_8_3Camera : public CraneHallCamera {
 public:
  explicit Level1_8_3Camera(Level& level);

  // To the arena, if the cat is in the tank; xTween tells when the view is there. Or back to the tank.
  void startCutscene(bool start) { xStateMachine.performAction(start ? CUTSCENE_ACTION : END_ACTION); }
};
