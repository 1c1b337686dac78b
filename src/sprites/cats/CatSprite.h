#pragma once

#include "TextureManager.h"
#include "sprites/GameSprite.h"

// The animations that every cat has, by their numbers. What follows them differs from cat to cat.
struct CatClip {
  enum {
    stand = 1,
    walk,
    turn,
    jump,
    fall,
    climb,
    slide,
    run,
    brake,
    hop,
    fallRun,
    hurt,
    levelStart,
    levelComplete,
    swim
  };
};

// A cat in all its poses: gfxHandle() chooses one of them, and mirrors it.
class CatSprite : public GameSprite {
 protected:
  enum Cat { hero = 1, ruVeru, waterCat, darkCat, smallCat, glideCat, moonCat, bigCatHero };

  // What each cat does in its own way. A clip without frames has the usual ones.
  struct Style {
    PictureName levelStart;
    Clip levelComplete;
    Clip stand = {.seconds = {1, 0.1, 0.1, 0.1}, .loop = false};
    Clip jump, run, fallRun;
    double wallDistance = 0;
  };

  CatSprite(Cat cat, const Style& style);

  void add(Clip clip) { poses_.add(std::move(clip)); }
  void addBack(PictureName frames);
  void addRope(PictureName hang, PictureName turn);

 private:
  struct Poses : GameSprite {
    using GameSprite::add;
  };
  Poses& poses_ = GameSprite::add(std::make_unique<Poses>());
};

struct ScubaMaskSprite : GameSprite {
  ScubaMaskSprite() { add({.frames = "scubaMaskSpriteAnim_"_sprite, .at = {-12, -12}, .loop = false}); }
};
