#pragma once

#include "entities/enemies/Enemy.h"

struct CrawlerEnemySprite;

// Creeps round the outline of the solid tiles: over floors, along walls and under ceilings.
class CrawlerEnemy : public Enemy {
 public:
  enum Side { top, left, bottom, right };  // the face of the tiles on which it walks

  Side SIDE;

  void reset() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 protected:
  // It starts on the side that the rotation of its marker tells, in degrees. The subclass calls start().
  CrawlerEnemy(Level& level, double x, double y, int direction, int rotation,
               std::unique_ptr<CrawlerEnemySprite> look, double pace);
  // For one of another size, which has its own states and corners.
  CrawlerEnemy(Level& level, double x, double y, int direction, int rotation);

  // Where it feels for a corner, on which side it comes out, and where that is from the cell that it felt.
  struct Corner {
    Point probe;
    Side side;
    Point place;
  };
  struct Way {
    Point heading;
    Corner outer, inner;
  };
  virtual const Way& way() const;  // from a table by side and facing

  void updateState() override;
  void crawl();
  void integrateAlongSurface();
  double angle() const;  // by which what stands on its side is turned

  double friction = 1;  // a factor on its speed along the surface

 private:
  void turnIfTileIs(int tile, const Corner& corner, Action turn);
  void integratePositionAndCollisionDetection() override {}  // it only moves by crawling

  const Side ORIGINAL_SIDE;
};
