#pragma once

#include "platform/Geometry.h"

class Entity;

// The white points that show where a flyer has been.
class Trail {
 public:
  explicit Trail(const Entity& flyer);
  void restart();  // from where the flyer is
  void update();   // lays one when it is far enough from the last

 private:
  const Entity& flyer_;
  Point last_;
};
