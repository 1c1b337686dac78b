#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/map/MapTimeRecord.h"
#include "interfaces/map/coins/MapCoins.h"
#include "interfaces/map/decorations/MapDecorations.h"
#include "interfaces/map/decorations/MapProps.h"
#include "interfaces/map/particles/MapParticlesManager.h"
#include "support/MapVisit.h"

namespace {
struct MapSceneryTest : MapVisit {
  MapSceneryTest() { reach(24); }

  template <class Kind>
  int shown() {
    return std::ranges::count_if(Utils::world->children(),
                                 [](DisplayObject* one) { return one->visible && dynamic_cast<Kind*>(one); });
  }
  MapParticlesManager& particles() { return *map().mapParticlesManager; }
  int effects() {
    return std::ranges::count_if(particles().particles,
                                 [](const MapParticle& one) { return bool(one.sprite); });
  }
};

TEST_F(MapSceneryTest, FiguresComeAndGoWithTheStory) {
  const struct {
    int page, revealed;
    bool won;
    int green, blue, records;
  } cases[] = {{0, 7, false, 0, 0, 0},  {0, 8, false, 1, 0, 0}, {0, 8, true, 0, 0, 1},
               {1, 16, false, 0, 1, 0}, {1, 16, true, 0, 0, 1}, {2, 23, false, 0, 0, 0},
               {2, 24, false, 0, 1, 0}, {2, 24, true, 0, 0, 1}};
  for (const auto& [page, revealed, won, green, blue, records] : cases) {
    reach(revealed);
    slot.levelSeqUnlocked[revealed] = won;
    visit(page);
    EXPECT_EQ(std::tuple(shown<GreenGeneralDecorationSprite>(), shown<BlueGeneralDecorationSprite>(),
                         shown<MapTimeRecord>()),
              std::tuple(green, blue, records))
        << revealed << ' ' << won;
  }
  for (int i = 0; i < 24; ++i) slot.levelTime[i] = i;
  EXPECT_EQ(MapTimeRecord::getTimeAmount(2), 92);
}

TEST_F(MapSceneryTest, DecorationsWaitForTheirLevel) {
  reach(0);
  visit();
  MapDecorations& all = *map().mapDecorations;
  const auto adds = [&](auto create) {
    const size_t before = all.decorations.size();
    create();
    return all.decorations.size() > before;
  };
  EXPECT_FALSE(adds([&] { all.createDecoration(0); }));
  EXPECT_TRUE(adds([&] { all.createDecoration(0, true); }));
  EXPECT_FALSE(adds([&] { all.createDecoration(1, true); }));  // it needs a marker
  EXPECT_FALSE(adds([&] { all.createDecorationScript(60, {}); }));
  EXPECT_FALSE(adds([&] { all.createDecorationScript(99, {}); }));
  EXPECT_TRUE(adds([&] { all.createDecorationScript(104, {}); }));
  slot.levelSeqUnlocked[252] = true;
  EXPECT_FALSE(adds([&] { all.createDecorationScript(104, {}); }));
}

TEST_F(MapSceneryTest, TheSpiritsFadeInUntilTheStoryIsDoneWithThem) {
  const auto opacity = [&](int frames) {
    play.frames(frames);
    for (const DisplayObject* one : Utils::world->children())
      if (one->pivotX == 6 && one->pivotY == 6) return double(one->alpha);
    return -1.0;
  };
  visit(1);
  EXPECT_EQ(opacity(10), 0);
  EXPECT_EQ(opacity(1), 0.3);
  EXPECT_EQ(opacity(33), 1);
  Story::set(Story::townQuest, 3);
  visit(1);
  EXPECT_EQ(opacity(50), 0);
}

TEST_F(MapSceneryTest, TheTrainSmokesAndTheSandBlows) {
  visit(2);
  play.frames(31);
  EXPECT_EQ(effects(), 0);
  play.frames(1);
  EXPECT_EQ(effects(), 1);
  visit(1);
  play.frames(1);
  EXPECT_EQ(effects(), 0);
  play.frames(1);
  EXPECT_EQ(effects(), 1);
}

TEST_F(MapSceneryTest, BalloonsCircleForWhatIsStillToBeFound) {
  slot.levelItems[0] = 0b011;
  visit();
  play.frames(2);
  const auto& icons = map().mapLevels->buttonClusters.front().icons;
  EXPECT_FALSE(icons.at(0)->visible || icons.at(1)->visible);
  ASSERT_TRUE(icons.at(2)->visible);
  EXPECT_EQ(icons[2]->x, button(1).x + 15);  // it leads the round, which begins below the button
  EXPECT_EQ(icons[2]->y, button(1).y + 39);
}

TEST_F(MapSceneryTest, EffectsLastTheirTime) {
  visit();
  const auto lifetime = [&] {
    int updates = 0;
    for (; effects() > 0 && updates < 500; ++updates) play.frames(1);
    return updates;
  };
  particles().itemSparkles("yellow", 0, 0, 25);
  EXPECT_EQ(effects(), 6);
  EXPECT_EQ(lifetime(), 35);
  particles().crateExplosion(0, 0);
  EXPECT_EQ(lifetime(), 38);
  particles().pushParticle(std::make_unique<SmokeMapParticleSprite>(), 0, 0, 0, 0, 1, MapParticle::Drift{});
  EXPECT_EQ(lifetime(), 75);
  particles().pushParticle(std::make_unique<SmokeMapParticleSprite>(), 0, 0);
  EXPECT_EQ(lifetime(), 14);
  particles().pushParticle(std::make_unique<MapSandParticleSprite>(), 800, 0, -1, 0, 1,
                           MapParticle::Grain{0, 5});
  EXPECT_EQ(lifetime(), 100 + 5 + 9);

  // Stars never end; the oldest make room.
  const int others = Utils::topWorld->numChildren();
  for (int i = 0; i < 33; ++i) particles().createStars(0, 0);
  EXPECT_EQ(lifetime(), 500);
  EXPECT_EQ(Utils::topWorld->numChildren(), others + 256);
}

TEST_F(MapSceneryTest, CoinsLieByChanceNearHalfOfTheOpenLevels) {
  reach(2);
  visit();
  const auto coinsIn400Visits = [&](const std::vector<int>& levels) {
    std::vector<GenericScript> spots;
    for (const int level : levels) spots.push_back({.width = double(level)});
    int coins = 0;
    for (int visit = 0; visit < 400; ++visit) coins += MapCoins(map(), spots).coins.size();
    return coins;
  };
  EXPECT_EQ(coinsIn400Visits({1, 3, 3, 0}), 0);
  EXPECT_NEAR(coinsIn400Visits({1, 2}), 100, 30);
  EXPECT_NEAR(coinsIn400Visits({1, 1, 1, 1}), 400, 60);
}

TEST_F(MapSceneryTest, ATapTakesACoinOnceAndSavesIt) {
  visit();
  auto& coins = map().mapCoins->coins;
  coins.clear();
  coins.emplace_back(map(), 48 + 20, 78 + 150, 1);
  const int& owned = stored.playerInventory[LevelItems::ITEM_COIN];
  touch(TouchPhase::began, 36, 150);
  Utils::PauseOn = true;
  touch(TouchPhase::began, 20, 150);
  Utils::PauseOn = false;
  EXPECT_EQ(owned, 0);
  for (int i = 0; i < 2; ++i) touch(TouchPhase::began, 35, 169);
  EXPECT_EQ(owned, 1);
  play.frames(1);
  EXPECT_TRUE(coins.empty());
  EXPECT_EQ(effects(), 4);
}
}  // namespace
