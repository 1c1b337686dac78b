/*
 * Tests whether a tank shell overlaps a target, and lets smoke rise at random intervals.
 */
#include "levels/collisions/vehicles/Wreckage.h"

#include "entities/bullets/Bullet.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/collisions/Collision.h"

bool Wreckage::isShellOn(const Bullet& bullet, const Collision& target) {
  return bullet.is(TankBulletSprite) && bullet.getAABB().intersects(target.getAABB());
}

void Wreckage::smoulder(Level& level, int& counter, Point from, double height) {
  // The caller keeps the counter between updates. Zero gives a puff at once; after -60 the next
  // one comes on the 61st call.
  if (++counter <= 0) return;
  counter = Chance::oneOf({-60, -90, -120});
  const Point at{from.x + Chance::between(-2, 2), from.y + Chance::between(0, height)};
  Moves::vary(level.topParticlesManager->pushBackParticle(DarkGreySmokeParticleSprite, at.x, at.y));
}
