#pragma once

#include "entities/Entity.h"

// Something that the hero collects.
class Item : public Entity {
 public:
  Item(Level& level, double x, double y) : Entity(level, x, y, LEFT) { WIDTH = HEIGHT = 16; }

  virtual void updateFreeze() {}  // while the world is frozen
  virtual void checkEntitiesCollision() {}
  virtual bool standsOnLedges() const { return false; }  // others fall through a PlatformCollisionArea
};
