#pragma once

#include "levels/cameras/RoomCamera.h"

// The island.

// The beach. Down in the lagoon the view stays over it.
class Level2_2_1Camera : public RoomCamera {
 public:
  explicit Level2_2_1Camera(Level& level);
};

// The bay. The view goes deeper only while the cat is over the hole in the sea bed.
class Level2_2_2Camera : public RoomCamera {
 public:
  explicit Level2_2_2Camera(Level& level);

 private:
  void updateAreas() override;
};

// The cliff. The view climbs over the cove, and opens to the right for who walks on.
class Level2_2_4Camera : public RoomCamera {
 public:
  explicit Level2_2_4Camera(Level& level);

 private:
  void updateAreas() override;
};
