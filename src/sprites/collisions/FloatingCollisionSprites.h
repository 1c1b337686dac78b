#pragma once

#include "sprites/GameSprite.h"

// The pieces of logs and falls.

struct FloatingLogCollisionSprite : GameSprite {
  enum Piece { end = 1, middle };
  explicit FloatingLogCollisionSprite(Piece piece) {
    add({.frames = "floatingLogCollisionSpriteAnim_"_sprite}).gotoAndStop(piece);
  }
};

// On its way over the side that is seen.
struct FloatingLogVeinCollisionSprite : GameSprite {
  FloatingLogVeinCollisionSprite() { add({.frames = "floatingLogVeinCollisionSpriteAnim_"_sprite}); }
};

enum FallMatter { kSandfall = 1, kWaterfall };

// 8 by 8 pixels; all but the cap are stretched.
struct FallCollisionSprite : GameSprite {
  enum Piece { topSide = 1, topCenter, middleSide, middleCenter };
  FallCollisionSprite(FallMatter matter, Piece piece) {
    add({.frames = "{sand,water}fallCollision{topSide,topCenter,middleSide,middleCenter}SpriteAnim_"_sprite(
             matter, piece),
         .seconds = std::vector(piece == topSide ? 2 : 0, 0.075)});
  }
};

// 32 by 32 pixels, which repeat both ways.
struct FallWaveCollisionSprite : GameSprite {
  explicit FallWaveCollisionSprite(FallMatter matter) {
    add({.frames = "{sand,water}fallLargeWaveCollisionSpriteAnim_"_sprite(matter)}).pause();
  }
};
