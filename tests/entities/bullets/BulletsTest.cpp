#include "entities/enemies/SoldierEnemies.h"
#include "entities/enemies/WalkingGiants.h"
#include "game_utils/LevelItems.h"
#include "levels/collisions/CollisionsManager.h"
#include "support/EnemyRoom.h"

namespace {
struct Bullets : EnemyRoom, testing::Test {
  Bullet& fire(const BulletKind& kind, auto... values) { return bulletsManager->pushBullet(kind, values...); }
  int lifeOf(const Bullet& bullet) {
    return updatesUntil([&] { return !bullet.sprite; }, 500);
  }
};

TEST_F(Bullets, TheOldestMakesWay) {
  const Bullet& first = fire(EggBulletSprite, 200, 150);
  for (int i = 1; i < 128; ++i) fire(VaseBulletSprite, 200, 150);
  EXPECT_EQ(&bulletsManager->pushBackBullet(BoneBulletSprite, 200, 150), &first);
  EXPECT_EQ(shots(EggBulletSprite), 0);
  EXPECT_EQ(Utils::world->childAt(0), first.sprite.get());
}

TEST_F(Bullets, ASparkMayTakeThePlaceOfItsFireball) {
  fire(FireballBulletSprite, 200, 233, 0, 2);
  for (int i = 1; i < 128; ++i) fire(VaseBulletSprite, 200, 0);
  updates(1);
  EXPECT_EQ(shots(FirePlantBulletSprite), 2);
}

TEST_F(Bullets, EachKindEndsInItsOwnWay) {
  fill(1, {15, 5, 1, 10});  // a wall at 240
  const struct {
    const char* what;
    const BulletKind& kind;
    Point from, way;
    int life;
    const ParticleKind* leaves = nullptr;
    double foo1 = 0;
  } flights[] = {
      {"blinks out", BaseballBulletSprite, {200, 160}, {}, 112},
      {"blinks out too", BoneBulletSprite, {200, 200}, {}, 112},
      {"burns down", FireFlameBulletSprite, {200, 250}, {}, 142},
      {"is smashed", VaseBulletSprite, {200, 200}, {}, 27, &EnemyHurtParticleSprite},
      {"breaks", EggBulletSprite, {200, 200}, {}, 27},
      {"bursts after two bounces", SnowballBulletSprite, {200, 200}, {}, 88, &SnowParticleSprite},
      {"bursts on the wall", SnowballFloatingBulletSprite, {204, 200}, {1.5, 0}, 20, &SnowParticleSprite},
      {"flies level to the wall", FireballBulletSprite, {204, 200}, {1, 0}, 30, nullptr, 1},
      {"rises first", FirePlantBulletSprite, {200, 230}, {0, -2}, 64},
      {"discharges", ThunderHelperBulletSprite, {200, 200}, {0, 2}, 19, &ElectroParticleSprite},
      {"lies about", SeedHelperBulletSprite, {200, 200}, {}, 300},
      {"has no more breath", BubbleHelperBulletSprite, {230, 200}, {-2, 0}, 29},
  };
  for (const auto& flight : flights) {
    SCOPED_TRACE(flight.what);
    const Bullet& bullet =
        fire(flight.kind, flight.from.x, flight.from.y, flight.way.x, flight.way.y, 1, Fireball{flight.foo1});
    EXPECT_NEAR(lifeOf(bullet), flight.life, flight.life > 100 ? 0 : 1);
    EXPECT_TRUE(!flight.leaves || count(*particlesManager, *flight.leaves));
  }
}

TEST_F(Bullets, ABoneBeginsByPassingThroughTiles) {
  const Bullet& bone = fire(BoneBulletSprite, 200, 232, 0, 1);
  updates(16);
  EXPECT_GT(bone.yPos, 255);
}

TEST_F(Bullets, FireSplitsOnTheGround) {
  lifeOf(fire(FireballBulletSprite, 200, 200, 0, 2, 1, Fireball{.isStraight = 1, .staysWhole = -1}));
  EXPECT_EQ(shots(FirePlantBulletSprite), 0) << "not this one";
  hero->xPos = 40;
  lifeOf(fire(FireballBigBulletSprite, 200, 200));
  EXPECT_EQ(shots(FireballBulletSprite), 2);
  updatesUntil([&] { return !shots(FireballBulletSprite); });
  EXPECT_EQ(shots(FirePlantBulletSprite), 4);
}

TEST_F(Bullets, ASpikedBallDropsOutAfterTwoWalls) {
  fill(1, {10, 5, 1, 10}), fill(1, {15, 5, 1, 10});
  const Bullet& ball = fire(SpikedBulletSprite, 200, 200, 1.5, 1);
  EXPECT_GT(lifeOf(ball), 50);
  EXPECT_EQ(ball.xPos, 182);
  EXPECT_GT(ball.yPos, 256);
}

TEST_F(Bullets, ACometBouncesOnceAndSinksInTheLava) {
  Utils::SEA_LEVEL = 260;
  const Bullet& comet = bulletsManager->createComet(200, 150);
  EXPECT_GT(updatesUntil([&] { return comet.yVel == -2; }), 0);
  updatesUntil([&] { return comet.yPos > 280; });
  EXPECT_LE(comet.yVel, 1);
  EXPECT_GT(lifeOf(comet), 0);
}

TEST_F(Bullets, ABigSnowballCountsOnlySlowBounces) {
  const Bullet& ball = fire(SnowballBigBulletSprite, 2600, 100, 1.75, 0);
  EXPECT_EQ(lifeOf(ball), 7 + 115 + 115);
  EXPECT_GE(count(*particlesManager, SnowBigParticleSprite), 10);
}

TEST_F(Bullets, TheShieldStopsWhatComesFromTheFront) {
  Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] = LevelItems::ITEM_SHIELD;
  const Bullet& ball = fire(BaseballBulletSprite, 118, 226, -2, 0);
  updates(1);
  EXPECT_EQ(ball.xVel, 2);
  EXPECT_EQ(lifeOf(ball), 22);
  EXPECT_FALSE(isHeroHurt());
  EXPECT_EQ(lifeOf(fire(FireFlameBulletSprite, 102, 230)), 15) << "it needs a moment to get hot";
  EXPECT_TRUE(isHeroHurt());
}

