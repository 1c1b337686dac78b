#pragma once

#include "levels/collisions/Collision.h"
#include "platform/Image.h"

// A cloth on the ground: its near edge before the hero, its far edge behind.
class SpotCollision : public Collision {
 public:
  SpotCollision(Level& level, double x, double y, std::unique_ptr<GameSprite> cloth);

  void destroy() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  Image backImage{"checkeredSpotBackImage"_sprite};
};

// The goal of a level. Whoever completes the level on a secret one opens the secret level of the world.
class CheckeredSpotCollision : public SpotCollision {
 public:
  CheckeredSpotCollision(Level& level, double x, double y, int secret, int hidden = 0);

  void checkEntitiesCollision() override;

 protected:
  const bool IS_SECRET_EXIT;
};

// Scenery.
struct CatSpotCollision : SpotCollision {
  CatSpotCollision(Level& level, double x, double y);
};
