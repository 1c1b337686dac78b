/*
 * Builds three slimes, each with its own list of clips. The numbers cannot be exchanged between
 * them: turn is 2 for the red goo but 5 for the dark slime, and the yellow one has none.
 */
#pragma once

#include "sprites/enemies/EnemySprite.h"

struct RedGooEnemySprite : EnemySprite {
  enum { stand = 1, turn, walk, hurt, hide, unhide };
  RedGooEnemySprite() {
    add({.frames = "redGooEnemyStandAnim_"_sprite, .seconds = {0.1, 0.1}});
    addTurn("redGooEnemyTurnAnim_"_sprite);
    add({.frames = "redGooEnemyWalkAnim_"_sprite, .seconds = {0.075, 0.075}});
    addQuick("redGooEnemyHurtAnim_"_sprite);
    /* Hiding takes 0.3 seconds, and coming out again half of that. */
    add({.frames = "redGooEnemyHideAnim_"_sprite, .seconds = {0.075, 0.075, 0.075, 0.075}, .loop = false});
    add({.frames = "redGooEnemyUnhideAnim_"_sprite, .seconds = {0.075, 0.075}, .loop = false});
  }
};

struct DarkSlimeEnemySprite : EnemySprite {
  enum { stand = 1, submerge, walk, emerge, turn, hurt };
  /* Submerge and emerge play once, 0.3 seconds each. Walk stands between them as clip 3, so the
     adds must keep this order and not group the two. */
  DarkSlimeEnemySprite() {
    add({.frames = "darkSlimeEnemyStandAnim_"_sprite, .seconds = {0.2, 0.2}});
    add({.frames = "darkSlimeEnemySubmergeAnim_"_sprite, .seconds = {0.1, 0.1, 0.1}, .loop = false});
    add({.frames = "darkSlimeEnemyWalkAnim_"_sprite, .seconds = {0.1, 0.1}});
    add({.frames = "darkSlimeEnemyEmergeAnim_"_sprite, .seconds = {0.1, 0.1, 0.1}, .loop = false});
    add({.frames = "darkSlimeEnemyTurnAnim_"_sprite, .loop = false});
    add({.frames = "darkSlimeEnemyHitAnim_"_sprite, .loop = false});
  }
};

struct YellowSlimeEnemySprite : EnemySprite {
  enum { stand = 1, ready, shake, jump, land, hurt };
  YellowSlimeEnemySprite() : EnemySprite({8, 8}) {
    add({.frames = "yellowSlimeEnemyStandAnim_"_sprite, .seconds = {0.2, 0.2}});
    /* Ready plays once in 0.35 seconds, with a shorter third frame. Shake, the next clip, has two
       frames of 0.05 and keeps looping until another clip is chosen. */
    add({.frames = "yellowSlimeEnemyReadyAnim_"_sprite, .seconds = {0.1, 0.1, 0.05, 0.1}, .loop = false});
    add({.frames = "yellowSlimeEnemyShakeAnim_"_sprite, .seconds = {0.05, 0.05}});
    add({.frames = "yellowSlimeEnemyJumpAnim_"_sprite, .seconds = {0.1, 0.1, 0.1, 0.1}, .loop = false});
    add({.frames = "yellowSlimeEnemyLandAnim_"_sprite, .seconds = {0.05, 0.1}, .loop = false});
    add({.frames = "yellowSlimeEnemyHurtAnim_"_sprite, .loop = false});
  }
};
