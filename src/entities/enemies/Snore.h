#pragma once

#include "entities/particles/ParticlesManager.h"

// The signs that rise from a sleeper, one every two seconds.
class Snore {
 public:
  static Snore outOfStep() { return Snore(Utils::random.nextMax(kPause)); }  // with that of its neighbours
  explicit Snore(int delay = 0) : z_counter(-delay) {}

  void update(ParticlesManager& layer, Point from, bool driftsLeft = false) {
    if (z_counter++ <= kPause) return;
    z_counter = 0;
    layer.pushParticle(ZSleepParticleSprite, from.x, from.y, 0, 0, 0,
                       Moves::Snoring{.toLeft = double(driftsLeft)});
  }

 private:
  static constexpr int kPause = 120;

  int z_counter;
};
