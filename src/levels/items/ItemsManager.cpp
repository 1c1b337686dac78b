#include "levels/items/ItemsManager.h"

ItemsManager::ItemsManager(Level&) {}

void ItemsManager::postInit() {
  for (Item& item : items) item.postInit();
}

void ItemsManager::update() {
  for (Item& item : items) {
    item.update();
    item.checkEntitiesCollision();
    if (item.dead) items.remove(item);
  }
}

void ItemsManager::updateFreeze() {
  for (Item& item : items) item.updateFreeze();
}

void ItemsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Item& item : items) item.updateScreenPosition(camera);
}
