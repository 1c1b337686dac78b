/*
 * Builds the backgrounds of the themes and watches them frame by frame: how layers follow the
 * camera, how a layout's pieces become elements, when weather appears, and how clouds, ships,
 * sand, wind, fog and lights behave. The fixture sets theme, layout and room and then makes a new
 * BackgroundsManager from them; frames() runs the juggler, the update and the screen positions in
 * that order. The Scenery tests at the end go through Play instead, enter rooms, and compare the
 * extent or the pixels of what is shown.
 */
#include <gtest/gtest.h>

#include <set>

#include "levels/RoomIds.h"
#include "levels/ScriptsManager.h"
#include "levels/backgrounds/BackgroundPieces.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "levels/backgrounds/elements/BoatElements.h"
#include "levels/backgrounds/elements/LandElements.h"
#include "levels/backgrounds/elements/LightElements.h"
#include "levels/backgrounds/themes/CountryThemes.h"
#include "levels/backgrounds/themes/MountainThemes.h"
#include "levels/backgrounds/themes/SeaThemes.h"
#include "play/Play.h"
#include "support/TestRoom.h"

namespace {
using Pair = std::pair<double, double>;
Pair at(const DisplayObject& picture) { return {picture.x, picture.y}; }

LayoutClip piece(const std::string& type, double x = 0, double y = 0, bool isFlipped = false) {
  return {.type = type, .x = x, .y = y, .isFlipped = isFlipped};
}
LayoutClip group(const std::string& name, std::vector<LayoutClip> pieces, Point offset = {}) {
  return {.name = name, .x = offset.x, .y = offset.y, .children = std::move(pieces)};
}

// Only the background runs, under a camera that stands still.
struct BackgroundsTest : testing::Test, TestRoom, BackgroundIds {
  int theme = 0;
  std::array<Point, 4> factors = Level::getBackgroundDistanceMultipliers();
  int getBackgroundId() const override { return theme; }
  std::array<Point, 4> getBackgroundDistanceMultipliers() const override { return factors; }

  template <class Theme = Background>
  Theme& build(int id, std::vector<LayoutClip> layout = {}, int room = RoomIds::LEVEL_1_1_1) {
    // All this has to stand before the manager is made, since the manager reads it. The assignment
    // below also destroys the manager of an earlier build(), so references taken from that one
    // must not be used any more.
    theme = id;
    levelMap.children = std::move(layout);
    Utils::Slot.gameVariables[GameSlot::VARIABLE_LEVEL] = room;
    camera->x = camera->y = 0;
    backgroundsManager = std::make_unique<BackgroundsManager>(*this);
    return dynamic_cast<Theme&>(background());
  }
  template <class Element>
  Element& element(const LayoutClip& only, int id = CITY_NIGHT) {
    // The cast to a reference throws if the piece has become another class, so a wrong element
    // fails the test at once.
    return dynamic_cast<Element&>(*build(id, {group("layer_0", {only})}).elements.at(0));
  }
  Background& background() { return *backgroundsManager->background; }
  void frames(int count = 1) {
    for (; count > 0; --count) {
      Utils::juggler.advanceTime(1 / 60.0);
      backgroundsManager->update();
      backgroundsManager->updateScreenPositions(*camera);
    }
  }
  // Takes away what the background's pools hold, and tells how many of that kind it was.
  int collect(const ParticleKind& kind) {
    int found = 0;
    for (ParticlesManager* pool : {&background().particlesManager, &background().topParticlesManager}) {
      found += count(*pool, kind);
      // Giving up the sprite empties the slot, so what the next call counts is new.
      for (Particle& particle : pool->particles) particle.sprite.reset();
    }
    return found;
  }
};
}  // namespace

TEST_F(BackgroundsTest, LayersGoTheirShareOfTheCamerasWay) {
  // The camera's 101 times 0.8 makes 80.8, which puts layer_0 at -80 but layer_2 at -81; in
  // height, 18.5 and 29.6 become -18 and -29.
  factors = {{{0.8, 1}, {0, 0.5}, {1, 1}, {0.8, 0.8}}};
  const Background& plain = build(CITY_NIGHT);
  camera->x = 101, camera->y = 37;
  frames();
  EXPECT_EQ(at(plain.layer_0), Pair(-80, -37));
  EXPECT_EQ(at(plain.layer_1), Pair(0, -18));
  EXPECT_EQ(at(plain.layer_2), Pair(-81, -29));
  EXPECT_EQ(at(plain.layer_1_5), Pair(0, 0));

  const Background& train = build(MOUNTAIN_TRAIN);
  camera->x = 101;
  // layer_1 runs 1 pixel an update and starts over after 80. layer_2 runs 2 and starts over after
  // 160, besides the 80 it owes to the camera: 2 * 79 + 80 = 238.
  frames(79);
  EXPECT_EQ(Pair(train.layer_1.x, train.layer_2.x), Pair(-79, -238));
  frames();
  EXPECT_EQ(Pair(train.layer_1.x, train.layer_2.x), Pair(0, -80));
}

