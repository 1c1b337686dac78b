#include "entities/enemies/BoulderEnemy.h"
#include "entities/enemies/BurrowerEnemies.h"
#include "entities/enemies/CanyonMoleEnemy.h"
#include "entities/enemies/CanyonWalkingMoleEnemy.h"
#include "entities/enemies/FirePlantEnemy.h"
#include "entities/enemies/GhostEnemy.h"
#include "entities/enemies/LizardEnemies.h"
#include "entities/enemies/MonkeyEnemy.h"
#include "entities/enemies/SkullEnemy.h"
#include "entities/enemies/SquidEnemy.h"
#include "support/EnemyRoom.h"

namespace {
constexpr int LEFT = Entity::LEFT, RIGHT = Entity::RIGHT;
constexpr double kY = EnemyRoom::kWalkerY;

void putHeroMiddle(EnemyRoom& room, Point middle) {
  room.hero->xPos = middle.x - room.hero->WIDTH / 2, room.hero->yPos = middle.y - room.hero->HEIGHT / 2;
}

void shoot(EnemyRoom& room, Enemy& enemy, double power = 1) {
  Bullet& shot = room.make<Bullet>();
  shot.POWER = power;
  enemy.bulletImpact(shot);
}

double xVelOf(const EnemyRoom& room, const BulletKind& kind) {
  for (const Bullet& bullet : room.bulletsManager->bullets)
    if (bullet.is(kind)) return bullet.xVel;
  return 0;
}

TEST(SandCastle, SleepsThroughACatHighAboveAndCrumblesWhenBeaten) {
  EnemyRoom room;
  auto& castle = room.add<SandCastleEnemy>(200, kY, LEFT, 1, 40);
  putHeroMiddle(room, {208, kY - 48});
  for (int update = 0; update < 40; ++update) castle.update();
  EXPECT_TRUE(castle.is(IS_HIDDEN_STATE));
  putHeroMiddle(room, {180, 232});
  EXPECT_EQ(room.updatesUntil(castle, IS_UNHIDING_STATE), 32);
  EXPECT_EQ(count(*room.particlesManager, SandParticleSprite), 2);
  castle.hit();
  room.updates(10);
  EXPECT_EQ(count(*room.particlesManager, SandParticleSprite), 4);
}

TEST(SandCastle, ArmedItWithstandsAChargeFromTheFront) {
  for (const auto& [ai, aside, hurts] : {std::tuple{2, -4, true}, {2, 4, false}, {0, -4, false}}) {
    EnemyRoom room;
    room.changeCat(room.kBigCat, false);
    auto& castle = room.add<SandCastleEnemy>(200, kY, LEFT, ai, 0);
    room.touch(castle, IS_RUNNING_STATE, aside);
    EXPECT_EQ(room.isHeroHurt(), hurts) << ai << " " << aside;
    EXPECT_TRUE(castle.is(IS_HIT_STATE));
  }
}

TEST(CanyonMole, SeesOnlyWhatIsCloseBeforeIt) {
  using enum CanyonMoleEnemy::Side;
  const struct {
    int side, direction;
    Point hero;  // from the mole's position
    bool sees;
  } cases[] = {{floor, LEFT, {-71, 8}, true},      {floor, LEFT, {-72, 8}, false},
               {floor, LEFT, {8, 8}, false},       {floor, LEFT, {-20, 40}, false},
               {floor, RIGHT, {30, 8}, true},      {floor, RIGHT, {70, 8}, false},  // behind the block
               {ceiling, RIGHT, {70, 8}, true},    {leftFace, LEFT, {7, 55}, true},
               {leftFace, LEFT, {8, 20}, false},   {leftFace, LEFT, {0, 56}, false},
               {leftFace, RIGHT, {0, -20}, true},  {rightFace, LEFT, {0, -20}, true},
               {rightFace, RIGHT, {0, -20}, false}};
  EnemyRoom room;
  room.fill(2, {15, 10, 1, 1});
  for (const auto& one : cases) {
    putHeroMiddle(room, {200 + one.hero.x, 160 + one.hero.y});
    EXPECT_EQ(room.make<CanyonMoleEnemy>(200, 160, one.direction, one.side).isOnHeroPlatform(), one.sees)
        << &one - cases;
  }
}

TEST(CanyonMole, HidesPeeksAndLeavesAnEmptyHole) {
  EnemyRoom room;
  auto& mole = room.add<CanyonMoleEnemy>(160, kY, RIGHT, 0);
  EXPECT_EQ(room.updatesUntil(mole, IS_TURNING_STATE), 120);
  room.updatesUntil(mole, IS_HIDDEN_STATE);
  room.touch(mole);
  shoot(room, mole);
  EXPECT_FALSE(room.isHeroHurt() || mole.isTargetable());
  putHeroMiddle(room, {30, 232});
  EXPECT_EQ(room.updatesUntil(mole, IS_UNHIDING_STATE), 300);
  room.updatesUntil(mole, IS_PEEKING_STATE);
  EXPECT_EQ(room.updatesUntil([&] { return mole.DIRECTION == RIGHT; }), 30);
  EXPECT_EQ(room.updatesUntil(mole, IS_STANDING_STATE), 120);
  EXPECT_EQ(mole.DIRECTION, LEFT);
  shoot(room, mole);
  EXPECT_EQ(room.updatesUntil(mole, IS_MISSING_STATE), 53);
  EXPECT_EQ(mole.sprite->gfxHandle().gfxHandleClip().currentFrame(), 1);
  EXPECT_FALSE(mole.dead || mole.isInsideScreen()) << "so its group puts it back";
  mole.reset();
  EXPECT_TRUE(mole.is(IS_STANDING_STATE));
}

TEST(CanyonWalkingMole, FleesForGoodOnceItIsStartled) {
  EnemyRoom room(marker("HorPathScript", {200, 224, 60, 16}));
  room.fill(1, {20, 13, 1, 2});
  auto& mole = room.add<CanyonWalkingMoleEnemy>(230, kY, RIGHT);
  room.updatesUntil(mole, IS_TURNING_STATE);
  EXPECT_NEAR(mole.xPos, 244, 0.5);
  room.updatesUntil(mole, IS_WALKING_STATE);
  shoot(room, mole, 0.5);
  room.updatesUntil(mole, IS_RUNNING_STATE);
  room.updates(1);
  EXPECT_EQ(mole.xVel, 2);
  room.updatesUntil([&] { return mole.DIRECTION == LEFT; });
  EXPECT_GT(mole.xPos, 300) << "only the wall turns it";
  EXPECT_TRUE(mole.is(IS_RUNNING_STATE));
  mole.reset();
  putHeroMiddle(room, {290, 232});
  room.updates(1);
  EXPECT_TRUE(mole.is(IS_SCARED_STATE));
}

TEST(Boulder, WalksUpAndBouncesDownUnharmed) {
  EnemyRoom room(marker("HorPathScript", {170, 190, 190, 16}));
  room.fill(1, {20, 14, 5, 1});
  auto& boulder = room.add<BoulderEnemy>(324, 201, RIGHT);
  EXPECT_EQ(room.updatesUntil(boulder, IS_WALKING_STATE), 22);
  room.updatesUntil(boulder, IS_SLIDING_STATE);
  EXPECT_EQ(boulder.xPos, 337);
  for (const double bounce : {-1, -2, -3, -3}) {
    room.updatesUntil(boulder, IS_IMPACT_STATE);
    shoot(room, boulder);
    boulder.hit();
    EXPECT_EQ(room.updatesUntil(boulder, IS_ROLLING_STATE), 4);
    EXPECT_EQ(boulder.yVel, bounce);
  }
  room.updatesUntil(boulder, IS_TRANSFORM_END_STATE);
  EXPECT_LE(boulder.xPos, 170);
  EXPECT_EQ(room.updatesUntil(boulder, IS_WALKING_STATE), 42);
  room.updatesUntil([&] { return boulder.DIRECTION == RIGHT; });
  EXPECT_TRUE(boulder.is(IS_WALKING_STATE)) << "it does not curl up at the foot";

  room.changeCat(room.kBigCat, false);
  boulder.stateMachine.setState(IS_ROLLING_STATE);
  room.touch(boulder, IS_RUNNING_STATE);
  EXPECT_TRUE(room.isHeroHurt() && boulder.is(IS_ROLLING_STATE));
}

TEST(Skull, WakesFacesTheCatHopsStepsAndTurnsAtWalls) {
  EnemyRoom room;
  room.fill(1, {16, 14, 6, 1});
  room.fill(1, {21, 12, 1, 2});
  auto& skull = room.add<SkullEnemy>(160, kY, LEFT);
  room.updates(30);
  room.touch(skull);
  EXPECT_TRUE(skull.is(IS_SLEEPING_STATE) && !room.isHeroHurt() && !skull.isTargetable());
  putHeroMiddle(room, {168 + 48, 232});
  room.updates(1);
  const int rattling = room.updatesUntil(skull, IS_WAKING_UP_STATE);
  EXPECT_TRUE(33 <= rattling && rattling <= 45) << rattling;
  EXPECT_EQ(skull.xPos, 160);
  room.updatesUntil(skull, IS_WALKING_STATE);
  EXPECT_EQ(skull.DIRECTION, RIGHT);
  putHeroMiddle(room, {100, 232});
  room.updatesUntil(skull, IS_TURNING_STATE);
  EXPECT_NEAR(skull.xPos, 321, 1);
  shoot(room, skull);
  EXPECT_EQ(room.updatesUntil([&] { return skull.dead; }), 53);
}

TEST(Monkey, LaughsUntilTheCatIsNearAndRunsOff) {
  EnemyRoom room;
  auto& monkey = room.add<MonkeyEnemy>(160, kY, LEFT, 0, 60);
  room.updates(200);
  EXPECT_TRUE(monkey.is(IS_LAUGHING_STATE, IS_STANDING_LAUGHING_STATE));
  room.hero->xPos += 1;
  int blinks = 0;
  room.updatesUntil([&] { return blinks += room.ear.heard("SoundBlink"), monkey.is(IS_RUNNING_STATE); });
  EXPECT_EQ(blinks, 2);
  room.updates(1);
  EXPECT_EQ(monkey.xVel, 6);
  EXPECT_GT(room.updatesUntil(monkey, IS_GONE_STATE), 0);
  room.touch(monkey);
  EXPECT_FALSE(room.isHeroHurt() || monkey.sprite->visible);
  monkey.reset();
  EXPECT_TRUE(monkey.sprite->visible && monkey.energy == 2);
}

TEST(Monkey, ThrowsAtTheCatFollowsItAndFleesWhenWounded) {
  EnemyRoom room(marker("HorPathScript", {190, 224, 70, 16}));
  auto& monkey = room.add<MonkeyEnemy>(200, kY, LEFT, 1, 0);
  EXPECT_EQ(room.updatesUntil(monkey, IS_AIMING_STATE), 2);
  room.updatesUntil(monkey, IS_TOSSING_STATE);
  EXPECT_NEAR(xVelOf(room, BaseballBulletSprite), -3, 0.01);
  room.hero->xPos = 500;
  room.updatesUntil(monkey, IS_WALKING_STATE);
  room.updatesUntil(monkey, IS_LAUGHING_STATE);
  EXPECT_EQ(monkey.xPos, 244);
  shoot(room, monkey);
  EXPECT_EQ(room.updatesUntil(monkey, IS_SURPRISED_STATE), 1);
}

TEST(Squid, FliesAtItsThirdPushAndTurnsOnlyAfterLanding) {
  EnemyRoom room(marker("HorPathScript", {190, 224, 50, 16}));
  auto& squid = room.add<SquidEnemy>(200, kY, RIGHT);
  EXPECT_NEAR(room.updatesUntil(squid, IS_FLYING_STATE), 106, 2);
  room.updates(32);
  EXPECT_NEAR(squid.yPos, kY - 32, 0.01);
  EXPECT_EQ(room.updatesUntil(squid, IS_FALLING_STATE), 38);
  EXPECT_NEAR(squid.yPos, kY - 40, 0.1);
  const double x = squid.xPos;
  room.updatesUntil(squid, IS_GROUND_STATE);
  EXPECT_NEAR(squid.xPos, x + 8, 1.5);
  room.updatesUntil(squid, IS_WALKING_STATE);
  EXPECT_EQ(squid.DIRECTION, LEFT);
}

TEST(FirePlant, SpitsBothWaysUnlessTheCatKeepsItDown) {
  EnemyRoom room;
  auto& plant = room.add<FirePlantEnemy>(200, kY, LEFT);
  EXPECT_EQ(room.updatesUntil(plant, IS_SHOOTING_START_STATE), 180);
  room.hero->xPos = 150;
  room.updatesUntil(plant, IS_SHAKING_STATE);
  EXPECT_EQ(room.updatesUntil(plant, IS_SHOOTING_STATE), 60);
  room.updatesUntil(plant, IS_HIDING_STATE);
  EXPECT_EQ(room.shots(FirePlantBulletSprite), 2);
  room.updatesUntil(plant, IS_HIDDEN_STATE);
  EXPECT_EQ(count(*room.particlesManager, DirtParticleSprite), 2);
  room.hero->xPos = 200;
  shoot(room, plant);
  room.updates(300);
  EXPECT_TRUE(plant.is(IS_HIDDEN_STATE) && !room.isHeroHurt());
  room.hero->xPos = 100;
  EXPECT_EQ(room.updatesUntil(plant, IS_UNHIDING_STATE), 1);
  room.updatesUntil(plant, IS_STANDING_STATE);
  shoot(room, plant);
  EXPECT_EQ(room.updatesUntil([&] { return plant.dead; }), 53);
}

TEST(Ghost, FadesFromACatThatLooksAtIt) {
  EnemyRoom room;
  room.hero->DIRECTION = LEFT;
  auto& ghost = room.add<GhostEnemy>(160, 220, LEFT, GhostEnemy::kFloater);
  room.updates(10);
  EXPECT_NEAR(ghost.xPos, 156, 0.01);
  room.hero->DIRECTION = RIGHT;
  EXPECT_EQ(room.updatesUntil(ghost, IS_DISAPPEARING_STATE), 18);
  EXPECT_EQ(room.updatesUntil(ghost, IS_HIDDEN_STATE), 50);
  room.hero->xPos = 160;
  room.updates(300);
  EXPECT_FALSE(ghost.sprite->visible || room.isHeroHurt());
  room.hero->xPos = 100;
  EXPECT_EQ(room.updatesUntil(ghost, IS_WALKING_STATE), 27);
  EXPECT_EQ(room.updatesUntil(ghost, IS_SCARED_STATE), 62);
  room.updatesUntil(ghost, IS_HIDDEN_STATE);
  ghost.reset();
  EXPECT_TRUE(ghost.sprite->visible && ghost.sprite->alpha == 1);
}

TEST(Ghost, BehindAGraveItChasesOrFlees) {
  EnemyRoom room;
  auto& lurker = room.add<GhostEnemy>(160, 224, LEFT, GhostEnemy::kLurker);
  auto& peeker = room.add<GhostEnemy>(200, 224, LEFT, GhostEnemy::kPeeker);
  EXPECT_EQ(room.updatesUntil([&] { return lurker.yPos == 216; }), 76);
  EXPECT_EQ(room.updatesUntil([&] { return peeker.dead; }), 120 + 16 + 30 + 66 - 76);
  EXPECT_EQ(lurker.sprite->parent(), Utils::backWorld);
  room.hero->xPos = 300;
  room.updates(2);
  EXPECT_EQ(lurker.xPos, 158);
  EXPECT_EQ(lurker.sprite->parent(), Utils::world);
}

TEST(Ghost, DropsOneVaseOnACatBelow) {
  EnemyRoom room;
  auto& ghost = room.add<GhostEnemy>(120, 160, LEFT, GhostEnemy::kVaseBearer);
  room.updatesUntil([&] { return room.shots(VaseBulletSprite); });
  EXPECT_NEAR(ghost.xPos, 107.5, 0.5);
  room.updates(5);
  EXPECT_EQ(room.shots(VaseBulletSprite), 1);
  ghost.reset();
  room.hero->xPos = 120;
  room.updates(1);
  EXPECT_EQ(room.shots(VaseBulletSprite), 2);
}

TEST(Lizard, PacesItsPathWhileTheCatIsOutOfRange) {
  EnemyRoom room(marker("HorPathScript", {260, 224, 60, 16}));
  auto& lizard = room.add<FireLizardEnemy>(260, kY, LEFT);
  EXPECT_EQ(room.updatesUntil(lizard, IS_TURNING_STATE), 32);
  room.updatesUntil(lizard, IS_WALKING_STATE);
  EXPECT_NEAR(room.updatesUntil(lizard, IS_STANDING_STATE), 56, 1);
  EXPECT_EQ(lizard.xPos, 304);
  lizard.reset();
  shoot(room, lizard);
  EXPECT_TRUE(lizard.is(IS_STANDING_STATE));
  shoot(room, lizard);
  EXPECT_EQ(room.updatesUntil([&] { return lizard.dead; }), 53);
}

TEST(Lizard, KeepsSpittingAndTurnsAfterACatThatSlipsPast) {
  EnemyRoom room;
  auto& fire = room.add<FireLizardEnemy>(250, kY, LEFT);
  room.add<IceLizardEnemy>(250, kY, LEFT);
  room.hero->setGoldenCat();
  EXPECT_EQ(room.updatesUntil(fire, IS_AIMING_STATE), 2);
  room.updatesUntil(fire, IS_TOSSING_STATE);
  EXPECT_NEAR(xVelOf(room, FireballBulletSprite), -2.5, 0.01);
  EXPECT_EQ(room.shots(SnowballBulletSprite), 1);
  room.updatesUntil(fire, IS_STANDING_STATE);
  EXPECT_EQ(room.updatesUntil(fire, IS_AIMING_STATE), 62);
  room.updatesUntil(fire, IS_STANDING_STATE);
  room.hero->xPos = 300;
  EXPECT_EQ(room.updatesUntil(fire, IS_TURNING_STATE), 1);
}
}  // namespace
