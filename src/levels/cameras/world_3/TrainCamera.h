#pragma once

#include "levels/cameras/RoomCamera.h"

// Aboard the train. The view jumps at each pair of rail joints that it passes.
class TrainCamera : public RoomCamera {
 protected:
  using RoomCamera::RoomCamera;
  void updateAreas() override;
  void jolt();  // a frame of the ride

 private:
  int train_counter_1 = 0;
  double train_y_shift = 0;
};
