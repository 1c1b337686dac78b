#pragma once

#include "sprites/GameSprite.h"

// It has the clips of an ItemSprite, which play on while the world stands still. In the fourth it opens.
struct BottleItemSprite : GameSprite {
  BottleItemSprite() {
    std::vector hop(12, 0.1);
    hop[0] = 5;
    for (Clip clip : {Clip{.frames = "bottleItemSpriteStandAnim_"_sprite, .seconds = hop},
                      Clip{.frames = "bottleItemSpriteLargeAnim_"_sprite},
                      Clip{.frames = "bottleItemSpriteTallAnim_"_sprite},
                      Clip{.frames = "bottleItemSpriteGetAnim_"_sprite, .fps = 20},
                      Clip{.frames = "keyItemSpriteAppearAnim_"_sprite, .seconds = std::vector(4, 0.075)}}) {
      clip.at = {-8, -8}, clip.loop = false, clip.clock = &Utils::freeze_juggler;
      add(std::move(clip));
    }
  }
};

// A clip for each colour.
struct ButterflyItemSprite : GameSprite {
  ButterflyItemSprite() {
    for (int color = 1; color <= 5; ++color)
      add({.frames = "butterflyItemSprite{1..5}Anim_"_sprite(color),
           .at = {-8, -8},
           .seconds = {0.1, 0.1, 0.1}});
  }
};
