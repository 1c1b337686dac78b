/*
 * Sets up two signs, each with a standing clip timed at one second a frame.
 */
#pragma once

#include "sprites/GameSprite.h"

struct TutorialCollisionSprite : GameSprite {
  TutorialCollisionSprite() { add({.frames = "tutorialSignCollisionSpriteAnim_"_sprite, .seconds = {1, 1}}); }
};

struct TutorialVehicleCollisionSprite : GameSprite {
  /* broken is the clip added second, so the two add() calls must keep their order. */
  enum { standing = 1, broken };
  TutorialVehicleCollisionSprite() {
    add({.frames = "tutorialVehicleSignCollisionSpriteAnim_"_sprite, .seconds = {1, 1}});
    add({.frames = "tutorialVehicleSignCollisionSpriteBrokenAnim_a"_sprite, .seconds = {1}});
  }
};
