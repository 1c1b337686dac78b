#pragma once

#include "sprites/GameSprite.h"

// The head, and the body, whose frames are a piece of stem and a leaf.
struct CaneFlowerDecorationSprite : GameSprite {
  CaneFlowerDecorationSprite() {
    add({.frames = "caneFlowerSpriteAnim_"_sprite, .seconds = {1, 1}});
    add({.frames = "caneFlowerBodySpriteAnim_"_sprite});
  }
};
