#include "entities/enemies/SnowmanEnemy.h"
#include "entities/enemies/TravelerEnemy.h"
#include "entities/enemies/YetiEnemy.h"
#include "levels/collisions/CollisionsManager.h"
#include "levels/collisions/IceBlockCollisions.h"
#include "support/EnemyRoom.h"

namespace {
TEST(Snowman, ComesOutOfItsBallAndTurnsAtDropsAndWalls) {
  EnemyRoom room;
  room.fill(1, {20, 14, 3, 1}), room.fill(1, {22, 13, 1, 1});
  auto& snowman = room.add<SnowmanEnemy>(330, 150, Entity::LEFT, SnowmanEnemy::kSnowball);
  room.updatesUntil(snowman, IS_EMERGING_STATE);
  snowman.hit();
  EXPECT_NEAR(room.updatesUntil(snowman, IS_WALKING_STATE), 60 + 42, 1);
  for (const double x : {321, 335}) {
    room.updatesUntil(snowman, IS_TURNING_STATE);
    EXPECT_NEAR(snowman.xPos, x, 1);
    room.updatesUntil(snowman, IS_WALKING_STATE);
  }
}

TEST(Snowman, TheJumperHangsAndDropsOnItsSpot) {
  EnemyRoom room;
  auto& snowman = room.add<SnowmanEnemy>(200, room.kWalkerY, Entity::LEFT, SnowmanEnemy::kJumper, 1);
  EXPECT_EQ(room.updatesUntil(snowman, IS_JUMPING_STATE), 154);
  snowman.xPos += 10;
  room.updatesUntil(snowman, IS_FALLING_STATE);
  EXPECT_NEAR(room.updatesUntil([&] { return snowman.yVel > 2; }), 48, 1);
  room.updatesUntil(snowman, IS_STANDING_STATE);
  EXPECT_EQ(snowman.xPos, 200);
  EXPECT_EQ(room.updatesUntil(snowman, IS_JUMPING_STATE), 64);
}

TEST(Yeti, LeapsBeforeACatAndComesDownEvenFromALowCeiling) {
  EnemyRoom room;
  auto& yeti = room.add<YetiEnemy>(180, room.kWalkerY, Entity::LEFT, 0, YetiEnemy::kLeaper);
  room.updatesUntil(yeti, IS_PRE_JUMPING_STATE);
  EXPECT_NEAR(yeti.xPos, 164, 1.2);
  EXPECT_EQ(room.updatesUntil(yeti, IS_JUMPING_STATE), 30);
  EXPECT_NEAR(room.updatesUntil(yeti, IS_FALLING_STATE), 108, 1);
  EXPECT_NEAR(yeti.yPos, room.kWalkerY - 58, 1);
  room.fill(10, {6, 12, 6, 1});
  yeti.yPos = 220;
  EXPECT_NEAR(room.updatesUntil(yeti, IS_PRE_JUMPING_STATE), 120, 1);
  EXPECT_GT(room.updatesUntil(yeti, IS_FALLING_STATE), 0);
}

TEST(Yeti, GivesWayToAChargeOnlyFromTheFront) {
  for (const int facing : {Entity::LEFT, Entity::RIGHT}) {
    EnemyRoom room;
    room.changeCat(room.kBigCat);
    auto& yeti = room.add<YetiEnemy>(200, room.kWalkerY, facing, 0, YetiEnemy::kWalker);
    room.touch(yeti, IS_RUNNING_STATE);
    EXPECT_EQ(room.isHeroHurt(), facing == Entity::RIGHT);
    EXPECT_TRUE(yeti.is(IS_HIT_STATE));
  }
}

TEST(Yeti, WaitsForItsOwnBlockToMelt) {
  EnemyRoom room;
  auto &other = room.make<BigIceBlockCollision>(400, 208), &own = room.make<BigIceBlockCollision>(320, 208);
  for (Collision* block : {&other, &own})
    room.collisionsManager->collisions.push_back(block), block->postInit();
  auto& yeti = room.add<YetiEnemy>(328, 212, Entity::LEFT, 0, YetiEnemy::kWalker);
  yeti.postInit();
  other.melt();
  room.updates(60);
  EXPECT_TRUE(yeti.is(IS_FROZEN_STATE));
  EXPECT_EQ(yeti.yPos, 218);
  own.melt();
  EXPECT_EQ(room.updatesUntil(yeti, IS_FALLING_STATE), 40);
  EXPECT_GT(room.updatesUntil(yeti, IS_WALKING_STATE), 61);
  EXPECT_EQ(yeti.yPos, room.kWalkerY);
}

TEST(Traveler, TheSleeperWakesHopsDownAndStaysAWalker) {
  EnemyRoom room;
  room.fill(1, {12, 13, 3, 2});
  auto& traveler = room.add<TravelerEnemy>(200, 195, Entity::RIGHT, TravelerEnemy::kSleeper, 50);
  room.updates(100);
  EXPECT_EQ(traveler.xPos, 200);
  room.hero->xPos = 165;
  room.updatesUntil(traveler, IS_READY_TO_JUMP_STATE);
  EXPECT_EQ(room.updatesUntil(traveler, IS_JUMPING_STATE), 17);
  room.updatesUntil(traveler, IS_GROUND_IMPACT_STATE);
  EXPECT_EQ(traveler.yPos, room.kWalkerY);
  traveler.reset();
  EXPECT_TRUE(traveler.is(IS_WALKING_STATE));
}

TEST(Traveler, SlidesDownSlopes) {
  EnemyRoom room;
  room.fill(1, {12, 14, 3, 1}), room.fill(4, {15, 14, 1, 1});
  auto& traveler = room.add<TravelerEnemy>(200, 211, Entity::RIGHT, TravelerEnemy::kWalker);
  EXPECT_GT(room.updatesUntil(traveler, IS_SLIDING_STATE), 0);
  room.updatesUntil(traveler, IS_WALKING_STATE);
  EXPECT_GT(traveler.xPos, 260);
  EXPECT_EQ(traveler.yPos, room.kWalkerY);
}

TEST(Traveler, TheSkaterLeapsInTheMiddleAndOvershootsTheEnd) {
  EnemyRoom room(marker("HorPathScript", {200, 224, 240, 16}));
  auto& skater = room.add<TravelerEnemy>(200, room.kWalkerY, Entity::RIGHT, TravelerEnemy::kSkater);
  room.updatesUntil(skater, IS_ICE_JUMPING_STATE);
  EXPECT_NEAR(skater.xPos, 314, 1.5);
  room.updatesUntil([&] { return skater.DIRECTION == Entity::LEFT; });
  EXPECT_GT(skater.xPos, 430);
  EXPECT_GT(room.updatesUntil(skater, IS_ICE_JUMPING_STATE), 60);
}

TEST(Traveler, TheThrowerMakesANewSnowballForEachThrow) {
  EnemyRoom room(marker("HorPathScript", {200, 224, 60, 16}));
  auto& thrower = room.add<TravelerEnemy>(230, room.kWalkerY, Entity::LEFT, TravelerEnemy::kThrower);
  room.updatesUntil(thrower, IS_TOSSING_STATE);
  EXPECT_NEAR(thrower.xPos, 200, 1);
  EXPECT_EQ(room.shots(SnowballBulletSprite), 1);
  room.hero->setGoldenCat();
  room.updatesUntil([&] { return thrower.is(IS_AIMING_STATE, IS_MAKING_SNOW_STATE); });
  EXPECT_TRUE(thrower.is(IS_MAKING_SNOW_STATE));
  room.hero->xPos = 20;
  EXPECT_GT(room.updatesUntil([&] { return thrower.xPos >= 244; }), 0);
}

TEST(Traveler, TheFisherTakesItsStringAlong) {
  EnemyRoom room;
  const int pictures = Utils::world->numChildren();
  auto& fisher = room.add<TravelerEnemy>(200, room.kWalkerY, Entity::RIGHT, TravelerEnemy::kFisher);
  EXPECT_EQ(Utils::world->numChildren(), pictures + 2);
  fisher.hit();
  room.updates(120);
  EXPECT_EQ(Utils::world->numChildren(), pictures);
}
}  // namespace
