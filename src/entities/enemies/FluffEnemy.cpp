/*
 * Sheds one bit of pollen from a random point on a circle of radius 4 inside the body, upwards and
 * to the given side, with a random sway.
 */
#include "entities/enemies/FluffEnemy.h"

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

void FluffEnemy::pollenParticle(int side) const {
  const double angle = Chance::phase();
  // Sideways this gives 1.25 to 1.875, and -1 or -2 is upwards.
  const Point way{side * 1.25 * Chance::between(1, 1.5), Chance::oneOf({-1.0, -2.0})};
  const double speed = Chance::between(0.01, 0.03), width = Chance::between(4, 8);
  const Particle& puff = level.particlesManager->pushParticle(
      PollenParticleSprite, xPos + 7 + 4 * std::sin(angle), yPos + 6 + 4 * std::cos(angle), way.x, way.y, 1,
      Moves::Mote{speed, width});
  puff.clip().gotoAndStop(Chance::oneOf({1, 2}));
}
