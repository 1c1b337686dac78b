#pragma once

#include "sprites/GameSprite.h"

// It beats to the right of its origin. Its frames have 24 rows more on top, for the upstroke.
struct GiantFireDragonWingSprite : GameSprite {
  GiantFireDragonWingSprite() {
    add({.frames = "giantFireDragonEnemyWingAnim_"_sprite,
         .at = {-8, -8 - 24},
         .seconds = {0.1, 0.1, 0.1, 0.1}});
  }
};
