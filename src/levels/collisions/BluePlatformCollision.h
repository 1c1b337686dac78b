#pragma once

#include "levels/collisions/CarrierCollision.h"

// Once the hero has stood on it, it blinks, is gone for two seconds and fades in again. Type 1 is narrower.
class BluePlatformCollision : public HeroCarrierCollision {
 public:
  BluePlatformCollision(Level& level, double x, double y, int type);

  void update() override;
  void checkEntitiesCollision() override;
  void checkHeroPlatformCollision() override { checkEntitiesCollision(); }

 protected:
  bool carries(const Hero& hero) const override;

 private:
  enum Phase { STATE_VISIBLE, STATE_TOUCHED, STATE_DISAPPEAR, STATE_INVISIBLE, STATE_APPEAR };
  void begin(Phase phase) { STATE = phase, counter1 = 0; }

  Phase STATE = STATE_VISIBLE;
};
