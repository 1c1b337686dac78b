/*
 * Gathers the enemies and collisions inside an area and puts them to sleep, then wakes or resets
 * them when the area enters or leaves the view. Work is done on a change of view alone, and the
 * members found at construction are the ones it keeps.
 */
#include "levels/groups/Group.h"

#include "entities/enemies/EnemiesManager.h"
#include "levels/Level.h"
#include "levels/ScriptsManager.h"
#include "levels/collisions/CollisionsManager.h"

Group::Group(Level& level, const Rectangle& area) : level_(level), aabb(area) {
  const auto& all = level.enemiesManager->enemies;
  // The slot doubles as the index of the enemy's record, so groups must be built while both lists
  // still run in parallel. Empty slots are skipped but counted.
  for (int slot = 0; slot < all.size(); ++slot)
    if (Enemy* enemy = all[slot]; enemy && aabb.contains({enemy->xPos, enemy->yPos}))
      enemies.push_back({enemy, slot});
  for (Collision& collision : level.collisionsManager->collisions)
    if (aabb.contains({collision.xPos, collision.yPos})) collisions.push_back(&collision);
  deactiveAll();
}

void Group::update() {
  const bool inView = level_.camera->isInsideScreen(aabb);
  if (inView == IS_ACTIVE) return;
  IS_ACTIVE = inView;
  inView ? activeAll() : resetAll();
}

void Group::activeAll() {
  for (const Member& member : enemies) member.enemy->activate();
  for (Collision* collision : collisions) collision->activate();
}

void Group::deactiveAll() {
  for (const Member& member : enemies) member.enemy->deactivate();
  for (Collision* collision : collisions) collision->deactivate();
}

void Group::resetAll() {
  EnemiesManager& manager = *level_.enemiesManager;
  for (Member& member : enemies) {
    // The new enemy replaces the old pointer, while the record index stays for the next time.
    if (member.enemy->dead) {
      member.enemy = manager.createEnemy(level_.scriptsManager->levelEnemies[member.script]);
      manager.enemies.push_back(member.enemy);
    } else if (member.enemy->isDead() || !member.enemy->isInsideScreen()) {
      member.enemy->reset();
    } else {
      continue;  // it has followed the hero
    }
    member.enemy->deactivate();
  }
  for (Collision* collision : collisions) {
    // A dead collision is not brought back.
    if (collision->dead) continue;
    collision->reset();
    collision->deactivate();
  }
}
