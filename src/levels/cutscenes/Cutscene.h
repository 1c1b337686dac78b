#pragma once

#include "game_utils/StateMachine.h"

class Level;
class ScreenCamera;

// A scripted sequence in a room. Its constructor only keeps what it is given; initState() sets the stage,
// update() plays the script and ends it with END_ACTION, and overState() clears up. Both states call
// Cutscene's own first.
class Cutscene {
 public:
  explicit Cutscene(Level& level);
  Cutscene(const Cutscene&) = delete;
  virtual ~Cutscene() = default;

  Level& level;
  bool dead = false;
  bool IS_BLACK_BANDS = true;
  StateMachine stateMachine;

  void start() { stateMachine.setState(IS_INIT_STATE); }
  virtual void destroy() { stateMachine.destroy(); }

  virtual void update() {}
  virtual void updateScreenPosition(const ScreenCamera&) {}
  virtual void postUpdate() {}  // after the interface

 protected:
  virtual void initState();
  virtual void overState();
  virtual bool isShowHideCatButtonCutscene() const { return true; }

  int counter1 = 0, counter2 = 0, counter3 = 0;  // frames
  int PROGRESSION = 0;                           // the step of the script
};
