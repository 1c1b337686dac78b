#pragma once

#include "sprites/GameSprite.h"

// A frame for each look.
struct SmallBrickCollisionSprite : GameSprite {
  SmallBrickCollisionSprite() { add({.frames = "smallBrickCollisionSpriteAnim_"_sprite}); }
};

class HotBrickSprite : public GameSprite {
 public:
  enum { normal = 1, turnOn, glowing, turnOff, melt };

 protected:
  enum Size { small = 1, big };
  explicit HotBrickSprite(Size size) {
    constexpr PictureName kFrames = "hot{Small,Big}Brick{Normal,TurnOn,Glowing,TurnOff,Melt}Anim_"_sprite;
    add({.frames = kFrames(size, normal)});
    add({.frames = kFrames(size, turnOn), .seconds = std::vector(3, 0.05), .loop = false});
    add({.frames = kFrames(size, glowing), .seconds = std::vector(4, 0.05)});
    add({.frames = kFrames(size, turnOff), .seconds = std::vector(2, 0.05), .loop = false});
    add({.frames = kFrames(size, melt), .seconds = std::vector(4, 0.1), .loop = false});
  }
};

struct HotSmallBrickCollisionSprite : HotBrickSprite {
  HotSmallBrickCollisionSprite() : HotBrickSprite(small) {}
};

// From the melted one on, these are the looks of a big brick.
struct HotBigBrickCollisionSprite : HotBrickSprite {
  HotBigBrickCollisionSprite() : HotBrickSprite(big) {
    add({.frames = "brick_tile_2"_sprite, .loop = false});
    add({.frames = "brick_tile_3"_sprite, .loop = false});
  }
};

// Over their frames a glint crosses them.
struct BigIceBlockCollisionSprite : GameSprite {
  BigIceBlockCollisionSprite() { add({.frames = "iceBigBlockCollisionSpriteAnim_"_sprite}); }
};
struct SmallIceBlockCollisionSprite : GameSprite {
  SmallIceBlockCollisionSprite() { add({.frames = "iceSmallBlockCollisionSpriteAnim_"_sprite}); }
};
