#include <map>

#include "game_utils/LevelItems.h"
#include "interfaces/map/decorations/MapDecorations.h"
#include "platform/GamesService.h"
#include "platform/Sound.h"
#include "support/MapVisit.h"

namespace {
using Frames = std::vector<int>;

struct MapCutscenesTest : MapVisit {
  std::map<std::string, Frames> heard;  // in which updates each sound began
  int update = 0;
  Subscription ear =
      Sound::asked.listen([this](std::string_view name) { heard[std::string(name)].push_back(update); });

  void reveal(int level) {
    reach(level > 250 ? 4 : level - 1);
    slot.levelSeqUnlocked[level - 1] = true;
    play.frames(200);  // no sound is blocked any more
    visit(level > 250 ? level - 251 : (level - 1) / 8);
    heard.clear();
    for (update = 1; !map().takesInput() && update < 2000; ++update) {
      EXPECT_FALSE(slot.levelUnlocked[level - 1]);
      play.frames(1);
    }
  }
};

TEST_F(MapCutscenesTest, EachRevealLeavesWhatTheNextVisitShows) {
  std::vector<int> levels{251, 252, 253};
  for (int level = 2; level <= 24; ++level) levels.push_back(level);
  for (const int level : levels) {
    reveal(level);
    EXPECT_TRUE(stored.levelUnlocked[level - 1]) << level;
    EXPECT_TRUE(button(level).visible) << level;
    const Image* shadow = map().mapLevels->getShadow(level);
    EXPECT_FALSE(shadow && shadow->visible) << level;
    const bool inWater = level == 9 || level == 12;
    EXPECT_EQ(heard["SoundMapStomp"].size(), inWater ? 0u : 2u) << level;
    EXPECT_EQ(heard["SoundWater"].size(), inWater ? 1u : 0u) << level;
    const size_t decorations = map().mapDecorations->decorations.size();
    play.game().enterMap();
    EXPECT_TRUE(map().takesInput());
    EXPECT_EQ(map().mapDecorations->decorations.size(), decorations) << level;
  }
  for (const char* each : {"achievement_secret_1", "achievement_secret_2", "achievement_secret_3"})
    EXPECT_TRUE(GamesService::isUnlocked(each)) << each;
}

TEST_F(MapCutscenesTest, RevealsKeepTheirBeat) {
  reveal(1);
  EXPECT_EQ(heard["SoundMapAdvance"], Frames{});
  EXPECT_EQ(heard["SoundMapAppear"], Frames{61});
  EXPECT_EQ(heard["SoundBirdFlying"], Frames{71});
  EXPECT_EQ(update - 1, 61 + 29 + 31 + 1);  // until the last bird has left the view

  reveal(2);
  EXPECT_EQ(heard["SoundMapRumble"], Frames{90});
  EXPECT_EQ(heard["SoundFlyingshipFallDown"], Frames{180});
  const int crash = 180 + 35 + 1;
  EXPECT_EQ(heard["SoundMapExplosion"], Frames{crash});
  EXPECT_EQ(heard["SoundMapAdvance"].at(0), crash + 12 + 62);

  reveal(4);
  EXPECT_EQ(heard["SoundMapAdvance"], (Frames{60, 76, 92}));
  EXPECT_EQ(heard["SoundMapAppear"], Frames{109});
  EXPECT_EQ(camera().xPos(), int(button(4).xPos + 16 - 160.5));

  reveal(6);
  EXPECT_EQ(heard["SoundFlyingshipDistanceFirst"], Frames{76});
  EXPECT_EQ(heard["SoundFlyingshipDistance"], (Frames{96, 116}));

  reveal(8);
  EXPECT_EQ(heard["SoundMapAdvance"], (Frames{60, 76, 92}));
  EXPECT_EQ(heard["SoundMapAppear"], Frames{92 + 14});
}

// A new world is opened on the page of the old one, and its first button comes on its own page.
TEST_F(MapCutscenesTest, TheMapTurnsToANewWorld) {
  const struct {
    int page, level;
    Frames road;
  } crossings[] = {{0, 9, {257, 273}}, {1, 17, {257, 273, 289, 305}}};
  for (const auto& [page, level, road] : crossings) {
    reach(level - 1);
    slot.levelSeqUnlocked[level - 1] = true;
    play.frames(200);
    visit(page);
    heard.clear();
    const int turn = road.back() + 16 + 1;
    for (update = 1; update < turn; ++update) play.frames(1);
    EXPECT_EQ(heard["SoundExplosionMedium"], (Frames{72, 84, 96, 108, 120, 132, 144, 156}));
    EXPECT_EQ(heard["SoundExplosionBig"], Frames{197});
    EXPECT_EQ(heard["SoundMapAdvance"], road);
    EXPECT_EQ(stored.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID], page);
    play.frames(1);
    EXPECT_EQ(stored.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID], page + 1);
    EXPECT_FALSE(stored.levelUnlocked[level - 1]);
    play.frames(100);  // the fade
    watch();
    EXPECT_TRUE(stored.levelUnlocked[level - 1]);
    EXPECT_TRUE(button(level).visible);
  }
}

TEST_F(MapCutscenesTest, EachVisitRevealsOneLevelAndSecretOnesComeLast) {
  reach(4);
  slot.levelSeqUnlocked[4] = slot.levelSeqUnlocked[5] = slot.levelSeqUnlocked[250] = true;
  for (const int level : {5, 6, 251}) {
    EXPECT_FALSE(stored.levelUnlocked[level - 1]);
    visit();
    watch();
    EXPECT_TRUE(stored.levelUnlocked[level - 1]);
  }
}

TEST_F(MapCutscenesTest, AGateOpensToEnoughBellsAndKeepsNone) {
  const struct { int level, world, bells; } gates[] = {{8, 0, 10}, {16, 1, 30}, {24, 2, 60}};
  int& owned = slot.playerInventory[LevelItems::ITEM_BELL];
  reach(24);
  for (const auto& [level, world, bells] : gates) {
    owned = bells - 1;
    visitLevel(level);
    MapLevelButton& gate = button(level);
    const double x = gate.xPos;
    tap(gate);
    play.frames(4);
    EXPECT_EQ(gate.xPos, x - 2);
    play.frames(4);
    EXPECT_EQ(gate.xPos, x + 2);
    ++owned;
    tap(gate);  // too early
    EXPECT_EQ(watch(), 54 - 8);
    EXPECT_EQ(gate.xPos, x);
    EXPECT_FALSE(slot.worldUnlocked[world]);

    tap(gate);
    EXPECT_EQ(watch(), 53);
    EXPECT_TRUE(stored.worldUnlocked[world]);
    EXPECT_EQ(owned, bells);
    tap(gate);
    EXPECT_EQ(map().levelIndex, level);
  }
}
}  // namespace
