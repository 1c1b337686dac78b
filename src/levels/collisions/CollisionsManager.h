#pragma once

#include "levels/ObjectList.h"
#include "levels/collisions/Collision.h"

// The terrain objects and mechanisms of a room.
class CollisionsManager {
 public:
  explicit CollisionsManager(Level& level);
  ~CollisionsManager() { collisions.removeAll(); }

  ObjectList<Collision> collisions;
  static inline int start_index = 0;  // of the next clod in Utils::LEVEL_CLOD_ITEMS, while they are made

  void postInit();
  void update();
  void postUpdate();
  void updateScreenPositions(const ScreenCamera& camera);
  void shake();
  void levelStart() {}

  void openGate(int id);
  void closeGate(int id);
  void lockLevers(int id);
  void checkHeroPlatformsCollision();  // once a frame
  void setLavaOnTop();

 private:
  bool PLATFORMS_CHECK = false;  // done in this frame
};
