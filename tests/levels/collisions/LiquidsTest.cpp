/*
 * Checks what water and lava do to the hero and to enemies that cross the surface at y 160. The
 * tests set positions and speeds by hand and update the collisions, so a crossing is exactly the
 * step the test asks for. Splashes are counted in the particle managers, and the surface itself is
 * kept in globals of Utils.
 */
#include <gtest/gtest.h>

#include "entities/Hero.h"
#include "entities/enemies/EnemiesManager.h"
#include "entities/particles/ParticlesManager.h"
#include "levels/collisions/CollisionsManager.h"
#include "support/TestRoom.h"

namespace {
struct Bather : Enemy {
  Bather(Level& level, int width) : Enemy(level, 100, 100, 0) { WIDTH = width; }
  // The water compares the old height with the new one, so both are set here and the enemy needs
  // no movement of its own.
  void move(double from, double to) { oldYPos = from, yPos = to; }
};

TEST(Water, TakesTheHeroInAndOut) {
  TestRoom room(marker("WaterCollisionScript1", {0, 160}));
  EXPECT_EQ(Utils::SEA_LEVEL, 160);
  EXPECT_FALSE(Utils::IS_LAVA);
  Hero& hero = *room.hero;
  // Entering and leaving have different limits: the hero is in at 164.5 but not at 164, and once
  // in it stays in at 156. At 155 it gets out if it rises fast enough.
  const auto isInWaterAt = [&](double middle, double speed) {
    hero.yPos = middle - 8, hero.yVel = speed;
    room.collisionsManager->update();
    return hero.IS_IN_WATER;
  };
  EXPECT_FALSE(isInWaterAt(164, 1));
  EXPECT_TRUE(isInWaterAt(164.5, 1));
  EXPECT_TRUE(isInWaterAt(156, -2));
  EXPECT_TRUE(isInWaterAt(155, -0.4)) << "too slow to leap out";
  EXPECT_EQ(count(*room.particlesManager, SplashParticleSprite), 1);
  EXPECT_FALSE(isInWaterAt(155, -2));
  EXPECT_EQ(count(*room.particlesManager, SplashParticleSprite), 2);

  EXPECT_TRUE(isInWaterAt(180, 1));
  hero.stateMachine.setState(IS_STANDING_WATER_STATE);
  EXPECT_FALSE(isInWaterAt(155, 0)) << "a platform has lifted it out";
  EXPECT_EQ(hero.stateMachine.currentState, IS_STANDING_STATE);
}

TEST(Water, SplashesWhereEnemiesCrossIt) {
  TestRoom room(marker("WaterCollisionScript2", {0, 160}));
  Bather& small = room.make<Bather>(16);
  Bather& wide = room.make<Bather>(32);
  room.enemiesManager->enemies.push_back(small);
  room.enemiesManager->enemies.push_back(wide);
  const struct {
    double from, to;
    int splashes;
  } moves[] = {{143, 144, 1}, {144, 150, 0}, {160, 159, 1}, {159, 160, 0}, {136, 152, 0}};
  for (const auto& [from, to, splashes] : moves) {
    const int before = count(*room.particlesManager, SplashPinkParticleSprite);
    const int wideBefore = count(*room.topParticlesManager, SplashPinkParticleSprite);
    small.move(from, to), wide.move(from, to);
    room.collisionsManager->update();
    EXPECT_EQ(count(*room.particlesManager, SplashPinkParticleSprite) - before, splashes) << from;
    // The wide enemy makes three splashes for each one of the small enemy, and they go to the top
    // particles.
    EXPECT_EQ(count(*room.topParticlesManager, SplashPinkParticleSprite) - wideBefore, 3 * splashes) << from;
  }
}

TEST(Lava, StunsTheHeroAndThenEndsTheGame) {
  TestRoom room(marker("LavaCollisionScript1", {0, 160}));
  EXPECT_TRUE(Utils::IS_LAVA);
  room.updates(45);  // hazards spare the hero at first
  Hero& hero = *room.hero;
  hero.yPos = 160;
  room.collisionsManager->update();
  EXPECT_TRUE(hero.IS_IN_WATER);
  EXPECT_TRUE(hero.stunHandler->IS_STUNNED);
  // The hero is held under the surface in each frame. The limit of 60 ends the loop if the game
  // over never comes.
  for (int frame = 0; frame < 60 && hero.stateMachine.currentState != IS_GAME_OVER_STATE; ++frame) {
    hero.yPos = 170;
    room.collisionsManager->update();
    Runtime::frameOver();
  }
  EXPECT_EQ(hero.stateMachine.currentState, IS_GAME_OVER_STATE);
}
}  // namespace
