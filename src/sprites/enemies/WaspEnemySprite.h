/*
 * Builds the wasp's three clips; fly uses the stand frames, 0.05 seconds each, and the others do
 * not loop.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct WaspEnemySprite : EnemySprite {
  enum { fly = 1, turn, hurt };
  WaspEnemySprite() : EnemySprite({0, 0}) {
    add({.frames = "waspEnemyStandAnim_"_sprite, .seconds = {0.05, 0.05}});
    add({.frames = "waspEnemyTurnAnim_"_sprite, .loop = false});
    add({.frames = "waspEnemyHitAnim_"_sprite, .loop = false});
  }
};
