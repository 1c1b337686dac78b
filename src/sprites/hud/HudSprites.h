#pragma once

#include "sprites/GameSprite.h"

// Marks on the interface and over characters.

// Shows where to touch in the first room.
struct ArrowHudSprite : GameSprite {
  ArrowHudSprite() { add({.frames = "bigArrowHudSpriteAnim_"_hud, .at = {-24, -24}, .seconds = {0.5, 0.5}}); }
};

// Over somebody who gives coins for a rating.
struct FreeCoinsBalloonSprite : GameSprite {
  FreeCoinsBalloonSprite() {
    add({.frames = "freeCoinsBalloonSpriteAnim_"_hud, .seconds = {0.1, 0.1, 0.1, 0.1}});
  }
};

// The others are sets of still pictures: the owner picks one by gfxHandleClip().gotoAndStop(n).

// What a character wishes for: 1 the big acorn; 2, 4 and 6 the panda.
struct QuestBalloonSprite : GameSprite {
  QuestBalloonSprite() { add({.frames = "questBalloonSpriteAnim_"_hud, .at = {-32, -40}, .loop = false}); }
};

// A dark corner with a hole for the pocket: 1 on a plain screen, 2 on one with a notch.
struct BigDarkCircleSprite : GameSprite {
  BigDarkCircleSprite() { add({.frames = "bigDarkCircleSpriteAnim_"_hud, .seconds = {0.1}, .loop = false}); }
};

// A dark corner with a hole for the cat button: 1 on a screen with a notch, 2 on a plain one.
struct DarkCircleSprite : GameSprite {
  DarkCircleSprite() { add({.frames = "darkCircleSpriteAnim_"_hud, .seconds = {0.1}, .loop = false}); }
};

// 1 empty, 2 lit.
struct RateStarHudSprite : GameSprite {
  RateStarHudSprite() { add({.frames = "starRateHudSpriteAnim_"_hud, .at = {-16, -16}, .loop = false}); }
};

// What is left to find in a level of the map: 1 key, 2 bell, 3 pepper.
struct MapBalloonHudSprite : GameSprite {
  MapBalloonHudSprite() { add({.frames = "mapBalloonHudSpriteAnim_"_hud, .at = {-9, -9}, .loop = false}); }
};

// The helpers, by SoundHud::getFrame.
struct ItemSmallIconHudSprite : GameSprite {
  ItemSmallIconHudSprite() { add({.frames = "itemSmallIconHudSpriteAnim_"_hud, .loop = false}); }
};
