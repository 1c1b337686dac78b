/*
 * Checks what mud, water currents, updrafts and steam do to a hero that is put into them. Each
 * test builds a room from area markers, places the hero, lets a number of frames pass and then
 * reads its velocity, flags, sounds or particles. Frames and velocities carry over from one step
 * to the next within a room, so the order of the steps is part of what is tested.
 */
#include <gtest/gtest.h>

#include <set>

#include "entities/particles/ParticlesManager.h"
#include "levels/collisions/AirCollision.h"
#include "support/CollisionRoom.h"
#include "support/Ear.h"

namespace {
TEST(Mud, OnlyThePatchThatTookTheHeroInLetsItOut) {
  CollisionRoom room(marker("MudCollisionArea", {200, 236, 64, 16}) +
                     marker("MudCollisionArea", {264, 236, 64, 16}, "snow_1"));
  Ear ear;
  // Two patches lie side by side, 200 to 264 and 264 to 328. The first takes the hero in and sets
  // the mud level to 244, 8 below the marker's top of 236. The second makes itself heard only
  // between x 256 and 260, and the hero is out of the mud at 324.
  room.put(220, 224).passes(3);
  EXPECT_TRUE(room.hero->IS_IN_MUD);
  EXPECT_EQ(Utils::MUD_LEVEL, 244);
  EXPECT_EQ(ear.heard("SoundMud"), 1);
  room.put(256, 224).passes(1);
  EXPECT_EQ(ear.heard("SoundSnowBulletImpact"), 0);
  room.put(260, 224).passes(1);
  EXPECT_EQ(ear.heard("SoundSnowBulletImpact"), 1);
  room.put(324, 224).passes(1);
  EXPECT_FALSE(room.hero->IS_IN_MUD);
}

TEST(Mud, AHeldKeyLeadsOutOverABankAsHighAsItsSurface) {
  for (const char* kind : {"", "snow_1"}) {
    CollisionRoom room(marker("MudCollisionArea", {192, 240, 64, 16}, kind));
    // Digs a pit one cell deep exactly under the marker: columns 12 to 15 are x 192 to 256, and
    // row 15 starts at y 240. Row 16 becomes its floor, so the right bank starts at 256, which the
    // hero has to pass.
    room.fill(TileCode::empty, {12, 15, 4, 1});
    room.fill(TileCode::solid, {0, 16, 40, 1});
    room.place(200);
    room.hold(HeroRoom::right, 60);
    EXPECT_TRUE(room.hero->IS_IN_MUD);
    room.hold(HeroRoom::right, 120);
    EXPECT_GT(room.hero->xPos, 256);
  }
}

TEST(Mud, BubblesWhereItIsWideEnough) {
  const struct {
    double width;
    const char* name;
    std::set<double> places;
  } patches[] = {{32, "", {}}, {40, "", {116}}, {48, "", {116, 132}}, {64, "snow_1", {}}};
  for (const auto& [width, name, places] : patches) {
    CollisionRoom room(marker("MudCollisionArea", {100, 100, width, 16}, name));
    room.passes(310);
    // A set holds each place once, however many bubbles have risen there. Places start 16 right of
    // the marker's left edge and lie 16 apart: 100 + 16 = 116, then 132.
    std::set<double> seen;
    for (const Particle& particle : room.topParticlesManager->particles)
      if (particle.is(MudSurfaceBubbleParticleSprite)) seen.insert(particle.xPos);
    EXPECT_EQ(seen, places) << width;
  }
}

TEST(Current, PushesEverHarderButNotTheWaterCat) {
  const Rectangle area{200, 100, 64, 64};
  std::string downwards = marker("WaterVerticalStreamCollisionScript1", area, "", true);
  // The marker text carries its flag as "flipX"; renaming it turns the vertical current round
  // instead.
  downwards.replace(downwards.find("flipX"), 5, "flipY");
  const struct {
    std::string layout;
    Point speed;  // after ten frames
  } currents[] = {{marker("WaterStreamCollisionScript1", area), {-0.11, 0}},
                  {marker("WaterStreamCollisionScript1", area, "", true), {0.11, 0}},
                  {marker("WaterVerticalStreamCollisionScript1", area), {0, -0.088}},
                  {downwards, {0, 0.088}}};
  for (const auto& [layout, speed] : currents) {
    CollisionRoom room(layout);
    // The first put() takes the hero out of the current, so the second visit must build up the
    // same speed from nothing. A push that grows by 0.002 a frame adds up to 0.002 * 55 = 0.11
    // over ten frames.
    for (int visit = 0; visit < 2; ++visit) {
      room.put(100, 120).passes(1);
      room.put(220, 120).passes(10);
      EXPECT_NEAR(room.hero->xVel, speed.x, 1e-9);
      EXPECT_NEAR(room.hero->yVel, speed.y, 1e-9);
    }
    // Its bubbles start upstream.
    const Particle& bubble = room.particlesManager->particles[0];
    // The dot product is positive when the bubble moves the way the hero is pushed.
    EXPECT_GT(bubble.xVel * speed.x + bubble.yVel * speed.y, 0);
    // One part of the speed is zero, so the sign of the sum is the direction. A leftward current
    // starts its bubbles at 200 + 64 = 264, a rightward one at 200.
    EXPECT_EQ(speed.x ? bubble.originalXPos : bubble.originalYPos,
              (speed.x ? 200 : 100) + (speed.x + speed.y < 0) * 64);

    room.changeCat(2);
    room.passes(10);
    EXPECT_EQ(Point(room.hero->xVel, room.hero->yVel), Point());
    room.changeCat(0);
  }
}

TEST(Updraft, LiftsMostInItsMiddleAndNearTheGround) {
  CollisionRoom room(marker("AirCollisionScript1", {200, 100, 64, 96}, "air_3"));
  room.put(182, 120).passes(1);
  EXPECT_FALSE(room.hero->IS_IN_AIR);
  room.put(224, 120).passes(1);
  EXPECT_EQ(room.hero->yVel, 0) << "it is only caught";
  // The rows run in order on one hero and depend on those before: 224, 164 gives -0.4 and then
  // -0.5. After the row at x 100, outside the draught, the hero is first only caught again, with
  // 0, before it is lifted by 0.3.
  const struct {
    double x, y, yVel;
  } places[] = {{224, 120, -0.3}, {240, 120, -0.15}, {184, 120, 0.075}, {224, 164, -0.4}, {224, 164, -0.5},
                {224, 120, -0.5}, {100, 120, 0},     {224, 120, 0},     {224, 120, -0.3}};
  for (const auto& [x, y, yVel] : places) {
    room.put(x, y).passes(1);
    EXPECT_NEAR(room.hero->yVel, yVel, 1e-9) << x << ", " << y;
  }
  room.put(224, 120, IS_CLIMBING_STATE).passes(1);
  EXPECT_EQ(room.hero->yVel, 0);
}

TEST(Steam, ComesInBurstsThatFade) {
  CollisionRoom room(marker("SteamCollisionScript1", {200, 100, 64, 96}, "vent_9_0"));
  // The last of the frames is spent inside the steam, and the sign is turned so that a lift is
  // positive. Frames add up over the calls: nothing at 240, half strength at 291, 0.3 at 482,
  // almost nothing at 581, and out of the air at 582.
  const auto liftAfter = [&](int frames) {
    room.passes(frames - 1);
    room.put(224, 120).passes(1);
    return -room.hero->yVel;
  };
  EXPECT_EQ(liftAfter(240), 0);
  EXPECT_FALSE(room.hero->IS_IN_AIR);
  EXPECT_EQ(count(*room.particlesManager, SteamParticleSprite), 0);
  EXPECT_NEAR(liftAfter(1 + 50), 0.15, 1e-9);
  EXPECT_GT(count(*room.particlesManager, SteamParticleSprite), 6);
  EXPECT_NEAR(liftAfter(191), 0.3, 1e-9);
  EXPECT_NEAR(liftAfter(99), 0.003, 1e-9);
  room.passes(1);
  EXPECT_FALSE(room.hero->IS_IN_AIR);
}

TEST(Steam, MayNeverPause) {
  CollisionRoom room(marker("SteamCollisionScript1", {200, 100, 64, 96}, "vent_9_2"));
  room.passes(300);
  EXPECT_EQ(room.the<SteamCollision>().stateMachine.currentState, IS_ON_STATE);
}
}  // namespace
