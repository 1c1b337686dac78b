#pragma once

#include <deque>

#include "levels/collisions/Mechanism.h"
#include "sprites/collisions/HazardSprites.h"

// A burning brick, round which a row of fireballs turns like the hand of a clock. A CircularRayScript about
// it gives the row's length, and an AiScript1 in that circle the side where it starts.
class FireCircleCollision : public Mechanism {
 public:
  FireCircleCollision(Level& level, double x, double y, int direction);

  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

  Point ball(int index) const;  // from the innermost

 private:
  void fetchRadius();
  int balls() const { return fireBallSprites.size(); }

  const bool IS_CLOCKWISE;
  double angle = 0;  // from straight down, against the clock
  std::deque<FireBallCollisionSprite> fireBallSprites;
};
