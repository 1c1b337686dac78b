#include "levels/cameras/GameCamera.h"

#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "levels/cameras/behaviours/CenteredBehaviours.h"
#include "levels/cameras/behaviours/StaticBehaviours.h"
#include "levels/cameras/behaviours/TunnelVelShiftVerScrollBehaviour.h"
#include "levels/cameras/behaviours/TweenBehaviours.h"
#include "support/TestRoom.h"

namespace {
struct GameCameraTest : testing::Test, TestRoom {
  GameCameraTest() {
    camera->changeHorBehaviour(std::make_shared<StaticHorBehaviour>(*this, 100));
    camera->changeVerBehaviour(std::make_shared<StaticVerBehaviour>(*this, 50));
  }
  // Updates until that holds.
  int updatesUntil(auto condition) {
    for (int update = 1; update < 1000; ++update) {
      camera->update();
      if (condition()) return update;
    }
    return 0;
  }
  bool isStill() const { return camera->xPos() == 100 && camera->yPos() == 50; }
};

TEST_F(GameCameraTest, ShakesForItsTimeAndComesToRest) {
  const struct {
    double power;
    int time, updates;
  } shakes[] = {{1, 2, 8}, {4, 2, 24}, {6, 2, 30}, {10, 2, 36}, {1, 15, 34}, {4, 20, 60}};
  for (const auto& shake : shakes) {
    camera->shake(shake.power, false, shake.time);
    double farthest = 0;
    for (int update = 1; update < shake.updates; ++update) {
      camera->update();
      farthest = std::max(farthest, std::hypot(camera->xPos() - 100, camera->yPos() - 50));
    }
    EXPECT_LE(farthest, shake.power + 1.5);  // whole pixels
    EXPECT_GE(farthest, shake.power / 2 - 1);
    camera->update();
    camera->shake(0.5, true);  // would still shake if the first one went on
    EXPECT_TRUE(isStill()) << shake.power;
    for (int i = 0; i < 4; ++i) camera->update();
  }
  camera->horShake(-12);
  camera->update();
  EXPECT_EQ(camera->xPos(), 94);  // sin 0.5 of it, to the left first
  EXPECT_EQ(camera->yPos(), 50);
  for (int i = 0; i < 15; ++i) camera->update();
  EXPECT_TRUE(isStill());
}

TEST_F(GameCameraTest, StaysInTheRoomButShowsWhatShakes) {
  camera->changeHorBehaviour(std::make_shared<StaticHorBehaviour>(*this, -40));
  camera->changeVerBehaviour(std::make_shared<StaticVerBehaviour>(*this, 4000));
  camera->update();
  EXPECT_EQ(camera->x, camera->LEFT_MARGIN);
  EXPECT_EQ(camera->y, camera->BOTTOM_MARGIN - camera->HEIGHT);
  camera->lockCameraDebug(7, 9);
  camera->update();
  EXPECT_EQ(camera->x, 7);
  camera->lockCameraDebug();
  camera->update();
  EXPECT_EQ(camera->x, camera->LEFT_MARGIN);

  // In a room that is lower than the view it does not tremble between the margins.
  camera->BOTTOM_MARGIN = 150;
  camera->changeVerBehaviour(std::make_shared<CenteredVerScrollBehaviour>(*this));
  for (int update = 0; update < 4; ++update) {
    camera->update();
    EXPECT_EQ(camera->y, camera->TOP_MARGIN);
  }
}

TEST_F(GameCameraTest, LooksAheadOfTheHero) {
  camera = std::make_unique<GameCamera>(*this);
  hero->xPos = 300;
  hero->DIRECTION = Entity::RIGHT;
  camera = std::make_unique<GameCamera>(*this);
  EXPECT_EQ(camera->x, 300 - 160);
  camera->update();
  EXPECT_EQ(camera->x, 142);  // it creeps while the hero stands
  EXPECT_EQ(updatesUntil([&] { return camera->x == 308 - 160 + 64; }), 35);
  hero->xPos += 3.5, hero->xVel = 3.5;
  camera->update();
  EXPECT_EQ(camera->x, 308 + 3.5 - 160 + 64);
  for (int i = 0; i < 200; ++i) hero->xPos -= 1, hero->xVel = -1, camera->update();
  EXPECT_EQ(camera->x, std::max(camera->LEFT_MARGIN, hero->getMidXPos() - 160 - 64));
}

TEST_F(GameCameraTest, FollowersReachTheHeroInTheirOwnWay) {
  camera->LEFT_MARGIN = camera->TOP_MARGIN = -1000, camera->RIGHT_MARGIN = camera->BOTTOM_MARGIN = 3000;
  hero->yPos = 50 + 90 - 8 + 100;
  camera->changeVerBehaviour(std::make_shared<CenteredVerScrollBehaviour>(*this));
  EXPECT_EQ(updatesUntil([&] { return camera->y == 150; }), 34);

  hero->yPos += 150;
  camera->changeVerBehaviour(std::make_shared<CenteredProgressiveVerScrollBehaviour>(*this));
  EXPECT_EQ(updatesUntil([&] { return camera->y != 150; }), 3);  // 150 × 0.01
  updatesUntil([&] { return false; });
  EXPECT_EQ(camera->y, 300);

  // It does not go down with the hero before that is about to leave the view, and then until it goes up.
  camera->changeVerBehaviour(std::make_shared<TunnelVelShiftVerScrollBehaviour>(*this));
  const auto move = [&](double step, int times) {
    while (times-- > 0) hero->yVel = step, hero->yPos += step, camera->update();
  };
  move(2, 28);
  EXPECT_EQ(camera->y, 300);
  move(2, 40);
  const double below = camera->y;
  EXPECT_GT(below, 340);
  move(-1, 1);
  move(2, 10);
  EXPECT_LE(camera->y, below);
}

TEST_F(GameCameraTest, PansTakeTheirTime) {
  const struct {
    double seconds;
    int updates;
  } pans[] = {{0.01, 1}, {0.25, 16}, {0.5, 31}, {0.75, 45}, {1, 60}, {2, 121}, {8, 481}};
  const auto pan = std::make_shared<HorTweenShiftBehaviour>(*this);
  const auto scroll = std::make_shared<CutsceneHorScrollBehaviour>(*this, 100);
  for (const auto& [seconds, updates] : pans) {
    pan->x_start = 100, pan->x_end = 200, pan->time = seconds;
    camera->changeHorBehaviour(pan);
    EXPECT_EQ(updatesUntil([&] { return pan->POSITION_REACHED_FLAG; }), updates) << seconds;
    EXPECT_EQ(camera->x, 200);

    camera->changeHorBehaviour(scroll);
    scroll->scrollTo(120, 20, seconds, Easings::easeInOutSine);
    EXPECT_EQ(camera->x, 120);
    EXPECT_EQ(updatesUntil([&] { return !scroll->IS_SCROLLING; }), updates) << seconds;
    EXPECT_EQ(camera->x, 20);
  }
}
}  // namespace
