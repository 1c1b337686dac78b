/*
 * Builds the raider's eight clips in enum order. Aim, toss, preJump and jump do not loop; the
 * listed times are 0.25 seconds for aim, 0.3 for toss and 0.5 for the crouch of preJump before the
 * jump.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct RaiderEnemySprite : EnemySprite {
  enum { stand = 1, walk, turn, hurt, aim, toss, preJump, jump };
  RaiderEnemySprite() : EnemySprite({8, 4}, {16, 20}) {
    add({.frames = "raiderEnemyStandAnim_"_sprite});
    add({.frames = "raiderEnemyWalkAnim_"_sprite, .seconds = {0.1, 0.1, 0.1}});
    addTurn("raiderEnemyTurnAnim_"_sprite);
    addQuick("raiderEnemyHitAnim_"_sprite);
    add({.frames = "raiderEnemyAimAnim_"_sprite, .seconds = {0.25}, .loop = false});
    add({.frames = "raiderEnemyTossAnim_"_sprite, .seconds = {0.1, 0.2}, .loop = false});
    add({.frames = "raiderEnemyPreJumpAnim_"_sprite, .seconds = {0.5}, .loop = false});
    add({.frames = "raiderEnemyJumpAnim_"_sprite, .loop = false});
  }
};
