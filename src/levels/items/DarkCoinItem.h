#pragma once

#include "levels/items/CoinItem.h"

// It looks like any coin until it is taken: then it turns red, rises and pops.
class DarkCoinItem : public SpinningItem {
 public:
  DarkCoinItem(Level& level, double x, double y);

  static inline int CAUGHT_COUNTER = 0;  // in this play of the room

  void update() override;

 protected:
  void collectedAnimation() override;
};
