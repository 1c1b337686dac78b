/*
 * Sends a plain walker from each start of the test room through its tiles and physics, and checks
 * how many cells it gets along and how far up it comes. The start is read while the room is built,
 * so its number goes into Utils::Slot first.
 */
#include "levels/TestLevel.h"

#include <gtest/gtest.h>

#include "entities/Entity.h"
#include "levels/LevelPhysics.h"
#include "levels/ScriptsManager.h"
#include "support/TestRoom.h"

namespace {
// Walks to the right and falls.
struct Walker : Entity {
  using Entity::Entity;
  void update() override {
    xVel = 1, yVel = std::min(yVel + LevelPhysics::gravity, 7.0);
    xPos += xVel, yPos += yVel;
    level.levelPhysics->collisionDetectionMap(*this);
  }
};

// Every start of the test room leads to something else to try.
TEST(TestLevel, CanBeWalkedThrough) {
  TestStage stage;
  const struct {
    int start;
    double reaches, climbs;  // in cells
  } walks[] = {{0, 45, 0}, {1, 14, 4}, {2, 14, 2}, {3, 10, 0}, {4, 7, 0}, {5, 1, 0}, {6, 22, 2}, {7, 2, 0}};
  for (const auto& [start, reaches, climbs] : walks) {
    SCOPED_TRACE(start);
    Utils::Slot.gameVariables[GameSlot::VARIABLE_HERO_POSITION_ID] = start;
    TestLevel room;
    const double x = room.scriptsManager->initialXPos, y = room.scriptsManager->initialYPos;
    Walker& walker = room.make<Walker>(x, y, Entity::RIGHT);
    double highest = y;
    // At one pixel a frame the longest way, 45 cells, takes 720 frames; the limit of 800 ends a
    // walk that is stuck.
    for (int frame = 0; frame < 16 * 50 && walker.xPos < x + reaches * 16; ++frame) {
      walker.update();
      highest = std::min(highest, walker.yPos);
    }
    EXPECT_EQ(walker.xPos, x + reaches * 16);
    EXPECT_NEAR(highest, y - climbs * 16, 0.5);
    room.exitLevel();
  }
}
}  // namespace
