/*
 * Cuts short what a cat is doing on a mushroom, in a cannon or in an updraft, and checks that each
 * of the six cats then behaves normally. The first test runs each ride with each interruption and
 * each cat in a fresh room, so no case inherits the state of another. The second lets each cat hop
 * against a wall while the air carries it.
 */
#include <gtest/gtest.h>

#include "support/CollisionRoom.h"

namespace {
constexpr int kCats = 6;

const struct {
  const char* name;
  void (*happen)(CollisionRoom& room, int cat);
} kInterruptions[] = {
    {"a hit", [](CollisionRoom& room, int) { room.hero->hurt(0, 0, nullptr); }},
    {"death and a video", [](CollisionRoom& room, int) { room.hero->gameOver(), room.hero->revive(); }},
    {"another cat for a moment", [](CollisionRoom& room, int cat) {
       // The remainder wraps the last cat round to the first: for cat 5 the other one is (5 + 1) %
       // 6 = 0.
       room.changeCat((cat + 1) % kCats);
       room.updates(2);
       room.changeCat(cat);
     }}};

TEST(EveryCat, IsItselfAgainWhenARideIsCutShort) {
  const struct {
    const char* thing;
    State begins, cutIn;
  } rides[] = {{"MushroomScript1", IS_BOUNCING_STATE, IS_BOUNCING_STATE},
               {"CannonHeroScript1", IS_CANNON_INSIDE_STATE, IS_CANNON_INSIDE_STATE},
               {"CannonHeroScript1", IS_CANNON_INSIDE_STATE, IS_CANNON_SHOOT_STATE}};
  for (const auto& [thing, begins, cutIn] : rides)
    for (const auto& [name, happen] : kInterruptions)
      for (int cat = 0; cat < kCats; ++cat) {
        SCOPED_TRACE(testing::Message() << "cat " << cat << ", " << name << " in " << nameOf(cutIn));
        CollisionRoom room(marker(thing, {200, 200, 16, 16}));
        room.changeCat(cat);
        room.updates(60);
        room.put(200, 170, IS_FALLING_STATE);
        room.holdUntil(begins, room.none);
        room.updates(20);
        room.holdUntil(cutIn, room.right);
        room.hold(room.none, 10);
        // Without this stop the interruption could hit a cat that isn't riding, and the checks
        // below would prove nothing.
        ASSERT_EQ(room.state(), cutIn);

        happen(room, cat);
        room.hero->xPos = 100;  // out of the thing's reach
        room.updates(120);
        EXPECT_EQ(room.hero->yPos, 224);
        room.hold(room.none, 22);
        room.hero->DIRECTION = Entity::RIGHT;
        room.hold(room.left, 1);
        EXPECT_EQ(room.state(), IS_TURNING_STATE) << "not at once, as in an updraft";

        room.put(200, 170, IS_FALLING_STATE);
        room.holdUntil(begins, room.none);
        EXPECT_EQ(room.state(), begins) << "it can ride again";
      }
}

TEST(EveryCat, IsBlownThroughNoWallWhenItHopsInAnUpdraft) {
  for (int cat = 0; cat < kCats; ++cat) {
    HeroRoom room(marker("AirCollisionScript1", {128, 32, 160, 208}));
    room.fill(1, {12, 13, 2, 2});
    room.fill(1, {14, 1, 4, 14});
    room.changeCat(cat);
    // Column 11 starts at x 176, so the cat stands right before the step in columns 12 and 13,
    // with the wall behind it from column 14.
    room.hero->xPos = 176;
    room.holdUntil(IS_HOPPING_STATE, room.right);
    ASSERT_EQ(room.state(), IS_HOPPING_STATE) << cat;
    room.hold(room.right, 40);
    EXPECT_EQ(room.hero->getAABBPhysics().right(), 14 * 16) << cat;
  }
}
}  // namespace
