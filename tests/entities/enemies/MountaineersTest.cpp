#include "entities/enemies/MountainGoatEnemy.h"
#include "entities/enemies/RaiderEnemy.h"
#include "entities/enemies/RockEnemy.h"
#include "levels/cameras/ScreenCamera.h"
#include "levels/collisions/BrickCollisions.h"
#include "levels/collisions/CollisionsManager.h"
#include "support/EnemyRoom.h"

namespace {
TEST(Raider, TheLookoutLeavesToTheRightUnharmed) {
  EnemyRoom room;
  auto& raider = room.add<RaiderEnemy>(140, room.kWalkerY, Entity::LEFT, RaiderEnemy::kLookout);
  const auto& near = room.add<RaiderEnemy>(131, room.kWalkerY, Entity::LEFT, RaiderEnemy::kLookout);
  EXPECT_EQ(room.updatesUntil(near, IS_RUNNING_AWAY_STATE), 1);
  EXPECT_EQ(room.updatesUntil(raider, IS_RUNNING_AWAY_STATE), 91);
  raider.hit();
  room.updatesUntil([&] { return raider.dead; });
  EXPECT_NEAR(raider.xPos, room.camera->xPos() + room.camera->WIDTH, 8);
}

TEST(Raider, AimsOnlyAtACatInRangeAboveTheSand) {
  const struct {
    double x, sand;
    bool aims;
  } cases[] = {{124, 0, false}, {125, 0, true}, {212, 0, true},
               {213, 0, false}, {50, 0, false}, {160, 200, false}};
  EnemyRoom room;
  for (const auto& one : cases) {
    Utils::SAND_LEVEL = one.sand;
    auto& raider = room.add<RaiderEnemy>(one.x, room.kWalkerY, Entity::LEFT, RaiderEnemy::kThrower);
    raider.update(), raider.update();
    EXPECT_EQ(raider.is(IS_AIMING_STATE), one.aims) << one.x;
  }
}

TEST(Raider, RestsOnTheEndOfItsPathAndTurns) {
  EnemyRoom room(marker("HorPathScript", {400, 224, 60, 16}));
  auto& raider = room.add<RaiderEnemy>(420, room.kWalkerY, Entity::RIGHT, RaiderEnemy::kThrower);
  room.updatesUntil(raider, IS_WALKING_STATE);
  room.updatesUntil(raider, IS_STANDING_STATE);
  EXPECT_EQ(raider.xPos, 444);
  EXPECT_EQ(room.updatesUntil(raider, IS_TURNING_STATE), 122);
  room.updatesUntil(raider, IS_STANDING_STATE);
  EXPECT_EQ(room.updatesUntil(raider, IS_WALKING_STATE), 1);
}

TEST(Raider, TheJumperThrowsFromTheTopOutOfReachOfShots) {
  EnemyRoom room;
  auto& raider = room.add<RaiderEnemy>(240, room.kWalkerY, Entity::LEFT, RaiderEnemy::kJumper, 80);
  EXPECT_EQ(room.updatesUntil(raider, IS_READY_TO_JUMP_STATE), 12);
  room.updatesUntil(raider, IS_MID_AIR_STATE);
  raider.bulletImpact(Bullet(room));
  EXPECT_EQ(raider.energy, 2);
  EXPECT_EQ(room.updatesUntil([&] { return room.shots(BoneBulletSprite); }), 22);
  room.hero->xPos = 400;
  EXPECT_GT(room.updatesUntil([&] { return raider.DIRECTION == Entity::RIGHT; }), 0);
  EXPECT_EQ(raider.yPos, room.kWalkerY);
}

TEST(Goat, GathersSpeedTakesAStepAndBrakes) {
  EnemyRoom room(marker("HorPathScript", {200, 224, 320, 16}));
  room.fill(1, {20, 14, 5, 1}), room.fill(1, {0, 16, 40, 1});
  auto& goat = room.add<MountainGoatEnemy>(200, room.kWalkerY, Entity::RIGHT, MountainGoatEnemy::kAlone);
  EXPECT_EQ(room.updatesUntil([&] { return goat.xVel > 0.21; }), 18);
  EXPECT_EQ(room.updatesUntil([&] { return goat.xVel == 2; }), 12);
  for (const double y : {211, 227}) {
    room.updatesUntil(goat, IS_JUMPING_STATE);
    room.updatesUntil(goat, IS_WALKING_STATE);
    EXPECT_EQ(goat.yPos, y);
  }
  room.updatesUntil(goat, IS_BRAKING_STATE);
  EXPECT_EQ(room.updatesUntil(goat, IS_WALKING_STATE), 20);
  room.updates(1);
  EXPECT_NEAR(goat.xVel, -0.2, 0.001);
}

TEST(Goat, TakesItsRiderWithIt) {
  EnemyRoom room;
  room.add<MountainGoatEnemy>(200, room.kWalkerY, Entity::LEFT, MountainGoatEnemy::kRidden).hit(300, 227);
  const Enemy* rider = room.enemiesManager->enemies[1];
  EXPECT_EQ(rider->yPos, room.kWalkerY - 24);
  room.updates(25);
  EXPECT_LT(rider->xPos, 200);
  EXPECT_EQ(room.enemiesManager->getEnemiesAlive(), 0);
}

TEST(Rock, DropsThroughBricksWhereTheCatWas) {
  EnemyRoom room;
  auto& rock = room.add<RockEnemy>(170, 217, Entity::LEFT);
  EXPECT_EQ(room.updatesUntil(rock, IS_PRE_JUMP_STATE), 121);
  EXPECT_EQ(room.updatesUntil(rock, IS_JUMPING_STATE), 31);
  room.hero->xPos = 20;
  auto& brick = room.make<SmallBrickCollision>(96, 224);
  room.collisionsManager->collisions.push_back(brick);
  room.updatesUntil(rock, IS_FALLING_STATE);
  EXPECT_EQ(rock.getMidXPos(), 108);
  EXPECT_NEAR(rock.yPos, 224 - 56, 0.5);
  room.updatesUntil(rock, IS_ROCK_ON_GROUND_STATE);
  EXPECT_TRUE(brick.dead);
  EXPECT_EQ(rock.yPos, 217);
  rock.hit();
  EXPECT_EQ(room.updatesUntil(rock, IS_TRANSFORM_END_STATE), 68);
  Utils::SEA_LEVEL = 225;
  EXPECT_EQ(room.updatesUntil(rock, IS_HIT_STATE), 1);
}

TEST(Rock, HopsUpAStep) {
  EnemyRoom room;
  room.fill(1, {26, 14, 8, 1});
  auto& rock = room.add<RockEnemy>(385, 217, Entity::RIGHT);
  room.updatesUntil(rock, IS_HOPPING_STATE);
  room.updatesUntil(rock, IS_WALKING_STATE);
  EXPECT_EQ(rock.yPos, 201);
}
}  // namespace
