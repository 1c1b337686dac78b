/*
 * Checks the surfaces that carry the cat: lifts, crumbling and rolling platforms, wheels, belts,
 * sinking logs and floating ice. A test puts the cat on a surface, lets updates or passes go by
 * and compares positions, the IS_ON_PLATFORM flag and sounds. The cat is 16 pixels high here, so
 * it stands on a surface when its y is 16 less than the surface's. Some tests also put enemies or
 * a bullet on the same surface, since those are carried too.
 */
#include <gtest/gtest.h>

#include "entities/bullets/BulletsManager.h"
#include "entities/enemies/EnemiesManager.h"
#include "levels/RoomIds.h"
#include "levels/collisions/BluePlatformCollision.h"
#include "levels/collisions/CircularEngineCollision.h"
#include "levels/collisions/CutsceneYellowPlatformCollision.h"
#include "levels/collisions/FloatingIceCollision.h"
#include "levels/collisions/RedPlatformCollision.h"
#include "support/CollisionRoom.h"
#include "support/Ear.h"

namespace {
constexpr Rectangle kPlatform{200, 100, 64, 8};

TEST(CutsceneYellowPlatform, TakesEachCatUpAndDown) {
  CollisionRoom room(marker("CutsceneYellowPlatformScript", kPlatform));
  Collision& lift = room.the<CutsceneYellowPlatformCollision>();
  for (int cat = 0; cat < 6; ++cat) {
    room.changeCat(cat);
    room.put(220, lift.yPos - 16).updates(2);
    // Even cats ride 40 pixels up and odd ones 40 down, so the lift is back at its old height
    // after each pair.
    for (int frame = 0; frame < 20; ++frame) lift.yPos += cat % 2 ? 2 : -2, room.updates(1);
    EXPECT_TRUE(room.hero->IS_ON_PLATFORM) << cat;
    EXPECT_NEAR(room.hero->yPos + 16, lift.yPos, 1) << cat;
  }
}

TEST(BluePlatform, GivesWayAndComesBack) {
  CollisionRoom room(marker("BluePlatformScript", kPlatform));
  const GameSprite& picture = *room.the<BluePlatformCollision>().sprite;
  room.updates(100);
  // The flag is set by hand to show that landing on this platform clears it.
  room.hero->IS_ON_ICE = true;
  room.put(220, 84).updates(1);
  EXPECT_FALSE(room.hero->IS_ON_ICE);
  // The counts follow each other: the picture first vanishes after 15 updates, the cat drops 48
  // later, the picture returns after 121 more and is fully opaque 12 after that.
  EXPECT_EQ(room.updatesUntil([&] { return !picture.visible; }), 15);
  EXPECT_EQ(room.updatesUntil([&] { return !room.hero->IS_ON_PLATFORM; }), 48);
  EXPECT_EQ(room.updatesUntil([&] { return picture.visible; }), 121);
  EXPECT_EQ(room.hero->yPos, 224);
  EXPECT_EQ(room.updatesUntil([&] { return picture.alpha == 1; }), 12);
}

TEST(BluePlatform, LeavesTheHeroToItsNeighbour) {
  CollisionRoom room(marker("YellowPlatformScript", {136, 100, 64, 8}) +
                     marker("BluePlatformScript2", kPlatform));
  // The platforms meet at x 200 and the cat covers 192 to 208, so it stands on both. When the blue
  // one gives way, the yellow one must keep it.
  room.put(192, 84).updates(1);
  EXPECT_EQ(room.updatesUntil([&] { return !room.hero->IS_ON_PLATFORM; }), room.kNever);
}

TEST(RedPlatform, RollsToTheSideOnWhichTheHeroStands) {
  CollisionRoom room(marker("RedPlatformScript", kPlatform) + marker("HorPathScript", {100, 100, 300, 16}));
  Collision& platform = room.the<RedPlatformCollision>();
  Ear ear;
  // The cat's middle, 232, is exactly the platform's middle, and that counts as the right side.
  // The first 60 updates let the platform reach its full speed.
  room.put(224, 84).updates(60);
  const double x = platform.xPos;
  room.updates(30);
  EXPECT_NEAR(platform.xPos - x, 30 * 1.5345, 1);
  EXPECT_EQ(ear.heard("SoundRedPlatform"), 1);
  room.updates(100);
  // The platform stops where its track ends, 100 + 300 = 400, and the cat keeps its distance of
  // 24.
  EXPECT_EQ(Point(platform.xPos, room.hero->xPos), Point(400, 424));

  // One pixel less than before puts the cat's middle at 431, left of the platform's middle at 432,
  // so it rolls back.
  room.put(423, 84).updates(50);
  const double left = platform.xPos;
  room.put(20, 224).updates(500);
  EXPECT_NEAR(left - platform.xPos, 148, 3) << "it glides on";
  platform.reset();
  room.updates(5);
  EXPECT_EQ(platform.xPos, 200);
}

TEST(RedPlatform, StaysWithoutATrack) {
  CollisionRoom room(marker("RedPlatformScript", kPlatform));
  room.put(204, 84).updates(60);
  EXPECT_EQ(room.the<RedPlatformCollision>().xPos, 200);
}

TEST(CircularEngine, TurnsItsPlatformsWithTheHero) {
  const struct {
    const char* name;
    int roomId;
    Point first;  // after a quarter of a turn
  } wheels[] = {
      {"wheel_0", 0, {315, 95}}, {"wheel_1", 0, {220, 95}}, {"wheel_0", RoomIds::LEVEL_1_5_4, {268, 144}}};
  for (const auto& [name, roomId, first] : wheels) {
    CollisionRoom room(marker("CircularEngineScript", {252, 52, 96, 96}, name) +
                       marker("GreenPlatformScript", {260, 60, 64, 8}) +
                       marker("GreenPlatformScript2", {260, 140, 48, 8}) +
                       marker("GreenPlatformScript", {348, 60, 64, 8}));
    Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = roomId;
    const auto& platforms = room.the<CircularEngineCollision>().collisions;
    // The third platform starts at 348, where the wheel's box ends, so it isn't picked up.
    ASSERT_EQ(platforms.size(), 2u);
    room.put(290, 128).updates(1);
    const double offset = room.hero->xPos - platforms[0]->xPos;
    room.updates(125);
    EXPECT_EQ(Point(platforms[0]->xPos, platforms[0]->yPos), first);
    // The two platforms are opposite each other around the wheel's middle at 300. A platform 64
    // wide is centred there at x 268. The other is 16 narrower, so its edge lies 8 further right.
    EXPECT_NEAR(platforms[1]->getAABB().x - 8 + first.x, 2 * 268, 1);
    EXPECT_EQ(room.hero->xPos - first.x, offset);
    EXPECT_NEAR(room.hero->yPos + 16, first.y, 1);
  }
}

TEST(ConvoyBelt, MovesTheHeroAndEnemiesButNobodyWhoClimbs) {
  for (const int way : {-1, 1}) {
    CollisionRoom room(marker(way < 0 ? "ConvoyBeltCollision1" : "ConvoyBeltCollision2", {200, 100, 96, 16}));
    Enemy& enemy = room.make<Enemy>(230, 85, 0);
    room.enemiesManager->enemies.push_back(enemy);
    room.put(240, 84, IS_CLIMBING_STATE).passes(11);
    room.put(room.hero->xPos, 84).passes(11);
    // The climbing cat isn't moved in its 11 passes. Standing, it moves in 10 of the next 11, and
    // the enemy in 21 of all 22, so each loses one pass at the start.
    EXPECT_EQ(Point(room.hero->xPos, enemy.xPos), Point(240 + 10 * way, 230 + 21 * way));
    // Who faces the belt as it falls off its end steps forward, and yet isn't caught again.
    room.hero->DIRECTION = way < 0 ? Entity::RIGHT : Entity::LEFT;
    room.passes(100);
    room.hero->stateMachine.setState(IS_FALLING_STATE);
    // The cat leaves the belt when it no longer overlaps it: at 200 - 16 = 184 on the left or 200
    // + 96 = 296 on the right.
    EXPECT_EQ(room.hero->xPos, way < 0 ? 184 : 296);
    room.passes(1);
    EXPECT_FALSE(room.hero->IS_ON_PLATFORM);
  }
}

TEST(SinkingSurfaces, SwallowWhoStandsStill) {
  const struct {
    const char* type;
    double x;
    int frames;
    const char* sound;
    int times;
  } cases[] = {{"FloatingLogScript1", 204, 45, "SoundRedPlatform", 1},
               {"SandfallCollisionScript1", 268, 56, "SoundSandPit", 1},
               {"WaterfallCollisionScript1", 300, 56, "SoundSandPit", 1},
               {"WaterfallCollisionScript1", 301, HeroRoom::kNever, "SoundSandPit", 0}};
  for (const auto& [type, x, frames, sound, times] : cases) {
    SCOPED_TRACE(type);
    CollisionRoom room(marker(type, {200, 100, 160, 64}));
    Ear ear;
    room.put(204, 85).hold(HeroRoom::right, 70);
    // Walking keeps the counter at 1, so the cat doesn't sink however long it takes. It rises when
    // the cat stands still.
    EXPECT_EQ(room.hero->waterfall_counter, 1) << "it walks";
    room.put(20, 224).hold(HeroRoom::none, 1);
    room.put(x, 87).updates(1);
    EXPECT_NEAR(room.updatesUntil([&] { return !room.hero->IS_ON_PLATFORM; }), frames, 5);
    EXPECT_EQ(ear.heard(sound), times);
    room.updates(60);
    // A cat that was swallowed lies on the ground at 224, and one that was spared still stands at
    // 100 - 16 = 84.
    EXPECT_EQ(room.hero->yPos, frames != room.kNever ? 224 : 84);
    EXPECT_EQ(room.hero->waterfall_counter, frames != room.kNever ? 0 : 1);
  }
}

TEST(SinkingSurfaces, ForgetACatThatIsNotPlayed) {
  CollisionRoom room(marker("FloatingLogScript1", {200, 100, 96, 16}));
  room.put(230, 86).updates(10);
  // The reference keeps hold of the first cat, because room.hero is another one after the change.
  const Hero& first = *room.hero;
  ASSERT_GT(first.waterfall_counter, 0);
  room.changeCat(1);
  room.put(20, 224).updates(300);
  EXPECT_EQ(first.waterfall_counter, 0) << "it would drop by so much when it is back";
  Ear ear;
  room.updates(100);
  EXPECT_EQ(ear.heard("SoundRedPlatform"), 0) << "the log has stopped rolling";
}

TEST(SinkingSurfaces, ALogSwallowsAnIdleEnemyButNoShot) {
  CollisionRoom room(marker("FloatingLogScript1", {200, 100, 96, 16}));
  Enemy& enemy = room.make<Enemy>(230, 86, 0);
  enemy.sprite = std::make_unique<GameSprite>();
  enemy.stateMachine.setState(IS_STANDING_STATE);
  room.enemiesManager->enemies.push_back(enemy);
  Bullet& shot = *room.bulletsManager->bullets.begin();
  // An unused bullet is given a sprite and no speed, so it rests on the log until the test moves
  // it.
  shot.assignNewValues(TankBulletSprite, {260, 100}, {}, 1);
  room.passes(25);
  shot.yPos += 3;  // it falls after the log, which has bobbed down
  room.passes(1);
  EXPECT_TRUE(enemy.IS_ON_PLATFORM);
  EXPECT_TRUE(shot.IS_ON_PLATFORM);
  EXPECT_EQ(shot.waterfall_counter, 0);
  shot.removeSprite();
  room.passes(30);
  EXPECT_FALSE(enemy.IS_ON_PLATFORM || shot.IS_ON_PLATFORM);
}

TEST(FloatingIce, SettlesUnderTheHeroAndSwaysWithTheSea) {
  CollisionRoom room(marker("FloatingIceScript", {200, 0, 32, 32}));
  Collision& ice = room.the<FloatingIceCollision>();
  // The room has no water of its own, so the test sets the level that the ice floats on.
  Utils::SEA_LEVEL = 150;
  room.updates(70);
  EXPECT_NEAR(ice.yPos, 130, 2);
  room.put(208, ice.yPos - 15).updates(50);
  // The cat's weight pushes the ice down by about 8 pixels, from 130 to 138.
  EXPECT_NEAR(ice.yPos, 138, 2);
  EXPECT_TRUE(room.hero->IS_ON_ICE);

  Utils::SEA_X_SHIFT += 20;
  room.updates(200);
  // The ice drifts 7 pixels with the shifted sea and takes the cat along by the same amount, from
  // 208 to 215.
  EXPECT_EQ(Point(ice.xPos, room.hero->xPos), Point(207, 215));
  room.put(100, 50).passes(1);
  EXPECT_FALSE(room.hero->IS_ON_ICE || room.hero->IS_ON_PLATFORM);
}
}  // namespace
