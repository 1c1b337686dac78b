/*
 * Drives LevelPhysics with bodies that are moved and then handed to collisionDetectionMap(), which
 * corrects their position and calls back for ground, air, ceiling, wall and slope. Body writes
 * these calls down as words, so a test can compare what was heard with where the body ended. Tiles
 * are set in the cell whose corner is at 160, 160 and around it. Later tests cover what depends on
 * the level: the cat being played, the camera's margins and the exit state.
 */
#include "levels/LevelPhysics.h"

#include <gtest/gtest.h>

#include "entities/SmallCatHero.h"
#include "levels/LevelData.h"
#include "support/TestRoom.h"

namespace {
constexpr int kColumn = 10, kRow = 10;
constexpr double kLeft = 160, kTop = 160;  // of that cell

// Tells what it has touched, in a word for each call.
struct Body : Entity {
  Body(Level& level, double x, double y) : Entity(level, x, y, LEFT) { WIDTH = HEIGHT = 16; }
  void groundCollision() override { heard += "ground "; }
  void noGroundCollision() override { heard += "air "; }
  void ceilCollision() override { heard += "ceiling "; }
  void wallCollision(int tile) override { heard += "wall" + std::to_string(tile) + " "; }
  void slopeCollision(int tile) override { heard += "slope" + std::to_string(tile) + " "; }

