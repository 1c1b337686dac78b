#pragma once

#include "levels/cameras/RoomCamera.h"

// The industrial area.

// The loading yard.
class Level1_6_2Camera : public RoomCamera {
 public:
  explicit Level1_6_2Camera(Level& level);

  void startCutscene(bool horizontal);   // down to the road; to the generals
  void startCutscene2(bool horizontal);  // back to the gate; up to the cat, and then play goes on

 private:
  void updateAreas() override;
};

// The crossroads. Its left margin opens for who walks into the hidden loft.
class Level1_6_3Camera : public RoomCamera {
 public:
  explicit Level1_6_3Camera(Level& level);

 private:
  void updateAreas() override;
};

// The back street. Follows a cat that falls in from the roofs.
class Level1_6_5Camera : public RoomCamera {
 public:
  explicit Level1_6_5Camera(Level& level);

 private:
  void updateAreas() override;
};
