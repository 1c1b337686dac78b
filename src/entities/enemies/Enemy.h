#pragma once

#include "entities/Entity.h"

class Hero;

// Whoever is up to no good.
class Enemy : public Entity {
 public:
  Enemy(Level& level, double x, double y, int direction, int ai = 0)
      : Entity(level, x, y, direction), ORIGINAL_DIRECTION(direction), ai_index(ai) {
    WIDTH = HEIGHT = 16;
  }

  double energy = 1;

  virtual void checkHeroCollisionDetection(Hero&) {}
  virtual bool isWaterAllowed() const { return true; }  // it splashes where it crosses the surface
  // Also true for one that is still there, but that its group has to put back.
  virtual bool isDead() const { return dead; }
  void reset() override {
    Entity::reset();
    setZeroVelocity();
    DIRECTION = ORIGINAL_DIRECTION;
    energy = 1;
  }

 protected:
  const int ORIGINAL_DIRECTION;
  int ai_index;
};
