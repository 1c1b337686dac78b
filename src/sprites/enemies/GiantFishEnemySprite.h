/*
 * Builds the giant fish as a puppet that holds another puppet. The swimming fish is made of seven
 * moving parts, while turning, falling and jumping are one picture each. Nothing here hides any of
 * the four, so the owner has to choose which is seen.
 */
#pragma once

#include "sprites/enemies/PuppetSprite.h"

struct GiantFishEnemyMouthSprite : GameSprite {
  enum { shut = 1, roar };
  GiantFishEnemyMouthSprite() {
    // The place is set on the sprite and not on a clip, so shut and roar share it.
    moveTo(-46, -19);
    add({.frames = "giantFishMouthSpriteAnim_"_sprite, .fps = 16});
    add({.frames = "giantFishMouthRoarSpriteAnim_"_sprite, .fps = 10, .loop = false});
  }
};

// The fish as it swims, around its middle.
struct GiantFishEnemyPartsSprite : PuppetSprite {
  // Fields are initialised in the order they are declared, and each one adds its part then. Moving
  // a line here therefore changes which part covers which.
  GameMovieClip& body = part({.frames = "giantFishBodySpriteAnim_"_sprite, .at = {-40, -50}, .fps = 16});
  GameMovieClip& tail = part({.frames = "giantFishTailSpriteAnim_"_sprite,
                              .at = {22, -22},
                              .seconds = {0.05, 0.1, 0.15, 0.1, 0.05, 0.1, 0.15, 0.1}});
  GameMovieClip& fin =
      part({.frames = "giantFishFinSpriteAnim_"_sprite, .at = {5, 2}, .seconds = {0.1, 0.1}, .fps = 16});
  GameMovieClip& eye = part({.frames = "giantFishEyeSpriteAnim_"_sprite, .at = {-24, -24}});
  // Named before the mouth, this antenna lies behind it; topAntenna uses the same frames but comes
  // after, so it lies in front.
  GameMovieClip& backAntenna = part({.frames = "giantFishAntennaSpriteAnim_"_sprite, .at = {-40, 5}});
  GameSprite& mouth = part<GiantFishEnemyMouthSprite>();
  GameMovieClip& topAntenna = part({.frames = "giantFishAntennaSpriteAnim_"_sprite, .at = {-12, 5}});
};

struct GiantFishEnemySprite : PuppetSprite {
  GiantFishEnemyPartsSprite& swimming = part<GiantFishEnemyPartsSprite>();
  GameMovieClip& turning = part({.frames = "giantFishTurnAnim_a"_sprite, .at = {-52, -60}});
  GameMovieClip& falling = part({.frames = "giantFishFallAnim_a"_sprite, .at = {-52, -60}});
  GameMovieClip& jumping = part({.frames = "giantFishJumpAnim_a"_sprite, .at = {-52, -60}});
};
