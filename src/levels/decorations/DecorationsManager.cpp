#include "levels/decorations/DecorationsManager.h"

#include "levels/ObjectTable.h"
#include "levels/ScriptsManager.h"

static constexpr std::initializer_list<ObjectRow<Decoration>> kDecorations = {};

DecorationsManager::DecorationsManager(Level& level) {
  for (const GenericScript& record : level.scriptsManager->levelDecorations)
    decorations.push_back(makeObject(kDecorations, level, record));
}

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
