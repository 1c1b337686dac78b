/*
 * Fills a room's list of enemies from its marker records and passes updates, screen positions and
 * shakes on to them. In an update an active enemy moves first, is then tested against the hero,
 * and leaves the list if it is dead.
 */
#include "entities/enemies/EnemiesManager.h"

#include "entities/enemies/Enemy.h"
#include "levels/ScriptsManager.h"
#include "levels/scripts/ObjectTable.h"

EnemiesManager::EnemiesManager(Level& level) : level_(level) {
  for (const GenericScript& record : level.scriptsManager->levelEnemies)
    enemies.push_back(createEnemy(record));
}

Enemy* EnemiesManager::createEnemy(const GenericScript& record) {
  return enemiesScripts.make(level_, record);
}

int EnemiesManager::getEnemiesAlive() const {
  int alive = 0;
  for (const Enemy& enemy : enemies) alive += enemy.active;
  return alive;
}

void EnemiesManager::postInit() {
  for (Enemy& enemy : enemies) enemy.postInit();
}

void EnemiesManager::update() {
  for (Enemy& enemy : enemies) {
    // An inactive enemy neither moves nor touches the hero, and is not removed either.
    if (!enemy.active) continue;
    enemy.update();
    enemy.checkHeroCollisionDetection(*level_.hero);
    if (enemy.dead) enemies.remove(enemy);
  }
}

void EnemiesManager::updateScreenPositions(const ScreenCamera& camera) {
  for (Enemy& enemy : enemies) enemy.updateScreenPosition(camera);
}

void EnemiesManager::shake() {
  for (Enemy& enemy : enemies)
    if (enemy.active) enemy.shake();
}
