#pragma once

#include "levels/collisions/LiquidCollision.h"

// It hurts the hero.
class LavaCollision : public LiquidCollision {
 public:
  LavaCollision(Level& level, double x, double y);

  void setOnTop();  // over what has sunk into it
  void checkEntitiesCollision() override;

 protected:
  void emitBubbles() override;

 private:
  void splash();
};
