#pragma once

#include "entities/Hero.h"
#include "levels/Level.h"

// A room to try things in. It also stands in for a room that a damaged save names.
struct TestLevel : Level {
  static constexpr int ID = -1;
  static inline std::string layout = "TestMap";  // tools and tests choose others

  TestLevel() {
    readLayout(layout);
    init();
    camera->y = hero->getMidYPos() - camera->HALF_HEIGHT;  // the cat is seen coming in
  }
};
