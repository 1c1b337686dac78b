#pragma once

#include "game_utils/StateMachine.h"

class Level;
class ScreenCamera;

// The darkness over a room, with its lights.
class DarkManager {
 public:
  explicit DarkManager(Level&) {}

  StateMachine stateMachine;  // IS_ON_STATE while it is dark

  void update() {}
  void updateScreenPositions(const ScreenCamera&) {}
};
