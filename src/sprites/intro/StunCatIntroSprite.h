#pragma once

#include "platform/Stage.h"
#include "sprites/GameSprite.h"

// The stars before the eyes of the cat on the game-over panel. They turn while the game stands still.
struct StunCatIntroSprite : GameSprite {
  StunCatIntroSprite() {
    add({.frames = "stunnedCatIntroSpriteAnim_"_intro,
         .seconds = {0.25, 0.25, 0.25, 0.25},
         .clock = &Utils::rootStage->clock});
  }
};
