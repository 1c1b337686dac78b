/*
 * Builds the squid's five clips in enum order, from walk = 1. A round of the walk takes 0.65
 * seconds, with a short third frame.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct SquidEnemySprite : EnemySprite {
  enum { walk = 1, turn, jump, ground, hurt };
  SquidEnemySprite() {
    add({.frames = "squidEnemyWalkAnim_"_sprite, .seconds = {0.2, 0.2, 0.05, 0.2}});
    addTurn("squidEnemyTurnAnim_"_sprite);
    add({.frames = "squidEnemyJumpAnim_"_sprite, .seconds = {0.1, 0.15}});
    add({.frames = "squidEnemyGroundAnim_"_sprite, .seconds = {0.1}, .loop = false});
    addQuick("squidEnemyHurtAnim_"_sprite);
  }
};
