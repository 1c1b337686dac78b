#include "levels/backgrounds/BackgroundsManager.h"

#include "levels/Level.h"
#include "levels/ScriptsManager.h"

BackgroundsManager::BackgroundsManager(Level& level) : tiles(level.scriptsManager->levelTiles) {}

void BackgroundsManager::updateScreenPositions(const ScreenCamera& camera) {
  tiles.updateScreenPosition({double(camera.xPos()), double(camera.yPos())});
}
