/*
 * Checks calculations that other code builds on: the scale and logical size of the screen, and the
 * time of a run with its pauses, penalty and display. They work on static values in Utils, so the
 * tests set or reset these before measuring.
 */
#include "Utils.h"

#include <gtest/gtest.h>

#include "game_utils/LevelTimer.h"
#include "platform/Stage.h"

// Logical sizes are rounded up so that no strip of the screen stays bare: 607 / 1.5 is 404.67 and
// becomes 405. The neighbours 303 and 304, and 607 and 608, mark the widths at which the scale
// changes.
TEST(UtilsTest, ChoosesPixelsThatFitTheScreen) {
  for (const auto& [width, height, scale, logicalWidth, logicalHeight] :
       std::initializer_list<std::tuple<int, int, double, int, int>>{{303, 200, 0.5, 606, 400},
                                                                     {304, 200, 1, 304, 200},
                                                                     {480, 320, 1.5, 320, 214},
                                                                     {607, 400, 1.5, 405, 267},
                                                                     {608, 400, 2, 304, 200},
                                                                     {1280, 720, 4, 320, 180},
                                                                     {2160, 1080, 7, 309, 155},
                                                                     {2436, 1125, 6, 406, 188},
                                                                     {5000, 100, 10, 500, 10},
                                                                     {100, 50, 0.5, 200, 100}}) {
    Stage stage(width, height);
    // Init() works from these two, so they have to be set first.
    Utils::__width = width;
    Utils::__height = height;
    Utils::Init(stage);
    EXPECT_EQ(Utils::GFX_SCALE, scale) << width;
    EXPECT_EQ(Utils::WIDTH, logicalWidth) << width;
    EXPECT_EQ(Utils::HEIGHT, logicalHeight) << height;
  }
}

TEST(UtilsTest, TimesARunWithoutItsPauses) {
  const auto run = [](int seconds) {
    // The stepped clock moves on by frames, 60 to a second, so no real time passes.
    for (int frame = 0; frame < seconds * 60; ++frame) Runtime::frameOver();
  };
  Runtime::start({.stepped = true});
  LevelTimer& timer = LevelTimer::getInstance();
  // A pause before the timer has started leaves the time unset.
  timer.startPause();
  EXPECT_EQ(Utils::GetLevelTimeSeconds(), -1);

  Utils::ResetGameplay();
  timer.startTimer();
  run(5);
  timer.startPause();
  run(10);
  // A second startPause() neither ends nor restarts the pause. All 20 seconds are left out, and 5
  // + 3 make 8.
  timer.startPause();
  EXPECT_EQ(Utils::PauseTimeToDisplay, 5);
  run(10);
  timer.endPause();
  timer.endPause();
  run(3);
  EXPECT_EQ(Utils::GetLevelTimeSeconds(), 8);

  Utils::TimerPenalty += 5;
  // Once stopped, the timer ignores a new start and a pause. The 15 are 8 seconds played, 5 of
  // penalty and the 2 that follow.
  timer.stopTimer();
  timer.startTimer();
  timer.startPause();
  run(2);
  EXPECT_EQ(Utils::GetLevelTimeSeconds(), 15) << "the time goes on with the clock";
  EXPECT_EQ(timer.stateMachine.currentState, IS_STOPPED_STATE);

  Utils::ResetGameplay();
  EXPECT_EQ(Utils::GetLevelTimeSeconds(), -1);
  for (const auto& [seconds, text] : std::initializer_list<std::pair<int, const char*>>{
           {-1, "---"}, {0, "000"}, {42, "042"}, {1234, "1234"}})
    EXPECT_EQ(Utils::GetFormattedTimeString(seconds), text);
}

TEST(UtilsTest, RemembersTheSpecialItemsOfARun) {
  for (const int slot : {1, 3, 1, -1, 2}) Utils::ItemCollected(slot);
  EXPECT_EQ(Utils::PlayerItems, 6);
}