TEST_F(BackgroundsTest, LayoutFillsTheLayers) {
  // Two of these pieces become elements; TreeDayBackground21 and the group written Layer_0 give
  // none. A width of 128 makes a scale of 2, negative because the piece is mirrored, while the sun
  // stays unmirrored. The group's offset is added before rounding, so 0.5 + 10 gives 11 and -0.5
  // gives 0. The area for particles loses its fractions instead.
  LayoutClip stretched = piece("TreeDayBackground11", 3.5, -2.5, true),
             area = piece("ParticlesArea", 10.7, -3.7);
  stretched.width = 128, area.width = 99.9;
  Background& built =
      build(CITY_NIGHT, {group("layer_1", {piece("TreeDayBackground21"), stretched}), area,
                         group("layer_sky", {piece("DesertBackground3", 0, 0.5, true)}, {-0.5, 10}),
                         group("Layer_0", {stretched})});
  ASSERT_EQ(built.elements.size(), 2);
  const BackgroundElement &hedge = *built.elements[0], &sun = *built.elements[1];
  EXPECT_EQ(hedge.image->parent(), &built.layer_1);
  EXPECT_EQ(Pair(hedge.xPos, hedge.yPos), Pair(4, -2));
  EXPECT_EQ(Pair(hedge.image->scaleX, hedge.image->scaleY), Pair(-2, 1));
  EXPECT_EQ(sun.image->parent(), &built.layer_static);
  EXPECT_EQ(Pair(sun.xPos, sun.yPos), Pair(0, 11));
  EXPECT_EQ(sun.image->scaleX, 1);
  const Rectangle& aabb = built.particlesArea.at(0).aabb;
  EXPECT_EQ(std::tuple(aabb.x, aabb.y, aabb.width), std::tuple(10, -3, 99));
}

TEST_F(BackgroundsTest, SceneryStandsOnItsGroundLineWhateverTheFactors) {
  for (const double factor : {0.0, 0.4, 1.0}) {
    factors[0].y = factor;
    // The piece's own height makes up for the layer's. With 0.4 the layer goes up by 540 * 0.4 =
    // 216, so the piece has to lie at 132 + 216 = 348 to be seen at 672 - 540 = 132.
    const Background& built = build(
        CITY_NIGHT, {piece("SceneryScript", 0, 672), group("layer_0", {piece("CityBackground1", 0, 672)})});
    camera->y = 672 - 132;
    frames();
    EXPECT_NEAR(built.layer_0.y + built.elements[0]->yPos, 132, 1) << factor;
  }
}

TEST_F(BackgroundsTest, PiecesKnowTheirPictures) {
  // Type and picture are numbered differently, so the picture cannot be worked out from the type's
  // number.
  for (const auto& [type, picture] : {std::pair("BackgroundPalmtree2", "palm_tree_4"),
                                      {"BackgroundPalmtree7", "palm_tree_2"},
                                      {"DesertBackground25", "desert_bg_21"},
                                      {"MountainNightBackground27", "mountain_night_bg_26"},
                                      {"CityMoonBackground", "background_moon_1"}})
    EXPECT_EQ(BackgroundPiece::find(type)->picture, picture);
  EXPECT_FALSE(ScriptsManager::pointOf(piece("TreeDayBackground21")));  // the build refuses it
}

