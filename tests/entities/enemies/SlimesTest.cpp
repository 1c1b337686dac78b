#include "entities/enemies/DarkSlimeEnemy.h"
#include "entities/enemies/RedGooEnemy.h"
#include "entities/enemies/YellowSlimeEnemy.h"
#include "support/EnemyRoom.h"

namespace {
const std::string kPath = marker("HorPathScript", {150, 224, 80, 16});

TEST(RedGoo, SeepsHarmlesslyToTheOtherEnd) {
  EnemyRoom room(kPath);
  auto& goo = room.add<RedGooEnemy>(210, room.kWalkerY, Entity::LEFT);
  EXPECT_EQ(room.updatesUntil(goo, IS_HIDING_STATE), 62);
  EXPECT_TRUE(room.ear.heard("SoundMud"));
  room.updatesUntil(goo, IS_WALKING_STATE);
  EXPECT_EQ(room.updatesUntil(goo, IS_UNHIDING_STATE), 39);
  EXPECT_EQ(goo.DIRECTION, Entity::RIGHT);
  room.touch(goo);
  EXPECT_FALSE(room.isHeroHurt());
  room.updatesUntil(goo, IS_HIT_STATE);
  EXPECT_TRUE(room.isHeroHurt()) << "once it has risen";
}

TEST(DarkSlime, StopsExactlyAtThePathsEndAndTakesTwoShots) {
  EnemyRoom room(kPath);
  room.fill(1, {11, 14, 1, 1});
  auto& slime = room.add<DarkSlimeEnemy>(210, room.kWalkerY, Entity::LEFT);
  EXPECT_EQ(room.updatesUntil(slime, IS_SUBMERGING_STATE), 31);
  room.updatesUntil(slime, IS_STANDING_STATE);
  EXPECT_EQ(slime.xPos, 150) << "through the wall";
  EXPECT_EQ(room.updatesUntil(slime, IS_TURNING_STATE), 31);
  room.updatesUntil(slime, IS_STANDING_STATE);
  EXPECT_EQ(room.updatesUntil(slime, IS_SUBMERGING_STATE), 1);
  const Bullet shot(room);
  slime.bulletImpact(shot);
  slime.reset();
  slime.bulletImpact(shot);
  EXPECT_FALSE(slime.is(IS_HIT_STATE));
  slime.bulletImpact(shot);
  EXPECT_EQ(room.updatesUntil([&] { return slime.dead; }), 53);
}

TEST(YellowSlime, ChangesBetweenFloorAndCeiling) {
  EnemyRoom room;
  room.fill(10, {10, 9, 6, 1});
  auto& slime = room.add<YellowSlimeEnemy>(200, room.kWalkerY, Entity::LEFT, 0, YellowSlimeEnemy::kJumping);
  EXPECT_EQ(room.updatesUntil(slime, IS_READY_TO_JUMP_STATE), 60);
  room.updatesUntil(slime, IS_SHAKING_STATE);
  EXPECT_EQ(room.updatesUntil(slime, IS_JUMPING_STATE), 55);
  for (const auto& [y, upright] : {std::pair{157, -1}, {227, 1}, {157, -1}}) {
    room.updatesUntil(slime, IS_LANDING_STATE);
    room.updatesUntil(slime, IS_STANDING_STATE);
    EXPECT_EQ(slime.yPos, y);
    EXPECT_EQ(slime.sprite->gfxHandle().scaleY, upright);
  }
  slime.reset();
  room.updates(30);
  EXPECT_EQ(slime.yPos, 227);
}

TEST(YellowSlime, TheStillKindIsNeverBeaten) {
  EnemyRoom room;
  auto& slime = room.add<YellowSlimeEnemy>(200, room.kWalkerY, Entity::LEFT, 0, YellowSlimeEnemy::kStill);
  slime.bulletImpact(Bullet(room));
  room.updates(300);
  room.touch(slime);
  EXPECT_TRUE(room.isHeroHurt());
  EXPECT_TRUE(slime.is(IS_STANDING_STATE));
}
}  // namespace
