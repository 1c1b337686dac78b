#pragma once

#include "entities/particles/Moves.h"
#include "sprites/GameSprite.h"

// What hangs on a crane. As a particle it falls out of the view.
struct CraneLoadSprite : GameSprite {
  enum Frame { whole = 1, wrecked };
  CraneLoadSprite(PictureName frames, Frame shown) {
    add({.frames = frames}).gotoAndStop(shown);
    particleMoves = Moves::wreck;
  }
};

// A stretch of chain, with a frame for each pixel that the chain has run out.
struct CraneChainCollisionSprite : GameSprite {
  static constexpr int kLength = 14;
  CraneChainCollisionSprite() { add({.frames = "craneChainCollisionSpriteAnim_"_sprite}).pause(); }
};

// The left half of what hides the boss.
struct CraneBossBoulderShellCollisionSprite : GameSprite {
  CraneBossBoulderShellCollisionSprite() {
    add({.frames = "craneBossBoulderShellCollisionSpriteAnim_"_sprite, .fps = 20, .loop = false}).pause();
  }
};
