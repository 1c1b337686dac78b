#pragma once

#include "levels/cameras/RoomCamera.h"

// The ancient mine.

// What the big cat remembers. Its scene leads the view sideways: by GETS_INTO_AREA_2_ACTION to Kallio, 3 to
// the cats and 4 to the general. xTween tells when it is there.
class Level3_8_2Camera : public RoomCamera {
 public:
  explicit Level3_8_2Camera(Level& level);
};

// Down into the glow: three grounds, each held until the cat climbs above the middle of the view.
class Level3_8_3Camera : public RoomCamera {
 public:
  explicit Level3_8_3Camera(Level& level);
};

// Down with a cat that falls into the pit, and a still picture of the great wheel.
class Level3_8_4Camera : public RoomCamera {
 public:
  explicit Level3_8_4Camera(Level& level);
};

// The lake.
class Level3_8_5Camera : public RoomCamera {
 public:
  explicit Level3_8_5Camera(Level& level) : RoomCamera(level) { declareWaterAreas(208, 320); }
};

// The forge. Its basin is closed until the cat has climbed out of it.
class Level3_8_6Camera : public RoomCamera {
 public:
  explicit Level3_8_6Camera(Level& level);

 private:
  void updateAreas() override;
};

// The last two rooms. Their scenes lead the view to one place or another, where it stays; xTween tells when
// it is there. Then it goes back, until yStateMachine is in IS_AREA_1_STATE again.
class LastRoomCamera : public RoomCamera {
 public:
  void startCutscene() { yStateMachine.setState(IS_CUTSCENE_STATE); }
  void startCutscene2() { yStateMachine.setState(IS_CUTSCENE_2_STATE); }
  void endCutscene() { yStateMachine.setState(IS_CUTSCENE_END_STATE); }

 protected:
  LastRoomCamera(Level& level, int first, int second);

 private:
  double old_x = 0;
};

// The general's hall: where he is met, and the arena.
struct Level3_8_8Camera : LastRoomCamera {
  explicit Level3_8_8Camera(Level& level) : LastRoomCamera(level, 624, 1472) {}
};

// The way out: where the dragon lands, and what it leaves behind. IS_CUTSCENE_3_STATE of yStateMachine flies
// with it.
struct Level3_8_9Camera : LastRoomCamera {
  explicit Level3_8_9Camera(Level& level);
};
