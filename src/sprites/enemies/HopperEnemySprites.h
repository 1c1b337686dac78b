/*
 * Gives two hopping enemies the same five clip numbers, with different pictures.
 */
#pragma once

#include "sprites/enemies/SoldierEnemySprites.h"

/* It adds no clips itself: each hopper's constructor must add all five in this order. The
   inherited constructors let the scarecrow pass on its {8, -4}. */
struct HopperSprite : EnemySprite {
  enum { stand = 1, turn, jump, ground, hurt };
  using EnemySprite::EnemySprite;
};

struct SpringSoldierEnemySprite : HopperSprite {
  SpringSoldierEnemySprite() {
    add({.frames = "springSoldierStandAnim_"_sprite});
    addTurn("springSoldierTurnAnim_"_sprite);
    /* The stretched spring needs the larger frames, so jump and hurt are shifted by kRoomyFrames
       and the other clips are not. */
    add({.frames = "springSoldierJumpAnim_"_sprite, .at = kRoomyFrames});
    add({.frames = "springSoldierGroundAnim_"_sprite, .seconds = {0.1}, .loop = false});
    addQuick("springSoldierHurtAnim_"_sprite, kRoomyFrames);
  }
};

struct ScarecrowEnemySprite : HopperSprite {
  ScarecrowEnemySprite() : HopperSprite({8, -4}) {
    add({.frames = "scarecrowStandAnim_"_sprite});
    addTurn("scarecrowTurnAnim_"_sprite);
    add({.frames = "scarecrowJumpAnim_"_sprite, .seconds = {0.1, 0.1, 0.1, 0.1, 0.1, 0.1}});
    add({.frames = "scarecrowGroundAnim_"_sprite, .seconds = {0.1}, .loop = false});
    addQuick("scarecrowHurtAnim_"_sprite);
  }
};
