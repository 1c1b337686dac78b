#pragma once

#include "entities/Entity.h"

class Hero;

// A character that means well.
class NPC : public Entity {
 public:
  using Entity::Entity;

  bool isRateMe = false;  // it asks the player to rate the game

  virtual void checkHeroCollisionDetection(Hero&) {}
  virtual void rateThanks() {}
};
