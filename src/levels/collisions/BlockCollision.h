#pragma once

#include "levels/TileCode.h"
#include "levels/collisions/Collision.h"

// A square of one cell or four, seen in front of the hero. Its cells have its tile code while it lasts.
class BlockCollision : public Collision {
 public:
  void clearTileValue() { fill(TileCode::empty); }

 protected:
  static constexpr int kSmall = 16, kBig = 32;

  // It is touched from so far beside and above it, before its cells stop the hero.
  BlockCollision(Level& level, double x, double y, int size, int code, Point reach,
                 std::unique_ptr<GameSprite> picture);

  void explode(bool immediate = false);  // the debris may wait for a moment

 private:
  void fill(int code);
};
