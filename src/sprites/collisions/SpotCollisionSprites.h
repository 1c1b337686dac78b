#pragma once

#include "sprites/GameSprite.h"

// The first frame for a level's goal, the second one for a secret exit.
struct CheckeredSpotCollisionSprite : GameSprite {
  explicit CheckeredSpotCollisionSprite(bool isSecret) {
    add({.frames = "checkeredSpotCollisionSpriteAnim_"_sprite}).gotoAndStop(isSecret ? 2 : 1);
  }
};

struct CatSpotCollisionSprite : GameSprite {
  CatSpotCollisionSprite() { add({.frames = "catSpotCollisionSpriteAnim_"_sprite}); }
};