TEST_F(BackgroundsTest, WeatherComesAtItsPace) {
  // first is the update that brings the first particle; later gaps have to lie between shortest
  // and longest. The pace depends on the room too: the roof waits 62 to 91 updates in one room and
  // 42 to 71 in another. The id -1, which is no theme, behaves like TURNIP_GARDEN.
  const struct {
    int theme, room;
    const ParticleKind& kind;
    int first, shortest, longest;
  } cases[] = {{KITTY_HOUSE_ROOF, RoomIds::LEVEL_1_1_1, PollenBackgroundParticleSprite, 2, 62, 91},
               {KITTY_HOUSE_ROOF, RoomIds::LEVEL_1_1_4, PollenBackgroundParticleSprite, 1, 42, 71},
               {KITTY_HOUSE_INSIDE, 0, PollenBackgroundParticleSprite, 1, 2, 31},
               {TURNIP_GARDEN, 0, GreenLeafBackgroundParticleSprite, 2, 7, 26},
               {-1, 0, GreenLeafBackgroundParticleSprite, 2, 7, 26},
               {WASTELAND, 0, SandBackgroundParticleSprite, 1, 2, 31},
               {MOUNTAIN, 0, GreenLeafBackgroundParticleSprite, 1, 22, 51},
               {MOUNTAIN_TRAIN, 0, GreenLeafBackgroundParticleSprite, 1, 2, 31},
               {MOUNTAIN_NIGHT, 0, CityNightSnowBackgroundParticleSprite, 2, 12, 16},
               {SNOW_PLAINS, 0, FrozenSnowBackgroundParticleSprite, 2, 9, 9},
               {MOUNTAIN_SNOW_NIGHT, 0, NightSnowBackgroundParticleSprite, 1, 5, 5},
               {SNOW_STORM, 0, NightSnowBackgroundParticleSprite, 1, 3, 3}};
  for (const auto& [id, room, kind, first, shortest, longest] : cases) {
    build(id, {piece("ParticlesArea")}, room).particlesArea[0].counter1 = 0;
    std::vector<int> times;
    // Forty finds at the longest gap, 91, take some 3640 updates, so the limit of 4000 leaves room
    // for the slowest weather and still ends a run without any.
    for (int update = 1; times.size() < 40 && update < 4000; ++update)
      if (frames(); collect(kind)) times.push_back(update);
    ASSERT_EQ(times.size(), 40) << id;
    EXPECT_EQ(times[0], first) << id;
    for (size_t i = 2; i < times.size(); ++i) {
      const int gap = times[i] - times[i - 1];
      EXPECT_EQ(gap, std::clamp(gap, shortest, longest)) << id;
    }
  }
}

TEST_F(BackgroundsTest, CrashSiteHasSmokeInPlaceOfPollen) {
  // The room decides here, not the theme: the same roof has pollen in the rooms tested above.
  const ParticlesManager& pool = build(KITTY_HOUSE_ROOF, {}, RoomIds::LEVEL_1_2_1).particlesManager;
  frames(2);
  EXPECT_EQ(count(pool, SlowGreySmokeParticleSprite), 2);
  frames(100);
  EXPECT_EQ(count(pool, PollenBackgroundParticleSprite), 0);
}

TEST_F(BackgroundsTest, HeadPoundShakesLeavesOrBubbles) {
  build(RIVER);
  backgroundsManager->shake();
  EXPECT_EQ(count(*particlesManager, WaterBubbleParticleSprite), 0) << "there is no water";
  Utils::SEA_LEVEL = 100;
  // Goes one past MINERAL_CAVE, to an id that is expected to shed leaves as TURNIP_GARDEN does.
  for (int id = 0; id <= MINERAL_CAVE + 1; ++id) {
    build(id);
    // Bubbles go into the level's own pool, which outlives the backgrounds, so those of the former
    // theme have to be taken out first.
    for (Particle& particle : particlesManager->particles) particle.sprite.reset();
    backgroundsManager->shake();
    const int leaves = collect(GreenLeafBackgroundParticleSprite),
              bubbles = count(*particlesManager, WaterBubbleParticleSprite);
    EXPECT_EQ(leaves, id == TURNIP_GARDEN || id > MINERAL_CAVE ? std::clamp(leaves, 8, 12) : 0) << id;
    EXPECT_EQ(bubbles, id == RIVER || id == SEASIDE || id == WATER_CAVE ? std::clamp(bubbles, 8, 12) : 0)
        << id;
  }
}

