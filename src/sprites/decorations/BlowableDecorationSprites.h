/*
 * Sets up decorations that can be wrecked: the castle and the bones keep their states as frames of
 * one clip, while the snowmen have a second clip for the wreck.
 */
#pragma once

#include "sprites/decorations/DecorationSprite.h"

// Its frames: whole and trampled.
struct SandCastleDecorationSprite : GameSprite {
  SandCastleDecorationSprite() { add({.frames = "sandCastleDecorationSpriteAnim_"_sprite, .at = {0, 1}}); }
};

// Its frames: the first kind whole and broken, then the second.
struct OutsideBoneDecorationSprite : GameSprite {
  OutsideBoneDecorationSprite() {
    add({.frames = "canyonOutsideBoneDecorationSpriteAnim_"_sprite, .at = {0, 1}});
  }
};

struct SnowmanDecorationSprite : GameSprite {
  SnowmanDecorationSprite() {
    add({.frames = "snowmanDecorationSpriteStandAnim_"_sprite, .at = {0, 1}, .seconds = {1, 1}});
    add({.frames = "snowmanDecorationSpriteDestroyAnim_"_sprite, .at = {0, 1}});
  }
};

struct SnowmanMinigameDecorationSprite : GameSprite {
  SnowmanMinigameDecorationSprite() {
    add({.frames = "snowmanMinigameDecorationSpriteAnim_"_sprite, .at = {-8, -7}});
    // Both snowmen share this clip and its offset, though this one's standing pictures lie at (-8,
    // -7).
    add({.frames = "snowmanDecorationSpriteDestroyAnim_"_sprite, .at = {0, 1}});
  }
};
