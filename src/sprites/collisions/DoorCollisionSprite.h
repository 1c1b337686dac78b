#pragma once

#include "sprites/GameSprite.h"

// A door: closed, opening, open, closing.
struct DoorCollisionSprite : GameSprite {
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
