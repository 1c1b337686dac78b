#include "levels/backgrounds/MenuEffects.h"

#include "game_utils/Chance.h"

namespace {
constexpr double kGlowAlpha = 0.25, kBreath = 0.125;
}  // namespace

GlowQuad::GlowQuad(Edge edge, unsigned color)
    : Quad(Utils::WIDTH + 1, int(Utils::HEIGHT * 0.3), color), edge_(edge) {
  touchable = false;
  alphas.fill(0);
  alphas[edge] = alphas[edge + 1] = kGlowAlpha;
  for (auto& breath : breaths_) breath = {Chance::phase(), Chance::between(0.025, 0.05)};
}

void GlowQuad::update() {
  int corner = edge_;
  for (auto& [phase, speed] : breaths_) {
    if ((phase += speed) > kTurn) phase -= kTurn, speed = Chance::between(0.025, 0.065);
    alphas[corner++] = kGlowAlpha + kBreath * std::sin(phase);
  }
}

void ParticleLayer::update(double scrolledBy) {
  manager.update();
  for (Particle& particle : manager.particles) {
    if (!particle.sprite) continue;
    particle.sprite->moveTo(std::floor(particle.xPos - scrolledBy), std::floor(particle.yPos));
    particle.sprite->updateScreenPosition();
  }
}
