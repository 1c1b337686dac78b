#pragma once

#include "entities/enemies/Enemy.h"
#include "entities/enemies/Stroll.h"

// Walks a while and stands a while, as fast as MAX_X_VEL lets it. From a ledge it falls straight down,
// kicking.
class StrollerEnemy : public Enemy {
 protected:
  using Enemy::Enemy;

  void strollStates(int standClip, int walkClip, int turnClip);

  Stroll stroll_;

 private:
  void walk();
};
