/*
 * Provides the pictures of platforms and gears, some fixed on a frame at construction and others
 * free to play.
 */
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

// These two have a frame for each width.
struct BluePlatformCollisionSprite : GameSprite {
  // Types count from 0 and frames from 1: type 0 stops on frame 1, type 2 on frame 3. The type
  // must be less than the number of frames.
  explicit BluePlatformCollisionSprite(int type) {
    add({.frames = "bluePlatformCollisionSpriteAnim_"_sprite}).gotoAndStop(type + 1);
  }
};
struct GreenPlatformCollisionSprite : GameSprite {
  explicit GreenPlatformCollisionSprite(int type) {
    add({.frames = "greenPlatformCollisionSpriteAnim_"_sprite}).gotoAndStop(type + 1);
  }
};

// The left half. It plays while it is stood on.
struct RedPlatformCollisionSprite : GameSprite {
  // It starts paused, so the owner has to start it and pause it again.
  RedPlatformCollisionSprite() {
    add({.frames = "redPlatformCollisionSpriteAnim_"_sprite, .seconds = std::vector(4, 0.1)}).pause();
  }
};

struct WoodGearCollisionSprite : GameSprite {
  WoodGearCollisionSprite() {
    add({.frames = "woodGearCollisionSpriteAnim_"_sprite, .at = {-8, -8}, .loop = false});
  }
};
