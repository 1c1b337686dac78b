#pragma once

#include "levels/ObjectList.h"
#include "levels/collisions/Collision.h"
#include "levels/items/Item.h"

// A ring of coins that turns about its place. The first coin of a red one is dark.
class CoinsCircleCollision : public Collision {
 public:
  CoinsCircleCollision(Level& level, double x, double y, double radius, bool red);

  ObjectList<Item> coins;  // the items manager knows nothing of them; a taken one leaves a gap

  void destroy() override;
  void update() override;
  void checkEntitiesCollision() override;
  void updateScreenPosition(const ScreenCamera& camera) override;

 private:
  Point placeOf(int coin) const;

  const int count;
  double sinCounter1 = 0;
};
