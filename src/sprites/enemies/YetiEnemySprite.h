/*
 * Builds the yeti's six clips in enum order. The jump keeps switching between two frames of 0.1
 * seconds, while frozen does not loop.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct YetiEnemySprite : EnemySprite {
  enum { stand = 1, turn, walk, hurt, jump, frozen };
  YetiEnemySprite() {
    add({.frames = "yetiEnemyStandAnim_"_sprite, .loop = false});
    addTurn("yetiEnemyTurnAnim_"_sprite);
    addQuick("yetiEnemyWalkAnim_"_sprite);
    addQuick("yetiEnemyHurtAnim_"_sprite);
    add({.frames = "yetiEnemyJumpAnim_"_sprite, .seconds = {0.1, 0.1}});
    add({.frames = "yetiEnemyFrozenAnim_"_sprite, .loop = false});
  }
};
