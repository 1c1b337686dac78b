#pragma once

#include "levels/collisions/CarrierCollision.h"

// A ledge: whoever falls onto it stands.
class PlatformCollisionArea : public HeroCarrierCollision {
 public:
  PlatformCollisionArea(Level& level, double x, double y, double width, double height);

  void checkEntitiesCollision() override;

 private:
  void hold(Entity& entity) const;
};