TEST_F(BackgroundsTest, CloudsWrapAndAreMirroredInTheRiver) {
  const auto& river =
      build<RiverBackground>(RIVER, {group("layer_0", {piece("RiverBackground4", 0, 190)}, {0, 10})});
  camera->y = 40;
  ASSERT_EQ(Pair(river.clouds.big.numChildren(), river.clouds.small.numChildren()), Pair(4, 5));
  frames(255);
  EXPECT_EQ(river.clouds.big.childAt(0)->x, -128);
  // One update more sets the cloud from -128 to 384, that is 512 to the right, and its reflection
  // has to make the same jump.
  frames();
  EXPECT_EQ(river.clouds.big.childAt(0)->x, 384);
  EXPECT_EQ(river.reflections.big.childAt(0)->x, 384);
  EXPECT_EQ(
      Pair(river.reflections.y + river.reflections.big.y, river.reflections.y + river.reflections.small.y),
      Pair(176, 164));
  // The reflections must lie directly over layer_0, which holds the river piece; without such a
  // piece they have no parent and are not shown.
  EXPECT_EQ(river.backgroundContainer.indexOf(river.reflections),
            river.backgroundContainer.indexOf(river.layer_0) + 1);
  EXPECT_EQ(build<RiverBackground>(RIVER).reflections.parent(), nullptr);
}

TEST_F(BackgroundsTest, SeaGlintsBelowItsLastHorizon) {
  EXPECT_EQ(build(SEASIDE).layer_0.numChildren(), 0);
  const Container& sea =
      build(DESERT,
            {group("layer_1", {piece("DesertBackground1", 0, 50), piece("DesertBackground1", 0, 99.5)})})
          .layer_1;
  const std::vector glints(sea.children().begin() + 2, sea.children().end());  // in front of both pieces
  const auto shown = [&] { return std::ranges::count(glints, true, &DisplayObject::visible); };
  frames(59);
  EXPECT_EQ(shown(), 32);
  frames(4);
  EXPECT_LT(shown(), 8);
  std::set<double> rows;
  for (const DisplayObject* glint : glints) rows.insert(glint->y);
  // The rows follow the lower of the two sea pieces: taking its 99.5 as 100, they begin 2 below it
  // and lie 4 apart.
  EXPECT_EQ(rows, (std::set<double>{102, 106, 110, 114, 118}));
}

TEST_F(BackgroundsTest, GiantShipPassesOnlyTheOpenDecks) {
  const GameSprite& waiting =
      build<FlyingShipInsideBackground>(FLYING_SHIP_INSIDE, {}, RoomIds::LEVEL_1_2_3).giantSpaceship;
  frames(10);
  EXPECT_FALSE(waiting.visible);

  const GameSprite& ship =
      build<FlyingShipInsideBackground>(FLYING_SHIP_INSIDE, {}, RoomIds::LEVEL_1_2_4).giantSpaceship;
  EXPECT_EQ(ship.gfxHandleClip().numFrames(), 2);
  frames(2);
  EXPECT_EQ(at(ship), Pair(615, 90));
  // Counted from the build, GLOBAL_VAR_1 is 2 after update 93 and 1 after 125. The ship is still
  // visible after 185 and gone after 486, when the variable is back at 0.
  frames(91);
  EXPECT_EQ(Utils::GLOBAL_VAR_1, 2);
  frames(32);
  EXPECT_EQ(Utils::GLOBAL_VAR_1, 1);
  frames(60);
  EXPECT_TRUE(ship.visible);
  frames(301);
  EXPECT_FALSE(ship.visible);
  EXPECT_EQ(Utils::GLOBAL_VAR_1, 0);
}

TEST_F(BackgroundsTest, SandRisesAndFalls) {
  // The second marker's height, rounded, becomes the level; without a marker, as below, the sand
  // moves by itself.
  build(WASTELAND, {piece("SandLevelScript", 0, 100), piece("SandLevelScript", 0, 180.6)});
  frames();
  EXPECT_EQ(Utils::SAND_LEVEL, 181);

  Background& wasteland = build(WASTELAND);
  // Index 0 is a filler, so that levels[n] is the level after update n, and it is left out of the
  // minimum. The motion repeats after 964 updates: 301 and 1265 both give 224, 482 and 1446 both
  // 160.
  std::vector<int> levels = {0};
  while (levels.size() <= 1446) frames(), levels.push_back(Utils::SAND_LEVEL);
  for (const auto& [update, level] :
       {std::pair(301, 224), {482, 160}, {558, 160}, {739, 224}, {1265, 224}, {1446, 160}})
    EXPECT_EQ(levels[update], level) << update;
  EXPECT_EQ(std::ranges::max(levels), 230);
  EXPECT_EQ(*std::min_element(levels.begin() + 1, levels.end()), 153);
  EXPECT_EQ(Utils::topWorld->children().back(), &wasteland.foregroundContainer);
}

