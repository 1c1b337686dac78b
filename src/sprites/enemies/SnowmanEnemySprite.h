/*
 * Builds the snowman's eight clips in enum order; it has no stand, so clip 1 is the walk.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct SnowmanEnemySprite : EnemySprite {
  enum { walk = 1, turn, hurt, snowball, emerge, jump, fall, groundImpact };
  SnowmanEnemySprite() : EnemySprite({8, 4}, {16, 20}) {
    add({.frames = "snowmanEnemyWalkAnim_"_sprite, .seconds = {0.2, 0.2, 0.05, 0.2}});
    addTurn("snowmanEnemyTurnAnim_"_sprite);
    add({.frames = "snowmanEnemyHurtAnim_"_sprite, .loop = false});
    add({.frames = "snowmanEnemySnowballAnim_"_sprite, .loop = false});
    /* The last picture is held for 0.5 of the 0.8 seconds. */
    add({.frames = "snowmanEnemyEmergeAnim_"_sprite, .seconds = {0.1, 0.1, 0.1, 0.5}, .loop = false});
    add({.frames = "snowmanEnemyJumpAnim_"_sprite, .loop = false});
    /* Six quick frames make 0.45 seconds, and the slower last two bring the fall to 0.8. */
    add({.frames = "snowmanEnemyFallAnim_"_sprite,
         .seconds = {0.075, 0.075, 0.075, 0.075, 0.075, 0.075, 0.1, 0.25},
         .loop = false});
    add({.frames = "snowmanEnemyGroundImpactAnim_"_sprite, .seconds = {0.075, 0.35, 0.075}, .loop = false});
  }
};
