/*
 * Hands the hero the middle, top and bottom of the rope on each check in which his physics box
 * meets its area, which is 4 pixels narrower on either side.
 */
#include "levels/collisions/RopeAreaCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"

RopeAreaCollision::RopeAreaCollision(Level& level, double x, double y, double width, double height)
    : Collision(level, x, y) {
  WIDTH = width, HEIGHT = height;
  aabb = {4, 0, width - 8, height};
}

void RopeAreaCollision::checkEntitiesCollision() {
  const Rectangle rope = getAABB();
  if (rope.intersects(level.hero->getAABBPhysics()))
    level.hero->ropeCollision(*this, rope.x + rope.width / 2, rope.y, rope.bottom());
}
