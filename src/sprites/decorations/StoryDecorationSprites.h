/*
 * Gives a cage, a train's wheels and a balloon one clip each, and leaves their movement to the
 * owner.
 */
#pragma once

#include "sprites/GameSprite.h"

struct CageDecorationSprite : GameSprite {
  // The pictures begin 20 pixels left of the sprite's position.
  CageDecorationSprite() { add({.frames = "cageDecorationSpriteAnim_"_sprite, .at = {-20, 0}}); }
};

struct TrainWheelsDecorationSprite : GameSprite {
  TrainWheelsDecorationSprite() { add({.frames = "train_wheel_decoration_a"_sprite, .loop = false}); }
};

// A frame for each colour.
struct CircusBalloonDecorationSprite : GameSprite {
  CircusBalloonDecorationSprite() { add({.frames = "circusBalloonDecorationSpriteAnim_"_sprite}); }
};
