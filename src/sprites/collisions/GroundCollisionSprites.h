/*
 * Builds the clips of a clod, a pot and a mushroom, numbered from 1 in the order of the add()
 * calls.
 */
#pragma once

#include "sprites/GameSprite.h"

// What stands on the ground.

// Whole (1), and dug up (2).
struct ClodCollisionSprite : GameSprite {
  ClodCollisionSprite() {
    add({.frames = "clodCollisionStandAnim_"_sprite, .at = {-4, -16}});
    // Four times of 0.1 seconds are listed, 0.4 in all, and the clip does not start again.
    add({.frames = "clodCollisionShowelAnim_"_sprite,
         .at = {-4, -16},
         .seconds = std::vector(4, 0.1),
         .loop = false});
  }
};

struct PotCollisionSprite : GameSprite {
  PotCollisionSprite() { add({.frames = "potCollisionSpriteAnim_"_sprite}); }
};

struct MushroomCollisionSprite : GameSprite {
  // Resting has the same timing with snow or without it, and one bounce serves for both.
  enum { stand = 1, bounce, snowy };
  MushroomCollisionSprite() {
    add({.frames = "mushroomCollisionSpriteStandAnim_"_sprite, .seconds = {1, 1}});
    add({.frames = "mushroomCollisionSpriteBounceAnim_"_sprite,
         .seconds = std::vector(7, 0.1),
         .loop = false});
    add({.frames = "mushroomCollisionSpriteStandSnowAnim_"_sprite, .seconds = {1, 1}});
  }
};
