#pragma once

#include "levels/collisions/CarrierCollision.h"
#include "sprites/collisions/PlatformCollisionSprites.h"

// A lift that stays where it is until a cutscene moves it.
class CutsceneYellowPlatformCollision : public CarrierCollision {
 public:
  CutsceneYellowPlatformCollision(Level& level, double x, double y) : CarrierCollision(level, x, y) {
    WIDTH = 64, HEIGHT = 8;
    aabb = {-2, -2, 68, 12};
    show(std::make_unique<YellowPlatformCollisionSprite>());
  }

  void update() override { carry(); }
};
