#pragma once

#include "sprites/enemies/EnemySprite.h"

struct GiantWoodBeetleEnemyEyesSprite : GameSprite {
  enum { furious = 1, calm };  // its frames
  GiantWoodBeetleEnemyEyesSprite() {
    add({.frames = "giantWoodBeetleEnemyEyesSpriteAnim_"_sprite, .at = {-5, -4}, .fps = 16});
  }
};

// It turns about the middle of its body, and its eyes turn with it.
struct GiantWoodBeetleEnemySprite : EnemySprite {
  enum { walk = 1, rotate, hurt, hide };
  GiantWoodBeetleEnemySprite() : EnemySprite({16, 16}, {28, 28}) {
    constexpr Point kAt{-16, -12};  // room for the horn and the crown
    add({.frames = "giantWoodBeetleEnemyWalkAnim_"_sprite, .at = kAt, .fps = 16});
    add({.frames = "giantWoodBeetleEnemyRotateAnim_"_sprite, .at = kAt, .fps = 16, .loop = false});
    add({.frames = "giantWoodBeetleEnemyHitAnim_"_sprite, .at = kAt, .fps = 16, .loop = false});
    add({.frames = "giantWoodBeetleEnemyHideAnim_"_sprite,
         .at = kAt,
         .seconds = {0.1, 0.1, 0.1, 1},
         .loop = false});
    gfxHandle().addChild(eyes);
  }

  GameSprite& eyes = GameSprite::add(std::make_unique<GiantWoodBeetleEnemyEyesSprite>());
};
