#pragma once

#include "levels/collisions/CarrierCollision.h"
#include "sprites/Assembly.h"

// A conveyor belt. It moves whoever stands on it by a pixel in each frame.
class ConvoyBeltCollision : public CarrierCollision {
 public:
  ConvoyBeltCollision(Level& level, double x, double y, double width, int direction);

  const int DIRECTION;

  void destroy() override;
  void update() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  bool carries(const Entity& entity) const override;
  void release(Entity& entity) override;

 private:
  void push(Entity& rider) const;

  Assembly convoySprites;
};
