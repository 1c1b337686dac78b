#pragma once

#include "levels/cameras/ScreenCamera.h"

// These hold one axis of the view. A new value counts from the next frame on.

class StaticHorBehaviour : public CameraBehaviour {
 public:
  StaticHorBehaviour(Level& level, double x) : CameraBehaviour(level), x_locked_at(x) {}

  double x_locked_at;

  void enterBehaviour(ScreenCamera& camera) override { camera.x = x_locked_at; }
  void updateBehaviour(ScreenCamera& camera) override { camera.x = x_locked_at; }
};

class StaticVerBehaviour : public CameraBehaviour {
 public:
  StaticVerBehaviour(Level& level, double y) : CameraBehaviour(level), yLockCoordinate(y) {}

  double yLockCoordinate;

  void enterBehaviour(ScreenCamera& camera) override { camera.y = yLockCoordinate; }
  void updateBehaviour(ScreenCamera& camera) override { camera.y = yLockCoordinate; }
};
