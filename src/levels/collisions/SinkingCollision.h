#pragma once

#include "levels/collisions/CarrierCollision.h"

// A surface that carries only those who keep moving. Who stands sinks into it, and at last falls through.
class SinkingCollision : public CarrierCollision {
 public:
  bool isSinking() const override { return true; }
  void checkPostUpdateEntitiesCollision() override;

 protected:
  // The feet of one who walks are so far below its top.
  SinkingCollision(Level& level, double x, double y, double walkingDepth)
      : CarrierCollision(level, x, y), walkingDepth(walkingDepth) {}

  virtual bool isFirmUnder(const Entity& rider) const;
  virtual void sink(Entity& rider);
  void release(Entity& entity) override;

 private:
  const double walkingDepth;
};
