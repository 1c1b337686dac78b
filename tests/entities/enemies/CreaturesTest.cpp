#include "entities/enemies/BeetleEnemies.h"
#include "entities/enemies/BurrowerEnemies.h"
#include "entities/enemies/CrowEnemy.h"
#include "entities/enemies/FrogEnemy.h"
#include "entities/enemies/RiverFishEnemy.h"
#include "support/EnemyRoom.h"

namespace {
// How high it gets in each of its next jumps.
std::vector<double> heights(EnemyRoom& room, const Enemy& enemy, State inTheAir, State landed, int jumps) {
  std::vector<double> all;
  while (jumps--) {
    room.updatesUntil(enemy, inTheAir);
    double top = enemy.yPos;
    room.updatesUntil([&] { return top = std::min(top, enemy.yPos), enemy.is(landed); });
    all.push_back(enemy.yPos - top);
  }
  return all;
}

TEST(Frog, HopsTwiceAndLeapsOnce) {
  EnemyRoom room;
  auto& frog = room.add<FrogEnemy>(150, room.kWalkerY, Entity::RIGHT);
  const auto jumps = heights(room, frog, IS_JUMPING_STATE, IS_GROUND_IMPACT_STATE, 4);
  for (const int hop : {0, 1, 3}) EXPECT_NEAR(jumps[hop], 1.3, 0.1);
  EXPECT_NEAR(jumps[2], 38, 0.5);
  EXPECT_EQ(room.updatesUntil(frog, IS_JUMPING_STATE), 21);
  frog.reset();
  EXPECT_LT(heights(room, frog, IS_JUMPING_STATE, IS_GROUND_IMPACT_STATE, 2)[1], 2)
      << "the rhythm starts again";
}

TEST(Frog, SwimsOnceItHasFallenIn) {
  EnemyRoom room;
  Utils::SEA_LEVEL = 160;
  room.fill(1, {18, 8, 1, 4});
  auto& frog = room.add<FrogEnemy>(350, 130, Entity::LEFT);
  room.updatesUntil(frog, IS_SWIMMING_STATE);
  EXPECT_EQ(room.updatesUntil([&] { return frog.xVel < -1.2; }), 61);
  EXPECT_EQ(count(*room.particlesManager, SplashParticleSprite), 1);
  EXPECT_GT(room.updatesUntil([&] { return frog.DIRECTION == Entity::RIGHT; }), 0);
  room.updates(300);
  EXPECT_TRUE(frog.is(IS_SWIMMING_STATE));
  EXPECT_NEAR(frog.yPos, 154, 6);
}

TEST(Crow, DropsEggsWhileItIsSeen) {
  EnemyRoom room(marker("HorPathScript", {140, 150, 110, 16}));
  auto& crow = room.add<CrowEnemy>(240, 150, Entity::LEFT, 20);
  EXPECT_EQ(room.updatesUntil(crow, IS_SHOOTING_STATE), 22);
  EXPECT_EQ(room.updatesUntil([&] { return room.shots(EggBulletSprite); }), 10);
  EXPECT_EQ(room.updatesUntil(crow, IS_FLYING_STATE), 31);
  room.updatesUntil([&] { return crow.DIRECTION == Entity::RIGHT; });
  EXPECT_NEAR(crow.xPos, 131, 2) << "it drifts on while it turns";
  EXPECT_NEAR(crow.yPos, 150, 4);
  EXPECT_GE(count(*room.particlesManager, WhitePointParticleSprite), 1);
  crow.reset();
  EXPECT_EQ(room.updatesUntil(crow, IS_SHOOTING_STATE), 22);
  const auto& unseen = room.add<CrowEnemy>(600, 150, Entity::LEFT, 0);
  room.updates(5);
  EXPECT_TRUE(unseen.is(IS_FLYING_STATE));
}

TEST(Beetle, GoesRoundBlocksAndHollowsBothWays) {
  const struct {
    bool isInside;
    int direction;
    const char* sides;
  } tours[] = {{false, Entity::LEFT, "12301"},
               {false, Entity::RIGHT, "32103"},
               {true, Entity::LEFT, "32103"},
               {true, Entity::RIGHT, "12301"}};
  for (const auto& tour : tours) {
    EnemyRoom room;
    room.fill(1, {20, 5, 5, 5});
    if (tour.isInside) room.fill(0, {21, 6, 3, 3});
    auto& beetle = room.add<CaveBeetleEnemy>(352, tour.isInside ? 128 : 64, tour.direction, 0);
    std::string sides;
    while (sides.size() < 5) {
      room.updatesUntil(beetle, IS_WALKING_STATE);
      room.updatesUntil(beetle, tour.isInside ? IS_TURNING_FRONT_STATE : IS_TURNING_STATE);
      sides += '0' + beetle.SIDE;
      EXPECT_TRUE(Rectangle(300, 60, 104, 104).contains({beetle.xPos, beetle.yPos}));
    }
    EXPECT_EQ(sides, tour.sides);
  }
}

TEST(Beetle, HidesFromAShakeThatItSees) {
  EnemyRoom room;
  room.fill(1, {10, 10, 8, 1});
  auto& beetle = room.add<WoodBeetleEnemy>(200, 176, Entity::LEFT, 180);
  const auto& far = room.add<WoodBeetleEnemy>(600, 224, Entity::LEFT, 45);
  room.updates(10);
  EXPECT_NEAR(beetle.xPos, 204, 0.01);
  room.headPound();
  EXPECT_TRUE(far.is(IS_WALKING_STATE));
  room.updates(100);
  room.headPound();
  EXPECT_EQ(room.updatesUntil(beetle, IS_UNHIDING_STATE), 140);
  EXPECT_EQ(room.updatesUntil(beetle, IS_WALKING_STATE), 60);
  room.updatesUntil(beetle, IS_TURNING_STATE);
  beetle.reset();
  EXPECT_EQ(beetle.SIDE, CrawlerEnemy::bottom);
}

TEST(Fish, SwimsItsPathOrStandsAgainstTheCurrent) {
  EnemyRoom room(marker("HorPathScript", {300, 100, 100, 16}));
  const auto& swimmer = room.add<SeaFishEnemy>(340, 100, Entity::LEFT, 0);
  const auto& stander = room.add<RiverFishEnemy>(340, 100, Entity::LEFT, 0, 2);
  double left = 340, right = 340;
  for (int frame = 0; frame < 600; ++frame, room.updates(1)) {
    left = std::min(left, swimmer.xPos), right = std::max(right, swimmer.xPos);
    ASSERT_NEAR(swimmer.yPos, 100, 1.5);
    ASSERT_NEAR(stander.xPos, 335, 18);
    ASSERT_EQ(stander.DIRECTION, Entity::LEFT);
  }
  EXPECT_NEAR(left, 275, 12);
  EXPECT_NEAR(right, 409, 12);
}

TEST(Fish, FlopsAboveTheWater) {
  EnemyRoom room;
  Utils::SEA_LEVEL = 300;
  const auto& fish = room.add<RiverFishEnemy>(400, 30, Entity::LEFT, 1, 0);
  const auto& seaFish = room.add<SeaFishEnemy>(500, 30, Entity::LEFT, 0);
  EXPECT_EQ(room.updatesUntil(seaFish, IS_STUCK_JUMPING_STATE), 17) << "even in the air";
  EXPECT_TRUE(fish.is(IS_STUCK_STATE));
  const auto flops = heights(room, fish, IS_STUCK_JUMPING_STATE, IS_STUCK_STATE, 3);
  EXPECT_NEAR(flops[0], 7, 4.6);
  EXPECT_NEAR(flops[1], 46, 0.5);
  EXPECT_NEAR(flops[2], 7, 4.6);
  EXPECT_EQ(fish.xPos, 400);
}

TEST(Fish, ComesDownTheFallsAndSwimsOff) {
  EnemyRoom room;
  Utils::SEA_LEVEL = 180;
  room.fill(1, {19, 6, 2, 1});
  const auto& fish = room.add<RiverFishEnemy>(312, 20, Entity::RIGHT, 0, 1);
  EXPECT_GT(room.updatesUntil(fish, IS_WALKING_STATE), 50);
  EXPECT_LT(fish.xPos, 300) << "it has hopped off the ledge, towards the middle";
  EXPECT_NEAR(fish.yPos, 196, 1.5);
  room.updatesUntil([&] { return fish.dead; });
  EXPECT_NEAR(fish.xPos, 31, 2);
}

TEST(Fish, SinksThroughTheMiddleOfAWaterfallAndFlopsOnItsSides) {
  EnemyRoom room(marker("WaterfallCollisionScript1", {400, 100, 96, 64}));
  Utils::SEA_LEVEL = 300;
  const auto& middle = room.add<RiverFishEnemy>(440, 70, Entity::LEFT, 0, 0);
  const auto& aside = room.add<RiverFishEnemy>(402, 70, Entity::LEFT, 0, 0);
  room.updatesUntil(middle, IS_STUCK_JUMPING_STATE);
  EXPECT_GT(middle.yPos, 220);
  EXPECT_GE(room.updatesUntil(aside, IS_STUCK_JUMPING_STATE), 0);
  EXPECT_LT(aside.yPos, 100);
}

TEST(Turnip, WaitsInTheGroundUntilTheCatComesNear) {
  EnemyRoom room;
  auto& turnip = room.add<TurnipEnemy>(140, room.kWalkerY, Entity::RIGHT, 1, 40);
  room.updates(60);
  EXPECT_EQ(turnip.sprite->parent(), Utils::topWorld);
  room.touch(turnip);
  EXPECT_FALSE(room.isHeroHurt());
  room.updates(3);
  EXPECT_EQ(turnip.xPos, 142);
  room.hero->xPos = 20;
  EXPECT_EQ(room.updatesUntil(turnip, IS_UNHIDING_STATE), 29);
  EXPECT_EQ(turnip.xPos, 140);
  EXPECT_EQ(turnip.sprite->parent(), Utils::world);
  EXPECT_EQ(count(*room.particlesManager, DirtParticleSprite), 2);
  room.updatesUntil(turnip, IS_STANDING_STATE);
  EXPECT_EQ(room.updatesUntil(turnip, IS_WALKING_STATE), 22);
  const int walked = room.updatesUntil(turnip, IS_STANDING_STATE);
  EXPECT_TRUE(walked == 182 || walked == 242) << walked;
  EXPECT_EQ(turnip.xPos, 140 + walked * 0.25);
  turnip.reset();
  room.updates(60);
  EXPECT_TRUE(turnip.is(IS_HIDDEN_STATE));
}

TEST(SandWorm, ComesOutWithoutTremblingAndFallsStraightDown) {
  EnemyRoom room;
  room.fill(1, {10, 10, 1, 1});
  const auto& worm = room.add<SandWormEnemy>(160, 147, Entity::RIGHT, 1, 100);
  EXPECT_EQ(room.updatesUntil([&] { return worm.xPos != 160 || !worm.is(IS_HIDDEN_STATE); }), 32);
  room.updatesUntil([&] { return worm.yPos > 150; });
  const double x = worm.xPos;
  room.updatesUntil([&] { return worm.yPos == room.kWalkerY; });
  EXPECT_EQ(worm.xPos, x);
}
}  // namespace
