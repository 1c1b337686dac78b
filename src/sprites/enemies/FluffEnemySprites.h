/*
 * Sets up the clips of floating dust, a small pollen enemy and its leaf.
 */
#pragma once

#include "game_utils/Chance.h"
#include "sprites/enemies/EnemySprite.h"

struct DustEnemySprite : EnemySprite {
  enum { hover = 1 };
  static constexpr double kBreath = 0.5;  // the first one is shorter, so that no two are in step
  DustEnemySprite() {
    // A draw of 0.2 gives 0.2 + 0.5, so 0.7 seconds, and the clip then stops until it is started
    // again.
    add({.frames = "dustEnemyFloatAnim_"_sprite,
         .seconds = {Chance::between(0, kBreath), kBreath},
         .loop = false});
  }
};

struct SmallPollenEnemySprite : EnemySprite {
  enum { sleep = 1, hurt, drift };
  SmallPollenEnemySprite() {
    add({.frames = "smallPollenEnemySleepAnim_"_sprite, .seconds = {1, 0.5}, .loop = false});
    // These are the times of addQuick(), which would leave the clip looping; this one stops at its
    // end.
    add({.frames = "smallPollenEnemyHurtAnim_"_sprite,
         .seconds = {0.075, 0.075, 0.075, 0.075},
         .loop = false});
    add({.frames = "smallPollenEnemyFloatAnim_"_sprite, .seconds = {0.4, 0.4}});
  }
};

struct SmallPollenLeafSprite : GameSprite {
  SmallPollenLeafSprite() { add({.frames = "smallPollenLeafSpriteAnim_"_sprite, .at = {-8, -8}}); }
};
