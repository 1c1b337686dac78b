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

// All but the cap are stretched.
struct FallCollisionSprite : GameSprite {
  enum Piece { topSide = 1, topCenter, middleSide, middleCenter };
  FallCollisionSprite(FallMatter matter, Piece piece) {
    add({.frames = "{sand,water}fallCollision{topSide,topCenter,middleSide,middleCenter}SpriteAnim_"_sprite(
             matter, piece),
         .seconds = std::vector(piece == topSide ? 2 : 0, 0.075)});
  }
};

// For 16 pixels of a fall's upper or lower edge, from their left end.
struct FallFoamCollisionSprite : GameSprite {
  enum Edge { lip = 1, foot };
  FallFoamCollisionSprite(FallMatter matter, Edge edge) {
    add({.frames = "{sand,water}fall{Lip,Foot}CollisionSpriteAnim_"_sprite(matter, edge),
         .at = edge == lip ? Point{-4, 0} : Point{-8, -24}});
  }
};

// 32 by 32 pixels, which repeat both ways.
struct FallWaveCollisionSprite : GameSprite {
  explicit FallWaveCollisionSprite(FallMatter matter) {
    add({.frames = "{sand,water}fallLargeWaveCollisionSpriteAnim_"_sprite(matter)}).pause();
  }
};
