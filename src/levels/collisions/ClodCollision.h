#pragma once

#include "game_utils/StateMachine.h"
#include "levels/collisions/Collision.h"

// A mound of earth, which a hero with the shovel digs up once in a run. Kind 0 hides the bell of that number,
// kind 1 so many coins.
class ClodCollision : public Collision {
 public:
  ClodCollision(Level& level, double x, double y, int kind, int amount, int index);

  StateMachine stateMachine;

  void update() override;
  void checkEntitiesCollision() override;

 private:
  GameMovieClip& choose(int clip);
  void reward();
  void giveCoin();

  const int kind;
  int amount;
  const int clod_index;  // in Utils::LEVEL_CLOD_ITEMS
  bool IS_GIVING_COINS = false;
};
