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

  // The theme that belongs to the layout's scenery.
  int getBackgroundId() const override {
    const auto scenery = std::ranges::find(levelMap.children, "SceneryScript", &LayoutClip::type);
    return scenery == levelMap.children.end() ? Level::getBackgroundId() : scenery->getParam(1);
  }
  std::array<Point, 4> getBackgroundDistanceMultipliers() const override {
    return {{{0.4, 1}, {0.6, 1}, {1, 1}, {0.8, 1}}};
  }
};
