#pragma once

#include <vector>

#include "levels/collisions/CarrierCollision.h"
#include "sprites/Assembly.h"

// A platform of a wheel, which moves it. Type 1 is narrower, in the middle of the same 64 pixels.
class GreenPlatformCollision : public HeroCarrierCollision {
 public:
  GreenPlatformCollision(Level& level, double x, double y, int type = 0);

  void update() override { carry(); }
  void checkEntitiesCollision() override;
};

// A wheel about its place. It has a platform, on a spoke of gears, for each one that the layout puts near it.
class CircularEngineCollision : public Collision {
 public:
  CircularEngineCollision(Level& level, double x, double y, double radius, int turning);

  std::vector<GreenPlatformCollision*> collisions;  // the collisions manager knows nothing of them

  void destroy() override;
  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  Point onSpoke(int platform, double distance) const;  // from the hub, in whole pixels

  const bool IS_CLOCKWISE;
  const int gearsPerSpoke;
  double sinCounter = 0;  // at 0 the first platform is at the bottom
  Assembly gears;         // spoke after spoke
};
