/*
 * Follows particles through their updates: when they blink and end, where they land or leave the
 * view, what they throw when they break, and how they are placed and drawn. Tests push a particle
 * into world, or into topParticlesManager, and then step time with frames() or life(). A particle
 * has ended once its sprite is gone, but its place keeps kind and position, and many checks read
 * them afterwards. The numbers of updates are exact in many tables, so the order of steps within a
 * frame matters. Tiles, camera, wind and sea level come from the room and from Utils, and must be
 * set before the updates that depend on them.
 */
#include <gtest/gtest.h>

#include <numbers>

#include "entities/Hero.h"
#include "entities/particles/ParticlesManager.h"
#include "game_utils/LevelItems.h"
#include "levels/LevelData.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "support/TestRoom.h"

namespace {
constexpr double kPi = std::numbers::pi;

// Rooms of the tests have an empty grid of 40 by 20 cells.
struct ParticlesTest : testing::Test, TestRoom {
  // Bound to the manager that the base class has already made. Replacing particlesManager, as
  // EffectsTest does, would leave this reference dangling.
  ParticlesManager& world = *particlesManager;
  int landscape = BackgroundsManager::KITTY_HOUSE_ROOF;
  int getBackgroundId() const override { return landscape; }

  // Only world is updated here. Particles in topParticlesManager stay as they are unless a test
  // updates that manager itself.
  void frames(int count = 1) {
    for (; count > 0; --count) {
      Utils::juggler.advanceTime(1 / 60.0);
      Utils::freeze_juggler.advanceTime(1 / 60.0);
      world.update();
    }
  }
  // In which update it is first hidden or shown, and in which it ends.
  std::pair<int, int> life(const Particle& particle) {
    const bool visible = particle.sprite->visible;
    std::pair<int, int> life{0, 0};
    for (int update = 1; update < 500; ++update) {
      frames();
      // Must come before the look at visible, since an ended particle has no sprite to ask.
      if (!particle.sprite) return {life.first, update};
      if (!life.first && particle.sprite->visible != visible) life.first = update;
    }
    return life;
  }
  std::vector<Particle*> live() {
    std::vector<Particle*> result;
    for (Particle& particle : world.particles)
      if (particle.sprite) result.push_back(&particle);
    return result;
  }
  // Drops the sprites but does not rewind the order of places: the next particle goes after the
  // last one pushed, not to the first place.
  void clear() {
    for (Particle& particle : world.particles) particle.sprite.reset();
  }
};

TEST_F(ParticlesTest, EachKindBlinksAndEndsInItsTime) {
  using Life = std::pair<int, int>;
  const struct {
    const char* name;
    const ParticleKind& kind;
    // The first update with a change of visibility, then the one in which it ends. The sleep sign
    // is hidden first at 47 and gone at 65, so it blinks for 18 updates.
    Life life;
    int frame = 1;  // of the clip, which holds it
    double p1 = 0, p2 = 0, p3 = 0;
  } kinds[] = {{"question", QuestionMarkParticleSprite, {0, 41}},
               {"worry", WorriedParticleSprite, {0, 61}},
               {"sleep", ZSleepParticleSprite, {47, 65}},
               {"band-aid", ItemHeroParticleSprite, {26, 44}, 1},
               {"shield", ItemHeroParticleSprite, {17, 35}, 2},
               {"flute", ItemHeroParticleSprite, {26, 44}, 3},
               {"ember", EmberParticleSprite, {23, 41}},
               {"hurt", HurtImpactParticleSprite, {7, 25}},
               {"electro", ElectroParticleSprite, {3, 9}},
               {"long sparkle", YellowSparkleParticleSprite, {17, 35}, 1, 15},
               {"short sparkle", RedSparkleParticleSprite, {12, 30}, 2, 10},
               {"white point", WhitePointParticleSprite, {33, 51}},
               {"time penalty", TimePenaltyParticleSprite, {32, 50}},
               {"smoke of a cannon", SmokeParticleSprite, {8, 20}, 1, 0, 0, 2},
               {"sand", SandParticleSprite, {63, 81}},
               {"egg", EggParticleSprite, {23, 41}},
               {"bone", BoneParticleSprite, {33, 51}},
               {"glass", GlassParticleSprite, {63, 81}},
               {"pollen", PollenParticleSprite, {63, 81}, 1, 0.02, 6},
               {"ash", AshParticleSprite, {33, 51}, 1, 0.02, 6},
               {"moon sparkle", LunaCatSparkleParticleSprite, {3, 21}},
               {"blown snow", SnowSmallParticleSprite, {43, 61}, 1, 0, 4},
               {"thick smoke", GreySmokeParticleSprite, {103, 121}, 1, 0, 0, 160},
               {"chimney", ChimneySmokeParticleSprite, {83, 101}, 1, 0, 0, 80},
               {"slow smoke", SlowGreySmokeParticleSprite, {63, 71}, 1, 0, 60},
               {"steam of food", SmallSteamParticleSprite, {0, 62}},
               {"energy at its goal", EnergyParticleSprite, {0, 1}, 1, 100, 1, 0.1}};
  for (const auto& [name, kind, expected, frame, p1, p2, p3] : kinds) {
    SCOPED_TRACE(name);
    Particle& particle = world.pushParticle(kind, 100, 0, 0, 0, 1, Moves::Column{p1, p2, p3});
    // The frame can decide the time: the same kind lasts 44 updates on frame 1 or 3, but 35 on
    // frame 2. Icons are stopped on frame 1 too.
    if (frame > 1 || kind.moves == Moves::icon) particle.clip().gotoAndStop(frame);
    EXPECT_EQ(life(particle), expected);
  }
}

TEST_F(ParticlesTest, ClipsDecideHowLongTheirEffectsLast) {
  // In frames: until the clip has played, and what follows it.
  const struct {
    const char* name;
    const ParticleKind& kind;
    // A sum splits the time into clip and blinking: smoke plays for 20 frames and blinks for 13,
    // so it ends at 33. The table above gives the same kind other numbers to move by, and there it
    // ends at 20.
    int end;
  } kinds[] = {{"splash", SplashParticleSprite, 23},
               {"dark blast that blinks", DarkExplosionParticleSprite, 12 + 13},
               {"fire", FireExplosionParticleSprite, 15},
               {"muzzle", TankShootExplosionParticleSprite, 12},
               {"smoke that blinks", SmokeParticleSprite, 20 + 13},
               {"wall puff", WallJumpParticleSprite, 12}};
  for (const auto& [name, kind, end] : kinds) {
    SCOPED_TRACE(name);
    EXPECT_EQ(life(world.pushParticle(kind, 100, 50)).second, end);
  }
}

TEST_F(ParticlesTest, FallingThingsMeetGroundAndSea) {
  constexpr int kGround = 160, kSea = 120;
  for (int column = 0; column < 40; ++column) levelData->setTileValueAt(column, kGround / 16, 2);
  const auto endsAt = [&](const ParticleKind& kind, double surface = 0) {
    // Starts at y 100, above sea, lava and ground, so that each particle falls onto whichever of
    // them stops it first.
    Particle& particle = world.pushParticle(kind, 100, 100, 0, 0, 1, Moves::Surface{surface});
    life(particle);
    // Also removes what a snowball has thrown on landing. The position survives this, so it can be
    // returned afterwards.
    clear();
    return particle.yPos;
  };
  const struct {
    const char* name;
    const ParticleKind& kind;
    double surface, end, endInSea;  // where it ends at the earliest; the last step takes it a little further
  } kinds[] = {{"drop", WaterDropParticleSprite, 0, kGround, kSea},
               {"snow", SnowParticleSprite, 0, kGround, kSea},
               {"spark", FireSparkleParticleSprite, 0, kGround, kSea},
               {"spark over lava", FireSparkleParticleSprite, 140, 140, kSea},
               {"mud", MudParticleSprite, 140, 140, 140},
               {"dirt", DirtParticleSprite, 0, kGround, kGround},
               {"snowball", SnowBigParticleSprite, 0, kGround, kGround}};
  for (const auto& [name, kind, surface, end, endInSea] : kinds) {
    SCOPED_TRACE(name);
    // Zero means that there is no sea, so it has to be set again for each kind after the half with
    // water.
    Utils::SEA_LEVEL = 0;
    // Accepts 0 to 6 pixels past the surface: a drop on the ground may end anywhere from 160 to
    // 166.
    EXPECT_NEAR(endsAt(kind, surface), end + 3, 3);
    Utils::SEA_LEVEL = kSea;
    EXPECT_NEAR(endsAt(kind, surface), endInSea + 3, 3);
  }
  // The sea is still at 120 from the last pass of the loop.
  EXPECT_NEAR(endsAt(SandParticleSprite), kSea + 3, 3);
  Utils::SEA_LEVEL = 0;
  EXPECT_GT(endsAt(SandParticleSprite), kGround + 100) << "grains fall through floors";
}

TEST_F(ParticlesTest, DebrisBouncesAndEachBounceShortensItsBlinking) {
  levelData->setTileValueAt(6, 10, 1);
  Particle& bolt = world.pushParticle(MetalBoltParticleSprite, 100, 150, 0, 0, 1, Moves::After{30});
  // Enough for the bolt to fall the 10 pixels to the tile and bounce once, so it is rising again.
  frames(16);
  EXPECT_LT(bolt.yVel, 0);
  EXPECT_EQ(bolt.counter3, 1);
  // Counted from here, after the 16 updates above. It must lie between 31 and 50.
  const int left = life(bolt).second;
  EXPECT_GT(left, 30);
  EXPECT_LT(left, 30 + 7 * 3);

  // A shell of glass tumbles towards the side to which it flies.
  Particle& glass = world.pushParticle(GlassParticleSprite, 100, 100, -1);
  frames(60);
  EXPECT_LT(glass.sprite->rotation, 0);
}

TEST_F(ParticlesTest, WhatBreaksThrowsMore) {
  levelData->setTileValueAt(6, 10, 1);
  const auto kindsAfter = [&](const ParticleKind& kind) {
    // The tile's top is at 160, so from 158 with a speed of 1 it lands almost at once. What it
    // throws takes the places right after its own.
    const Particle* next = &world.pushParticle(kind, 100, 158, 0, 1, 1, Moves::Surface{200});
    frames(90);
    // Walks on to the first place that was never used, which has no kind. Ended particles keep
    // theirs, so they are counted even if they are gone after the 90 updates.
    std::vector<const ParticleKind*> kinds;
    while ((++next)->kind) kinds.push_back(next->kind);
    return kinds;
  };
  using Kinds = std::vector<const ParticleKind*>;
  EXPECT_EQ(kindsAfter(DewParticleSprite), Kinds(2, &WaterDropParticleSprite));
  EXPECT_EQ(kindsAfter(MudSurfaceBubbleParticleSprite), Kinds(2, &MudParticleSprite));
  // These sparks go into the other manager, which frames() leaves alone, so they are still in its
  // first two places.
  world.pushParticle(LavaSurfaceBubbleParticleSprite, 100, 100);
  frames(90);
  for (const int spark : {0, 1})
    EXPECT_TRUE(topParticlesManager->particles[spark].is(FireSparkleParticleSprite));
  EXPECT_FALSE(topParticlesManager->particles[2].sprite) << "it bursts once";
  const Kinds snow = kindsAfter(SnowBigParticleSprite), stars = kindsAfter(EnemyHurtParticleSprite);
  // Chance gives three or four flakes. Any other number is compared with three and fails, as does
  // a foreign kind among them. Stars work likewise with two or three.
  EXPECT_EQ(snow, Kinds(snow.size() == 4 ? 4 : 3, &SnowParticleSprite));
  EXPECT_EQ(stars, Kinds(stars.size() == 3 ? 3 : 2, &EnemyHurtStarParticleSprite));
}

TEST(LavaBubbles, ThrowSparksFromBehindTheSurface) {
  TestRoom room(marker("LavaCollisionScript1", {0, 160}));
  const auto& effects = room.topParticlesManager->particles;
  const auto isSpark = [](const Particle& particle) { return particle.is(FireSparkleParticleSprite); };
  for (int update = 0; update < 600 && std::ranges::none_of(effects, isSpark); ++update) room.updates(1);
  const Particle& spark = *std::ranges::find_if(effects, isSpark);
  const Container& layer = *Utils::topWorld;
  // Later children are drawn in front. An index below numChildren() - 2 leaves at least two of
  // them in front of this spark.
  EXPECT_LT(layer.indexOf(*spark.sprite), layer.numChildren() - 2) << "two sparks, and the lava";
}

TEST_F(ParticlesTest, WhatRisesLeavesTheView) {
  camera->setXPos(0), camera->setYPos(0);
  for (const ParticleKind* kind : {&SteamParticleSprite, &VaporParticleSprite}) {
    Particle& puff = world.pushParticle(*kind, 100, 60, 0, -3);
    life(puff);
    // It must have risen more than 16 pixels beyond the top of the view before it ends.
    EXPECT_LT(puff.yPos, -16);
    EXPECT_NEAR(puff.xPos, 100, 4);
  }
  // Currents carry their bubbles a little beyond their end.
  for (const double way : {-1, 1}) {
    Particle& across =
        world.pushParticle(StreamBubbleParticleSprite, 150, 50, way, 0, 1, Moves::Current{150 + 100 * way});
    Particle& upright =
        world.pushParticle(StreamAirParticleSprite, 150, 150, 0, way, 1, Moves::Current{150 + 100 * way, -1});
    frames(100);
    // The end of the current is at 50 or 250; bubbles may stop 10 to 50 pixels past it, so at 0 to
    // 40 or 260 to 300.
    EXPECT_NEAR(across.xPos, 150 + 130 * way, 20);
    EXPECT_NEAR(across.yPos, 50, 2);
    EXPECT_NEAR(upright.yPos, 150 + 130 * way, 20);
    EXPECT_TRUE(live().empty());
  }
}

TEST_F(ParticlesTest, WeatherLeavesTheView) {
  camera->setXPos(0), camera->setYPos(0);
  ParticlesManager::GLOBAL_VARIABLE_1 = 4, ParticlesManager::GLOBAL_VARIABLE_2 = 8;
  Utils::WIND_X_VEL = -2;
  const struct {
    const char* name;
    const ParticleKind& kind;
    // The end is distance over speed: sand needs 232 / 4 = 58 updates, give or take its swing and
    // one more. Quotients of two whole numbers are cut off, so they must divide evenly or be
    // written with a decimal point, as in 96 / 1.75.
    double end, swing;  // when it ends if it flies straight, and how much its waves change that
    int landscape = BackgroundsManager::KITTY_HOUSE_ROOF;
  } kinds[] = {
      {"sand", SandBackgroundParticleSprite, 232 / 4, 1},
      {"pollen", PollenBackgroundParticleSprite, 116 / 1, 32},
      {"leaf in the wind", GreenLeafBackgroundParticleSprite, 232 / 2, 16, BackgroundsManager::MOUNTAIN},
      {"falling leaf", GreenLeafBackgroundParticleSprite, 96 / 0.5, 1},
      {"flake in town", CityNightSnowBackgroundParticleSprite, 96 / 0.75, 1},
      {"flake of ice", FrozenSnowBackgroundParticleSprite, 96 / 1.0, 1},
      {"flake in a storm", NightSnowBackgroundParticleSprite, 96 / 1.75, 1}};
  for (const auto& [name, kind, end, swing, where] : kinds) {
    SCOPED_TRACE(name);
    // Has to be set before the leaf flies: the same kind ends after about 116 updates in the
    // mountains and after 192 elsewhere.
    landscape = where;
    EXPECT_NEAR(life(world.pushParticle(kind, 200, 100)).second, end, swing + 1);
  }
  const Particle& flake = world.pushParticle(NightSnowBackgroundParticleSprite, 500, 0);
  frames(50);
  // The wind of -2 carries it 100 pixels in 50 updates, and its waves add up to 18 either way.
  EXPECT_NEAR(flake.xPos, 400, 18);
  // This start, 660, is 20 pixels beyond the limit of 160 + 480 = 640, so the flake ends in its
  // first update. The one at 500 is also right of the view but may fly on.
  EXPECT_EQ(life(world.pushParticle(NightSnowBackgroundParticleSprite, 160 + 1.5 * 320 + 20, 0)).second, 1);
}

TEST_F(ParticlesTest, SomeEffectsNeedNoRoom) {
  // Declared before the manager, so it is destroyed after it and outlives the sprites.
  Container screen;
  ParticlesManager intro(nullptr, screen);
  const Particle& pollen = intro.pushParticle(PollenIntroBackgroundParticleSprite, 0, 100);
  const Particle& dust = intro.pushParticle(WindDustIntroParticleSprite, 0, 100);
  Particle& ember = intro.pushParticle(FireAmberIntroBackgroundParticleSprite, 100, 100);
  ember.sprite->alpha = 0.5;
  intro.update();
  // The dust was pushed after the pollen and yet lies behind it.
  EXPECT_EQ(screen.childAt(0), dust.sprite.get());
  EXPECT_EQ((Point{ember.xPos, ember.yPos}), (Point{99.5, 99.5}));
  for (int i = 0; i < 240; ++i) intro.update();
  EXPECT_FALSE(pollen.sprite);
  EXPECT_FALSE(ember.sprite);
}

TEST_F(ParticlesTest, ItemsShowUpAndBlinkOut) {
  hero->xPos = 100, hero->yPos = 90;
  world.createUseItemParticles(LevelItems::ITEM_KEY);
  const Particle& key = world.particles[0];
  // The key needs 18 updates to appear; blinking and end are counted from there, which gives 22
  // and 54.
  EXPECT_EQ(life(key), (std::pair{18 + 4, 18 + 36})) << "when it has appeared";
  EXPECT_EQ((Point{key.originalXPos, key.originalYPos}), (Point{0, -32}));
  EXPECT_EQ(key.entity, hero);

  world.createItemParticlesAt(LevelItems::ITEM_COIN, 100, 50);
  const Particle &coin = world.particles[1], &sparkle = world.particles[2];
  EXPECT_EQ((Point{sparkle.xPos, sparkle.yPos}), (Point{100, 34}));
  EXPECT_EQ(life(coin), (std::pair{17, 49}));
  // The coin's corner is 8 pixels left of and above the given point, (92, 42), and it has risen 16
  // from there at its end.
  EXPECT_EQ((Point{coin.xPos, coin.yPos}), (Point{92, 42 - 16}));
}

TEST_F(ParticlesTest, WhoIsThrownOut) {
  const auto picture = [] { return std::make_unique<GameSprite>(); };
  Particle& monkey = world.pushParticle(picture(), 100, 50, 2, -2, 0.9);
  monkey.moves = Moves::thrownMonkey;
  EXPECT_EQ(life(monkey).second, 22);
  // The monkey held place 0, so the blow at its end takes place 1. It is cleared next, or live()
  // would count it further down.
  EXPECT_TRUE(world.particles[1].is(EnemyHurtParticleSprite));
  clear();

  const auto fly = [&](int heldFor) {
    Particle& general = topParticlesManager->pushParticle(picture(), 100, 80, 0, 0, 0);
    general.moves = Moves::thrownGeneral;
    general.setTweenValues(80, -40, 1.25);
    // Minus one holds the general in the air until it is set to 0. With heldFor 0 that happens
    // before the first update and he ends at 104; released at update 201, he ends at 230.
    general.counter2 = -1;
    double highest = 80;
    for (int update = 1; update < 500; ++update) {
      if (update > heldFor) general.counter2 = 0;
      topParticlesManager->update();
      if (!general.sprite) return std::pair{update, highest};
      highest = std::min(highest, general.yPos);
    }
    return std::pair{0, highest};
  };
  const auto [end, highest] = fly(0);
  EXPECT_EQ(end, 104);
  EXPECT_NEAR(highest, 80 - 89, 1);
  // Screws and parts land in world, which fly() never updates, so all ten are still there to be
  // counted.
  EXPECT_EQ(live().size(), 4 + 6) << "screws and parts";
  EXPECT_TRUE(topParticlesManager->particles[1].is(FireSmallExplosionParticleSprite));
  EXPECT_EQ(fly(200).first, 230);

  Particle& part = *live().back();
  EXPECT_EQ(part.sprite->scaleX, -1);
  life(part);
  EXPECT_GE(part.yPos, camera->yPos() + camera->HEIGHT + 32);
}

TEST_F(ParticlesTest, DelayedEffectsWaitHiddenAndStill) {
  Particle& star = world.pushParticle(EnemyHurtStarParticleSprite, 100, 50, 2, 0, 0.8, Moves::HurtStar{5, 7});
  star.sprite->visible = false;
  star.DO_NOT_UPDATE = true;
  frames(6);
  // The star is shown in update 7 and moves from update 8 on, by 2 * 0.8 = 1.6. It ends in update
  // 13, so 5 remain after the 8 made here.
  EXPECT_FALSE(star.sprite->visible);
  frames();
  EXPECT_TRUE(star.sprite->visible);
  EXPECT_EQ(star.xPos, 100);
  frames();
  EXPECT_EQ(star.xPos, 101.6);
  EXPECT_EQ(life(star).second, 13 - 8);

  world.createSmallBrickExplosion(100, 50);
  // The star holds place 0 and the burst takes 1 and 2, the impact being second.
  Particle& impact = world.particles[2];
  frames(9);
  EXPECT_FALSE(impact.sprite->visible);
  frames();
  EXPECT_TRUE(impact.sprite->visible);
  EXPECT_EQ(impact.xPos, 100);
  frames();
  EXPECT_NE(impact.xPos, 100);
}

TEST_F(ParticlesTest, PlacesAreTakenInTurn) {
  for (int i = 0; i < 10; ++i) world.pushParticle(ElectroParticleSprite, i, 0);
  frames(10);
  EXPECT_TRUE(live().empty());
  // Places 0 to 9 are free again, but the next one in turn is taken first.
  EXPECT_EQ(&world.pushParticle(SandParticleSprite, 0, 0), &world.particles[10]);

  const int before = Utils::world->numChildren();
  for (int i = 0; i < 256; ++i) world.pushParticle(WhitePointParticleSprite, i, 0);
  // Starting at place 11, the 256th point comes round to place 10 and replaces the sand: 256
  // sprites more and one less.
  EXPECT_EQ(Utils::world->numChildren(), before + 255) << "the sand gave way";
  EXPECT_TRUE(world.particles[10].is(WhitePointParticleSprite));

  GameSprite& back = *world.pushBackParticle(SandParticleSprite, 0, 0).sprite;
  EXPECT_EQ(Utils::world->childAt(0), &back);
}

TEST_F(ParticlesTest, AnyPictureFlies) {
  Particle& particle = world.pushParticle(std::make_unique<GameSprite>(), 10, 10, 4, 0, 0.5);
  frames(2);
  // The speed is damped before each step: 4 becomes 2, then 1, so it moves 3 pixels and not 6.
  EXPECT_EQ(particle.xPos, 13);
  particle.moves = Moves::dirt;
  frames();
  EXPECT_EQ(particle.yVel, 0.2);
  particle.dead = true;
  frames();
  EXPECT_FALSE(particle.sprite);
}

TEST_F(ParticlesTest, OnlyFireEndsInAFreeze) {
  Particle& fire = world.pushParticle(FireExplosionParticleSprite, 0, 0);
  Particle& splash = world.pushParticle(SplashParticleSprite, 0, 0, 1);
  Particle& impact = world.pushParticle(ImpactInFreezeParticleSprite, 0, 0, 1);
  for (int i = 0; i < 40; ++i) {
    // Only the freeze juggler runs. The splash's clip therefore stays on frame 0, while the impact
    // plays its clip but does not move, despite its speed.
    Utils::freeze_juggler.advanceTime(1 / 60.0);
    world.updateFreeze();
  }
  EXPECT_FALSE(fire.sprite);
  EXPECT_EQ(splash.clip().currentFrame(), 0);
  EXPECT_EQ(impact.clip().currentFrame(), 3);
  EXPECT_EQ(impact.xPos, 0);
}

TEST_F(ParticlesTest, GoesWithItsEntity) {
  hero->xPos = 100, hero->yPos = 50;
  camera->setXPos(0), camera->setYPos(0);
  const auto place = [&](const Particle& particle) {
    world.updateScreenPositions(*camera);
    return Point{particle.sprite->x, particle.sprite->y};
  };
  Particle& anchored = world.pushParticle(SandParticleSprite, 10, -4);
  anchored.setEntity(*hero);
  EXPECT_EQ(place(anchored), (Point{110, 46}));
  Particle& direct = world.pushParticle(WorriedParticleSprite, 8, -4);
  direct.entity = hero;
  // Setting entity directly leaves the particle's own position as it was, so the offset counts
  // twice: 100 + 2 * 8 and 50 - 2 * 4. After setEntity() it counts once.
  EXPECT_EQ(place(direct), (Point{116, 42}));
  // Places are rounded down, not towards zero: -0.5 becomes -1.
  EXPECT_EQ(place(world.pushParticle(SandParticleSprite, -0.5, 0.5)), (Point{-1, 0}));

  // The charge of a cannon only flies to it.
  Particle& charge =
      world.pushParticle(BigEnergyParticleSprite, 20, 30, 0, 0, 0, Moves::Charge{.speed = 0.1});
  charge.entity = hero;
  EXPECT_EQ(place(charge), (Point{20, 30}));
  hero->sprite->moveTo(100, 50);
  life(charge);
  // The goal is 40 right of and 72 below the hero's place; the charge ends 3 to 6 pixels short of
  // it or around it.
  EXPECT_NEAR(std::hypot(charge.xPos - 140, charge.yPos - 122), 4.5, 1.5);
}

TEST_F(ParticlesTest, RewardsStayInFrontOfEverything) {
  Particle& coins = topParticlesManager->pushParticle(FiftyCoinsParticleSprite, 0, 0);
  Container panel;
  Utils::gameMovie->addChild(panel);
  // The panel was added after the coins and would cover them, so this call has to bring their
  // sprite to the end of the children again.
  topParticlesManager->updatePostScreenPositions(*camera);
  EXPECT_EQ(Utils::gameMovie->childAt(Utils::gameMovie->numChildren() - 1), coins.sprite.get());
}
}  // namespace
