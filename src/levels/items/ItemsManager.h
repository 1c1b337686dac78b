#pragma once

#include "levels/ObjectList.h"
#include "levels/items/Item.h"

// What can be collected in a room.
class ItemsManager {
 public:
  explicit ItemsManager(Level& level);
  ~ItemsManager() { items.removeAll(); }

  ObjectList<Item> items;

  void postInit();
  void update();
  void updateFreeze();
  void updateScreenPositions(const ScreenCamera& camera);
};
