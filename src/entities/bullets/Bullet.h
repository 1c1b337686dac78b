#pragma once

#include "SoundId.h"
#include "entities/Entity.h"
#include "entities/bullets/BulletKinds.h"

struct Particle;
struct ParticleKind;

// A shot. Its position is its middle. One without a picture waits for its turn.
class Bullet : public Entity, public OwnNumbers {
 public:
  explicit Bullet(Level& level) : Entity(level, 0, 0, LEFT) {}

  bool IS_HELPER = false;  // it is on the hero's side, and hits enemies and objects instead
  double POWER = 1;        // the energy that it takes from an enemy

  bool is(const BulletKind& other) const { return sprite && kind_ == &other; }
  GameMovieClip& clip() const { return sprite->gfxHandleClip(); }

  // Whatever it was before is gone without a trace.
  void assignNewValues(const BulletKind& kind, Point place, Point velocity, double friction);
  void removeSprite() { sprite.reset(); }
  void setDead(bool kill = true);  // an object has stopped it; a tank's shell goes on for a moment
  void fireBulletImpact() const;   // sparks

  void update() override;
  void checkEntitiesCollision();
  void checkCollisionsCollision();
  void updateScreenPosition(const ScreenCamera& camera) override;
  bool isInsideScreen() const override;

  bool allowPlatformCollision(const Collision&) const override { return yVel >= 0; }
  void groundCollision() override { react(&BulletKind::ground); }
  void wallCollision(int = 1) override { react(&BulletKind::wall); }
  void ceilCollision() override { react(&BulletKind::ceiling); }

  // What the kinds work with.
  int age = 0;  // its updates; 1 in the first
  int bounces = 0;
  int life = 0;                  // the age after which it blinks out; 0: never
  int last_update = 0;           // the age at which it is over; 0: none
  bool IS_DISAPPEARING = false;  // it hits nothing
  void blinkOutFromNow() { life = age; }
  void bounce(double speed, SoundId sound);           // upwards; it loses some of its way
  Particle& leave(const ParticleKind& effect) const;  // where it is
  bool isInSea(double above = 0) const { return Utils::SEA_LEVEL > 0 && yPos >= Utils::SEA_LEVEL - above; }

 private:
  void react(BulletKind::Deed BulletKind::*deed);
  void blinkOut(int updates);
  void hitEnemies();
  void hitHero();
  bool isHeroFacingBullet() const;

  const BulletKind* kind_ = nullptr;
};
