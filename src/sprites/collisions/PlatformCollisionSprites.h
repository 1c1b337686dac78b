#pragma once

#include "sprites/GameSprite.h"

struct YellowPlatformCollisionSprite : GameSprite {
  YellowPlatformCollisionSprite() { add({.frames = "yellowPlatformCollisionSpriteAnim_"_sprite}); }
};

struct PlatformGearCollisionSprite : GameSprite {
  PlatformGearCollisionSprite() {
    add({.frames = "platformGearCollisionSpriteAnim_"_sprite, .at = {-3, -3}});
  }
};
