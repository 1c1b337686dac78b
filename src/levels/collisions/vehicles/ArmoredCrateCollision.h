#pragma once

#include "levels/collisions/BlockCollision.h"

// Solid for a cat, nothing to a tank or its shell. One that stands on the ground leaves a smoking wreck.
class ArmoredCrateCollision : public BlockCollision {
 public:
  ArmoredCrateCollision(Level& level, double x, double y, int stacked = 0);

  void update() override;
  void checkEntitiesCollision() override;
  bool isBulletCollision(const Bullet& bullet) override;
  void bulletCollision(Bullet&) override { burst(); }

 private:
  void burst();

  const bool IS_ON_TOP_OF_OTHER_CRATES;
  bool IS_DESTROYED = false;
  static inline int destroyed_frame = 1;  // the two wrecks take turns
};
