#pragma once

#include "levels/collisions/BlockCollision.h"

// A hero who carries fire melts it: it steams and blinks, and then lets go of what was frozen in it.
class IceBlockCollision : public BlockCollision {
 public:
  void melt();

  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  IceBlockCollision(Level& level, double x, double y, int size, std::unique_ptr<GameSprite> picture)
      : BlockCollision(level, x, y, size, TileCode::ice, {2, 2}, std::move(picture)) {}

 private:
  bool isBig() const { return WIDTH == kBig; }
  void steam();
  void vanish();
};

class BigIceBlockCollision : public IceBlockCollision {
 public:
  BigIceBlockCollision(Level& level, double x, double y);
};

class SmallIceBlockCollision : public IceBlockCollision {
 public:
  SmallIceBlockCollision(Level& level, double x, double y);

  using IceBlockCollision::explode;
};
