#pragma once

#include "levels/cameras/RoomCamera.h"

// The desert town.

// The shore, and the water beside it.
class Level2_5_1Camera : public RoomCamera {
 public:
  explicit Level2_5_1Camera(Level& level);

  // High over the roofs. IS_CUTSCENE_2_STATE sinks slowly to the shore, IS_CUTSCENE_3_STATE goes on to the
  // street.
  void startCutscene() { yStateMachine.setState(IS_CUTSCENE_STATE); }
  void endCutscene();
  // IS_AREA_FLUTE_STATE rises to the sleeper on his roof, IS_AREA_FLUTE_1_STATE comes back by itself.
};

// The bazaar. Its scene leads the view on by GETS_INTO_AREA_2_ACTION to _4_: to the cats, to the soldiers at
// the left, and to Laal's door.
class Level2_5_2Camera : public RoomCamera {
 public:
  explicit Level2_5_2Camera(Level& level);
};

// The edge of the desert, with a hill in its middle.
class Level2_5_4Camera : public RoomCamera {
 public:
  explicit Level2_5_4Camera(Level& level);

  void startBlueTomoCutscene();  // to where the spirit appears
  void endBlueTomoCutscene();

 private:
  double pre_cutscene_x = 0, pre_cutscene_y = 0;
};
