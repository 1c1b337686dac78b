/*
 * Lays a point once the flyer is 24 or more from the last mark, in a straight line; a longer jump
 * still lays just one. The flyer is held by reference and must outlive its trail.
 */
#include "entities/enemies/Trail.h"

#include "entities/Entity.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/Level.h"

Trail::Trail(const Entity& flyer) : flyer_(flyer) { restart(); }

void Trail::restart() { last_ = {flyer_.xPos, flyer_.yPos}; }

void Trail::update() {
  constexpr double kSpacing = 24;
  if (std::hypot(flyer_.xPos - last_.x, flyer_.yPos - last_.y) < kSpacing) return;
  restart();
  flyer_.level.particlesManager->pushBackParticle(WhitePointParticleSprite, flyer_.getMidXPos(),
                                                  flyer_.getMidYPos());
}
