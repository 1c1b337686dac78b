#pragma once

#include "levels/cameras/world_3/TrainCamera.h"

// The train: along its wagons, and up for a cat that is high above them, where `mayRise` lets it or when the
// cat would leave the view.
class WagonCamera : public TrainCamera {
 protected:
  WagonCamera(Level& level, Condition mayRise);
  bool isOnItsFeet() const;
};

class Level3_3_1Camera : public WagonCamera {
 public:
  explicit Level3_3_1Camera(Level& level);
};

class Level3_3_2Camera : public WagonCamera {
 public:
  explicit Level3_3_2Camera(Level& level);
};

// The dragon's scene looks ahead of the engine with GETS_INTO_AREA_2_ACTION sideways.
class Level3_3_3Camera : public WagonCamera {
 public:
  explicit Level3_3_3Camera(Level& level);

  void update() override;

 private:
  void updateAreas() override { RoomCamera::updateAreas(); }
};
