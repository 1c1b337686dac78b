#pragma once

#include "game_utils/Chance.h"
#include "sprites/GameSprite.h"

// 32 pixels of a liquid's surface, which lies 8 pixels below the top of its waves.

struct WaterCollisionSprite : GameSprite {
  WaterCollisionSprite() {
    add({.frames = "waterCollisionSpriteAnim_"_sprite,
         .at = {0, -8},
         .seconds = {0.5, 0.2, 0.2, 0.5, 0.2, 0.2}});
  }
};

// Nothing can be seen through lava: this one reaches down, and all its clips are shown.
struct LavaCollisionSprite : GameSprite {
  LavaCollisionSprite() {
    for (int row = 0; row < 4; ++row)
      add({.frames = "lavaBubblesSpriteAnim_"_sprite, .at = {0, 32.0 * row}, .seconds = std::vector(8, 0.2)})
          .gotoAndPlay(1 + Chance::below(8));
    add({.frames = "lavaCollisionSpriteAnim_"_sprite,
         .at = {0, -8},
         .seconds = {0.5, 0.2, 0.2, 0.5, 0.2, 0.2}});
  }
};
