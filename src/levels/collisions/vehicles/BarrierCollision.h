#pragma once

#include <deque>

#include "levels/collisions/Mechanism.h"
#include "platform/Image.h"
#include "sprites/collisions/barriers/BarrierSprites.h"

// A steel wall across the tank's road. One shell buckles it, the next blows it apart.
class BarrierCollision : public Mechanism {
 public:
  BarrierCollision(Level& level, double x, double y, double height);

  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;
  bool isBulletCollision(const Bullet& bullet) override;
  void bulletCollision(Bullet& bullet) override;

 private:
  struct Plate : BarrierMetalBodyCollisionSprite {
    Point position;
  };

  int cells() const { return HEIGHT / Utils::TILE_HEIGHT; }
  void fill(int code);
  void buckle();
  void burst();
  void throwScrews();

  int hit_cooldown = 0;  // a shell flies on for a moment, and must not count twice
  Image skeletonImage{"barrierMetalSkeleton"_sprite};
  BarrierMetalBaseCollisionSprite topBaseSprite, bottomBaseSprite;
  std::deque<Plate> plates;
};
