#pragma once

#include "sprites/enemies/EnemySprite.h"

struct GiantDragonEnemySprite : EnemySprite {
  enum { stand = 1, aim, toss, hurt };
  GiantDragonEnemySprite() : EnemySprite({16, 16}, {40, 44}) {
    add({.frames = "giantDragonEnemyStandAnim_"_sprite, .seconds = {0.2, 0.2, 0.2, 0.2}});
    add({.frames = "giantDragonEnemyAimAnim_"_sprite, .seconds = {0.1, 0.1}});
    add({.frames = "giantDragonEnemyTossAnim_"_sprite, .seconds = {0.1, 0.1, 0.1}, .loop = false});
    add({.frames = "giantDragonEnemyHurtAnim_"_sprite, .loop = false});
  }
};

// It beats to the right of its origin. Its frames have 24 rows more on top, for the upstroke.
struct GiantDragonWingSprite : GameSprite {
  GiantDragonWingSprite() {
    add({.frames = "giantDragonEnemyWingAnim_"_sprite,
         .at = {-16, -8 - 24},
         .seconds = {0.1, 0.1, 0.1, 0.1}});
  }
};
