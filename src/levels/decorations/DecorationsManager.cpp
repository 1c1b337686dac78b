#include "levels/decorations/DecorationsManager.h"

#include "levels/ScriptsManager.h"
#include "levels/decorations/Decoration.h"
#include "levels/scripts/ObjectTable.h"

// Each of these takes a place among the room's coin flags, with a coin in it or without.
static constexpr int kCoinTypes[] = {7, 19, 28, 31};

DecorationsManager::DecorationsManager(Level& level) {
  int start_index = Utils::CurrentSubLevel * Utils::ITEMS_PER_LEVEL;
  for (const GenericScript& record : level.scriptsManager->levelDecorations) {
    Decoration* decoration = decorationsScripts.make(level, record);
    if (std::ranges::count(kCoinTypes, record.type)) decoration->level_index = start_index++;
    decorations.push_back(decoration);
  }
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
