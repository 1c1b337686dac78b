/*
 * Sets up the pictures and timing of hazards, with constructors that add clips in the order of
 * their numbers. An owner picks a clip by number and places the sprite. The offsets in .at shift
 * the pictures against that place, so it need not be their corner.
 */
#pragma once

#include "sprites/GameSprite.h"

// It points to the right, as its flame does.
struct FlameThrowerCollisionSprite : GameSprite {
  enum { stand = 1, shoot };
  FlameThrowerCollisionSprite() {
    add({.frames = "flameThrowerCollisionSpriteStandAnim_"_sprite, .at = {-9, -9}, .loop = false});
    add({.frames = "flameThrowerCollisionSpriteShootAnim_"_sprite,
         .at = {-9, -9},
         .seconds = {0.1},
         .loop = false});
  }
};

struct FlameCollisionSprite : GameSprite {
  // Burning has the lower number though ignition comes first in time; ignite stops after its
  // listed 0.15 seconds and does not pass on to burn by itself.
  enum { burn = 1, ignite };
  FlameCollisionSprite() {
    add({.frames = "flameCollisionSpriteAnim_"_sprite, .at = {0, -9}, .seconds = {0.075, 0.075, 0.075}});
    add({.frames = "flameCollisionSpriteIgniteAnim_"_sprite,
         .at = {0, -9},
         .seconds = {0.075, 0.075},
         .loop = false});
  }
};

struct CemeterySkullCollisionSprite : GameSprite {
  enum { attack = 1, restore };
  CemeterySkullCollisionSprite() {
    // The list has to keep the order of the enum: attack is added first, restore second.
    for (const PictureName frames :
         {"cemeterySkullCollisionAttackAnim_"_sprite, "cemeterySkullCollisionRestoreAnim_"_sprite})
      add({.frames = frames, .at = {-6, -4}, .fps = 10, .loop = false});
  }
};

struct FireBrickCollisionSprite : GameSprite {
  FireBrickCollisionSprite() { add({.frames = "fireBrickCollisionSpriteAnim_"_sprite, .at = {-8, -8}}); }
};

struct FireBallCollisionSprite : GameSprite {
  FireBallCollisionSprite() {
    add({.frames = "fireBallCollisionSpriteAnim_"_sprite, .at = {-4, -4}, .fps = 10, .loop = false});
  }
};

struct BigIcycleCollisionSprite : GameSprite {
  BigIcycleCollisionSprite() {
    // The first frame is held for a second and the next three for 0.1 each, 1.3 seconds in all.
    add({.frames = "bigIcycleCollisionSpriteAnim_"_sprite, .seconds = {1, 0.1, 0.1, 0.1}, .loop = false});
  }
};

struct BigRockIcycleCollisionSprite : GameSprite {
  BigRockIcycleCollisionSprite() {
    add({.frames = "rockBigIcycleCollisionSpriteAnim_"_sprite, .loop = false});
  }
};

struct CoconutCollisionSprite : GameSprite {
  CoconutCollisionSprite() { add({.frames = "coconutCollisionSpriteAnim_"_sprite, .at = {-12, -12}}); }
};
