#pragma once

#include "entities/Hero.h"
#include "levels/Level.h"

// A room to try things in. It also stands in for a room that a damaged save names.
struct TestLevel : Level {
  TestLevel() {
    readLayout("TestMap");
    init();
    camera->y = hero->getMidYPos() - camera->HALF_HEIGHT;  // the cat is seen coming in
  }
};
