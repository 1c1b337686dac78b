#pragma once

#include <memory>

#include "entities/OwnNumbers.h"
#include "sprites/GameSprite.h"

class Collision;
class Entity;
class Level;
class ScreenCamera;
struct ParticleKind;

// A short effect: a picture that moves by itself until it is over.
struct Particle : OwnNumbers {
  Level* level = nullptr;              // none outside of rooms
  std::unique_ptr<GameSprite> sprite;  // none while the place is free
  const ParticleKind* kind = nullptr;  // none for a picture that is no particle sprite
  void (*moves)(Particle&) = nullptr;  // what it does after each step, as a rule what its kind does

  double xPos = 0, yPos = 0, originalXPos = 0, originalYPos = 0;
  double xVel = 0, yVel = 0;
  double friction = 0;             // a factor on both speeds before each step
  Entity* entity = nullptr;        // which it goes with: its places count from there
  Collision* collision = nullptr;  // an object that matters to it
  bool dead = false;
  bool DO_NOT_UPDATE = false;  // its speed does not move it
  double counter1 = 0, counter2 = 0, counter3 = 0;
  int sound_counter = 0;
  double t_start = 0, t_diff = 0, t_time = 0, t_tick = 0;  // a tween of its height, in seconds

  // Goes with the entity from now on. The place where it started is its distance.
  void setEntity(Entity& entity);
  void setTweenValues(double start, double diff, double time, double tick = 0) {
    t_start = start, t_diff = diff, t_time = time, t_tick = tick;
  }
  bool is(const ParticleKind& other) const { return kind == &other; }
  GameMovieClip& clip() const { return sprite->gfxHandleClip(); }

  void update();
  void updateFreeze();
  void updateScreenPosition(const ScreenCamera& camera);

  // What many kinds have in common.
  bool lands(double below = 0) const;  // it falls, and the cell at its place is not empty
  bool bounce(double below = 0);       // when it lands
  bool isInSea() const;
  void playOut() { dead |= clip().isComplete(); }
  // After so many updates it is hidden and shown in turns, and is over with the last change.
  void blinkOut(double updates, int period = 3, int changes = 7);
};
