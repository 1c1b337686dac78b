#pragma once

#include "entities/Hero.h"
#include "levels/Level.h"

// Stands in for a room that a damaged save names.
struct TestLevel : Level {
  static constexpr int ID = -1;

  explicit TestLevel(const std::string& layout = "TestMap") {
    readLayout(layout);
    init();
    camera->y = hero->getMidYPos() - camera->HALF_HEIGHT;  // the cat is seen coming in
  }
};
