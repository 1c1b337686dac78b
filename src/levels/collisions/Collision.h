#pragma once

#include "levels/LevelObject.h"

class Bullet;

// An object of a room that is no entity: an area, a platform, a block, a machine, a mechanism.
// It is built before the heroes, the camera and the enemies; what needs them waits for postInit().
class Collision : public LevelObject {
 public:
  using LevelObject::LevelObject;

  double RADIUS = 0;
  double yValue = 0;        // a limit for particles that belong to the object
  bool IS_MELTING = false;  // an ice block has begun to melt

  virtual void checkEntitiesCollision() {}            // after its update, before the entities move
  virtual void checkPostUpdateEntitiesCollision() {}  // after the hero has moved
  virtual bool isSinking() const { return false; }    // whoever it carries sinks into it

  // What the collisions manager passes on to all: gates and levers belong together by their numbers, and when
  // a platform lets go of the hero, another one may take it over in the same frame.
  virtual void openGate(int /*id*/) {}
  virtual void closeGate(int /*id*/) {}
  virtual void lockLever(int /*id*/) {}
  virtual void checkHeroPlatformCollision() {}

  // A tank's shell asks every object whether it strikes it.
  virtual bool isBulletCollision(const Bullet&) { return false; }
  virtual void bulletCollision(Bullet&) {}

  virtual bool isInsideInnerScreen() const;  // at least 16 pixels of it

 protected:
  bool touchesHero() const;

  int counter1 = 0, counter2 = 0, counter3 = 0;
};
