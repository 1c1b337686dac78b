#pragma once

#include "sprites/hud/HudSprites.h"

class Level;

// In the very first room two arrows show where to touch, until the player has walked.
class WalkingArrows : public Container {
 public:
  WalkingArrows();
  void update(const Level& level);

 private:
  ArrowHudSprite sxArrow, dxArrow;
  int counter1 = 0;  // from 1 on the player has walked
};
