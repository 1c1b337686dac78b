#pragma once

#include "game_utils/Chance.h"
#include "sprites/GameSprite.h"

// It rests for some whole seconds, then turns round once.
struct MapCoinSprite : GameSprite {
  MapCoinSprite() {
    add({.frames = "mapCoinSpriteAnim_"_hud,
         .at = {-8, -10},
         .seconds = std::vector(12, 0.1),
         .loop = false});
    rest(3);
  }

  void rest(int mostSeconds) {
    gfxHandleClip().setFrameDuration(0, 1 + std::trunc(Chance::between(0, mostSeconds)));
    gfxHandleClip().gotoAndPlay(1);
  }
};
