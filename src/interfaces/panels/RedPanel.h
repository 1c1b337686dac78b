#pragma once

#include <deque>

#include "game_utils/StateMachine.h"
#include "platform/Container.h"
#include "platform/Image.h"

// The curtain behind a level's cards. It sweeps over the screen, and later on in the same direction and off
// it, always with its jagged edge towards what is still seen.
class RedPanel : public Container {
 public:
  enum Side { LEFT_RIGHT = 2, RIGHT_LEFT };
  RedPanel(Side side, double coverSeconds, double uncoverSeconds);

  void startAnimation();  // the next sweep
  void update();

  StateMachine stateMachine;  // IS_FADE_OUT_STATE: off the screen; IS_FADE_IN_STATE: covering it

 private:
  void sweep(double goal, double seconds);

  Container container;  // its origin is the outside of the edge
  std::deque<Image> images;
  Image full;
  bool TWEEN_COMPLETE = false;
};
