#pragma once

#include "sprites/GameSprite.h"

// The special items of the current level, in a row around the origin. Those of earlier runs show as owned.
class ItemRow : public Container {
 public:
  enum Face { hidden = 1, beingTaken, owned };
  explicit ItemRow(int spacing);
  static int spacingAcross(int width) { return rounded(width * 0.144); }

  void showItemsOfThisRun();
  void show(int slot, Face face);

  std::vector<std::unique_ptr<GameSprite>> itemsSprite;
};
