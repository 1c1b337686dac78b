#pragma once

#include "levels/cameras/RoomCamera.h"

// From the harbour out to sea.

class Level2_1_1Camera : public RoomCamera {
 public:
  explicit Level2_1_1Camera(Level& level);

  // To the boat, or back to the cat. xTween tells when the view is there, IS_AREA_1_STATE that it is back.
  void startCutscene(bool start) { xStateMachine.performAction(start ? CUTSCENE_ACTION : END_ACTION); }

 private:
  double pre_cutscene_xPos = 0;
};

// The boat rocks on the sea.
class Level2_1_2Camera : public RoomCamera {
 public:
  explicit Level2_1_2Camera(Level& level);

  // Up into the sky with the leaping fish, or back.
  void startYCutscene(bool start) { yStateMachine.performAction(start ? CUTSCENE_ACTION : END_ACTION); }

 private:
  void updateAreas() override;

  double pre_cutscene_y = 0;
};

// Holds the rock until the scene there ends it with END_ACTION sideways.
class Level2_1_3Camera : public RoomCamera {
 public:
  explicit Level2_1_3Camera(Level& level);
};

// The wreck: over the water, under it, and the crow's nest.
class Level2_1_4Camera : public RoomCamera {
 public:
  explicit Level2_1_4Camera(Level& level);
};

// The hunter's sea. Its depths open only for who dives in over the shaft.
class Level2_1_5Camera : public RoomCamera {
 public:
  explicit Level2_1_5Camera(Level& level);

 private:
  void setDepth();
};