TEST_F(BackgroundsTest, GustsKeepToTheirStrengthAndOnlyLightFlurriesPassInFront) {
  for (const auto& [id, winds] : {std::pair(MOUNTAIN_SNOW_NIGHT, Pair(3, 5)), {SNOW_STORM, {4, 7}}}) {
    const Background& blizzard = build(id);
    frames();
    EXPECT_DOUBLE_EQ(Utils::WIND_X_VEL, 3.025);
    EXPECT_EQ(collect(NightSnowBackgroundParticleSprite), 8);
    // The storm's wind keeps between 4 and 7 but begins at 3.025, so it gets 40 updates to reach
    // its range before the extremes are gathered.
    frames(40);
    std::set<double> blown;
    std::set<unsigned> skies;
    for (int update = 0; update < 3000; ++update) {
      frames();
      blown.insert(Utils::WIND_X_VEL), skies.insert(stage.color);
      for (const Particle& flurry : blizzard.topParticlesManager.particles)
        ASSERT_TRUE(!flurry.sprite || flurry.clip().frame % 2);
    }
    EXPECT_NEAR(*blown.begin(), winds.first, 0.03);
    EXPECT_EQ(*blown.rbegin(), winds.second);
    EXPECT_EQ(Pair(*skies.begin(), *skies.rbegin()),
              id == SNOW_STORM ? Pair(0x93E1DD, 0xB4E6E0) : Pair(0xB992C8, 0xB992C8));
  }
}

TEST_F(BackgroundsTest, FogLiesInChangingBandsAndComesAround) {
  const auto& banks = build(GRAVEYARD).elements;
  ASSERT_EQ(banks.size(), 8);
  for (size_t i = 1; i < banks.size(); ++i) {
    EXPECT_NE(banks[i]->yPos, banks[i - 1]->yPos);
    EXPECT_NEAR(banks[i]->yPos, 224 - 16, 16);
  }
  // A bank left behind by the camera comes back ahead of it, at 200 + 320 + 48 = 568, give or take
  // 16.
  camera->x = 200;
  frames();
  EXPECT_NEAR(banks[0]->xPos, 200 + 320 + 48, 16);
  EXPECT_LE(banks[0]->xVel, -0.5);
}

TEST_F(BackgroundsTest, FlyingBoatShakesAndTurnsItsPropellerWhileItWorks) {
  Background& roof = build(KITTY_HOUSE_ROOF);
  auto& boat = roof.add<FlyingBoatElement>(10.5, 72, roof.layer_1);
  std::string hull, propeller;
  for (int update = 1; update <= 12; ++update) {
    // The background alone is updated here while the juggler stands still, so the boat has to
    // change its pictures by itself. The digits are frame numbers counted from 1.
    roof.update();
    hull += '1' + boat.sprite.gfxHandleClip().currentFrame();
    propeller += '1' + boat.propeller.gfxHandleClip().currentFrame();
  }
  EXPECT_EQ(hull, "111222211112");
  EXPECT_EQ(propeller.substr(0, 9), "111122222");
  boat.IS_WORKING = false;
  frames();
  EXPECT_EQ(boat.sprite.gfxHandleClip().currentFrame(), 0);
  EXPECT_EQ(at(boat.sub_container), Pair(10, 72));
}

TEST_F(BackgroundsTest, LightsKnowTheirPlace) {
  for (const auto& [id, alphas] : {std::pair(TURNIP_GARDEN, Pair(0.2, 0.25)), {MINERAL_CAVE, {0.12, 0.14}}}) {
    const Image& beam = *element<BackgroundLightElement>(piece("BackgroundLight1"), id).image;
    frames(3);
    EXPECT_EQ(beam.alpha, alphas.first);
    frames(3);
    EXPECT_EQ(beam.alpha, alphas.second);
  }
  for (const int id : {CITY_NIGHT, GRAVEYARD}) {
    // The moon ignores its place in the layout, 5, 5, and goes to one that depends on the theme.
    const Image& moon = *element<MoonBackgroundElement>(piece("CityMoonBackground", 5, 5), id).image;
    frames();
    EXPECT_EQ(at(moon), Pair(208, id == GRAVEYARD ? 32 : 0));
  }
  for (const auto& [type, isBig] : {std::pair("CityNightBackground22", false),
                                    {"CityNightBackground25", true},
                                    {"DesertBackground21", true},
                                    {"DesertBackground24", false}}) {
    const GameMovieClip& star = element<StarElement>(piece(type)).sprite->gfxHandleClip();
    frames(200);
    EXPECT_EQ(star.numFrames(), isBig ? 4 : 2) << type;
    EXPECT_EQ(star.isPlaying(), isBig) << type;
  }
}

