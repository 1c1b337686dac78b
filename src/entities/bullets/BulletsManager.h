#pragma once

class Level;
class ScreenCamera;

// The shots in a room.
class BulletsManager {
 public:
  explicit BulletsManager(Level&) {}

  void update() {}
  void updateScreenPositions(const ScreenCamera&) {}
};
