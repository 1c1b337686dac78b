#include "SoundSystem.h"
#include "entities/enemies/GiantWoodBeetleEnemy.h"
#include "support/EnemyRoom.h"

namespace {
using Beetle = GiantWoodBeetleEnemy;
using enum CrawlerEnemy::Side;

TEST(GiantBeetle, WalksRoundABlockEitherWayAndClimbsOverAStep) {
  for (const int direction : {Entity::LEFT, Entity::RIGHT}) {
    EnemyRoom room;
    room.fill(1, {20, 5, 9, 3});
    room.fill(1, {24, 2, 2, 3});
    auto& beetle = room.add<Beetle>(336, 48, direction, 0, 0);
    std::vector<int> sides{top};
    room.updatesUntil([&] {
      if (beetle.SIDE != sides.back()) sides.push_back(beetle.SIDE);
      return sides.size() == 9;
    });
    EXPECT_EQ(sides, direction == Entity::LEFT
                         ? (std::vector<int>{top, left, bottom, right, top, right, top, left, top})
                         : (std::vector<int>{top, left, top, right, top, right, bottom, left, top}));
    EXPECT_EQ(beetle.yPos, 48);
  }
}

TEST(GiantBeetle, ChargesAtACatInPlainSightAndIsBeatenByTheWallBehindIt) {
  EnemyRoom room;
  room.fill(1, {3, 13, 1, 2});
  room.fill(2, {10, 14, 1, 1});
  auto& beetle = room.add<Beetle>(230, 208, Entity::LEFT, 0, 0);
  room.updates(10);
  EXPECT_TRUE(beetle.is(IS_WALKING_STATE)) << "something is between them";
  room.fill(0, {10, 14, 1, 1});
  EXPECT_EQ(room.updatesUntil(beetle, IS_SURPRISED_STATE), 1);
  EXPECT_EQ(room.updatesUntil(beetle, IS_RUNNING_STATE), 22);
  const double x = beetle.xPos;
  room.updates(21);
  EXPECT_EQ(beetle.xPos, x);
  room.hero->xPos = 16;
  EXPECT_GT(room.updatesUntil(beetle, IS_HIT_STATE), 50);
  EXPECT_EQ(room.updatesUntil([&] { return beetle.dead; }), 29);
}

TEST(GiantBeetle, AChargeThatMeetsNothingRunsOut) {
  EnemyRoom room;
  auto& beetle = room.add<Beetle>(20, 208, Entity::RIGHT, 0, 0);
  room.updatesUntil(beetle, IS_RUNNING_STATE);
  room.hero->xPos = 0;
  EXPECT_EQ(room.updatesUntil(beetle, IS_WALKING_STATE), 91 + 35);
}

TEST(GiantBeetle, AHeadPoundShutsItInOrShakesItOffTheCeiling) {
  EnemyRoom room;
  room.fill(1, {8, 9, 6, 1});
  auto& onFloor = room.add<Beetle>(200, 208, Entity::RIGHT, 0, 0);
  auto& onCeiling = room.add<Beetle>(140, 160, Entity::LEFT, 180, 0);
  room.enemiesManager->shake();
  EXPECT_EQ(room.updatesUntil(onCeiling, IS_HIT_STATE), (496 - 160) / 4);
  EXPECT_EQ(room.updatesUntil(onFloor, IS_WALKING_STATE), 240 + 65 - 84);
  EXPECT_EQ(SoundSystem::LastMusicName, "boss");
}

TEST(GiantBeetle, NotEvenTheBigCatsChargeHarmsIt) {
  EnemyRoom room;
  room.changeCat(room.kBigCat, false);
  auto& beetle = room.add<Beetle>(200, 208, Entity::LEFT, 0, 1);
  room.touch(beetle, IS_RUNNING_STATE);
  EXPECT_TRUE(room.hero->is(IS_STUN_STATE));
  EXPECT_TRUE(beetle.is(IS_SLEEPING_STATE));
}
}  // namespace
