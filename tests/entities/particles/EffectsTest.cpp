/*
 * Checks what the factories of ParticlesManager throw: where particles start, how fast and which
 * way they fly, and their kinds and numbers. All tests but the one on bricks pass a lambda to
 * thrown(), which runs it on a fresh manager and returns the particles that have a sprite, so
 * index 0 is the first one thrown. Tiles, hero state and Utils values must be set before that
 * call, as the factories read them while they run. The last test goes on to update the manager
 * that thrown() left in place.
 */
#include <gtest/gtest.h>

#include <numbers>
#include <set>

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/LevelData.h"
#include "support/TestRoom.h"

namespace {
// What the factories throw. Much of it is by chance, so each is called often and all calls must keep to its
// rules.
struct EffectsTest : testing::Test, TestRoom {
  // The pointers lead into the manager made here, so they hold only until the next call replaces
  // it.
  template <class Create>
  std::vector<Particle*> thrown(Create create) {
    particlesManager = std::make_unique<ParticlesManager>(this, *Utils::world);
    create(*particlesManager);
    std::vector<Particle*> result;
    for (Particle& particle : particlesManager->particles)
      if (particle.sprite) result.push_back(&particle);
    return result;
  }
  EffectsTest() {
    hero->xPos = 100, hero->yPos = 50;
    hero->WIDTH = hero->HEIGHT = 16;
  }
};
constexpr int kOften = 60;

TEST_F(EffectsTest, FeetThrowBackwardsFromTheirCorner) {
  // For each side that a crawler may stand on: the corner, and the signs of the speed.
  const struct {
    int side, direction;
    // Corners are offsets in the hero's box, ways are signs: facing right on side 0, smoke starts
    // at (100, 66) and flies left and up.
    Point corner, way;
  } cases[] = {{0, Entity::RIGHT, {0, 16}, {-1, -1}}, {0, Entity::LEFT, {16, 16}, {1, -1}},
               {1, Entity::RIGHT, {16, 16}, {-1, 1}}, {1, Entity::LEFT, {16, 0}, {-1, -1}},
               {2, Entity::RIGHT, {16, 0}, {1, 1}},   {2, Entity::LEFT, {0, 0}, {-1, 1}},
               {3, Entity::RIGHT, {0, 0}, {1, -1}},   {3, Entity::LEFT, {0, 16}, {1, 1}}};
  for (const auto& [side, direction, corner, way] : cases)
    for (int i = 0; i < kOften; ++i) {
      SCOPED_TRACE(side * 10 + direction);
      hero->DIRECTION = direction;
      const Particle& smoke =
          *thrown([&](auto& world) { world.groundSmokeParticles(*hero, 17, side); }).at(0);
      EXPECT_EQ((Point{smoke.xPos, smoke.yPos}), (Point{100 + corner.x, 50 + corner.y}));
      // A speed times its expected sign cannot be negative: -2 times -1 gives 2. The margin lets
      // zero pass despite rounding.
      EXPECT_GE(smoke.xVel * way.x, -1e-9);
      EXPECT_GE(smoke.yVel * way.y, -1e-9);
      EXPECT_NEAR(std::hypot(smoke.xVel, smoke.yVel), 3, 1e-9);
    }
}

TEST_F(EffectsTest, GroundDecidesWhatFeetThrow) {
  hero->DIRECTION = Entity::RIGHT;
  const auto kick = [&] { return thrown([&](auto& world) { world.groundSmokeParticles(*hero); }); };
  const Rectangle feet = hero->getAABBPhysics();
  // The cell under the middle of the feet; the extra pixel steps out of the box into the ground.
  const int column = (feet.x + feet.width / 2) / 16, row = (feet.bottom() + 1) / 16;
  for (const auto& [tile, lift] : {std::pair{1, 0}, {4, 6}, {5, 0}, {6, 3}, {7, 3}, {8, 0}}) {
    levelData->setTileValueAt(column, row, tile);
    // Chance adds to the lift: with 6, any speed from -7.43 to -5.99 will do.
    EXPECT_NEAR(kick()[0]->yVel, -lift - 0.71, 0.72) << tile;
  }
  levelData->setTileValueAt(column, row, 0);

  hero->stateMachine.setState(IS_BRAKING_STATE);
  EXPECT_GT(kick()[0]->xVel, 2) << "who brakes pushes forwards";
  EXPECT_EQ(kick()[0]->xPos, 116);

  hero->IS_ON_ICE = true;
  for (const auto& [type, kind] : {std::pair{1, &RedGooDropParticleSprite}, {2, &IceGroundParticleSprite}}) {
    Utils::ICE_TYPE = type;
    EXPECT_TRUE(kick()[0]->is(*kind));
  }
  Utils::ICE_TYPE = 0;
  EXPECT_TRUE(kick().empty());
}

TEST_F(EffectsTest, PuffOfAWallJumpSticksToTheWallBehind) {
  levelData->setTileValueAt(3, 5, 1);
  levelData->setTileValueAt(9, 5, 12);
  const struct {
    double x, y;
    int direction;
    // From x 100, facing left, the wall behind is column 9 with its near edge at 9 * 16 = 144;
    // facing right it is column 3, which ends at 64. At x 150 the start is inside column 9, so
    // that cell's own edges count. Row 1, at y 20, is empty, and the search runs to the ends of
    // the grid, 0 or 40 * 16 = 640.
    double wall;
  } cases[] = {{100, 84, Entity::LEFT, 144},  {100, 84, Entity::RIGHT, 64}, {150, 84, Entity::LEFT, 144},
               {150, 84, Entity::RIGHT, 160}, {100, 20, Entity::LEFT, 640}, {100, 20, Entity::RIGHT, 0}};
  for (const auto& [x, y, direction, wall] : cases) {
    const Particle& puff = *thrown([&](auto& world) { world.createWallJumpParticle(x, y, direction); }).at(0);
    EXPECT_EQ((Point{puff.xPos, puff.yPos}), (Point{wall, y}));
    EXPECT_EQ(puff.sprite->scaleX, direction == Entity::LEFT ? -1 : 1);
  }
}

TEST_F(EffectsTest, BricksBurstAlongTheDiagonalsInTurns) {
  std::set<std::pair<bool, bool>> ways;
  for (int i = 0; i < kOften; ++i) {
    particlesManager->createSmallBrickExplosion(10, 20, i % 3 == 0);
    // Each call takes two places, with the impact second: call 3 fills 6 and 7. This needs one
    // manager for all calls.
    const Particle& impact = particlesManager->particles[2 * i + 1];
    // Equal signs mean one diagonal, unlike signs the other. Calls alternate between them, while
    // chance picks the end, so all four ways must come up.
    EXPECT_EQ(impact.xVel * impact.yVel > 0, i % 2 == 0);
    EXPECT_EQ(impact.sprite->scaleY, i % 2 == 0 ? -1 : 1);
    EXPECT_EQ(impact.DO_NOT_UPDATE, i % 3 != 0);
    ways.insert({impact.xVel > 0, impact.yVel > 0});
  }
  EXPECT_EQ(ways.size(), 4);
}

TEST_F(EffectsTest, SparklesFlyApartAndGoWithTheirEntity) {
  for (const auto& [amount, count] : {std::pair{-1, 2}, {0, 4}, {1000, 4}}) {
    const auto sparkles =
        thrown([&](auto& world) { world.itemSparkles("yellow", 5, 6, amount, hero, 1, 2); });
    ASSERT_EQ(sparkles.size(), count);
    for (int i = 0; i < count; ++i) {
      const Particle& sparkle = *sparkles[i];
      EXPECT_TRUE(sparkle.is(YellowSparkleParticleSprite));
      // With an entity the place is kept as an offset from it, 5 + 1 and 6 + 2, and the particle's
      // own position starts at zero.
      EXPECT_EQ((Point{sparkle.originalXPos, sparkle.originalYPos}), (Point{6, 8}));
      EXPECT_EQ(sparkle.xPos, 0);
      const double angle = std::atan2(sparkle.xVel, sparkle.yVel), turn = 2 * std::numbers::pi;
      // Sparkle i must fly within sector i of the circle. Negative angles get a full turn first:
      // -90 degrees becomes 270, and 270 / 360 * 4 gives sector 3.
      EXPECT_EQ(static_cast<int>((angle < 0 ? angle + turn : angle) / turn * count), i);
    }
  }
  EXPECT_TRUE(
      thrown([&](auto& world) { world.itemSparkles("red", 5, 6, 1); })[0]->is(RedSparkleParticleSprite));
}

TEST_F(EffectsTest, HitsFlashOnTheOutline) {
  const Particle& flash = *thrown([&](auto& world) { world.hurtImpactParticle(*hero, 500, 58); }).at(0);
  EXPECT_EQ((Point{flash.xPos, flash.yPos}), (Point{116, 58}));
  const Particle& shield = *thrown([&](auto& world) { world.shieldItemParticle(*hero, 108, -500); }).at(0);
  EXPECT_EQ((Point{shield.originalXPos, shield.originalYPos}), (Point{8, 0}));
  EXPECT_EQ(shield.entity, hero);
  // A hit at the very middle of the box points to no edge, so the flash stays there.
  EXPECT_EQ(thrown([&](auto& world) { world.hurtImpactParticle(*hero, 108, 58); })[0]->xPos, 108)
      << "no direction";
}

TEST_F(EffectsTest, GroupsKeepToTheirNumbers) {
  using Kinds = std::vector<const ParticleKind*>;
  const struct {
    const char* name;
    void (*create)(ParticlesManager&);
    Kinds kinds;  // in turns
    // The counts found must equal this set, so each has to come up at least once and no other may.
    std::set<int> counts;
  } cases[] = {
      {"screws",
       [](auto& p) { p.screwsParticles(1, 2, 3); },
       {&MetalNutParticleSprite, &MetalBoltParticleSprite},
       {3}},
      {"no screws", [](auto& p) { p.screwsParticles(1, 2, 0); }, {}, {0}},
      {"snow", [](auto& p) { p.createSnowParticles(1, 2); }, {&SnowParticleSprite}, {3, 4}},
      {"stars", [](auto& p) { p.createEnemyHurtStars(1, 2, true); }, {&EnemyHurtStarParticleSprite}, {2, 3}},
      {"dust", [](auto& p) { p.createDust(1, 2, Entity::LEFT); }, {&DustParticleSprite}, {1, 2}},
      {"bubbles", [](auto& p) { p.createClusterBubbles(1, 2); }, {&WaterBubbleParticleSprite}, {2, 3}},
      {"bubble", [](auto& p) { p.createBubble(1, 2); }, {&WaterBubbleParticleSprite}, {1}},
      {"rocks", [](auto& p) { p.createClusterRocks(1, 2); }, {&RockBackgroundParticleSprite}, {2, 3}},
      {"egg", [](auto& p) { p.eggExplosion(1, 2); }, {&EggParticleSprite}, {2}},
      {"crate", [](auto& p) { p.createWoodCrateExplosion(1, 2, 16, 16); }, {&WoodCrateParticleSprite}, {3}},
      {"dew", [](auto& p) { p.createDewDroplets(1, 2); }, {&WaterDropParticleSprite}, {2}},
      {"sand", [](auto& p) { p.createSandParticles(1, 2); }, {&SandParticleSprite}, {2}}};
  for (const auto& [name, create, kinds, counts] : cases) {
    SCOPED_TRACE(name);
    std::set<int> found;
    for (int i = 0; i < kOften; ++i) {
      const auto parts = thrown(create);
      found.insert(parts.size());
      // Kinds repeat in order: three screws are nut, bolt, nut. An empty list fits only where
      // nothing is thrown, as the index is taken modulo its size.
      for (size_t part = 0; part < parts.size(); ++part)
        EXPECT_TRUE(parts[part]->is(*kinds[part % kinds.size()]));
    }
    EXPECT_EQ(found, counts);
  }
}

TEST_F(EffectsTest, BubblesRiseToTheSurface) {
  Utils::SEA_LEVEL = 20;
  const auto bubbles = thrown([&](auto& world) { world.createClusterBubbles(60, 100); });
  double fastest = 0;
  for (int update = 0; update < 400 && bubbles[0]->sprite; ++update) {
    particlesManager->update();
    if (update == 2) {
      EXPECT_FALSE(bubbles[1]->sprite->visible);
    }
    fastest = std::min(fastest, bubbles[0]->yVel);
  }
  // The place keeps its last numbers after the sprite is gone, so the final height can still be
  // read.
  EXPECT_FALSE(bubbles[0]->sprite);
  EXPECT_NEAR(bubbles[0]->yPos, 19, 1.5);
  EXPECT_NEAR(fastest, -2, 0.41);
}
}  // namespace
