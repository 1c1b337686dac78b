/*
 * Keeps the map's short effects in a fixed ring and makes the ready-made bursts. All of them go
 * through pushParticle(); update() then moves the particles and frees finished sprites, and
 * updateScreenPosition() places those that remain.
 */
#include "interfaces/map/particles/MapParticlesManager.h"

#include "game_utils/Chance.h"
#include "interfaces/map/MapCamera.h"

MapParticle& MapParticlesManager::pushParticle(std::unique_ptr<MapParticleSprite> sprite, double x, double y,
                                               double xVel, double yVel, double friction,
                                               const OwnNumbers& own) {
  MapParticle& particle = particles[lastUsedParticle];
  lastUsedParticle = (lastUsedParticle + 1) % particles.size();
  // Must come before the move below, which leaves this pointer empty.
  container.addChild(*sprite);
  // The assignment destroys a sprite still in this place and sets counters and dead back to their
  // defaults. The reference holds good for this particle only until the ring comes round.
  return particle = {std::move(sprite), x, y, x, y, xVel, yVel, friction, own.foo1, own.foo2};
}

void MapParticlesManager::crateExplosion(double x, double y) {
  for (const int side : {1, -1})
    for (const auto& [below, yVel] : {Point{-4, -2}, Point{4, -1}})
      pushParticle(std::make_unique<MapWoodParticleSprite>(), x + 4 * side, y + below, side, yVel, 0.98,
                   MapParticle::After{30})
          .sprite->scaleX = side;
}

void MapParticlesManager::createStars(double x, double y) {
  // Speed and friction stay 0 because a star's path comes from its angle, an eighth of a turn
  // apart.
  for (int i = 0; i < 8; ++i)
    pushParticle(std::make_unique<MapStarParticleSprite>(), x, y, 0, 0, 0, MapParticle::Star{i * kTurn / 8});
}

void MapParticlesManager::itemSparkles(std::string_view colour, double x, double y, int amount) {
  if (colour != "yellow") return;
  // A negative amount gives 2 sparkles, 10 gives 4, 24 gives 6 and 100 gives 25.
  const int count = amount < 0 ? 2 : amount < 24 ? 4 : amount / 4;
  for (int i = 0; i < count; ++i) {
    // Each sparkle gets a random angle within its own slice of the circle, so they spread without
    // clumping.
    const double angle = Chance::between(i, i + 1) * kTurn / count;
    auto sparkle = std::make_unique<MapYellowSparkleParticleSprite>();
    sparkle->gfxHandleClip().gotoAndStop(1 + i % 2);
    pushParticle(std::move(sparkle), x, y, std::sin(angle) * 8, std::cos(angle) * 8, 0.7,
                 MapParticle::After{i % 2 ? 10.0 : 15.0});
  }
}

void MapParticlesManager::update() {
  for (MapParticle& particle : particles) {
    if (particle.sprite) particle.update();
    // An empty place may still be marked dead; resetting it again does nothing.
    if (particle.dead) particle.sprite.reset();
  }
}

void MapParticlesManager::updateScreenPosition(const MapCamera& camera) {
  for (const MapParticle& particle : particles)
    if (particle.sprite) camera.place(*particle.sprite, {particle.xPos, particle.yPos});
}
