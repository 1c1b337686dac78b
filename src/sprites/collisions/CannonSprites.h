#pragma once

#include "sprites/GameSprite.h"

// A frame for each eighth of a turn, clockwise from up.
struct CannonHeroCollisionSprite : GameSprite {
  CannonHeroCollisionSprite() { add({.frames = "cannonHeroCollisionSpriteAnim_"_sprite, .at = {-20, -20}}); }
};

struct CannonHeroBaseCollisionSprite : GameSprite {
  enum { stand = 1, bigger, shoot };
  CannonHeroBaseCollisionSprite() {
    add({.frames = "cannonHeroBaseCollisionStandAnim_"_sprite, .at = {-20, -20}});
    for (const PictureName frames :
         {"cannonHeroBaseCollisionBiggerAnim_"_sprite, "cannonHeroBaseCollisionShootAnim_"_sprite})
      add({.frames = frames, .at = {-20, -20}, .seconds = {0.1}, .loop = false});
  }
};

struct WallCannonCollisionSprite : GameSprite {
  WallCannonCollisionSprite() {
    add({.frames = "wallCannonCollisionSpriteAnim_"_sprite, .at = {-15, -12}, .fps = 10, .loop = false});
  }
};

// Sx is to the left, Dx to the right.
struct CannonCollisionSprite : GameSprite {
  enum { standSx = 1, standDx, turnDx, turnSx, shootSx, shootDx };
  CannonCollisionSprite() {
    constexpr Point at{-16, -8};
    for (const PictureName frames :
         {"cannonCollisionStandSxAnim_"_sprite, "cannonCollisionStandDxAnim_"_sprite})
      add({.frames = frames, .at = at});
    for (const PictureName frames :
         {"cannonCollisionTurnDxAnim_"_sprite, "cannonCollisionTurnSxAnim_"_sprite})
      add({.frames = frames, .at = at, .fps = 10, .loop = false});
    for (const PictureName frames :
         {"cannonCollisionShootSxAnim_"_sprite, "cannonCollisionShootDxAnim_"_sprite})
      add({.frames = frames, .at = at, .seconds = {0.075, 0.075, 0.075, 0.5}, .loop = false});
  }
};
