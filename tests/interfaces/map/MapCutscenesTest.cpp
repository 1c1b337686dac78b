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
    visit();
    heard.clear();
    for (update = 1; !map().takesInput() && update < 2000; ++update) {
      EXPECT_FALSE(slot.levelUnlocked[level - 1]);
      play.frames(1);
    }
  }
};

TEST_F(MapCutscenesTest, EachRevealLeavesWhatTheNextVisitShows) {
  for (const int level : {2, 3, 4, 5, 6, 7, 8, 251}) {
    reveal(level);
    EXPECT_TRUE(stored.levelUnlocked[level - 1]) << level;
    EXPECT_TRUE(button(level).visible) << level;
    const Image* shadow = map().mapLevels->getShadow(level);
    EXPECT_FALSE(shadow && shadow->visible) << level;
    EXPECT_EQ(heard["SoundMapStomp"].size(), 2u) << level;
    const size_t decorations = map().mapDecorations->decorations.size();
    visit();
    EXPECT_TRUE(map().takesInput());
    EXPECT_EQ(map().mapDecorations->decorations.size(), decorations) << level;
  }
  EXPECT_TRUE(GamesService::isUnlocked("achievement_secret_1"));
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
