#pragma once

#include "sprites/GameSprite.h"

// A light in the dark, around its origin: a small one that flickers, and a big one.
struct DarkSmallSpotCollisionSprite : GameSprite {
  DarkSmallSpotCollisionSprite() {
    add({.frames = "darkSmallSpotlightCollisionSpriteAnim_"_sprite,
         .at = {-40, -40},
         .seconds = {1, 0.25, 0.25, 1, 0.25, 0.25}});
    add({.frames = "darkBigSpotlightCollisionSpriteAnim_a"_sprite, .at = {-128, -128}});
  }
};
