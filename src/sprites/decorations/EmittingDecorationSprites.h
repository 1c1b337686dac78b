/*
 * Sets up the clips of decorations such as food, a torch, a chimney and a fountain. Where a sprite
 * has two clips they stand for two kinds or two stages, numbered from 1 in the order added. No
 * sprite passes from one clip to the next by itself; its owner does that.
 */
#pragma once

#include "sprites/GameSprite.h"

struct FoodDecorationSprite : GameSprite {
  FoodDecorationSprite() { add({.frames = "foodDecorationSpriteAnim_"_sprite, .loop = false}); }
};

struct DewDecorationSprite : GameSprite {
  DewDecorationSprite() {
    add({.frames = "dewDecorationSpriteAnim_"_sprite, .at = {0, 1}, .seconds = {1, 1}});
  }
};

struct SleepingGuardDecorationSprite : GameSprite {
  SleepingGuardDecorationSprite() {
    add({.frames = "sleepingFoeDecorationSpriteAnim_"_sprite, .seconds = {1, 1}});
  }
};

struct SprinklerDecorationSprite : GameSprite {
  SprinklerDecorationSprite() { add({.frames = "sprinklerDecorationSpriteAnim_"_sprite}); }
};

struct TorchStandDecorationSprite : GameSprite {
  TorchStandDecorationSprite() {
    add({.frames = "torchStandDecorationSpriteAnim_"_sprite, .seconds = {1, 1}});
    // Clip 2 is the torch when it is out.
    add({.frames = "torchStandOffDecorationSpriteAnim_"_sprite});
  }
};

struct ChimneyDecorationSprite : GameSprite {
  // One sprite serves for two kinds of chimney: clip 1 is the common one, clip 2 the boat's.
  ChimneyDecorationSprite() {
    add({.frames = "chimneyDecorationSpriteAnim_"_sprite, .seconds = {1, 1}});
    add({.frames = "boatChimneyDecorationSpriteAnim_"_sprite, .seconds = {1, 1}});
  }
};

// The jet alone.
struct FountainDecorationSprite : GameSprite {
  FountainDecorationSprite() { add({.frames = "fountainDecorationSpriteAnim_"_sprite, .at = {-8, 0}}); }
};

struct CondenseDecorationSprite : GameSprite {
  CondenseDecorationSprite() {
    add({.frames = "condenseFormingDecorationSpriteAnim_"_sprite,
         .seconds = {0.075, 0.075, 0.075},
         .loop = false});
    // Forming stops after its listed 0.225 seconds; this clip has to be chosen then, and stops
    // too.
    add({.frames = "condenseDrippingDecorationSpriteAnim_a"_sprite, .seconds = {0.2}, .loop = false});
  }
};
