#pragma once

#include "platform/Geometry.h"

class Bullet;
class Collision;
class Level;

// What the tank and its targets have in common.
struct Wreckage {
  static bool isShellOn(const Bullet& bullet, const Collision& target);
  // Call it in each update: now and then a puff rises from somewhere between a point and so far below it.
  static void smoulder(Level& level, int& counter, Point from, double height = 0);
};
