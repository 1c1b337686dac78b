#pragma once

#include "sprites/GameSprite.h"

// An enemy in all its poses: gfxHandle() chooses one of them, and mirrors or turns it.
class EnemySprite : public GameSprite {
 protected:
  // The pivot of its frames lies on the point `at` of the enemy's body.
  explicit EnemySprite(Point at = {8, 4}, Point pivot = {16, 16}) {
    poses_.touchable = false;
    poses_.pivotX = pivot.x, poses_.pivotY = pivot.y;
    poses_.moveTo(at.x, at.y);
  }

  void add(Clip clip) { poses_.add(std::move(clip)); }
  // Two kinds of clips that nearly all have. Quick ones are walks and tumbles.
  void addTurn(PictureName frames) { add({.frames = frames, .seconds = {0.1}, .loop = false}); }
  void addQuick(PictureName frames, Point at = {}) {
    add({.frames = frames, .at = at, .seconds = {0.075, 0.075, 0.075, 0.075}});
  }

 private:
  struct Poses : GameSprite {
    using GameSprite::add;
  };
  Poses& poses_ = GameSprite::add(std::make_unique<Poses>());
};
