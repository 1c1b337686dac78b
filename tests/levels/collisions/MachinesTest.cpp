/*
 * Checks mushrooms, geyser rocks and crushers by placing the cat at exact spots and counting
 * updates or passes until they act. The rooms are built from marker text, whose name part sets how
 * far a geyser or crusher travels. Results are read from positions, from the level's wall cells
 * and from the sounds that an Ear has heard.
 */
#include <gtest/gtest.h>

#include <utility>

#include "levels/collisions/CrusherCollision.h"
#include "levels/collisions/GeiserRockCollision.h"
#include "support/CollisionRoom.h"
#include "support/Ear.h"

namespace {
TEST(Mushroom, ThrowsWhoFallsOntoItAndShedsItsSnow) {
  CollisionRoom room(marker("MushroomScript2", {130, 224, 16, 16}));
  Ear ear;
  // A bounce needs a falling state and a height that isn't too low: 216 works, 222 doesn't. On
  // success the cat is thrown up at speed 10.
  const auto bounces = [&](double y, State state) {
    room.put(130, y, state).passes(1);
    return room.hero->yVel == -10 && room.state() == IS_BOUNCING_STATE;
  };
  EXPECT_FALSE(bounces(216, IS_JUMPING_STATE));
  EXPECT_FALSE(bounces(222, IS_FALLING_STATE)) << "too low";
  EXPECT_TRUE(bounces(216, IS_FALLING_STATE));
  EXPECT_EQ(ear.heard("SoundDecorationBlown"), 1);
  EXPECT_GE(count(*room.particlesManager, SnowParticleSprite), 3);
  EXPECT_TRUE(bounces(216, IS_FALLING_RUNNING_STATE));
  // The ear counts from its last reading, so 0 means that this second bounce shook off no more
  // snow.
  EXPECT_EQ(ear.heard("SoundDecorationBlown"), 0);

  // For one pass the camera looks elsewhere, and with the mushroom out of view the snow is back
  // for the next bounce.
  const double x = std::exchange(room.camera->x, 300);
  room.passes(1);
  room.camera->x = x;
  EXPECT_TRUE(bounces(216, IS_FALLING_STATE));
  EXPECT_EQ(ear.heard("SoundDecorationBlown"), 1);
}

struct GeyserRoom : CollisionRoom {
  explicit GeyserRoom(const char* name)
      : CollisionRoom(marker("GeiserRockScript", {128, 224, 32, 16}, name)) {}
  int until(State state) { return updatesUntil(rock, state); }
  // The base class is constructed first, so the rock already exists when this reference is bound.
  GeiserRockCollision& rock = the<GeiserRockCollision>();
};

TEST(Geyser, LiftsItsRockWithTheHero) {
  GeyserRoom room("geyser_4");
  Ear ear;
  room.put(136, 208);
  EXPECT_EQ(room.until(IS_SHAKING_STATE), 120);
  EXPECT_EQ(room.until(IS_GOING_UP_STATE), 60);
  EXPECT_NEAR(room.until(IS_UP_STATE), 12, 1);
  // The 4 in the name is a height in cells: 224 - 4 * 16 = 160. The cat stands 16 higher, at 144.
  EXPECT_EQ(room.rock.yPos, 160);
  EXPECT_NEAR(room.hero->yPos, 144, 1);
  EXPECT_EQ(room.until(IS_GOING_DOWN_STATE), 21 + 180);
  room.until(IS_DOWN_STATE);
  room.updates(20);
  EXPECT_EQ(Point(room.rock.xPos, room.rock.yPos), Point(128, 224));
  EXPECT_NEAR(room.hero->yPos, 208, 1);
  EXPECT_FALSE(room.hero->stunHandler->IS_STUNNED);
  EXPECT_EQ(ear.heard("SoundGeyser") + ear.heard("SoundGroundStomp"), 2);
}

TEST(Geyser, AColumnHurtsUnlessItIsLow) {
  for (const auto& [name, hurts] : {std::pair{"geyser_4", true}, {"geyser_1", false}, {"", false}}) {
    GeyserRoom room(name);
    room.until(IS_UP_STATE);
    room.put(136, 216).passes(1);
    EXPECT_EQ(room.hero->stunHandler->IS_STUNNED, hurts) << name;
  }
}

TEST(Crusher, TakesItsCellsUpAndDown) {
  for (const int isDown : {0, 1}) {
    CollisionRoom room(marker("CrusherScript1", {128, 96, 48, 32}, isDown ? "crusher_1_2" : "crusher_0_2"));
    CrusherCollision& crusher = room.the<CrusherCollision>();
    // Both names give a distance of 2 cells, or 32 pixels: up from 96 to 64, or down to 128.
    const double farEnd = isDown ? 64 : 128;
    room.passes(32);
    EXPECT_EQ(crusher.yPos, 96);
    room.passes(60);
    EXPECT_EQ(crusher.yPos, farEnd);
    EXPECT_EQ(room.tileAt(144, 96) + room.tileAt(144, 112), 0);
    EXPECT_EQ(Point(room.tileAt(128, farEnd + 16), room.tileAt(144, farEnd + 16)), Point(1, 10));
    // One way takes 32 passes of waiting and 60 of moving. After the reset the crusher needs the
    // full 92 again to reach the far end, and another 92 to return.
    crusher.reset();
    room.passes(92);
    EXPECT_EQ(crusher.yPos, farEnd);
    room.passes(92);
    EXPECT_EQ(crusher.yPos, 96);
  }
}

TEST(Crusher, CrushesOnlyWhatLiesBetweenItAndTheGround) {
  const struct {
    double x;
    bool isGold, hasPit, isCrushed;
  } cases[] = {{144, false, false, true},
               {100, false, false, false},
               {144, true, false, false},
               {144, false, true, false}};
  for (const auto& [x, isGold, hasPit, isCrushed] : cases) {
    CollisionRoom room(marker("CrusherScript1", {128, 176, 48, 32}, "crusher_0_2"));
    Ear ear;
    // The pit lowers the ground by one cell. The crusher's underside gets down to 176 + 32 + 32 =
    // 240, which leaves the cat the 16 pixels from 240 to 256.
    if (hasPit) room.fill(0, {8, 15, 3, 1}), room.fill(1, {8, 16, 3, 1});
    room.hero->IS_GOLD = isGold;
    room.put(x, 224).updates(100);
    EXPECT_EQ(room.state() == IS_GAME_OVER_STATE, isCrushed);
    EXPECT_EQ(ear.heard("SoundImpactBig"), !isCrushed);
  }
}

TEST(Crusher, TurnsBackFromAGoldenCat) {
  CollisionRoom room(marker("CrusherScript1", {128, 176, 48, 32}, "crusher_0_2"));
  room.hero->setGoldenCat();
  room.put(144, 224);
  for (int frame = 0; frame < 200; ++frame) {
    // A fresh jump every 20 frames brings the cat up against the crusher at different moments, and
    // its middle must never end up in a wall cell.
    if (frame % 20 == 0) room.hero->stateMachine.setState(IS_JUMPING_STATE), room.hero->yVel = -1;
    room.updates(1);
    ASSERT_EQ(room.tileAt(room.hero->getMidXPos(), room.hero->getMidYPos()), 0) << "in frame " << frame;
  }
}

TEST(Crusher, PutsTheHeroOutByTheShortestWay) {
  CollisionRoom room(marker("CrusherScript1", {128, 96, 48, 48}));
  // Each start lies 4 pixels too deep in one side of the crusher, and the cat must come out at
  // that side with its other coordinate unchanged.
  for (const auto& [from, to] : {std::pair<Point, Point>{{120, 110}, {116, 110}},
                                 {{168, 110}, {172, 110}},
                                 {{144, 84}, {144, 80}},
                                 {{144, 140}, {144, 144}}}) {
    room.put(from.x, from.y).passes(50);
    EXPECT_EQ(Point(room.hero->xPos, room.hero->yPos), to);
  }
}
}  // namespace
