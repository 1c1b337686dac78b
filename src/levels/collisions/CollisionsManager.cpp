/*
 * Builds the room's collision objects from the level's script records and passes updates, gate
 * signals and lever locks on to them. A frame runs update() and later postUpdate(); both skip
 * inactive objects and remove dead ones. update() also clears PLATFORMS_CHECK, so the first
 * checkHeroPlatformsCollision() after it does the work and later calls return at once.
 */
#include "levels/collisions/CollisionsManager.h"

#include <utility>

#include "levels/ScriptsManager.h"
#include "levels/collisions/LavaCollision.h"
#include "levels/scripts/ObjectTable.h"

CollisionsManager::CollisionsManager(Level& level) {
  // Must be set before the records are made, since objects take their index from it: with
  // CurrentSubLevel 2 it starts at 2 * ITEMS_PER_LEVEL.
  start_index = Utils::CurrentSubLevel * Utils::ITEMS_PER_LEVEL;
  for (const GenericScript& record : level.scriptsManager->levelCollisions)
    if (Collision* collision = collisionsScripts.make(level, record)) collisions.push_back(collision);
}

void CollisionsManager::postInit() {
  for (Collision& collision : collisions) collision.postInit();
}

void CollisionsManager::update() {
  PLATFORMS_CHECK = false;
  for (Collision& collision : collisions) {
    if (!collision.active) continue;
    collision.update();
    // Sees the object where update() has just put it, and runs even if update() marked it dead;
    // removal waits for both.
    collision.checkEntitiesCollision();
    if (collision.dead) collisions.remove(collision);
  }
}

void CollisionsManager::postUpdate() {
  for (Collision& collision : collisions) {
    if (!collision.active) continue;
    collision.checkPostUpdateEntitiesCollision();
    if (collision.dead) collisions.remove(collision);
  }
}

void CollisionsManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Collision& collision : collisions) collision.updateScreenPosition(camera);
}

void CollisionsManager::shake() {
  for (Collision& collision : collisions) collision.shake();
}

void CollisionsManager::openGate(int id) {
  for (Collision& collision : collisions) collision.openGate(id);
}

void CollisionsManager::closeGate(int id) {
  for (Collision& collision : collisions) collision.closeGate(id);
}

void CollisionsManager::lockLevers(int id) {
  for (Collision& collision : collisions) collision.lockLever(id);
}

void CollisionsManager::checkHeroPlatformsCollision() {
  if (std::exchange(PLATFORMS_CHECK, true)) return;
  for (Collision& collision : collisions)
    if (collision.active) collision.checkHeroPlatformCollision();
}

void CollisionsManager::setLavaOnTop() {
  for (LavaCollision& lava : collisions.of<LavaCollision>()) lava.setOnTop();
}
