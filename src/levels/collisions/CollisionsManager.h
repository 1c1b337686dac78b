#pragma once

#include "levels/ObjectList.h"
#include "levels/collisions/Collision.h"

// The terrain objects and mechanisms of a room.
class CollisionsManager {
 public:
  explicit CollisionsManager(Level& level);
  ~CollisionsManager() { collisions.removeAll(); }

  ObjectList<Collision> collisions;

  void postInit();
  void update();
  void postUpdate();
  void updateScreenPositions(const ScreenCamera& camera);
  void shake();
  void levelStart() {}
};
