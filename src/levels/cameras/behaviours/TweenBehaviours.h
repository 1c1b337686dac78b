#pragma once

#include "entities/Easings.h"
#include "levels/cameras/ScreenCamera.h"

// These move one axis of the view from one place to another in a given time.

// Start, end and time are set before it is handed over; it then stays at the end.
class TweenShiftBehaviour : public CameraBehaviour {
 public:
  using CameraBehaviour::CameraBehaviour;

  double tick = 0, time = 1;  // in seconds
  bool POSITION_REACHED_FLAG = false;

 protected:
  void start(double way);
  double advance(double from, Easing easing);

 private:
  double way_ = 0;
};

class HorTweenShiftBehaviour : public TweenShiftBehaviour {
 public:
  using TweenShiftBehaviour::TweenShiftBehaviour;

  double x_start = 0, x_end = 0;
  Easing easingFunction = Easings::easeInOutSine;

  void enterBehaviour(ScreenCamera&) override { start(x_end - x_start); }
  void updateBehaviour(ScreenCamera& camera) override { camera.x = advance(x_start, easingFunction); }
};

class VerTweenShiftBehaviour : public TweenShiftBehaviour {
 public:
  using TweenShiftBehaviour::TweenShiftBehaviour;

  double y_start = 0, y_end = 0;

  void enterBehaviour(ScreenCamera&) override { start(y_end - y_start); }
  void updateBehaviour(ScreenCamera& camera) override { camera.y = advance(y_start, Easings::easeInOutSine); }
};

// Holds the view until a cutscene lets it pan.
class CutsceneHorScrollBehaviour : public CameraBehaviour {
 public:
  CutsceneHorScrollBehaviour(Level& level, double initialX) : CameraBehaviour(level), initial_x(initialX) {}

  bool IS_SCROLLING = false;
  double initial_x;

  void scrollTo(double from, double to, double seconds, Easing easing);
  void enterBehaviour(ScreenCamera& camera) override { camera.x = initial_x; }
  void updateBehaviour(ScreenCamera& camera) override;

 protected:
  double t_start = 0, t_diff = 0, t_tick = 0, t_time = 0;
  Easing tween_function = nullptr;
};
