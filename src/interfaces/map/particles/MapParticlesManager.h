#pragma once

#include <array>
#include <string_view>

#include "entities/OwnNumbers.h"
#include "interfaces/map/particles/MapParticle.h"

class MapCamera;

// The effects of a page, in a ring: a new one takes the place of the oldest.
class MapParticlesManager {
 public:
  explicit MapParticlesManager(Container& container) : container(container) {}

  std::array<MapParticle, 256> particles;

  MapParticle& pushParticle(std::unique_ptr<MapParticleSprite> sprite, double x, double y, double xVel = 0,
                            double yVel = 0, double friction = 0, const OwnNumbers& own = {});
  void crateExplosion(double x, double y);
  void createStars(double x, double y);
  void itemSparkles(std::string_view colour, double x, double y, int amount);  // only "yellow" ones exist

  void update();
  void updateScreenPosition(const MapCamera& camera);

 private:
  Container& container;
  size_t lastUsedParticle = 0;
};
