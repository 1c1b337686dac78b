#include "levels/decorations/DecorationsManager.h"

DecorationsManager::DecorationsManager(Level&) {}

void DecorationsManager::update() {
  for (Decoration& decoration : decorations) {
    decoration.update();
    if (decoration.dead) decorations.remove(decoration);
  }
}

void DecorationsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Decoration& decoration : decorations) decoration.updateScreenPosition(camera);
}

void DecorationsManager::shake() {
  for (Decoration& decoration : decorations) decoration.shake();
}
