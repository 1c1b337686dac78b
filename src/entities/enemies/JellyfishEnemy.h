#pragma once

#include "entities/enemies/Enemy.h"

// Pulses up and down its path. Between two pulses it hangs still and looks round for the cat.
class JellyfishEnemy : public Enemy {
 public:
  JellyfishEnemy(Level& level, double x, double y, int direction);

  void reset() override;

 private:
  void updateState() override;
  void watch();
  void glide();
  bool startsLow() const { return originalYPos >= (path_start_y + path_end_y) / 2; }
  bool isPastPathEnd() const { return IS_GOING_UP ? yPos <= path_start_y : yPos + HEIGHT >= path_end_y; }

  bool IS_GOING_UP = startsLow();
};
