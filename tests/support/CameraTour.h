#pragma once

#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/LevelData.h"
#include "support/TestRoom.h"

// Puts the cat from place to place before a room's own camera.
struct CameraTour : testing::Test, TestRoom {
  CameraTour() { levelData->RIGHT_MARGIN = levelData->BOTTOM_MARGIN = 4000; }

  template <class Camera>
  Camera& enter(int door = 0, int start = 1) {
    Utils::Slot.gameVariables[GameSlot::VARIABLE_DOOR] = door;
    Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] = start;
    camera = std::make_unique<Camera>(*this);
    return static_cast<Camera&>(*camera);
  }
  void stay(double x, double y, int frames) {
    hero->xPos = x, hero->yPos = y;
    while (frames-- > 0) camera->update();
  }
  double groundLine() const { return camera->y - camera->ground(0); }

  struct Stop {
    double x, y;
    int frames;
    double ground;
  };
  void tour(std::initializer_list<Stop> stops) {
    for (const Stop& stop : stops) {
      stay(stop.x, stop.y, stop.frames);
      EXPECT_DOUBLE_EQ(groundLine(), stop.ground)
          << typeid(*camera).name() << " at " << stop.x << ", " << stop.y;
    }
  }
};
