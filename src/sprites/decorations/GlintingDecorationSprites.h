/*
 * Builds decorations that rest on a picture and then glint through a few quick ones, in clips that
 * run once, so that the owner decides when the next glint comes.
 */
#pragma once

#include "sprites/GameSprite.h"

struct CrystalDecorationSprite : GameSprite {
  CrystalDecorationSprite() {
    /* The variants are added in turn, so a variant's number is also its clip number. */
    for (const int variant : {1, 2, 3})
      add({.frames = "crystalDecoration{1..3}SpriteAnim_"_sprite(variant),
           .at = {0, 7},
           .seconds = {1, 0.1, 0.1, 0.1},
           .loop = false});
  }
};

struct DiamondRockDecorationSprite : GameSprite {
  DiamondRockDecorationSprite() {
    for (const int variant : {1, 2, 3})
      add({.frames = "iceDecorationSpriteAnim_Rock{1..3}Anim_"_sprite(variant),
           .seconds = {1, 0.25, 0.25, 0.25},
           .loop = false});
  }
};

struct SmallIcycleDecorationSprite : GameSprite {
  SmallIcycleDecorationSprite() {
    add({.frames = "smallIcycleDecorationSpriteAnim_"_sprite, .seconds = {1, 0.1, 0.1, 0.1}, .loop = false});
  }
};

struct MinecartDecorationSprite : GameSprite {
  explicit MinecartDecorationSprite(int kind) {
    /* Choices in the braces count from 1: kind 0 takes the empty one, any other kind Blue. */
    const int colour = kind == 0 ? 1 : 2;
    add({.frames = "minecart{,Blue}DecorationSpriteStandAnim_a"_sprite(colour),
         .seconds = {0.2},
         .loop = false});
    /* The resting clip is number 1 already, so glow 1 becomes clip 2, and glow 3 clip 4. */
    for (const int glow : {1, 2, 3})
      add({.frames = "minecart{,Blue}DecorationSpriteGlow{1..3}Anim_"_sprite(colour, glow),
           .seconds = {0.1, 0.1, 0.1},
           .loop = false});
  }
};