TEST_F(Bullets, OnlyAShellGoesThroughEnemiesAndNotThroughGiants) {
  const auto &first = add<TinSoldierEnemy>(150, kWalkerY, 0, 1),
             &second = add<TinSoldierEnemy>(150, kWalkerY, 0, 1);
  EXPECT_EQ(lifeOf(fire(SeedHelperBulletSprite, 155, 230)), 1);
  EXPECT_TRUE(first.is(IS_HIT_STATE) && second.is(IS_STANDING_STATE));
  const auto& giant = add<GiantTurnipEnemy>(230, 208, 0, 0);
  const Bullet& shell = fire(TankBulletSprite, 100, 230, 8, 0);
  lifeOf(shell);
  EXPECT_TRUE(second.is(IS_HIT_STATE) && giant.is(IS_HURT_STATE));
  EXPECT_LT(shell.xPos, 230);
  EXPECT_FALSE(isHeroHurt());
}

TEST_F(Bullets, AShellGoesOnForThreeUpdatesAfterTheLastObject) {
  struct Crate : Collision {
    using Collision::Collision;
    bool isBulletCollision(const Bullet& bullet) override { return bullet.xPos == xPos; }
    void bulletCollision(Bullet&) override { dead = true; }
  };
  for (const int x : {158, 174}) collisionsManager->collisions.push_back(make<Crate>(x, 0));
  EXPECT_EQ(lifeOf(fire(TankBulletSprite, 150, 200, 8, 0)), 6);
  EXPECT_EQ(collisionsManager->collisions.find<Crate>(), nullptr);
}
}  // namespace
