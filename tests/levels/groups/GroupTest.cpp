/*
 * Checks that a group holds its members still while the view is away and puts them back once the
 * view has left. Enemies and a block that move one pixel per update serve as counters: their
 * positions tell how many frames they were awake. Each look moves the camera, then updates the
 * group before the two managers, so the group's decision already holds for that same frame.
 */
#include "levels/groups/Group.h"

#include <gtest/gtest.h>

#include "entities/enemies/EnemiesManager.h"
#include "levels/ScriptsManager.h"
#include "levels/collisions/CollisionsManager.h"
#include "support/TestRoom.h"

namespace {
struct Wanderer : Enemy {
  Wanderer(Level& level, double x, double y) : Enemy(level, x, y, LEFT) {
    show(std::make_unique<GameSprite>());
  }
  void update() override { ++xPos; }
  // An enemy off its float counts as dead while it still fills its slot; only reset clears that.
  bool isDead() const override { return dead || offItsFloat; }
  void reset() override {
    Enemy::reset();
    offItsFloat = false;
  }
  bool offItsFloat = false;
};

struct WanderersManager : EnemiesManager {
  explicit WanderersManager(Level& level) : EnemiesManager(level), level(level) {}
  Enemy* createEnemy(const GenericScript& record) override {
    return &level.make<Wanderer>(record.x, record.y);
  }
  Level& level;
};

struct Block : Collision {
  using Collision::Collision;
  void update() override { ++yPos; }
};

// An area of 100 by 100 pixels at (200, 50), with three enemies and a block, and an enemy on its right edge.
struct GroupTest : testing::Test, TestRoom {
  GroupTest() {
    enemiesManager = std::make_unique<WanderersManager>(*this);
    for (const Point place : {Point{200, 50}, {220, 60}, {240, 60}, {300, 60}}) {
      scriptsManager->levelEnemies.push_back({.x = place.x, .y = place.y});
      enemiesManager->enemies.push_back(enemiesManager->createEnemy(scriptsManager->levelEnemies.back()));
    }
    collisionsManager->collisions.push_back(block);
    group.emplace(*this, Rectangle{200, 50, 100, 100});
    // The first look is far off, so the members sleep from the start, while the enemy outside
    // already steps from 300 to 301.
    look(-1000);
  }
  // Looks there, and lets a frame pass.
  void look(double x) {
    camera->x = x, camera->y = 0;
    if (group) group->update();
    enemiesManager->update();
    collisionsManager->update();
  }
  Wanderer& enemy(int slot) { return static_cast<Wanderer&>(*enemiesManager->enemies[slot]); }

  Block& block = make<Block>(210, 70);
  std::optional<Group> group;
};

TEST_F(GroupTest, SleepsUntilTheViewComes) {
  look(200 - camera->WIDTH);  // touches it only
  EXPECT_EQ(enemy(0).xPos, 200);
  EXPECT_EQ(block.yPos, 70);
  EXPECT_EQ(enemy(3).xPos, 302);  // no member
  look(200 - camera->WIDTH + 1);
  EXPECT_EQ(enemy(0).xPos, 201);
  EXPECT_EQ(block.yPos, 71);
}

TEST_F(GroupTest, StartsAfreshWhenTheViewHasGone) {
  look(100);
  Wanderer& killed = enemy(0);
  enemiesManager->enemies.remove(enemy(0));
  enemy(1).offItsFloat = true;
  enemy(2).xPos = 400;  // follows the hero
  look(100);
  EXPECT_EQ(enemiesManager->enemies[0], nullptr);
  EXPECT_EQ(enemiesManager->enemies.size(), 4);

  // The area ends at 300, left of the view. The removed enemy comes back as a new object in slot
  // 4, and slot 0 stays empty.
  look(350);
  ASSERT_EQ(enemiesManager->enemies.size(), 5);
  EXPECT_NE(&enemy(4), &killed);
  EXPECT_EQ(enemy(4).xPos, 200);
  EXPECT_EQ(enemy(1).xPos, 220);
  EXPECT_FALSE(enemy(1).offItsFloat);
  EXPECT_EQ(enemy(2).xPos, 402);
  EXPECT_EQ(block.yPos, 70);
  EXPECT_EQ(enemiesManager->getEnemiesAlive(), 2);  // the follower and the one outside

  look(100);
  EXPECT_EQ(enemy(4).xPos, 201);
}

TEST_F(GroupTest, LeavesABrokenBlockAlone) {
  look(100);
  block.dead = true;
  look(100);
  look(1000);
  // 70 plus the two frames near the view; a reset would have brought it back to 70.
  EXPECT_EQ(block.yPos, 72);
}
}  // namespace
