#pragma once

#include "entities/enemies/CrawlerEnemy.h"

// A crawler that pulls into its shell for a while when the room shakes.
class BeetleEnemy : public CrawlerEnemy {
 public:
  void shake() override;

 protected:
  BeetleEnemy(Level& level, double x, double y, int direction, int rotation,
              std::unique_ptr<CrawlerEnemySprite> look, double pace);

 private:
  void randomizeUnhiding();
};

// Its thorns stop even the big cat.
class WoodBeetleEnemy : public BeetleEnemy {
 public:
  WoodBeetleEnemy(Level& level, double x, double y, int direction, int rotation);

 private:
  bool allowCatAttack() const override { return false; }
};

class CaveBeetleEnemy : public BeetleEnemy {
 public:
  CaveBeetleEnemy(Level& level, double x, double y, int direction, int rotation);
};
