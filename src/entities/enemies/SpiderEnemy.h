#pragma once

#include "entities/enemies/Dash.h"
#include "entities/enemies/Enemy.h"
#include "platform/Image.h"

// Drops on its thread, waits, climbs back and waits again. Its position is its middle.
class SpiderEnemy : public Enemy {
 public:
  // One that does not start from the top begins there all the same, but half a round behind.
  SpiderEnemy(Level& level, double x, double y, int rangeInTiles, bool startsFromTop);

  void updateScreenPosition(const ScreenCamera& camera) override;
  double getMidXPos() const override { return xPos; }

 private:
  void updateState() override;
  void integratePositionAndCollisionDetection() override {}  // it only moves on its thread

  Dash dash_{*this};
  Image spider_web_base{"spider_web_base"_sprite}, spider_web_body{"spider_web_body"_sprite};
};
