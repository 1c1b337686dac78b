/*
 * Builds the rock's eight clips in enum order, ending with the two halves of its transformation.
 */
#pragma once

#include "game_utils/Chance.h"
#include "sprites/enemies/EnemySprite.h"

struct RockEnemySprite : EnemySprite {
  enum { stand = 1, walk, turn, hurt, preJump, jump, transformStart, transformEnd };
  RockEnemySprite() : EnemySprite({12, 10}, {20, 20}) {
    /* The first wait is drawn once, when the sprite is made, and stays. With 2.0 a round takes 2.3
       seconds, so rocks can blink out of step. */
    add({.frames = "rockEnemyStandAnim_"_sprite, .seconds = {Chance::oneOf({1.0, 2.0, 3.0}), 0.1, 0.1, 0.1}});
    addQuick("rockEnemyWalkAnim_"_sprite);
    addTurn("rockEnemyTurnAnim_"_sprite);
    addQuick("rockEnemyHurtAnim_"_sprite);
    add({.frames = "rockEnemyPreJumpAnim_"_sprite, .loop = false});
    add({.frames = "rockEnemyJumpAnim_"_sprite});
    add({.frames = "rockEnemyTransformStartAnim_"_sprite, .seconds = {0.2, 0.1}, .loop = false});
    add({.frames = "rockEnemyTransformEndAnim_"_sprite, .seconds = {0.1, 0.1}, .loop = false});
  }
};
