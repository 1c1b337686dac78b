/*
 * Puts the hero of a small test room into one cat's shape after another and checks what sets the
 * shapes apart: speeds, climbing, swimming, landing, light and size. Most steps hold a key for a
 * number of frames and then read the hero's state, so positions and holds depend on the steps
 * before them.
 */
#include <gtest/gtest.h>

#include "levels/backgrounds/DarkManager.h"
#include "platform/Image.h"
#include "support/HeroRoom.h"

namespace {
// The order is that of the numbers changeCat() takes and of the rows in the table of measures.
enum { grey, big, water, dark, small, glide };

struct CatsTest : testing::Test, HeroRoom {};

TEST_F(CatsTest, HaveTheirMeasures) {
  const struct {
    double walks, runs, jumps;
    int climbs;
    Point stroke;
  } cats[] = {{2, 3.5, 2.786, 6, {1.715, -1.688}}, {1.7, 2.8, 2.25, 3, {1.715, -1.688}},
              {2, 3.5, 2.786, 3, {2.5, -2}},       {2, 3.5, 2.786, 3, {1.715, -1.688}},
              {2, 3.5, 2.786, 3, {1.715, -1.688}}, {2, 3.5, 2.786, 3, {1.715, -1.688}}};
  fill(0, {20, 15, 5, 1});
  fill(1, {30, 2, 1, 13});
  for (int i = 0; i < 6; ++i) {
    SCOPED_TRACE(i);
    const auto& cat = cats[i];
    changeCat(i, false);
    place(20);
    hold(right, 40);
    EXPECT_NEAR(hero->xVel, cat.walks, 0.001);
    // Letting go for just three frames turns the next press into a run.
    hold(none, 3);
    hold(right, 40);
    EXPECT_NEAR(hero->xVel, cat.runs, 0.001);
    holdUntil(IS_JUMPING_STATE, right);
    hold(right, 20);
    EXPECT_NEAR(hero->xVel, cat.jumps, 0.001);

    // Tile 13 stands for ice here, on which no cat gets higher than two rows. The climb is read
    // when drifting begins: 14 - 8 gives the first cat's 6.
    for (const bool ice : {false, true}) {
      fill(ice ? 13 : 1, {30, 2, 1, 13});
      place(440);
      holdUntil(IS_DRIFTING_STATE, right);
      EXPECT_EQ(14 - hero->getTileY(0), ice ? 2 : cat.climbs);
    }

    place(100, 150);
    hero->setInsideWater();
    // Five frames without a key come first, so that the single frame to the right holds the whole
    // stroke.
    hold(none, 5);
    hold(right, 1);
    EXPECT_NEAR(hero->xVel, cat.stroke.x, 0.001);
    EXPECT_NEAR(hero->yVel, cat.stroke.y, 0.001);
    hero->yVel = -1;
    hero->setOutsideWater();
  }
}

TEST_F(CatsTest, TheBigOneLandsHeavily) {
  changeCat(big, false);
  // The distance to the starting height decides, upwards as well as downwards: 28 is still a light
  // landing, while 29 and -29 freeze the game and cut the speed from 2 to 0.5.
  for (const int height : {28, 29, -29}) {
    // Cleared by hand, or the freeze of one round would count for the next.
    Utils::FreezeOn = false;
    hero->stateMachine.setState(IS_FALLING_RUNNING_STATE);
    hero->jumped_at_y = hero->getMidYPos() - height;
    hero->xVel = 2;
    hero->groundCollision();
    EXPECT_EQ(Utils::FreezeOn, height != 28);
    EXPECT_EQ(hero->xVel, height != 28 ? 0.5 : 2);
  }
}

TEST_F(CatsTest, TheWaterCatSkipsOverTheWater) {
  changeCat(water, false);
  for (const Held held : {right, none}) {
    // The key has to be held before the cat meets the water: with it she bounces off at -3.2 and
    // stays out, without it she sinks in with no speed.
    hold(held, 1);
    hero->stateMachine.setState(IS_JUMPING_STATE);
    hero->setInsideWater();
    EXPECT_EQ(hero->IS_IN_WATER, held == none);
    EXPECT_EQ(hero->yVel, held == none ? 0 : -3.2);
  }
}

TEST_F(CatsTest, TheDarkCatCarriesALight) {
  const auto shines = [&] {
    updates(1);
    // Comparing typeid finds plain pictures only; a dynamic_cast would also accept classes derived
    // from Image.
    return std::ranges::any_of(Utils::topWorld->children(), [](const DisplayObject* child) {
      return child->visible && typeid(*child) == typeid(Image);
    });
  };
  changeCat(dark, false);
  EXPECT_FALSE(shines());
  darkManager->stateMachine.setState(IS_ON_STATE);
  EXPECT_TRUE(shines());
  changeCat(grey, false);
  EXPECT_FALSE(shines());
}

TEST_F(CatsTest, TheSmallOneFitsThroughPassages) {
  // A block of five columns with the lowest row filled differently, which leaves the passage. The
  // first cat is stopped at 148.
  fill(13, {10, 2, 5, 12});
  fill(14, {10, 14, 5, 1});
  place(120);
  hold(right, 100);
  EXPECT_EQ(hero->xPos, 148);
  changeCat(small, false);
  place(120);
  holdUntil(IS_WALKING_HOLE_STATE, right);
  follow({{right, 9, IS_WALKING_HOLE_STATE, 0.9, 0, 0, 0},
          {right, 7, IS_WALKING_HOLE_STATE, 3.7, 0, 0.7, 0},
          {right, 10, IS_WALKING_HOLE_STATE, 10.7, 0, 0.7, 0},
          {left, 1, IS_TURNING_WALKING_HOLE_STATE, 11.4, 0, 0.63, 0}});
  // Turns round inside the passage, rests there still crouched, and walks upright once she is out.
  hold(left, 20);
  EXPECT_EQ(hero->DIRECTION, Entity::LEFT);
  hold(none, 30);
  EXPECT_EQ(state(), IS_STANDING_HOLE_STATE);
  hold(left, 60);
  EXPECT_EQ(state(), IS_WALKING_STATE);
}
}  // namespace
