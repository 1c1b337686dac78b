/*
 * Watches in which order the manager calls its collisions. Witness objects add their letter and a
 * mark to one shared string, so a whole pass can be compared as text: "au ac bu bc " is update and
 * check of a, then the same for b.
 */
#include "levels/collisions/CollisionsManager.h"

#include <utility>

#include <gtest/gtest.h>

#include "support/TestRoom.h"

namespace {
// Writes down its turns. When it is asked to, it dies in its update, or brings a friend along.
struct Witness : Collision {
  Witness(Level& level, std::string& story, char name) : Collision(level, 0, 0), story(story), name(name) {}
  std::string& story;
  const char name;
  bool dies = false;
  Witness* friendOfMine = nullptr;

  void tell(const char* turn) { (story += name) += turn; }
  void update() override {
    tell("u ");
    dead |= dies;
    // The pointer is emptied as it is handed over, so the friend joins once and not again in the
    // next update.
    if (friendOfMine) level.collisionsManager->collisions.push_back(*std::exchange(friendOfMine, nullptr));
  }
  void checkEntitiesCollision() override { tell("c "); }
  void checkPostUpdateEntitiesCollision() override { tell("p "); }
  void updateScreenPosition(const ScreenCamera&) override { tell("s "); }
  void checkHeroPlatformCollision() override {
    tell("h ");
    // Calls back into the manager in the middle of its pass, which must not start the round over.
    level.collisionsManager->checkHeroPlatformsCollision();
  }
  void destroy() override { tell("! "); }
};

// As a base before TestRoom the string is built earlier and destroyed later than the room, so
// references to it stay valid that long.
struct Story {
  std::string story;
};

struct CollisionsManagerTest : testing::Test, Story, TestRoom {
  Witness& a = make<Witness>(story, 'a');
  Witness& b = make<Witness>(story, 'b');
  CollisionsManager& manager = *collisionsManager;
  CollisionsManagerTest() { manager.collisions.push_back(a), manager.collisions.push_back(b); }

  template <class Pass>
  std::string after(Pass pass) {
    story.clear();
    (manager.*pass)();
    return story;
  }
};

TEST_F(CollisionsManagerTest, GivesEachItsTurn) {
  a.friendOfMine = &make<Witness>(story, 'c');
  EXPECT_EQ(after(&CollisionsManager::update), "au ac bu bc cu cc ");
  // Switched off, b gets no update and no checks but still its place on the screen.
  b.deactivate();
  EXPECT_EQ(after(&CollisionsManager::update), "au ac cu cc ");
  EXPECT_EQ(after(&CollisionsManager::postUpdate), "ap cp ");
  story.clear();
  manager.updateScreenPositions(*camera);
  EXPECT_EQ(story, "as bs cs ");
}

TEST_F(CollisionsManagerTest, LetsGoOfTheDeadAfterTheirTurn) {
  a.dies = true;
  EXPECT_EQ(after(&CollisionsManager::update), "au ac a! bu bc ");
  // A dead collision that is switched off is not cleared away yet; that waits for its next turn,
  // here in postUpdate.
  b.dead = true;
  b.deactivate();
  EXPECT_EQ(after(&CollisionsManager::update), "");
  b.activate();
  EXPECT_EQ(after(&CollisionsManager::postUpdate), "bp b! ");
  EXPECT_EQ(after(&CollisionsManager::update), "");
}

TEST_F(CollisionsManagerTest, AsksThePlatformsAgainOnceAFrame) {
  EXPECT_EQ(after(&CollisionsManager::checkHeroPlatformsCollision), "ah bh ");
  EXPECT_EQ(after(&CollisionsManager::checkHeroPlatformsCollision), "");
  manager.update();
  EXPECT_EQ(after(&CollisionsManager::checkHeroPlatformsCollision), "ah bh ");
}
}  // namespace
