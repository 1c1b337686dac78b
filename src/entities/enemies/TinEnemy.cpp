/*
 * Adds a burst of one to three metal pieces to the normal handling of a hit. The burst is static
 * and takes the enemy and the nut as arguments, so others can use it.
 */
#include "entities/enemies/TinEnemy.h"

#include "entities/particles/ParticlesManager.h"
#include "game_utils/Chance.h"
#include "levels/Level.h"

void TinEnemy::hit(double sourceX, double sourceY, bool byAttack) {
  Enemy::hit(sourceX, sourceY, byAttack);
  scatterPieces(*this, sourceX, MetalNutParticleSprite);
}

void TinEnemy::scatterPieces(const Enemy& enemy, double sourceX, const ParticleKind& nut) {
  // Pieces fly away from the blow; one from exactly the middle sends them right.
  const int count = Chance::oneOf({2, 2, 3, 1}), side = sourceX > enemy.getMidXPos() ? -1 : 1;
  for (int i = 0; i < count; ++i) {
    const double blinksAfter = std::trunc(Chance::between(5, 20));
    const Point way{side * Chance::between(1, 3), -Chance::between(1, 3)};
    Particle& piece = enemy.level.particlesManager->pushParticle(
        i % 2 ? MetalBoltParticleSprite : nut, enemy.getMidXPos(), enemy.getMidYPos(), way.x, way.y, 0.98,
        Moves::After{blinksAfter});
    piece.clip().gotoAndPlay(Chance::between(1, 1 + piece.clip().numFrames()));
    piece.sprite->scaleX = side;
  }
}
