#pragma once

#include "entities/enemies/CrawlerEnemy.h"
#include "sprites/enemies/CrawlerEnemySprites.h"

// A crawler that slips into the water without a splash. Its claws stop even the big cat.
class CrabEnemy : public CrawlerEnemy {
 public:
  CrabEnemy(Level& level, double x, double y, int direction, int rotation)
      : CrawlerEnemy(level, x, y, direction, rotation, std::make_unique<CrabEnemySprite>(), kPace) {
    start(IS_WALKING_STATE);
  }

  bool isWaterAllowed() const override { return false; }

 private:
  static constexpr double kPace = 0.4;
  bool allowCatAttack() const override { return false; }
};
