#pragma once

#include "levels/collisions/Mechanism.h"
#include "sprites/collisions/HazardSprites.h"

// A nozzle that rests, coughs, and then throws a jet of fire: to side 0 up, 1 right, 2 down or 3 left.
class FlameThrowerCollision : public Mechanism {
 public:
  FlameThrowerCollision(Level& level, double x, double y, int side, int startOn = 0);

  void postInit() override { reset(); }
  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  void reset() override;

 private:
  void offState(), turningOnState(), onState();
  void showFlame(int clip);
  void smokeParticles();

  const int SIDE;
  const bool startsOn;
  FlameCollisionSprite flameSprite;
};
