#pragma once

#include "levels/ObjectList.h"
#include "levels/decorations/Decoration.h"

// The props of a room.
class DecorationsManager {
 public:
  explicit DecorationsManager(Level& level);
  ~DecorationsManager() { decorations.removeAll(); }

  ObjectList<Decoration> decorations;

  void update();
  void updateScreenPositions(const ScreenCamera& camera);
  void shake();
};
