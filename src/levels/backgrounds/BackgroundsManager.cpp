#include "levels/backgrounds/BackgroundsManager.h"

#include "Utils.h"
#include "levels/Level.h"
#include "levels/ScriptsManager.h"
#include "platform/Stage.h"

BackgroundsManager::BackgroundsManager(Level& level) : tiles(level.scriptsManager->levelTiles) {
  Utils::rootStage->color = 0xFFCB9A;  // the evening sky over the roof
}

void BackgroundsManager::updateScreenPositions(const ScreenCamera& camera) {
  tiles.updateScreenPosition({double(camera.xPos()), double(camera.yPos())});
}