  double bottom() const { return yPos + aabbPhysics.bottom(); }
  // The body is moved first and corrected afterwards; earlier words are forgotten, so the answer
  // belongs to this one call.
  std::string move(double xSpeed, double ySpeed) {
    heard.clear();
    xVel = xSpeed, yVel = ySpeed;
    xPos += xVel, yPos += yVel;
    level.levelPhysics->collisionDetectionMap(*this);
    return heard;
  }
  std::string heard;
};

struct LevelPhysicsTest : testing::Test, TestRoom {
  void tile(int code, int column = kColumn, int row = kRow) { levelData->setTileValueAt(column, row, code); }
  Body& body(double x, double y) { return make<Body>(x, y); }
};

TEST_F(LevelPhysicsTest, StopsAtEachTileFromItsSides) {
  const struct {
    int code;
    bool floor, ceiling, wall;
  } tiles[] = {{0, 0, 0, 0},  {1, 1, 0, 1},  {2, 1, 0, 0},  {3, 0, 0, 0}, {4, 1, 0, 0},  {5, 1, 0, 0},
               {6, 1, 0, 0},  {7, 1, 0, 0},  {8, 1, 0, 0},  {9, 1, 0, 0}, {10, 1, 1, 0}, {11, 0, 0, 1},
               {12, 0, 0, 1}, {13, 1, 1, 1}, {14, 0, 0, 1}, {15, 0, 0, 0}};
  for (const auto& [code, floor, ceiling, wall] : tiles) {
    SCOPED_TRACE(code);
    tile(code);
    // Solid ground below catches whatever falls through the tile: its feet then rest at kTop + 16,
    // and a floor is what keeps them higher.
    tile(1, kColumn, kRow + 1);

    Body& falling = body(kLeft, kTop - 30);
    for (int frame = 0; frame < 20; ++frame) falling.move(0, 2);
    EXPECT_TRUE(falling.heard.ends_with("ground "));
    EXPECT_EQ(falling.bottom() < kTop + 16, floor);

    Body& rising = body(kLeft, kTop + 30);
    for (int frame = 0; frame < 10 && rising.heard != "ceiling "; ++frame) rising.move(0, -4);
    // Ten steps of -4 take yPos from 190 to 150, where the box begins at 154, or kTop - 6. A
    // ceiling holds the top of the box at the cell's lower edge, 176.
    EXPECT_EQ(rising.getAABBPhysics().y, ceiling ? kTop + 16 : kTop - 6);

    for (const int direction : {1, -1}) {
      Body& walking = body(kLeft - 20 * direction, kTop);
      std::string heard;
      for (int frame = 0; frame < 3; ++frame) heard += walking.move(3 * direction, 0);
      EXPECT_EQ(walking.xPos, kLeft - (wall ? 16 : 11) * direction);
      EXPECT_EQ(heard.find("wall" + std::to_string(code)) != heard.npos, wall);
    }
  }
}

// It has leapt up where a brick was, and its head is in the ground above.
TEST_F(LevelPhysicsTest, ThrowsNobodyFromOneWallIntoTheNext) {
  tile(1, kColumn, kRow - 1);
  tile(1, kColumn + 1);
  Body& leaping = body(kLeft, kTop - 6);
  leaping.move(-2, -2);
  EXPECT_EQ(leaping.xPos, kLeft - 2);
}

TEST_F(LevelPhysicsTest, CarriesOnSlopes) {
  // The surface below the top of the cell, at its first, middle and last pixel.
  const struct {
    // Codes 4 and 5 cross the whole height in one cell, 6 to 9 half of it: 6 ends at 7.5, and 7
    // goes on from 8.
    int code;
    double surface[3];
  } slopes[] = {{4, {0, 7, 15}},      {5, {15, 8, 0}},      {6, {0, 3.5, 7.5}},
                {7, {8, 11.5, 15.5}}, {8, {15, 11.5, 7.5}}, {9, {7, 3.5, -0.5}}};
  for (const auto& [code, surface] : slopes)
    for (int i = 0; i < 3; ++i) {
      SCOPED_TRACE(code * 10 + i);
      const int pixel = i * 7 + i / 2;
      tile(code);
      tile(1, kColumn, kRow + 1), tile(1, kColumn + 1, kRow + 1);
      Body& walker = body(kLeft + pixel - 7, kTop);  // stands on the ground, inside the slope
      const std::string slope = "slope" + std::to_string(code) + " ";
      EXPECT_EQ(walker.move(0, 0), slope + "ground ");
      EXPECT_EQ(walker.bottom(), kTop + surface[i]);
      EXPECT_TRUE(walker.wasOnCloudTile);
    }
}

// Silence is a third answer: on its way up, or falling with its feet 3 pixels above the ground, a
// body hears neither word. With its feet 13 pixels above, at 147, it hears "air".
TEST_F(LevelPhysicsTest, TellsGroundFromAir) {
  tile(1);
  Body& walker = body(kLeft, kTop - 16);
  EXPECT_EQ(walker.move(0, 0), "ground ");
  EXPECT_EQ(walker.move(0, -0.5), "");  // rising from it
  walker.yPos = kTop - 20;
  EXPECT_EQ(walker.move(0, 1), "");  // closely above it
  walker.yPos = kTop - 30;
  EXPECT_EQ(walker.move(0, 1), "air ");
  walker.xPos = kLeft + 8, walker.yPos = kTop - 16;  // half of it still over the ledge
  EXPECT_EQ(walker.move(0, 0), "air ");
  walker.yPos = -10;
  EXPECT_EQ(walker.move(-1, 1), "air ");
  walker.yPos = 400;  // fallen out of the room
  EXPECT_EQ(walker.move(0, 1), "");
}

// One walker stands on these tiles in turn, so ice has to be switched off as well as on. Falling
// by 3 puts its feet at kTop + 7, deep enough to touch flat tops and the slope alike.
TEST_F(LevelPhysicsTest, IceIsLeftByStandingElsewhere) {
  Body& walker = body(kLeft, kTop - 16);
  for (const auto& [code, type, ice] : std::initializer_list<std::array<int, 3>>{
           {13, 0, 1}, {1, 0, 0}, {4, 1, 1}, {2, 0, 0}, {13, 0, 1}, {10, 1, 0}}) {
    tile(code);
    levelData->setTypeTileValueAt(kColumn, kRow, type);
    walker.yPos = kTop - 12;
    walker.move(0, 3);
    EXPECT_EQ(walker.IS_ON_ICE, ice) << code;
  }
}

TEST_F(LevelPhysicsTest, WallsEndUnderLedges) {
  tile(1);
  for (int above = 0; above <= 15; ++above) {
    tile(above, kColumn, kRow - 1);
    // Under code 2, 3, 6 to 10 or 15 the wall lets the body pass.
    const bool open = above <= 1 || above == 4 || above == 5 || (above >= 11 && above <= 14);
    // The upper cell itself must not stop the body.
    EXPECT_EQ(body(kLeft - 18, kTop).move(3, -0.001), open ? "wall1 " : "") << above;
  }
}

// The passage opens by the class of the hero, not by that of the body that walks: the bodies here
// are alike. Their slight rise keeps the words for ground and air away.
TEST_F(LevelPhysicsTest, SmallPassagesFollowTheCatBeingPlayed) {
  tile(14);
  EXPECT_EQ(body(kLeft - 18, kTop).move(3, -0.001), "wall14 ");
  hero = &make<SmallCatHero>(0, 0, 0);
  EXPECT_EQ(body(kLeft - 18, kTop).move(3, -0.001), "");
  tile(1, kColumn + 1);
  EXPECT_EQ(body(kLeft - 2, kTop).move(3, -0.001), "wall1 ") << "a passage ends at a wall";
}

TEST_F(LevelPhysicsTest, KeepsTheHeroInView) {
  camera->LEFT_MARGIN = 100, camera->RIGHT_MARGIN = 300;
  const auto walk = [&](Entity& entity, double x, double speed) {
    entity.xPos = x, entity.yPos = 50;
    entity.xVel = speed, entity.yVel = -1;
    levelPhysics->collisionDetectionMap(entity);
    return entity.xPos;
  };
  // Moving, the hero is held at 100 - 4 and 300 - 12; without speed it is left at 290. Another
  // body ignores the margins and is held at 4080.
  EXPECT_EQ(walk(*hero, 95, -1), 96);
  EXPECT_EQ(walk(*hero, 290, 1), 288);
  EXPECT_EQ(walk(*hero, 290, 0), 290);
  EXPECT_EQ(walk(body(0, 0), 290, 1), 290);
  EXPECT_EQ(walk(body(0, 0), 4090, 1), 4080);

  // A hop that follows climbing, and the exit from the level, may carry the hero past the margin.
  hero->stateMachine.setState(IS_CLIMBING_STATE);
  hero->stateMachine.setState(IS_HOPPING_STATE);
  EXPECT_EQ(walk(*hero, 290, 1), 290);
  hero->stateMachine.setState(IS_STANDING_STATE);
  stateMachine.setState(IS_EXITING_LEVEL_STATE);
  EXPECT_EQ(walk(*hero, 290, 1), 290);
  EXPECT_EQ(hero->gravity_friction, 0);
}

TEST_F(LevelPhysicsTest, LeavesAloneWhoAsksForIt) {
  tile(1);
  Body& guest = body(kLeft, kTop);
  guest.AVOID_COLLISION_DETECTION = true;
  EXPECT_EQ(guest.move(1, 1), "");
  EXPECT_EQ(Point(guest.xPos, guest.yPos), Point(kLeft + 1, kTop + 1));
}
}  // namespace
