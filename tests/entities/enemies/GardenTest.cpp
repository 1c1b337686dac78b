#include "entities/enemies/DustEnemy.h"
#include "entities/enemies/HopperEnemies.h"
#include "entities/enemies/SmallPollenEnemy.h"
#include "entities/enemies/WaspEnemy.h"
#include "levels/RoomIds.h"
#include "support/EnemyRoom.h"

namespace {
TEST(Scarecrow, WaitsOnceThenHopsAndTurnsBeyondItsPath) {
  EnemyRoom room(marker("HorPathScript", {180, 224, 50, 16}));
  auto& scarecrow = room.add<ScarecrowEnemy>(200, room.kWalkerY, Entity::RIGHT, HopperEnemy::kForward, 120);
  EXPECT_EQ(room.updatesUntil(scarecrow, IS_READY_TO_JUMP_STATE), 183);
  EXPECT_EQ(room.updatesUntil(scarecrow, IS_JUMPING_STATE), 31);
  EXPECT_NEAR(room.updatesUntil(scarecrow, IS_GROUND_IMPACT_STATE), 89, 1);
  EXPECT_NEAR(scarecrow.xPos, 244.5, 1);
  EXPECT_EQ(room.updatesUntil(scarecrow, IS_TURNING_STATE), 6);
  room.updatesUntil(scarecrow, IS_STANDING_STATE);
  EXPECT_EQ(room.updatesUntil(scarecrow, IS_READY_TO_JUMP_STATE), 62);
}

TEST(Dust, FleesWhereTheRoomSaysSo) {
  const struct {
    int room;
    double dustX;
    Point cat;
    bool flees;
  } cases[] = {{RoomIds::LEVEL_1_1_2, 300, {672, 200}, true}, {RoomIds::LEVEL_1_1_2, 300, {671, 200}, false},
               {RoomIds::LEVEL_1_1_3, 712, {900, 80}, true},  {RoomIds::LEVEL_1_1_3, 632, {900, 81}, false},
               {RoomIds::LEVEL_1_1_3, 448, {568, 80}, true},  {RoomIds::LEVEL_1_1_3, 631, {569, 80}, false},
               {RoomIds::LEVEL_1_1_3, 952, {872, 200}, true}, {RoomIds::LEVEL_1_1_3, 800, {900, 80}, false},
               {RoomIds::LEVEL_1_1_4, 952, {900, 80}, false}};
  EnemyRoom room;
  for (const auto& one : cases) {
    Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = one.room;
    room.hero->xPos = one.cat.x, room.hero->yPos = one.cat.y;
    auto& dust = room.add<DustEnemy>(one.dustX, 100, Entity::LEFT);
    dust.update();
    EXPECT_EQ(dust.is(IS_HIDING_STATE), one.flees) << one.dustX << " in room " << one.room;
  }
}

TEST(Dust, EndsInTheNearestHoleUntilItIsReset) {
  EnemyRoom room(marker("HorPathScript", {400, 100, 16, 16}) + marker("HorPathScript", {240, 60, 16, 16}));
  auto& dust = room.add<DustEnemy>(200, 100, Entity::LEFT);
  dust.stateMachine.performAction(HIDE_ACTION);
  room.updatesUntil(dust, IS_HIDDEN_STATE);
  dust.hit();
  room.updates(1);
  EXPECT_EQ(dust.xPos, 240);
  EXPECT_EQ(dust.yPos, 60);
  EXPECT_FALSE(dust.sprite->gfxHandle().visible);
  dust.reset();
  room.updates(1);
  EXPECT_TRUE(dust.sprite->gfxHandle().visible);
  dust.hit();
  EXPECT_EQ(room.updatesUntil([&] { return dust.dead; }), 53);
  EXPECT_EQ(count(*room.particlesManager, PollenParticleSprite), 7);
}

TEST(Pollen, ThrowsACatOnItsLeftHalfToTheLeft) {
  EnemyRoom room;
  auto& pollen = room.add<SmallPollenEnemy>(200, room.kWalkerY, Entity::LEFT, SmallPollenEnemy::kAsleep);
  room.touch(pollen, IS_STANDING_STATE, 4);
  const double before = room.hero->xPos;
  room.updates(10);
  EXPECT_LT(room.hero->xPos, before);
}

TEST(Pollen, SleepsOnTheGroundOrRidesItsPath) {
  EnemyRoom room(marker("VerPathScript", {240, 120, 16, 40}));
  auto& sleeper = room.add<SmallPollenEnemy>(160, 150, Entity::LEFT, SmallPollenEnemy::kAsleep);
  auto& rider = room.add<SmallPollenEnemy>(240, 130, Entity::LEFT, SmallPollenEnemy::kFloating);
  EXPECT_GE(room.updatesUntil([&] { return count(*room.topParticlesManager, ZSleepParticleSprite); }), 122);
  EXPECT_EQ(sleeper.yPos, room.kWalkerY);
  double top = 130, bottom = 130;
  for (int i = 0; i < 500; ++i, room.updates(1)) {
    top = std::min(top, rider.yPos), bottom = std::max(bottom, rider.yPos);
    ASSERT_NEAR(rider.xPos, 240, 6);
  }
  EXPECT_NEAR(top, 120 - 12.5, 1);
  EXPECT_NEAR(bottom, 160 + 12.5, 1);
  rider.hit(rider.xPos + 2, 0);
  room.updates(10);
  EXPECT_EQ(rider.DIRECTION, Entity::RIGHT);
  EXPECT_EQ(count(*room.particlesManager, PollenParticleSprite), 2);
}

TEST(Wasp, DivesWhereTheCatWasAndReturns) {
  EnemyRoom room;
  auto& wasp = room.add<WaspEnemy>(220, 170, Entity::LEFT, 5);
  room.updatesUntil(wasp, IS_WAITING_STATE);
  EXPECT_NEAR(wasp.xPos, 108 + 64, 3.5);
  EXPECT_EQ(room.updatesUntil(wasp, IS_ATTACKING_STATE), 20);
  room.hero->xPos = 20;
  room.updatesUntil(wasp, IS_POST_ATTACK_STATE);
  EXPECT_NEAR(wasp.xPos, 100, 0.5);
  EXPECT_EQ(wasp.yPos, 224);
  EXPECT_NEAR(room.updatesUntil(wasp, IS_FLYING_STATE), 20 + 18, 1);
  EXPECT_NEAR(wasp.xPos, 220, 0.5);
  room.updatesUntil(wasp, IS_TURNING_STATE);
  EXPECT_NEAR(wasp.xPos, 140, 3.5);
}

TEST(Wasp, TurnsAfterACatThatSlipsBehindItAtTheLastMoment) {
  EnemyRoom room;
  auto& wasp = room.add<WaspEnemy>(160, 170, Entity::LEFT, 5);
  room.updatesUntil(wasp, IS_WAITING_STATE);
  room.updates(19);
  room.hero->xPos = 240;
  EXPECT_GT(room.updatesUntil(wasp, IS_ATTACKING_STATE), 1);
  EXPECT_EQ(wasp.DIRECTION, Entity::RIGHT);
}
}  // namespace
