#pragma once

class Level;
class ScreenCamera;

// The darkness over a room, with its lights.
class DarkManager {
 public:
  explicit DarkManager(Level&) {}

  void update() {}
  void updateScreenPositions(const ScreenCamera&) {}
};
