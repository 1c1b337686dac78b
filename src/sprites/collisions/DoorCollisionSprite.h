/*
 * Gives a door four clips that each run once, added in the order of the enum, whose values are the
 * clip numbers and so start at 1; the owner picks each state by its number.
 */
#pragma once

#include "sprites/GameSprite.h"

struct DoorCollisionSprite : GameSprite {
  enum { closed = 1, opening, open, closing };

  DoorCollisionSprite() {
    add({.frames = "doorExitCollisionSpriteClosedAnim_a"_sprite, .fps = 24, .loop = false});
    add({.frames = "doorExitCollisionSpriteOpeningAnim_"_sprite,
         .seconds = {0.075, 0.075},
         .fps = 24,
         .loop = false});
    add({.frames = "doorExitCollisionSpriteOpenAnim_a"_sprite, .fps = 24, .loop = false});
    add({.frames = "doorExitCollisionSpriteClosingAnim_"_sprite,
         .seconds = {0.075, 0.075, 0.075},
         .fps = 24,
         .loop = false});
  }
};
