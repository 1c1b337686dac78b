#pragma once

#include <array>

#include "entities/particles/Particle.h"

class ScreenCamera;

// The short effects of one layer. Places are taken in turn, whatever they still hold.
class ParticlesManager {
 public:
  ParticlesManager(Level* level, Container& container);

  std::array<Particle, 256> particles;

  Particle& pushParticle(std::unique_ptr<GameSprite> sprite, double x, double y, double xVel = 0,
                         double yVel = 0, double friction = 0, double p1 = 0, double p2 = 0, double p3 = 0,
                         double p4 = 0);
  // The same behind everything else in the layer.
  Particle& pushBackParticle(std::unique_ptr<GameSprite> sprite, double x, double y, double xVel = 0,
                             double yVel = 0, double friction = 0, double p1 = 0, double p2 = 0,
                             double p3 = 0, double p4 = 0);

  void update();
  void updateFreeze() {}
  void updateScreenPositions(const ScreenCamera& camera);
  void updatePostScreenPositions(const ScreenCamera&) {}

 private:
  Level* const level_;
  Container& container_;
  size_t next_ = 0;
};
