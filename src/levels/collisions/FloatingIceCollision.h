#pragma once

#include "levels/collisions/CarrierCollision.h"

// A block of ice that sways with the sea, and settles deeper under the hero.
class FloatingIceCollision : public HeroCarrierCollision {
 public:
  FloatingIceCollision(Level& level, double x, double y);

  void update() override;
  void checkEntitiesCollision() override;

 protected:
  bool carries(const Hero& hero) const override;

 private:
  double exactX, xVel = 0;
  int oldShift = Utils::SEA_X_SHIFT;
  double sinCounter1 = Utils::random.nextMax(6);
  double lighter_y_diff = 0;  // by its load
};
