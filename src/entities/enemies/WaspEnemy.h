#pragma once

#include "entities/enemies/Dash.h"
#include "entities/enemies/Enemy.h"

// Patrols about its home, takes aim at a cat before it, darts and flies back. Its position is its middle.
class WaspEnemy : public Enemy {
 public:
  WaspEnemy(Level& level, double x, double y, int direction, int radiusInTiles);

  double getMidXPos() const override { return xPos; }

 private:
  void patrol();
  void takeAim();
  void dive();

  const double RADIUS;
  Dash dash_{*this};
  int aim_time = 0;
};
