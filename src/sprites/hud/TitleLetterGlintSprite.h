#pragma once

#include "sprites/GameSprite.h"

// A sparkle over one of the nine signs of the game's title. gfxHandleClip().gotoAndPlay(1) plays it again.
struct TitleLetterGlintSprite : GameSprite {
  static constexpr double speed = 0.075;  // seconds of each of its five frames

  explicit TitleLetterGlintSprite(int number) {
    add({.frames = "titleLetterGlint{1..9}Anim_"_hud(number), .fps = 1 / speed, .loop = false});
    touchable = false;
  }
};
