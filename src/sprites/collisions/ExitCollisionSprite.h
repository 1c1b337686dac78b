/*
 * Shows one clip, drawn 16 pixels left of the sprite's own origin.
 */
#pragma once

#include "sprites/GameSprite.h"

struct ExitCollisionSprite : GameSprite {
  ExitCollisionSprite() { add({.frames = "exitCollisionSpriteAnim_"_sprite, .at = {-16, 0}}); }
};