TEST_F(BackgroundsTest, GuardPacesToBothEndsOfHisBeat) {
  const auto& guard =
      element<NightCastleTroopBackgroundElement>(piece("MountainNightBackground26", 100, 0, true));
  // He walks to the right first, for which his picture is mirrored, and turns 8 pixels to either
  // side of his place, at 92 and 108.
  frames(40);
  EXPECT_GT(guard.xPos, 100);
  EXPECT_EQ(guard.sprite->scaleX, -1);
  std::set<double> places;
  for (int update = 0; update < 2000; ++update) frames(), places.insert(guard.xPos);
  EXPECT_NEAR(*places.begin(), 92, 0.06);
  EXPECT_NEAR(*places.rbegin(), 108, 0.06);
}

TEST(Scenery, ALineOfTheSketchGivesARoomItsLandscapeAndTheme) {
  Play play;
  for (const auto& [name, id] : {std::pair{"Roof", 0}, {"SnowStorm", 19}, {"Mine", 21}}) {
    play.enterRoom(std::string("TestScenery") + name);
    play.frames(10);
    EXPECT_EQ(play.room()->getBackgroundId(), id) << name;
    const Background& background = *play.room()->backgroundsManager->background;
    // Either layer may bring the landscape to an edge, so the outermost of the two counts; it has
    // to reach 60 cells or 960 pixels.
    const Rectangle far = background.layer_0.bounds({}), near = background.layer_1.bounds({});
    EXPECT_LE(std::min(far.x, near.x), 16) << name;
    EXPECT_GE(std::max(far.right(), near.right()), 60 * 16) << name;
  }
}

TEST(Scenery, PassesTheTrainWithoutASeam) {
  Play play;
  for (const int room :
       {RoomIds::LEVEL_3_1_5, RoomIds::LEVEL_3_3_1, RoomIds::LEVEL_3_3_2, RoomIds::LEVEL_3_3_3}) {
    play.enterRoom(room);
    play.frames(400);
    Background& passing = *play.room()->backgroundsManager->background;
    const auto seen = play.pixels();
    passing.layer_1.x -= 80, passing.layer_2.x -= 160;  // where they are again after so many updates
    EXPECT_TRUE(play.pixels() == seen) << room;
    // Half a period has to look different, or equal pixels would say nothing about the seam.
    passing.layer_1.x -= 40;
    EXPECT_FALSE(play.pixels() == seen) << room;
  }
}

TEST(Scenery, LetsTheSkyOfItsThemeShineThrough) {
  Play play;
  for (const int room :
       {RoomIds::LEVEL_2_1_2, RoomIds::LEVEL_2_1_5, RoomIds::LEVEL_2_3_5, RoomIds::LEVEL_2_4_4,
        RoomIds::LEVEL_2_SECRET_1, RoomIds::LEVEL_3_1_3, RoomIds::LEVEL_3_3_3, RoomIds::LEVEL_3_6_2,
        RoomIds::LEVEL_3_6_4, RoomIds::LEVEL_3_7_4, RoomIds::LEVEL_3_8_1, RoomIds::LEVEL_3_8_7}) {
    play.enterRoom(room);
    play.frames(150);
    // If the room hid its sky, altering the sky would leave the pixels as they were. In the storm
    // the sky is the stage's colour, which is switched to the other of its two values; elsewhere
    // the rearmost child of the background is hidden.
    const auto seen = play.pixels();
    if (play.room()->getBackgroundId() == BackgroundIds::SNOW_STORM)
      Utils::rootStage->color = Utils::rootStage->color == 0x93E1DD ? 0xB4E6E0 : 0x93E1DD;
    else  // the clouds are behind everything
      play.room()->backgroundsManager->background->backgroundContainer.childAt(0)->visible = false;
    EXPECT_FALSE(play.pixels() == seen) << room;
  }
}
