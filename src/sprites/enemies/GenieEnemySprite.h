/*
 * Builds the genie's four clips in enum order; stand holds the single picture a of the walk
 * frames, and drift plays that whole set at 0.15 seconds a frame.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct GenieEnemySprite : EnemySprite {
  enum { stand = 1, turn, drift, hurt };
  GenieEnemySprite() {
    add({.frames = "genieEnemyWalkAnim_a"_sprite, .loop = false});
    addTurn("genieEnemyTurnAnim_"_sprite);
    add({.frames = "genieEnemyWalkAnim_"_sprite, .seconds = {0.15, 0.15, 0.15, 0.15}});
    addQuick("genieEnemyHurtAnim_"_sprite);
  }
};
