#pragma once

#include "entities/enemies/Enemy.h"

// Waits unseen until the cat is near, and then drifts down on it from above the view, trailing smoke.
class GenieEnemy : public Enemy {
 public:
  GenieEnemy(Level& level, double x, double y, int direction);

  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  void integratePositionAndCollisionDetection() override;
  void lurk();
  void drift();
  void puff();

  const bool LIMIT_X_POS;  // it keeps away from a door that the cat cannot open
  Point lastPuff_{getMidXPos(), getMidYPos()};
};
