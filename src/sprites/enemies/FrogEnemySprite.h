/*
 * Builds the frog's six clips in the order of its enum, so the first one added is stand = 1 and
 * the last is hurt. A new clip needs the same place in both lists.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct FrogEnemySprite : EnemySprite {
  enum { stand = 1, turn, jump, fall, ground, hurt };
  FrogEnemySprite() {
    add({.frames = "frogEnemyStandAnim_"_sprite, .seconds = {0.075, 0.075}});
    addTurn("frogEnemyTurnAnim_"_sprite);
    add({.frames = "frogEnemyJumpAnim_"_sprite});
    add({.frames = "frogEnemyFallAnim_"_sprite});
    add({.frames = "frogEnemyGroundAnim_"_sprite, .seconds = {0.1}, .loop = false});
    addQuick("frogEnemyHurtAnim_"_sprite);
  }
};
