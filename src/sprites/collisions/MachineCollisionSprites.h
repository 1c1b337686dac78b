#pragma once

#include "sprites/GameSprite.h"

// 16 pixels of a belt whose upper side runs to the left, or reversed to the right.
struct ConvoyBeltCollisionSprite : GameSprite {
  enum Piece { end = 1, middle };
  ConvoyBeltCollisionSprite(Piece piece, bool isReversed) {
    GameMovieClip& belt =
        add({.frames = "convoyBelt{End,Middle}CollisionSpriteAnim_"_sprite(piece), .fps = 10});
    if (isReversed) belt.reverseFrames();
  }
};

struct GeiserRockCollisionSprite : GameSprite {
  GeiserRockCollisionSprite() { add({.frames = "geiserRockCollisionSpriteAnim_"_sprite}); }
};

struct GeiserHeadCollisionSprite : GameSprite {
  GeiserHeadCollisionSprite() {
    add({.frames = "geiserHeadCollisionSpriteAnim_"_sprite,
         .at = {-1, -8},
         .seconds = {0.125, 0.05, 0.05, 0.125, 0.05, 0.05}});
  }
};
