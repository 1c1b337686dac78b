#pragma once

#include "entities/particles/ParticlesManager.h"
#include "platform/Quad.h"

// What lives in the air of the intro and of the title.

// A haze along one edge of the screen. Its two corners at that edge breathe, each in its own time.
class GlowQuad : public Quad {
 public:
  enum Edge { top = 0, bottom = 2 };  // the first of its corners
  GlowQuad(Edge edge, unsigned color);
  void update();

 private:
  const Edge edge_;
  struct {
    double phase, speed;
  } breaths_[2];
};

// Particles outside of a room, where there is no camera.
struct ParticleLayer : Container {
  ParticleLayer() { touchable = false; }
  void update(double scrolledBy = 0);

  ParticlesManager manager{nullptr, *this};
};
