#pragma once

#include "entities/enemies/Enemy.h"

// Throws itself from the floor to the ceiling and back. The still kind only sits, and nothing beats it.
class YellowSlimeEnemy : public Enemy {
 public:
  enum Ai { kStill, kJumping };
  YellowSlimeEnemy(Level& level, double x, double y, int direction, int upsideDown, int ai);

  void updateScreenPosition(const ScreenCamera& camera) override;
  void groundCollision() override;
  void ceilCollision() override;
  void reset() override;

 private:
  void applyGravity() override;
  void jumpingStates();

  const bool original_isTopDown;
  bool isTopDown = original_isTopDown;  // changes when it lands
  bool isGravityDown = !isTopDown;      // changes when it jumps
};
