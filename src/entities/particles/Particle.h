#pragma once

#include <memory>

#include "sprites/GameSprite.h"

class Collision;
class Entity;
class Level;
struct Particle;

// The picture of a short effect. What the effect does depends on it alone.
struct ParticleSprite : GameSprite {
  virtual void behave(Particle& particle) = 0;  // after each of its moves
};

// A picture that moves by itself until it is over.
struct Particle {
  std::shared_ptr<GameSprite> sprite;  // none while the place is free
  Level* level = nullptr;              // none outside of rooms
  double xPos = 0, yPos = 0, originalXPos = 0, originalYPos = 0;
  double xVel = 0, yVel = 0, friction = 0;
  Entity* entity = nullptr;        // which it follows: then its positions count from there
  Collision* collision = nullptr;  // an object that its behaviour looks at
  bool dead = false;
  bool DO_NOT_UPDATE = false;  // it does not move by its speed
  double foo1 = 0, foo2 = 0, foo3 = 0, foo4 = 0;
  double counter1 = 0, counter2 = 0, counter3 = 0;
  int sound_counter = 0;

  // Follows the entity from now on. The place where it was pushed is its distance.
  void setEntity(Entity& entity);

  // For behaviours: shows and hides the picture in turns of so many updates, and ends at the given change.
  void blink(int period, int changes);
};
