/*
 * Follows a moving platform along its path and checks who rides with it. A room is built from the
 * platform's marker and a path marker, and only its collisions are updated, so that riders move by
 * the platform alone. The platform waits 120 updates at its start, travels its leg, and waits
 * again at the other end.
 */
#include "levels/collisions/YellowPlatformCollision.h"

#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/items/ItemsManager.h"
#include "levels/items/SpecialItems.h"
#include "support/TestRoom.h"

namespace {
YellowPlatformCollision& platformIn(const Level& room) {
  return *room.collisionsManager->collisions.find<YellowPlatformCollision>();
}

void updates(const Level& room, int count) {
  while (count-- > 0) room.collisionsManager->update();
}

TEST(YellowPlatform, GoesToAndFro) {
  // The path can shift the start: on one from 150 to 246, the platform marked at 200 starts at 246
  // and needs 91 updates to reach 150. On the vertical paths it starts at 100 and goes to the
  // lower or the upper end. A path that only touches the platform's edge at 264 does not move it.
  const struct {
    const char* path;
    Rectangle way;
    Point start;       // after the room is built, from a marker at 200, 100
    int leg;           // updates
    Point end, moved;  // moved: after 30 updates of the first leg
  } ways[] = {
      {"HorPathScript", {150, 100, 96, 16}, {246, 100}, 91, {150, 100}, {214, 100}},
      {"HorPathScript", {200, 100, 200, 16}, {200, 100}, 180, {400, 100}, {233, 100}},
      {"VerPathScript", {200, 90, 16, 32}, {200, 100}, 60, {200, 122}, {200, 106}},
      {"VerPathScript", {200, 20, 16, 90}, {200, 100}, 60, {200, 20}, {200, 65}},
      {"HorPathScript", {264, 100, 96, 16}, {200, 100}, 60, {200, 100}, {200, 100}},  // it only touches
  };
  for (const auto& [path, way, start, leg, end, moved] : ways) {
    SCOPED_TRACE(way.x + way.y);
    TestRoom room(marker("YellowPlatformScript", {200, 100, 64, 8}) + marker(path, way));
    const YellowPlatformCollision& platform = platformIn(room);
    const auto place = [&] { return Point(platform.xPos, platform.yPos); };
    EXPECT_EQ(place(), start);
    updates(room, 120);
    EXPECT_EQ(place(), start);
    updates(room, 30);
    EXPECT_EQ(place(), moved);
    updates(room, leg - 30);
    EXPECT_EQ(place(), end);
    updates(room, 120);
    EXPECT_EQ(place(), end);
    room.exitLevel();
  }
}

TEST(YellowPlatform, TakesEverybodyAlong) {
  TestRoom room(marker("YellowPlatformScript", {200, 100, 64, 8}) +
                marker("HorPathScript", {200, 100, 96, 16}));
  Hero& hero = *room.hero;
  Enemy& enemy = room.make<Enemy>(220, 85, 0);
  Item& item = room.make<KeyItem>(240, 85, 0);
  item.groundCollision(), item.yVel = 0;  // it has bounced already
  room.enemiesManager->enemies.push_back(enemy);
  room.itemsManager->items.push_back(item);
  hero.xPos = 200, hero.yPos = 86, hero.yVel = 1;

  updates(room, 1);
  // One update catches all three and sets the bottoms of their boxes on the platform's top at 100,
  // though they began at different heights.
  for (const Entity* rider : {(Entity*)&hero, (Entity*)&enemy, (Entity*)&item}) {
    EXPECT_TRUE(rider->IS_ON_PLATFORM);
    EXPECT_EQ(rider->getAABBPhysics().bottom(), 100);
  }
  // With the update above this makes the wait of 120 and 30 updates of travel, which carry each
  // rider 32 pixels: 200 to 232 and 220 to 252.
  updates(room, 119 + 30);
  EXPECT_EQ(Point(hero.xPos, enemy.xPos), Point(232, 252));

  // Who leaves it goes on alone, and so does who has died.
  hero.yVel = -1, enemy.dead = true;
  updates(room, 30);
  EXPECT_FALSE(hero.IS_ON_PLATFORM);
  // The hero still gets one pixel in the update in which it leaves. The item has ridden on for 64
  // in all, from 240 to 304.
  EXPECT_EQ(Point(hero.xPos, item.xPos), Point(233, 304));
  EXPECT_EQ(enemy.xPos, 252);

  // After a reset the platform must not drag its former rider back with it.
  platformIn(room).reset();
  updates(room, 1);
  EXPECT_EQ(item.xPos, 304);
}
}  // namespace
