#include "levels/collisions/vehicles/Wreckage.h"

#include "entities/bullets/Bullet.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"
#include "levels/collisions/Collision.h"

bool Wreckage::isShellOn(const Bullet& bullet, const Collision& target) {
  return bullet.is(TankBulletSprite) && bullet.getAABB().intersects(target.getAABB());
}

void Wreckage::burst(ParticlesManager& layer, const ParticleKind& fire, Point middle, double near,
                     double far) {
  const double angle = Chance::phase(), distance = Chance::between(near, far), dx = std::sin(angle),
               dy = std::cos(angle);
  layer.pushParticle(fire, middle.x + dx * distance, middle.y + dy * distance, dx, dy, 0.9);
}

void Wreckage::smoulder(Level& level, int& counter, Point from, double height) {
  if (++counter <= 0) return;
  counter = Chance::oneOf({-60, -90, -120});
  const Point at{from.x + Chance::between(-2, 2), from.y + Chance::between(0, height)};
  const double phase = Chance::phase(), life = Chance::oneOf({80, 160});
  Particle& puff = level.topParticlesManager->pushBackParticle(DarkGreySmokeParticleSprite, at.x, at.y, 0, 0,
                                                               1, Moves::Column{phase, 0, life});
  if (Chance::of(0.5)) puff.clip().gotoAndStop(1);
}
