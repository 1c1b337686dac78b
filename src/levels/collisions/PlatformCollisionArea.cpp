#include "levels/collisions/PlatformCollisionArea.h"

#include "entities/enemies/EnemiesManager.h"
#include "levels/Level.h"
#include "levels/items/ItemsManager.h"

PlatformCollisionArea::PlatformCollisionArea(Level& level, double x, double y, double width, double height)
    : HeroCarrierCollision(level, x, y) {
  WIDTH = width, HEIGHT = height;
  aabb = {-4, -2, width + 8, 16};
}

void PlatformCollisionArea::checkEntitiesCollision() {
  checkHero();
  for (Enemy& enemy : level.enemiesManager->enemies) hold(enemy);
  for (Item& item : level.itemsManager->items)
    if (item.standsOnLedges()) hold(item);
}

void PlatformCollisionArea::hold(Entity& entity) const {
  if (entity.yVel < 0 || !getAABB().intersects(entity.getAABBPhysics())) return;
  entity.yPos = yPos - entity.aabbPhysics.bottom();
  entity.yVel = 0;
  entity.groundCollision();
}
