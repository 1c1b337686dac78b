/*
 * Checks the solid, platform and rope areas by setting the hero against one and, where its own
 * movement would blur the result, running the collisions manager by hand. Expected places follow
 * from the edges of the body, which are at x + 4, x + 12, y and y + 16.
 */
#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/FullAreaCollision.h"
#include "support/HeroRoom.h"

namespace {
// The hero's body is 8 by 16 pixels, 4 pixels from its position.
TEST(FullArea, PushesTheHeroOutTheShorterWay) {
  TestRoom room(marker("FullAreaCollisionScript", {200, 100, 60, 40}));
  Hero& hero = *room.hero;
  // The ways up and down count near those edges alone. Deep inside, 20 pixels would lead out
  // below, but the hero goes left, where 232 - 200 = 32 is less than the 260 - 224 = 36 to the
  // right. The speed is lost only in a push up or down.
  const struct {
    Point from, to;
    bool stops;
  } pushes[] = {
      {{220, 90}, {220, 84}, true},       // onto it
      {{220, 134}, {220, 140}, true},     // under it
      {{220, 120}, {188, 120}, false},    // deep inside
      {{191, 90}, {188, 90}, false},      // out to the left
      {{253, 110}, {256, 110}, false},    // out to the right
      {{188, 110}, {188, 110}, false},    // it only touches
      {{189, 84.5}, {188, 84.5}, false},  // past its edge, where it would hang for good
  };
  for (const auto& [from, to, stops] : pushes) {
    hero.xPos = from.x, hero.yPos = from.y, hero.yVel = 3;
    room.collisionsManager->postUpdate();
    EXPECT_EQ(Point(hero.xPos, hero.yPos), to) << from.x << " " << from.y;
    EXPECT_EQ(hero.yVel == 0, stops) << from.x << " " << from.y;
  }
  room.collisionsManager->collisions.find<FullAreaCollision>()->ENABLED = false;
  hero.yPos = 90;
  hero.xPos = 220;
  room.collisionsManager->postUpdate();
  EXPECT_EQ(hero.yPos, 90);
}

TEST(FullArea, HoldsWhereItsGroupIsOutOfView) {
  HeroRoom room(marker("GroupScript", {190, 0, 80, 20}) +
                marker("FullAreaCollisionScript", {200, 0, 60, 240}));
  room.place(191);
  room.updates(1);
  EXPECT_EQ(room.hero->xPos, 188);
}

TEST(PlatformArea, HoldsWhoFallsOntoIt) {
  TestRoom room(marker("PlatformCollisionAreaScript", {200, 100, 60, 8}));
  Hero& hero = *room.hero;
  Enemy& enemy = room.make<Enemy>(210, 94, 0);
  room.enemiesManager->enemies.push_back(enemy);
  const auto falls = [&](double x, double y, double speed) {
    // Both get the same speed, but the enemy keeps its height from call to call, so its landing in
    // the second call needs the first to have left it at 94.
    hero.xPos = x, hero.yPos = y, hero.yVel = enemy.yVel = speed;
    room.collisionsManager->update();
    return !hero.IS_ON_PLATFORM;
  };
  EXPECT_TRUE(falls(210, 86, -1));
  EXPECT_EQ(enemy.yPos, 94);
  EXPECT_TRUE(falls(210, 87, 1)) << "its head is too low";
  EXPECT_EQ(enemy.yPos, 84);
  // The hero's feet may be 2 pixels deep, 86 + 16 = 102, but not 3. The enemy was lifted from 10
  // pixels deep.
  EXPECT_FALSE(falls(210, 86, 1));
  EXPECT_EQ(hero.yPos, 84);
  EXPECT_EQ(hero.yVel, 0);
  EXPECT_TRUE(falls(260, 84, 0)) << "it has walked off";
}

TEST(RopeArea, IsGrippedInTheAir) {
  TestRoom room(marker("RopeCollisionArea", {200, 60, 16, 80}));
  room.updates(5);
  Hero& hero = *room.hero;
  hero.xPos = 204, hero.yPos = 80;
  hero.stateMachine.setState(IS_JUMPING_STATE);
  room.collisionsManager->update();
  EXPECT_EQ(hero.stateMachine.currentState, IS_ROPE_CLIMBING_STATE);
}
}  // namespace
