#pragma once

#include "entities/bullets/Bullet.h"
#include "levels/ObjectList.h"

// The shots in a room.
class BulletsManager {
 public:
  explicit BulletsManager(Level&) {}

  ObjectList<Bullet> bullets;

  void update() {}
  void updateScreenPositions(const ScreenCamera&) {}
};
