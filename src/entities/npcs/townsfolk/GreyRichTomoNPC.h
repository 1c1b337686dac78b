#pragma once

#include "entities/npcs/townsfolk/RateMeNPC.h"

// A guest of the cruise or the tavern. Variant 1 sleeps until the flute has woken him, and talks in his
// sleep.
class GreyRichTomoNPC : public RateMeNPC {
 public:
  GreyRichTomoNPC(Level& level, double x, double y, int direction, int stringId = 0, int variant = 0);

  bool WOKE_UP;
  void wakeUp();  // it stays as it lies

 protected:
  void updateState() override;
};
