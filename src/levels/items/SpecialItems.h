#pragma once

#include "levels/items/Item.h"

// What a level hides, up to three of them. The index tells which one it is.

// Inside a brick or in ice it waits until its cell is free.
class BellItem : public Item {
 public:
  BellItem(Level& level, double x, double y, int index, double forcedMaxY = 0);

  double forced_max_y_pos;  // it falls no lower; 0 for no limit

  void postInit() override;
  void update() override;
  bool standsOnLedges() const override { return true; }
};

class KeyItem : public Item {
 public:
  KeyItem(Level& level, double x, double y, int index);

 protected:
  SoundId collectedSound() const override { return "pot_collected"_sound; }
};

class PepperItem : public Item {
 public:
  PepperItem(Level& level, double x, double y, int index);

 protected:
  SoundId collectedSound() const override { return "pot_collected"_sound; }
};
