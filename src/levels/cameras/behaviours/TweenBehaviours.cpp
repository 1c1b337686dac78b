/*
 * Counts time in steps of 1/60 second and hands it to an easing function with the start, the way
 * and the duration. Entering or scrollTo resets the count, and updates run it up to the end.
 */
#include "levels/cameras/behaviours/TweenBehaviours.h"

#include "levels/Level.h"

namespace {
constexpr double kFrame = 1.0 / 60;
}

void TweenShiftBehaviour::start(double way) {
  way_ = way;
  tick = 0;
  POSITION_REACHED_FLAG = false;
}

double TweenShiftBehaviour::advance(double from, Easing easing) {
  tick += kFrame;
  // Capping the time makes the last step use the full duration exactly, and later calls repeat it.
  if (tick >= time) {
    tick = time;
    POSITION_REACHED_FLAG = true;
  }
  return easing(tick, from, way_, time);
}

void CutsceneHorScrollBehaviour::scrollTo(double from, double to, double seconds, Easing easing) {
  IS_SCROLLING = true;
  level.camera->x = t_start = initial_x = from;
  t_diff = to - from;
  t_tick = 0;
  t_time = seconds;
  tween_function = easing;
}

void CutsceneHorScrollBehaviour::updateBehaviour(ScreenCamera& camera) {
  if (!IS_SCROLLING) return;
  t_tick += kFrame;
  if (t_tick >= t_time) {
    t_tick = t_time;
    IS_SCROLLING = false;
  }
  camera.x = tween_function(t_tick, t_start, t_diff, t_time);
}
