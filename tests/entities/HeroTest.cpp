#include <gtest/gtest.h>

#include "game_utils/LevelItems.h"
#include "levels/collisions/CannonHeroCollision.h"
#include "play/Play.h"
#include "support/HeroRoom.h"

namespace {
struct HeroTest : testing::Test, HeroRoom {};

TEST_F(HeroTest, Walks) {
  follow({{right, 1, IS_WALKING_STATE, 0.1, 0, 0.1, 0},
          {right, 19, IS_WALKING_STATE, 21, 0, 2, 0},
          {right, 10, IS_WALKING_STATE, 41, 0, 2, 0},
          {none, 1, IS_WALKING_STATE, 42.8, 0, 1.8, 0},
          {none, 28, IS_WALKING_STATE, 58.152, 0, 0.094, 0},
          {none, 1, IS_STANDING_STATE, 58.218, 0, 0.066, 0}});
}

TEST_F(HeroTest, RunsAndBrakes) {
  follow({{right, 1, IS_WALKING_STATE, 0.1, 0, 0.1, 0},
          {none, 2, IS_WALKING_STATE, 0.271, 0, 0.081, 0},
          {right, 10, IS_RUNNING_STATE, 3.432, 0, 1.190, 0},
          {right, 3, IS_RUNNING_STATE, 11.819, 0, 3.5, 0},
          {right, 10, IS_RUNNING_STATE, 46.819, 0, 3.5, 0},
          {left, 1, IS_BRAKING_STATE, 50.179, 0, 3.36, 0},
          {left, 19, IS_STANDING_STATE, 77.968, 0, 0.229, 0}});
  EXPECT_EQ(hero->DIRECTION, Entity::LEFT);
}

TEST_F(HeroTest, JumpsWhenItRunsOffALedge) {
  fill(0, {16, 15, 24, 1});
  fill(1, {20, 17, 20, 1});
  place(150);
  doubleTap(right);
  holdUntil(IS_JUMPING_STATE, right);
  follow({{right, 1, IS_JUMPING_STATE, 3.25, -2.85, 3.25, -2.85},
          {right, 19, IS_JUMPING_STATE, 57.041, -28.5, 2.786, 0},
          {right, 1, IS_FALLING_RUNNING_STATE, 59.826, -28.35, 2.786, 0.15},
          {none, 19, IS_FALLING_RUNNING_STATE, 112.755, 3, 2.786, 3},  // it keeps its direction
          {right, 8, IS_RUNNING_STATE, 135.041, 30.8, 2.786, 0}});

  place(200);
  doubleTap(right);
  hold(right, 15);
  hold(none, 10);
  EXPECT_EQ(state(), IS_FALLING_STATE);
}

// The second press counts 50 to 350 ms after the first one has ended, unless the other direction came
// between.
TEST_F(HeroTest, RunsOnADoubleTap) {
  const struct {
    int gap;
    Held between;
    bool runs;
  } taps[] = {{1, none, false}, {2, none, true}, {20, none, true}, {21, none, false}, {10, left, false}};
  for (const auto& [gap, between, runs] : taps) {
    SCOPED_TRACE(gap);
    place(100);
    hold(right, 20);
    hold(between, gap);
    hold(right, 1);
    hold(right, 25);
    EXPECT_EQ(state() == IS_RUNNING_STATE, runs);
  }

  // It may come while the cat still turns.
  place(200);
  hold(left, 20);
  doubleTap(right);
  hold(right, 25);
  EXPECT_EQ(state(), IS_RUNNING_STATE);
}

TEST_F(HeroTest, RunsUpWallsAndJumpsOffThem) {
  fill(1, {20, 2, 2, 13});
  const auto climb = [&] {
    place(290);
    holdUntil(IS_CLIMBING_STATE, right);
  };
  climb();
  follow({{right, 20, IS_CLIMBING_STATE, 0, -21, 0, -2},
          {right, 30, IS_CLIMBING_STATE, 0, -81, 0, -2},
          {right, 1, IS_DRIFTING_STATE, 0, -83, 0, -2},  // after six rows of tiles
          {right, 1, IS_DRIFTING_STATE, 0, -84.78, 0, -1.78},
          {right, 46, IS_SLIDING_STATE, 0, -99.114, 0, -0.008},
          {right, 20, IS_SLIDING_STATE, 0, -99.114, 0, 0},
          {right, 1, IS_SLIDING_STATE, 0, -99.054, 0, 0.06},
          {none, 10, IS_SLIDING_STATE, 0, -95.154, 0, 0.66},
          {left, 1, IS_WALL_JUMPING_STATE, -1.75, -99.004, -1.75, -3.85}});

  // Who leaves the wall at once jumps harder.
  for (const auto& [frames, isSuper] : {std::pair{1, true}, {5, true}, {6, false}}) {
    climb();
    hold(right, frames);
    hold(left, 1);
    EXPECT_EQ(state(), IS_WALL_JUMPING_STATE);
    EXPECT_EQ(hero->xVel, isSuper ? -2.75 : -1.75) << frames;
    EXPECT_EQ(hero->yVel, isSuper ? -4 : -3.85);
  }
}

TEST_F(HeroTest, MeetsWalls) {
  const struct {
    int tile, height;
    bool runs;
    State state;
  } walls[] = {{1, 3, false, IS_CLIMBING_STATE},   {1, 1, false, IS_HOPPING_STATE},
               {13, 3, false, IS_CLIMBING_STATE},  {11, 3, false, IS_WALKING_STATE},
               {12, 3, false, IS_WALKING_STATE},   {12, 3, true, IS_CLIMBING_STATE},
               {11, 3, true, IS_HEAD_POUND_STATE}, {14, 3, true, IS_CLIMBING_STATE}};
  for (const auto& [tile, height, runs, expected] : walls) {
    SCOPED_TRACE(tile);
    fill(0, {20, 10, 1, 5});
    fill(tile, {20, 15.0 - height, 1, double(height)});
    place(runs ? 270 : 290);
    if (runs) doubleTap(right);
    hold(right, 25);
    EXPECT_STREQ(nameOf(state()), nameOf(expected));
  }
  fill(0, {20, 10, 1, 5});
  place(600);
  hold(right, 40);  // at the end of the room
  EXPECT_EQ(state(), IS_WALKING_STATE);
  EXPECT_EQ(hero->xPos, 628);
}

TEST_F(HeroTest, SwimsByStrokes) {
  hero->yPos = 100;
  hero->setInsideWater();
  EXPECT_EQ(state(), IS_FLOATING_STATE);
  hold(left, 3);
  EXPECT_EQ(state(), IS_FLOATING_STATE);  // still under the splash
  hold(none, 3);
  hold(left, 1);
  EXPECT_EQ(state(), IS_JUMPING_WATER_STATE);
  EXPECT_NEAR(hero->xVel, -1.715, 0.001);
  EXPECT_NEAR(hero->yVel, -1.688, 0.001);
  hold(none, 5);
  hold(right, 1);  // before the stroke is over
  EXPECT_EQ(hero->DIRECTION, Entity::LEFT);
  hold(none, 60);
  EXPECT_EQ(state(), IS_FLOATING_STATE);
  const double lowest = camera->yPos() + camera->HEIGHT - hero->HEIGHT;  // no cat sinks below the view
  hero->yPos = lowest + 0.1;
  hold(left, 1);
  EXPECT_LT(hero->yPos, lowest - 1);
  hold(none, 60);

  hero->stateMachine.setState(IS_STANDING_WATER_STATE);
  hero->yVel = -0.2;  // in a stream
  hold(none, 1);
  EXPECT_EQ(state(), IS_FLOATING_STATE);

  hero->setOutsideWater();  // it does not rise fast enough
  EXPECT_TRUE(hero->IS_IN_WATER);
  hero->yVel = -0.5;
  hero->setOutsideWater();
  EXPECT_FALSE(hero->IS_IN_WATER);
  EXPECT_EQ(state(), IS_WALL_JUMPING_STATE);
  EXPECT_EQ(Point(hero->xVel, hero->yVel), Point(-5, -3.4));
}

TEST_F(HeroTest, ClimbsRopes) {
  const Collision& rope = make<Collision>(200, 60);
  const auto touchRope = [&] { hero->ropeCollision(rope, 200, 60, 190); };
  touchRope();
  hero->stateMachine.setState(IS_JUMPING_STATE);
  touchRope();  // met while it stood below
  EXPECT_EQ(state(), IS_JUMPING_STATE);
  hero->yPos = 100;
  hero->stateMachine.setState(IS_FALLING_STATE);
  touchRope();
  follow({{right, 16, IS_ROPE_CLIMBING_STATE, 0, 0, 0, 0},
          {right, 1, IS_ROPE_CLIMBING_STATE, 0, -6, 0, 0},
          {right, 8, IS_ROPE_CLIMBING_STATE, 0, -12, 0, 0},
          {right, 40, IS_ROPE_CLIMBING_STATE, 0, -32, 0, 0},  // at the top
          {none, 1, IS_ROPE_SLIDING_STATE, 0, -32, 0, 0},
          {none, 20, IS_ROPE_SLIDING_STATE, 0, -32, 0, 0},
          {none, 1, IS_ROPE_SLIDING_STATE, 0, -31.955, 0, 0.045},
          {left, 12, IS_ROPE_CLIMBING_STATE, 0, -29.03, 0, 0}});
  EXPECT_EQ(hero->xPos, 192);
  EXPECT_EQ(hero->DIRECTION, Entity::LEFT);
  hold(none, 3);
  hold(left, 1);
  EXPECT_EQ(state(), IS_HOPPING_STATE);
  EXPECT_LT(hero->xVel, -2);
  fill(1, {10, 2, 1, 10});
  hold(left, 20);
  EXPECT_EQ(hero->xPos, 172);  // a thin wall holds it
}

TEST_F(HeroTest, FliesFromCannons) {
  struct Cannon : CannonHeroCollision {
    using CannonHeroCollision::CannonHeroCollision;
    void heroInput() override { ++inputs; }
    int inputs = 0;
  };
  Cannon& cannon = make<Cannon>(200, 100);
  hero->setInsideCannon(cannon);
  hold(right, 60);
  EXPECT_EQ(cannon.inputs, 1);
  EXPECT_NEAR(hero->getMidXPos(), 200, 0.001);
  EXPECT_NEAR(hero->getMidYPos(), 100, 0.001);
  cannon.cannon_frame = 6;
  hero->setCannonShoot();
  fill(1, {4, 2, 1, 13});
  hero->setInsideCannon(cannon);  // it does not catch the cat again
  follow({{right, 20, IS_CANNON_SHOOT_STATE, -80, 0, -4, 0}});
  hold(none, 15);
  EXPECT_EQ(state(), IS_HEAD_POUND_STATE);

  fill(10, {0, 2, 40, 1});
  hero->setInsideCannon(cannon);
  cannon.cannon_frame = 0;
  hero->setCannonShoot();
  hold(none, 40);
  EXPECT_EQ(state(), IS_FALLING_STATE);
  hero->setInsideCannon(cannon);
  EXPECT_EQ(state(), IS_CANNON_INSIDE_STATE);

  fill(0, {0, 2, 40, 1});  // what is shot into the open sky comes down again
  hero->setCannonShoot();
  holdUntil(IS_STANDING_STATE, none);
  EXPECT_EQ(hero->yPos, 224);
}

TEST_F(HeroTest, WinsInTheMiddleOfTheGoal) {
  hero->stateMachine.setState(IS_FALLING_STATE);
  hero->levelComplete(129, true);
  EXPECT_EQ(state(), IS_FALLING_STATE);
  hold(none, 2);
  hero->levelComplete(hero->getMidXPos() + 20, true);
  follow(
      {{right, 20, IS_LEVEL_COMPLETE_STATE, 20, 0, 0, 0}, {right, 59, IS_LEVEL_COMPLETE_STATE, 20, 0, 0, 0}});
  EXPECT_FALSE(LEVEL_WON_FLAG);
  updates(1);
  EXPECT_TRUE(LEVEL_WON_FLAG && IS_SECRET_EXIT);
}

TEST_F(HeroTest, SlipsOnIce) {
  fill(13, {0, 15, 40, 1});
  hold(none, 1);
  follow({{right, 36, IS_WALKING_STATE, 7.912, 0, 0.771, 0},
          {none, 1, IS_STANDING_STATE, 8.659, 0, 0.748, 0},
          {none, 9, IS_STANDING_STATE, 14.457, 0, 0.568, 0}});
  equipItem(LevelItems::ITEM_ICE_POP);
  place(100);
  hold(none, 20);
  follow({{right, 20, IS_WALKING_STATE, 21, 0, 2, 0}});
}

TEST_F(HeroTest, WadesThroughMud) {
  doubleTap(right);
  hold(right, 12);
  hero->setOnMud(make<Collision>(0, 224));
  fill(0, {0, 15, 40, 1});
  EXPECT_EQ(hero->xVel, 0);
  hold(right, 1);
  EXPECT_EQ(state(), IS_WALKING_STATE);
  hold(right, 100);  // it works its way up to the surface
  EXPECT_NEAR(hero->xVel, 0.9, 0.01);
  EXPECT_NEAR(hero->yPos + 16, 224 + 8, 1);
  hold(none, 60);
  EXPECT_GT(hero->yPos, 224);  // and sinks where it stands
}

struct HeroInPlay : testing::TestWithParam<bool> {};

TEST_P(HeroInPlay, FollowsKeysAndFingersAlike) {
  Play play({.phone = GetParam()});
  play.enterRoom(-1);
  play.frames(250);
  const auto does = [&](int key, int frames, const char* expected) {
    if (key) play.hold(key);
    play.frames(frames);
    if (key) play.release(key);
    EXPECT_NE(play.state().find(expected), std::string::npos) << play.state();
  };
  does(0, 1, "hero=IS_STANDING_STATE");
  does(Key::right, 20, "hero=IS_WALKING_STATE x=85.000 y=336.000 xVel=2.000 yVel=0.000 facing=right");
  does(0, 5, "hero=IS_WALKING_STATE");
  does(Key::right, 20, "hero=IS_RUNNING_STATE x=141.046 y=336.000 xVel=3.500 yVel=0.000 facing=right");
  does(Key::left, 40, "hero=IS_WALKING_STATE");
  does(0, 40, "facing=left");
}
INSTANTIATE_TEST_SUITE_P(Variants, HeroInPlay, testing::Bool());
}  // namespace
