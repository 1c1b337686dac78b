#include "entities/particles/ParticlesManager.h"

#include "entities/Entity.h"
#include "levels/cameras/ScreenCamera.h"

ParticlesManager::ParticlesManager(Level* level, Container& container)
    : level_(level), container_(container) {}

Particle& ParticlesManager::pushParticle(std::unique_ptr<GameSprite> sprite, double x, double y, double xVel,
                                         double yVel, double friction, double p1, double p2, double p3,
                                         double p4) {
  Particle& particle = particles[next_];
  next_ = (next_ + 1) % particles.size();
  container_.addChild(*sprite);
  return particle = {.sprite = std::move(sprite),
                     .level = level_,
                     .xPos = x,
                     .yPos = y,
                     .originalXPos = x,
                     .originalYPos = y,
                     .xVel = xVel,
                     .yVel = yVel,
                     .friction = friction,
                     .foo1 = p1,
                     .foo2 = p2,
                     .foo3 = p3,
                     .foo4 = p4};
}

Particle& ParticlesManager::pushBackParticle(std::unique_ptr<GameSprite> sprite, double x, double y,
                                             double xVel, double yVel, double friction, double p1, double p2,
                                             double p3, double p4) {
  Particle& particle = pushParticle(std::move(sprite), x, y, xVel, yVel, friction, p1, p2, p3, p4);
  container_.setChildIndex(*particle.sprite, 0);
  return particle;
}

void ParticlesManager::update() {
  for (Particle& particle : particles) {
    const auto sprite = particle.sprite;  // its own behaviour may put something else into this place
    if (!sprite) continue;
    if (!particle.DO_NOT_UPDATE) {
      particle.xVel *= particle.friction, particle.yVel *= particle.friction;
      particle.xPos += particle.xVel, particle.yPos += particle.yVel;
    }
    if (auto* behaviour = dynamic_cast<ParticleSprite*>(sprite.get())) behaviour->behave(particle);
    if (particle.dead) particle.sprite.reset();
  }
}

void ParticlesManager::updateScreenPositions(const ScreenCamera& camera) {
  for (const Particle& particle : particles) {
    if (!particle.sprite) continue;
    Point place{particle.xPos, particle.yPos};
    if (const Entity* entity = particle.entity)
      place.x += particle.originalXPos + entity->xPos, place.y += particle.originalYPos + entity->yPos;
    place = camera.place(place.x, place.y);
    particle.sprite->moveTo(place.x, place.y);
    particle.sprite->updateScreenPosition();
  }
}
