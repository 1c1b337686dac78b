#pragma once

#include "sprites/GameSprite.h"

// Each clip begins at rest on its side, and goes over to the other.
struct LeverCollisionSprite : GameSprite {
  enum { left = 1, right };
  LeverCollisionSprite(PictureName fromLeft, PictureName fromRight, double lastSeconds) {
    for (const PictureName frames : {fromLeft, fromRight})
      add({.frames = frames, .seconds = {0.01, 0.1, lastSeconds}, .loop = false});
  }
};

// The lever chooses the frame.
struct LeverKnobCollisionSprite : GameSprite {
  explicit LeverKnobCollisionSprite(PictureName frames) { add({.frames = frames}).pause(); }
};

// The upper half; the lower one is its mirror image.
struct GateCollisionSprite : GameSprite {
  GateCollisionSprite(PictureName frames, Point at) {
    add({.frames = frames, .at = at, .fps = 24, .loop = false});
  }
};
