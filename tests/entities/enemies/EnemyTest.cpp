#include <set>

#include "entities/enemies/MetalGiants.h"
#include "entities/enemies/SoldierEnemies.h"
#include "game_utils/LevelItems.h"
#include "levels/scripts/ObjectTable.h"
#include "sprites/enemies/FrogEnemySprite.h"
#include "support/EnemyRoom.h"

namespace {
// It does nothing but stand.
struct Dummy : Enemy {
  Dummy(Level& level, double x, double y, int direction = LEFT) : Enemy(level, x, y, direction) {
    appear(std::make_unique<FrogEnemySprite>(), kWalkerBody);
    state(IS_STANDING_STATE);
    state(IS_HIDDEN_STATE).harmless().invulnerable();
    state(IS_VANISHING_STATE).blinksOut().then(IS_DEAD_STATE);
    knockOutState(FrogEnemySprite::hurt);
    start(IS_STANDING_STATE);
  }
  using Enemy::ai_index, Enemy::getTileAhead, Enemy::path_end_x, Enemy::path_start_x, Enemy::path_start_y;
};

TEST(Enemy, ATouchHurtsTheCatUnlessItAttacks) {
  enum Type {
    woodBeetle = 2,
    seaFish = 6,
    tin = 26,
    riverFish = 34,
    tank = 36,
    caveBeetle = 53,
    crab = 40,
    urchin = 7,
    fireFlame = 18
  };
  const struct {
    const char* what;
    Type type;
    int cat;
    State doing;
    bool hurts;
    double aside = -4;
    bool mask = false, inWater = false;
  } touches[] = {
      {"a small runner", tin, 0, IS_RUNNING_STATE, true},
      {"the big cat walks", tin, 1, IS_WALKING_STATE, true},
      {"it runs", tin, 1, IS_RUNNING_STATE, false},
      {"it jumps", caveBeetle, 1, IS_JUMPING_STATE, false},
      {"into thorns", woodBeetle, 1, IS_RUNNING_STATE, true},
      {"into claws", crab, 1, IS_RUNNING_STATE, true},
      {"into spines", urchin, 1, IS_RUNNING_STATE, true},
      {"through a flame", fireFlame, 1, IS_RUNNING_STATE, false},
      {"into a lid", tank, 1, IS_RUNNING_STATE, true},
      {"from behind the lid", tank, 1, IS_RUNNING_STATE, false, 0},
      {"a mask on land", seaFish, 0, IS_WALKING_STATE, true, -4, true},
      {"a mask in the water", woodBeetle, 0, IS_WALKING_STATE, false, -4, true, true},
      {"a mask above a river fish", riverFish, 0, IS_WALKING_STATE, false, -4, true},
  };
  for (const auto& touch : touches) {
    SCOPED_TRACE(touch.what);
    EnemyRoom room;
    room.changeCat(touch.cat, false);
    Utils::Slot.gameVariables[GameSlot::VARIABLE_ITEM_EQUIPPED] =
        touch.mask ? LevelItems::ITEM_SCUBA_MASK : 0;
    room.hero->IS_IN_WATER = touch.inWater;
    Enemy& enemy = *room.enemiesManager->createEnemy({.type = touch.type, .x = 200, .y = 224});
    room.touch(enemy, touch.doing, touch.aside);
    EXPECT_EQ(room.isHeroHurt(), touch.hurts);
    EXPECT_TRUE(enemy.is(IS_HIT_STATE));
    Utils::FreezeOn = false;
  }
}

TEST(Enemy, OfEachKindHasTheClipsThatItsStatesShow) {
  EnemyRoom room;
  for (const auto& row : enemiesScripts.rows)
    EXPECT_NO_THROW(room.enemiesManager->createEnemy({.type = row.type, .x = 200, .y = 224})) << row.type;
}

TEST(Enemy, SparesACatThatWasJustStunnedAndOutlivesItsLastTouch) {
  EnemyRoom room;
  Dummy &first = room.add<Dummy>(200, 227), &second = room.add<Dummy>(400, 227);
  room.touch(first);
  room.touch(second, IS_STUN_STATE);
  EXPECT_FALSE(room.hero->is(IS_GAME_OVER_STATE));
  room.hero->xPos = 100;
  room.updates(20);
  room.hero->xPos = 400, room.hero->yPos = 224;
  room.updates(1);
  EXPECT_TRUE(room.hero->is(IS_GAME_OVER_STATE));
  EXPECT_TRUE(second.is(IS_STANDING_STATE));
}

TEST(Enemy, FliesAwayFromTheBlowAndFlashes) {
  EnemyRoom room;
  std::set<int> times;
  for (int i = 0; i < 30; ++i) {
    const int away = i % 2 ? 1 : -1;
    Dummy& enemy = room.add<Dummy>(300, 227);
    enemy.hit(308 - 20 * away, 0);
    EXPECT_EQ(enemy.DIRECTION, away > 0 ? Entity::LEFT : Entity::RIGHT);
    times.insert(room.updatesUntil([&] { return enemy.dead; }));
    EXPECT_NEAR((enemy.xPos - 300) * away, 16, 8.5);
    EXPECT_LT(enemy.yPos, 221);
    EXPECT_GE(count(*room.particlesManager, EnemyHurtParticleSprite), 1);
    EXPECT_EQ(room.enemiesManager->getEnemiesAlive(), 0);
  }
  EXPECT_EQ(times, (std::set{13, 18, 25}));
}

TEST(Enemy, BlinksAfterAShotThatLeavesItEnergy) {
  EnemyRoom room;
  Dummy& enemy = room.add<Dummy>(200, 227);
  enemy.energy = 2;
  const Bullet& shot = room.make<Bullet>();
  enemy.bulletImpact(shot);
  std::string seen;
  while (enemy.BULLET_HIT_FLAG) room.updates(1), seen += enemy.sprite->visible ? 'o' : '.';
  EXPECT_EQ(seen, "oooo...ooooo...ooooo...oooooo");
  enemy.bulletImpact(shot);
  EXPECT_TRUE(enemy.is(IS_HIT_STATE));
  enemy.bulletImpact(shot);
  EXPECT_EQ(enemy.energy, 0);
  EXPECT_EQ(room.ear.heard("SoundEnemyHurt"), 1);
}

TEST(Enemy, MayBeOutOfReachOrBlinkOut) {
  EnemyRoom room;
  Dummy& enemy = room.add<Dummy>(200, 227);
  enemy.stateMachine.setState(IS_HIDDEN_STATE);
  room.touch(enemy);
  enemy.hit();
  EXPECT_FALSE(room.isHeroHurt());
  EXPECT_TRUE(enemy.is(IS_HIDDEN_STATE));
  room.hero->xPos = 100;
  enemy.stateMachine.setState(IS_VANISHING_STATE);
  EXPECT_EQ(room.updatesUntil([&] { return enemy.dead; }), 53);
}

TEST(Enemy, ReadsTheMarkersAboutIt) {
  EnemyRoom room(marker("HorPathScript", {150, 100, 100, 16}) + marker("HorPathScript", {160, 90, 60, 16}) +
                 marker("VerPathScript", {216, 50, 16, 100}) + marker("AiScript1", {170, 70, 16, 16}));
  const Dummy &near = room.add<Dummy>(200, 100), &far = room.add<Dummy>(400, 100);
  EXPECT_EQ(Point(near.path_start_x, near.path_end_x), Point(160, 220)) << "the later one";
  EXPECT_EQ(near.path_start_y, 0) << "it only touches";
  EXPECT_EQ(near.ai_index, 1);
  EXPECT_EQ(far.path_start_x + far.ai_index, 0);
}

TEST(Enemy, SeesTheTileAheadAndThePlatformUnderIt) {
  EnemyRoom room(marker("YellowPlatformScript", {400, 100, 64, 16}));
  room.fill(12, {14, 14, 1, 1});
  const Dummy &walker = room.add<Dummy>(209, 227, Entity::RIGHT), &rider = room.add<Dummy>(420, 80);
  room.updates(30);
  EXPECT_EQ(walker.getTileAhead(0), 12);
  EXPECT_EQ(walker.getTileAhead(1), 1);
  EXPECT_EQ(walker.getTileAhead(-1), 0);
  EXPECT_EQ(rider.getTileAhead(1), 1);
  EXPECT_EQ(rider.getTileAhead(1, false), 0);
}

TEST(TinEnemy, LosesPiecesAwayFromTheBlow) {
  EnemyRoom room;
  room.add<TinSoldierEnemy>(200, 227, 0, 1).hit(300, 0);
  EXPECT_GE(count(*room.particlesManager, MetalNutParticleSprite), 1);
  for (const Particle& piece : room.particlesManager->particles) {
    if (!piece.sprite) continue;
    EXPECT_LE(piece.xVel, -1);
  }
}

TEST(Giant, IsStunnedFirstAndRecovers) {
  EnemyRoom room;
  auto& giant = room.add<GiantTurnipEnemy>(300, 208, 0, 0);
  room.hero->IS_GOLD = true;
  room.touch(giant);
  EXPECT_TRUE(giant.is(IS_HURT_STATE));
  EXPECT_EQ(Point(giant.xVel, giant.yVel), Point(2, -2));
  EXPECT_EQ(room.ear.heard("SoundBigEnemyHit"), 1);
  room.hero->xPos = 100;
  EXPECT_EQ(room.updatesUntil(giant, IS_STANDING_STATE), 211);
  EXPECT_EQ(giant.gravity_friction, 1);
}

TEST(Giant, ThrowsTheBigCatBackAndFallsToItsSecondCharge) {
  EnemyRoom room;
  room.changeCat(room.kBigCat, false);
  auto& giant = room.add<GiantTinSoldierEnemy>(300, 208, 0, 0);
  room.touch(giant, IS_RUNNING_STATE);
  EXPECT_TRUE(room.hero->is(IS_HEAD_POUND_STATE));
  for (int frame = 1; frame <= 5; ++frame) {
    EXPECT_TRUE(giant.is(IS_HURT_STATE)) << "touches do not count yet";
    giant.update();
    room.touch(giant, IS_RUNNING_STATE);
  }
  EXPECT_TRUE(giant.is(IS_HIT_STATE));
  EXPECT_FALSE(room.isHeroHurt());
  EXPECT_GE(count(*room.particlesManager, MetalBigNutParticleSprite), 2);
  room.updatesUntil([&] { return giant.dead; });
  EXPECT_EQ(count(*room.particlesManager, EnemyBigHurtParticleSprite), 1);
}

TEST(Giant, TheTankIsArmouredInFrontAndNeverRests) {
  EnemyRoom room;
  room.changeCat(room.kBigCat, false);
  auto& tank = room.add<GiantTankSoldierEnemy>(500, 208, 0, 0);
  room.updates(200);
  EXPECT_NEAR(tank.xPos, 500 - 200 * 0.6, 0.01);
  room.touch(tank, IS_RUNNING_STATE);
  EXPECT_TRUE(room.isHeroHurt());
  room.hero->xPos = 100;
  room.updatesUntil([&] { return !tank.is(IS_HURT_STATE); });
  EXPECT_TRUE(tank.is(IS_WALKING_STATE));
}

TEST(Giant, TheSnowmanFallsApartIntoTwo) {
  EnemyRoom room;
  auto& giant = room.add<GiantSnowmanEnemy>(300, 208, 0, 0);
  for (int shot = 0; shot < 2; ++shot) giant.bulletImpact(room.make<Bullet>());
  room.updatesUntil([&] { return giant.dead; });
  const auto& all = room.enemiesManager->enemies;
  ASSERT_EQ(all.size(), 3);
  EXPECT_EQ(all[1]->xPos, giant.getMidXPos() + 16 + 2 * 0.8) << "it has moved in the same pass";
  EXPECT_TRUE(all[2]->is(IS_SNOWBALL_STATE));
  EXPECT_EQ(all[2]->DIRECTION, Entity::LEFT);
  EXPECT_GE(count(*room.particlesManager, SnowBigParticleSprite), 4);
}
}  // namespace
