#pragma once

#include "levels/items/Item.h"

// It flutters about its place, which is its middle, for 15 seconds.
class ButterflyItem : public Item {
 public:
  ButterflyItem(Level& level, double x, double y, int number);

  static constexpr int kCount = 5;       // in a bottle, each in its own colour
  static inline int CAUGHT_COUNTER = 0;  // in this play of the room

  void update() override;

 protected:
  void standingAnimation() override;
  void collectedAnimation() override;

 private:
  void flutter();
  void age();

  int invisible_counter;  // it appears once this is above 0
  int life_counter = 0;
  double sin_counter = 0, radius;
  bool GO_UP = true;  // its circle widens
  bool CLOCKWISE;
};
