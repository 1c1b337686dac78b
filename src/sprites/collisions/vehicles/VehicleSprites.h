/*
 * Supplies the parts of vehicles as separate sprites, so that an owner can move and animate each
 * by itself. Some just set up clips, and the tank's base is fixed on one frame. The turning parts
 * keep a position, which turnBy() advances and shows as a frame.
 */
#pragma once

#include "sprites/GameSprite.h"

struct VehicleGetInCollisionSprite : GameSprite {
  VehicleGetInCollisionSprite() {
    add({.frames = "vehicleGetInCollisionSpriteAnim_"_sprite, .at = {-6, 0}, .seconds = {0.1, 0.1, 0.1}});
  }
};

struct VehicleSpotCollisionSprite : GameSprite {
  VehicleSpotCollisionSprite() { add({.frames = "vehicleSpotCollisionSpriteAnim_"_sprite}); }
};

struct TankTopCollisionSprite : GameSprite {
  TankTopCollisionSprite() { add({.frames = "tankTopCollisionSpriteAnim_"_sprite, .loop = false}); }
};

struct TankCannonCollisionSprite : GameSprite {
  enum { off = 1, load, shoot };
  TankCannonCollisionSprite() {
    add({.frames = "tankCannonCollisionSpriteAnim_a"_sprite, .loop = false});
    add({.frames = "tankCannonCollisionSpriteAnim_"_sprite,
         .seconds = {0, 0.005, 0.025, 0.075, 0.075},
         .loop = false});
    // The same pictures as for loading, only timed differently: 0.9 seconds in all against 0.18.
    add({.frames = "tankCannonCollisionSpriteAnim_"_sprite,
         .seconds = {0.5, 0.05, 0.1, 0.15, 0.1},
         .loop = false});
  }
};

struct TankBaseCollisionSprite : GameSprite {
  enum Piece { fender = 1, hull };
  explicit TankBaseCollisionSprite(Piece piece) {
    add({.frames = "tankBaseCollisionSpriteAnim_"_sprite}).gotoAndStop(piece);
  }
};

// A part that turns as fast as its vehicle drives it.
class TurningSprite : public GameSprite {
 public:
  void turnBy(double frames) {
    const int count = gfxHandleClip().numFrames();
    // fmod keeps the sign of its first operand, so count is added to keep a backward step, of at
    // most one round, from going below 0. With 8 frames, 0.5 - 1 + 8 gives 7.5, and 7.5 + 1 + 8
    // wraps to 0.5.
    position_ = std::fmod(position_ + frames + count, count);
    gfxHandleClip().gotoAndStop(position_ + 1);
  }

 protected:
  // Paused, because turnBy() chooses the frame.
  explicit TurningSprite(Clip clip) { add(std::move(clip)).pause(); }

 private:
  // Counted from 0, with its fraction, so that steps smaller than a frame add up.
  double position_ = 0;
};

// The key that winds up the tank and the truck.
struct TankGearCollisionSprite : TurningSprite {
  TankGearCollisionSprite() : TurningSprite({.frames = "tankGearCollisionSpriteAnim_"_sprite}) {}
};

struct TankCaterpillarCollisionSprite : TurningSprite {
  TankCaterpillarCollisionSprite()
      : TurningSprite({.frames = "tankCaterpillarCollisionSpriteAnim_"_sprite, .at = {-10, -9}}) {}
};
