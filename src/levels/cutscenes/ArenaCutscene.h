#pragma once

#include <span>

#include "levels/cutscenes/StoryCutscene.h"

// A scene in the arena of a boss. Blocks shut it before the fight and burst after it.
class ArenaCutscene : public StoryCutscene {
 public:
  struct Brick {
    Point place;
    int look = 0;
  };
  using Bricks = std::span<const Brick>;  // in the order in which they come and go

 protected:
  using StoryCutscene::StoryCutscene;

  Script::Wait shut(Bricks bricks, int framesPerBrick);
  Script::Wait open(Bricks bricks);
};
