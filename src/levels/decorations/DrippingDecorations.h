#pragma once

#include "game_utils/StateMachine.h"
#include "levels/decorations/Decoration.h"

// A bead of water. One that hangs falls when the room is shaken, and grows again out of sight.
class DewDecoration : public Decoration {
 public:
  DewDecoration(Level& level, double x, double y, int flipVer);

  bool HAS_DRIPPED = false;
  int drip_delay = 0;  // updates until it falls; negative when it has

  void shake() override;
  void update() override;
};

// A drop under a ceiling that swells, hangs and falls, for ever.
class CondenseDecoration : public Decoration {
 public:
  CondenseDecoration(Level& level, double x, double y);

  StateMachine stateMachine;

  void update() override;

 private:
  void notFormedState();
  void formingState();
  void formedState();
  void tensionState();

  int counter1 = 0;
};
