#pragma once

#include <functional>
#include <vector>

#include "game_utils/CollisionId.h"
#include "levels/collisions/Collision.h"

class Hero;

// A platform that carries whoever lands on it. In its update it moves and then takes its riders along; in its
// check it asks everybody who may ride, and puts the riders' feet on its top.
class CarrierCollision : public Collision {
 public:
  using Collision::Collision;

  void checkEntitiesCollision() override;  // asks the hero and the enemies
  void reset() override;

 protected:
  void carry();
  void checkRider(Entity& entity);
  virtual bool carries(const Entity& entity) const;  // it touches it and may ride
  virtual void release(Entity& entity);
  void forEachRider(const std::function<void(Entity&)>& visit) const;

 private:
  void letGo(CollisionId& rider);

  std::vector<CollisionId> _entities;  // who has been on it
  double oldXPos = 0;
};

// A platform for the hero alone.
class HeroCarrierCollision : public Collision {
 public:
  using Collision::Collision;

 protected:
  void carry();
  // Whether the hero stands on it.
  bool checkHero();
  virtual bool carries(const Hero& hero) const;

  Entity* entity = nullptr;  // the hero, while it does

 private:
  double oldXPos = 0;
};
