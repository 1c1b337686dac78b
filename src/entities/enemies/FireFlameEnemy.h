#pragma once

#include "entities/enemies/CrawlerEnemy.h"

// A crawler that sets each cell on its way alight.
class FireFlameEnemy : public CrawlerEnemy {
 public:
  FireFlameEnemy(Level& level, double x, double y, int direction, int rotation);

 private:
  void fireFlamesRoutine();

  int last_flame_x_t = -1, last_flame_y_t = -1;  // the cell that it has dealt with last
  int flame_wait_counter = 0;                    // steps since it has left that one
};
