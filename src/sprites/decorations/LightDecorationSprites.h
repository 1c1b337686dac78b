/*
 * Sets up lights for the sea, the ice and the street; the first two have a full and a short form,
 * as clips 1 and 2.
 */
#pragma once

#include "sprites/GameSprite.h"

struct SeaLightDecorationSprite : GameSprite {
  SeaLightDecorationSprite() {
    add({.frames = "seaLightDecorationSpriteAnim_"_sprite, .fps = 5});
    add({.frames = "seaLightShortDecorationSpriteAnim_"_sprite, .fps = 5});
  }
};

struct IceLightDecorationSprite : GameSprite {
  IceLightDecorationSprite() {
    add({.frames = "iceLightDecorationSpriteAnim_"_sprite, .fps = 5});
    add({.frames = "iceLightShortDecorationSpriteAnim_"_sprite, .fps = 5});
  }
};

struct StreetLampDecorationSprite : GameSprite {
  explicit StreetLampDecorationSprite(int theme) {
    /* Theme 0 takes the empty choice in the braces, any other theme Snow. */
    add({.frames = "streetLamp{,Snow}DecorationSpriteAnim_"_sprite(theme == 0 ? 1 : 2), .seconds = {1, 1}});
  }
};
