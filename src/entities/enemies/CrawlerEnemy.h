#pragma once

#include "entities/enemies/Enemy.h"

struct CrawlerEnemySprite;

// Creeps round the outline of the solid tiles: over floors, along walls and under ceilings.
class CrawlerEnemy : public Enemy {
 public:
  enum Side { top, left, bottom, right };  // the face of the tiles on which it walks

  Side SIDE;

  void update() override;
  void reset() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  // It starts on the side that the rotation of its marker tells, in degrees. The subclass calls start().
  CrawlerEnemy(Level& level, double x, double y, int direction, int rotation,
               std::unique_ptr<CrawlerEnemySprite> look, double pace);

  double angle() const;  // by which what stands on its side is turned

 private:
  struct Corner;
  void crawl();
  void turnIfTileIs(int tile, const Corner& corner, Action turn);
  void integratePositionAndCollisionDetection() override {}  // it only moves by crawling

  const Side ORIGINAL_SIDE;
};
