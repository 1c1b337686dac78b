#pragma once

#include "SoundId.h"
#include "levels/collisions/Mechanism.h"

// Hangs until the hero comes below it, shakes, and falls. It stays gone until its group starts afresh.
class FallingHazard : public Mechanism {
 public:
  void update() override;
  void checkEntitiesCollision() override;
  void reset() override;

 protected:
  struct Kind {
    double reach;  // to either side; with none it never falls
    SoundId shakeSound, landingSound;
    bool isStoppedByShield;
  };
  FallingHazard(Level& level, double x, double y, const Kind& kind);

  virtual void hang() {}
  virtual void impactParticles() = 0;

 private:
  void tremble();
  void fall();
  void hitHero();

  const Kind kind_;
};

class BigIcycleCollision : public FallingHazard {
 public:
  BigIcycleCollision(Level& level, double x, double y);

 private:
  void hang() override;
  void impactParticles() override;
};

class BigRockIcicleCollision : public FallingHazard {
 public:
  BigRockIcicleCollision(Level& level, double x, double y);

 private:
  void impactParticles() override;
};

// Its position is its middle. Only ID 1 is ripe.
class CoconutCollision : public FallingHazard {
 public:
  CoconutCollision(Level& level, double x, double y, int flip, int ID);

  double getMidXPos() const override { return xPos; }
  double getMidYPos() const override { return yPos; }

 private:
  void impactParticles() override;
};
