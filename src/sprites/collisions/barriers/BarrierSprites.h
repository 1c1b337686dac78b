/*
 * Gives breakable things a whole and a broken clip and one call that switches to the latter, so
 * that derived sprites supply only pictures and an offset.
 */
#pragma once

#include "sprites/GameSprite.h"

// Something that the tank breaks. It has two ways of being broken, a frame for each.
class BreakableSprite : public GameSprite {
 public:
  // The switch to clip 2 comes first, so that way picks a frame of the broken clip and not of the
  // whole one; way counts from 1.
  void showBroken(int way) {
    gotoAndStop(2);
    gfxHandleClip().gotoAndStop(way);
  }

 protected:
  BreakableSprite(PictureName whole, PictureName broken, Point at) {
    // The order makes whole 1 and broken 2, as showBroken() expects; paused, the two ruins do not
    // play as an animation.
    for (const PictureName frames : {whole, broken}) add({.frames = frames, .at = at}).pause();
  }
};

struct BarrierMetalBaseCollisionSprite : BreakableSprite {
  BarrierMetalBaseCollisionSprite()
      : BreakableSprite("barrierMetalBaseCollisionSpriteStandAnim_"_sprite,
                        "barrierMetalBaseCollisionSpriteBrokenAnim_"_sprite, {-12, 0}) {}
};

struct BarrierMetalBodyCollisionSprite : BreakableSprite {
  BarrierMetalBodyCollisionSprite()
      : BreakableSprite("barrierMetalBodyCollisionSpriteStandAnim_"_sprite,
                        "barrierMetalBodyCollisionSpriteBrokenAnim_"_sprite, {-8, -8}) {}
};

struct ArmoredCrateCollisionSprite : BreakableSprite {
  ArmoredCrateCollisionSprite()
      : BreakableSprite("crate_tile_1"_sprite, "destroyedArmoredCrateCollisionSpriteAnim_"_sprite, {}) {}
};

struct AlarmCollisionSprite : GameSprite {
  AlarmCollisionSprite() { add({.frames = "alarmCollisionSpriteAnim_"_sprite, .seconds = {0.075, 0.075}}); }
};
