#include "levels/collisions/FullAreaCollision.h"

#include "entities/Hero.h"
#include "levels/Level.h"

// So little of a cat's width finds no hold on its edge. The ground would not carry the cat there either, and
// it would hang in the air for good.
static constexpr double kNoHold = 2;

FullAreaCollision::FullAreaCollision(Level& level, double x, double y, double width, double height)
    : Collision(level, x, y) {
  cover({x, y, width, height});
}

void FullAreaCollision::cover(const Rectangle& area) {
  xPos = area.x, yPos = area.y, WIDTH = area.width, HEIGHT = area.height;
  aabb = {0, 0, WIDTH, HEIGHT};
}

void FullAreaCollision::checkPostUpdateEntitiesCollision() {
  if (!ENABLED) return;
  Hero& hero = *level.hero;
  const Rectangle body = hero.getAABBPhysics(), overlap = body.intersection(getAABB());
  if (overlap.empty()) return;
  const bool isBelow = body.y > yPos + HEIGHT / 2;
  const bool findsNoHold = !isBelow && !hero.IS_IN_WATER && overlap.width < kNoHold;
  if (overlap.width > overlap.height && !findsNoHold) {
    hero.yPos = isBelow ? yPos + HEIGHT - hero.aabbPhysics.y : yPos - hero.aabbPhysics.bottom();
    if (!hero.IS_IN_WATER) hero.yVel = 0;
  } else {
    const bool isAtLeft = body.x < xPos + WIDTH / 2;
    hero.xPos = isAtLeft ? xPos - hero.aabbPhysics.right() : xPos + WIDTH - hero.aabbPhysics.x;
  }
}
