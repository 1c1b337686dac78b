/*
 * Puts a giant together from a back, a body, two columns of tentacles and six eyes. Parts added
 * later lie in front, so the eyes come last. The constructor fills the arrays, through which an
 * owner can reach each tentacle and eye.
 */
#pragma once

#include <array>

#include "sprites/enemies/PuppetSprite.h"

// At rest it shows the last frame of its opening.
struct EyeEnemySprite : GameSprite {
  enum Size { big = 1, medium, small };
  enum { open = 1, blink, dead };
  explicit EyeEnemySprite(Size size) {
    add({.frames = "giantEye{Big,Medium,Small}EyeSpriteAnim_"_sprite(size),
         .seconds = {0.2, 0.1, 0.1, 0.1},
         .loop = false});
    add({.frames = "giantEye{Big,Medium,Small}EyeBlinkSpriteAnim_"_sprite(size),
         .seconds = {0.1, 0.1, 0.1},
         .loop = false});
    add({.frames = "giantEye{Big,Medium,Small}EyeDeadSpriteAnim_"_sprite(size), .loop = false});
  }
};

struct GiantEyeEnemySprite : PuppetSprite {
  GiantEyeEnemySprite() {
    // The negative scale mirrors the back as well as stretching it to 2.5 times its width.
    part({.frames = "giantEyeBack"_sprite}).scaleX = -2.5;
    part({.frames = "giantEyeBody1"_sprite});
    // Eight pieces, 48 apart, go from y = -24 down to 312. The small ones below start 32 lower,
    // from 8 to 344.
    for (double y = -24; auto& tentacle : tentaclesBig)
      tentacle = &part({.frames = "giantEyeBody2"_sprite, .at = {0, y}}), tentacle->pivotX = 24, y += 48;
    for (double y = 8; auto& tentacle : tentaclesSmall)
      tentacle = &part({.frames = "giantEyeBody3"_sprite, .at = {0, y}}), tentacle->pivotX = 16, y += 48;
    using Eye = EyeEnemySprite;
    // Index 0 of eyes is the big one, 1 and 2 are medium, 3 to 5 small.
    for (int i = 0;
         const Eye::Size size : {Eye::big, Eye::medium, Eye::medium, Eye::small, Eye::small, Eye::small})
      eyes[i++] = &part<Eye>(size);
  }

  std::array<GameMovieClip*, 8> tentaclesBig, tentaclesSmall;
  std::array<GameSprite*, 6> eyes;
};
