#include "entities/enemies/HopperEnemies.h"
#include "entities/enemies/SoldierEnemies.h"
#include "entities/enemies/WallSoldierEnemy.h"
#include "support/EnemyRoom.h"

namespace {
TEST(Soldier, TurnsAtTheEndsOfItsPathAndWithoutOneAtWalls) {
  EnemyRoom room(marker("HorPathScript", {280, 224, 60, 16}));
  room.fill(1, {25, 14, 1, 1});
  auto& soldier = room.add<TankSoldierEnemy>(300, room.kWalkerY, Entity::LEFT, 0);
  const auto nextTurn = [&] {
    room.updatesUntil(soldier, IS_WALKING_STATE);
    room.updatesUntil(soldier, IS_TURNING_STATE);
    return soldier.xPos;
  };
  EXPECT_NEAR(nextTurn(), 280, 0.6);
  EXPECT_NEAR(nextTurn(), 324, 0.6);
  soldier.resetBoundaries();
  soldier.reset();
  soldier.DIRECTION = Entity::RIGHT;
  EXPECT_EQ(nextTurn(), 385);
}

TEST(Soldier, TheTinOneHopsOnTheSpot) {
  EnemyRoom room;
  auto& soldier = room.add<TinSoldierEnemy>(400, room.kWalkerY, Entity::LEFT, 0);
  const int walked = room.updatesUntil(soldier, IS_HOPPING_STATE);
  EXPECT_TRUE(walked == 62 || walked == 122) << walked;
  const double x = soldier.xPos;
  room.updates(9);
  EXPECT_NEAR(soldier.yPos, room.kWalkerY - 9, 0.01);
  room.updatesUntil(soldier, IS_WALKING_STATE);
  EXPECT_EQ(soldier.xPos, x);
}

TEST(Soldier, AGuardDoesAsACutsceneSays) {
  EnemyRoom room;
  room.fill(1, {25, 14, 1, 1});
  auto& guard = room.add<TinSoldierEnemy>(300, room.kWalkerY, Entity::LEFT, 1);
  guard.stateMachine.setState(IS_TURNING_STATE);
  EXPECT_GT(room.updatesUntil(guard, IS_STANDING_STATE), 0);
  guard.stateMachine.setState(IS_WALKING_STATE);
  guard.speed = 0.5;
  EXPECT_EQ(room.updatesUntil([&] { return !guard.is(IS_WALKING_STATE); }, 300), room.kNever)
      << "no hop, no turn";
  EXPECT_EQ(guard.xPos, 385);
  guard.reset();
  EXPECT_TRUE(guard.is(IS_STANDING_STATE));
}

TEST(Soldier, TheFireOneSpraysSixSparks) {
  EnemyRoom room;
  auto& soldier = room.add<FireSoldierEnemy>(150, room.kWalkerY, Entity::RIGHT, 0);
  for (int round = 0; round < 2; ++round) {
    EXPECT_EQ(room.updatesUntil(soldier, IS_ATTACK_START_STATE), 122);
    room.updatesUntil(soldier, IS_ATTACKING_STATE);
    EXPECT_EQ(room.updatesUntil(soldier, IS_ATTACK_END_STATE), 92);
    EXPECT_EQ(room.updatesUntil(soldier, IS_WALKING_STATE), 61);
  }
  const auto& shots = room.bulletsManager->bullets;
  EXPECT_EQ(shots[11]->originalXPos, soldier.xPos + 8);
  EXPECT_EQ(shots[12]->age, 0);
  EXPECT_GE(count(*room.particlesManager, DarkGreySmokeParticleSprite), 2);
}

TEST(SpringSoldier, WaitsTremblesAndLeaps) {
  EnemyRoom room;
  auto& soldier = room.add<SpringSoldierEnemy>(400, room.kWalkerY, Entity::LEFT, 2, 10);
  const auto& extra = room.add<SpringSoldierEnemy>(500, room.kWalkerY, Entity::LEFT, 1, 0);
  EXPECT_EQ(room.updatesUntil(soldier, IS_READY_TO_JUMP_STATE), 28);
  room.updates(3);
  EXPECT_EQ(soldier.xPos, 401);
  EXPECT_EQ(room.updatesUntil(soldier, IS_JUMPING_STATE), 13);
  room.updates(44);
  EXPECT_NEAR(soldier.yPos, room.kWalkerY - 39.6, 0.01);
  room.updatesUntil(soldier, IS_GROUND_IMPACT_STATE);
  EXPECT_NEAR(soldier.xPos, 400 - 45, 1);
  EXPECT_EQ(room.updatesUntil(soldier, IS_READY_TO_JUMP_STATE), 6 + 17);
  EXPECT_TRUE(extra.is(IS_STANDING_STATE));
  soldier.reset();
  EXPECT_EQ(room.updatesUntil(soldier, IS_READY_TO_JUMP_STATE), 28);
}

TEST(SpringSoldier, LandsOnAFloorThatHasNoTiles) {
  EnemyRoom room;
  auto& soldier = room.add<SpringSoldierEnemy>(400, 87, Entity::LEFT, 0, 0, 100);
  EXPECT_GT(room.updatesUntil(soldier, IS_GROUND_IMPACT_STATE), 100);
  EXPECT_NEAR(soldier.yPos, 87, 0.5);
}

TEST(WallSoldier, ClimbsItsPathAndFliesTheWayItFaces) {
  EnemyRoom room(marker("VerPathScript", {392, 80, 16, 40}));
  auto& soldier = room.add<WallSoldierEnemy>(400, 100, Entity::LEFT, 1);
  for (const double end : {80, 120}) {
    room.updatesUntil(soldier, IS_WALKING_STATE);
    room.updatesUntil(soldier, IS_TURNING_STATE);
    EXPECT_EQ(Point(soldier.xPos, soldier.yPos), Point(401, end));
  }
  soldier.hit(0, 0);
  room.updates(10);
  EXPECT_LT(soldier.xPos, 397);
  EXPECT_EQ(soldier.DIRECTION, Entity::LEFT);
  EXPECT_TRUE(room.add<WallSoldierEnemy>(500, 100, Entity::RIGHT, 0).is(IS_STANDING_STATE));
}
}  // namespace
