#pragma once

#include <memory>
#include <vector>

#include "levels/Paths.h"
#include "sprites/collisions/PlatformCollisionSprites.h"

class Level;
class ScreenCamera;

// The way of a platform of 64 by 8 pixels, as the layout draws it where the platform starts, with its gears.
// Where several ways meet it, the last one counts.
class PlatformTrack : public Paths {
 public:
  PlatformTrack(const Level& level, int x, int y);

  bool IS_STILL = true;  // it has no way
  bool IS_HORIZONTAL = false;
  int start() const { return IS_HORIZONTAL ? path_start_x : path_start_y; }
  int end() const { return IS_HORIZONTAL ? path_end_x : path_end_y; }

  void destroy() { gears_.clear(); }
  void updateScreenPosition(const ScreenCamera& camera);

 private:
  struct Gear {
    Point place;
    PlatformGearCollisionSprite sprite;
  };
  std::vector<std::unique_ptr<Gear>> gears_;
};
