/*
 * Steers the hero by held keys and checks its path step by step. The constructor lays the ground
 * before play() starts the room, then place() puts the hero at rest. The other moves are built on
 * hold(), and its keys stay down after it returns, until the next hold() changes them.
 */
#pragma once

#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/LevelData.h"
#include "support/TestRoom.h"

// A flat room in which the player steers a cat. The ground lies at 240, so that it stands at 224.
struct HeroRoom : TestRoom {
  explicit HeroRoom(const std::string& objects = "") : TestRoom(objects) {
    Utils::IS_ON_WINDOWS = true;
    fill(1, {0, 15, 40, 1});
    play();
    place(100);
  }

  enum Held { none, left, right };

  void fill(int code, const Rectangle& cells) {
    for (int row = cells.y; row < cells.bottom(); ++row)
      for (int column = cells.x; column < cells.right(); ++column)
        levelData->setTileValueAt(column, row, code);
  }
  void place(double x, double y = 224) {
    hold(none, 22);  // until nothing is a double tap any more
    hero->xPos = x, hero->yPos = y;
    hero->DIRECTION = Entity::RIGHT;
    hero->setZeroVelocity();
    hero->stateMachine.setState(IS_STANDING_STATE);
  }
  void hold(Held held, int frames) {
    stage.key(Key::left, held == left);
    stage.key(Key::right, held == right);
    updates(frames);
  }
  void holdUntil(State wanted, Held held) {
    // Gives up after 300 frames without a failure of its own, so a test still has to look at
    // state().
    for (int frame = 0; frame < 300 && state() != wanted; ++frame) hold(held, 1);
  }
  void doubleTap(Held direction) {
    hold(direction, 1);
    hold(none, 2);
    hold(direction, 1);
  }

  struct Step {
    Held held;
    int frames;
    State state;
    double x, y, xVel, yVel;  // x and y from where the steps begin
  };
  void follow(std::initializer_list<Step> steps) {
    // Positions count from this start, not from the step before, while velocities are absolute.
    // Steps of 10 and 5 frames are checked after 10 and 15 frames.
    const double x = hero->xPos, y = hero->yPos;
    int number = 0;
    for (const Step& step : steps) {
      hold(step.held, step.frames);
      SCOPED_TRACE(++number);
      EXPECT_STREQ(nameOf(state()), nameOf(step.state));
      EXPECT_NEAR(hero->xPos, x + step.x, 0.001);
      EXPECT_NEAR(hero->yPos, y + step.y, 0.001);
      EXPECT_NEAR(hero->xVel, step.xVel, 0.001);
      EXPECT_NEAR(hero->yVel, step.yVel, 0.001);
    }
  }
  State state() const { return hero->stateMachine.currentState; }
};
