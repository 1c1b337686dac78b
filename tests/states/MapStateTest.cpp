#include "SoundSystem.h"
#include "game_utils/LevelItems.h"
#include "game_utils/Story.h"
#include "interfaces/map/MapHud.h"
#include "interfaces/map/coins/MapCoins.h"
#include "levels/Level.h"
#include "levels/RoomIds.h"
#include "support/Ear.h"
#include "support/MapVisit.h"

namespace {
struct MapStateTest : MapVisit {
  void until(const std::function<bool()>& done) { ASSERT_NE(play.until(done), Play::kNever); }
  void untilRoom() {
    until([&] { return play.room(); });
  }
  void untilMap() {
    until([&] { return state(); });
  }
  void untilNextPage() {
    const MapState* old = state();
    until([&] { return state() != old; });
  }
  double variable(int index) { return slot.gameVariables[index]; }
};

TEST_F(MapStateTest, AKeyboardLeadsThroughALevelAndOnToTheNext) {
  visit();
  play.press(Key::enter);  // nothing can be chosen during the reveal
  watch();
  play.frames(1);
  play.press(Key::enter);
  untilRoom();
  EXPECT_EQ(Utils::CurrentLevel, 1);
  EXPECT_EQ(SoundSystem::LastMusicName, "");

  play.frames(200);
  play.room()->LEVEL_WON_FLAG = true;
  untilMap();
  EXPECT_EQ(Utils::CutsceneDelayTime, 120);
  EXPECT_FALSE(button(2).visible);
  watch();
  play.press(Key::space);
  untilRoom();
  EXPECT_EQ(Utils::CurrentLevel, 2);

  play.frames(200);
  play.room()->EXIT_FLAG = true;
  untilMap();
  EXPECT_EQ(SoundSystem::LastMusicName, "map");  // at once
  play.frames(1);
  for (int i = 0; i < 3; ++i) play.press(Key::left);
  play.press(Key::enter);
  untilRoom();
  EXPECT_EQ(Utils::CurrentLevel, 1);
}

TEST_F(MapStateTest, NothingReachesTheMapBehindTheCardOfAWonLevel) {
  reach(2);
  play.enterRoom(RoomIds::LEVEL_1_1_1);
  play.frames(30);
  play.room()->LEVEL_WON_FLAG = true;
  untilMap();
  play.frames(10);
  for (const int key : {Key::back, Key::enter}) play.press(key);
  const double view = camera().x;
  map().mapCoins->coins.emplace_back(map(), view + 200, 100, 1);
  touch(TouchPhase::began, 202, 102 - camera().yPos());
  touch(TouchPhase::moved, 100);
  play.frames(10);
  EXPECT_EQ(camera().x, view);
  EXPECT_FALSE(map().mapCoins->coins.back().dead);
  EXPECT_TRUE(map().takesInput());
  EXPECT_FALSE(Utils::PauseOn);
  until([&] { return !play.game().overlay(); });
  play.press(Key::enter);
  EXPECT_FALSE(map().takesInput());
}

TEST_F(MapStateTest, TheKeysReachTheFarEndAndTheNextPage) {
  reach(9);
  visit();
  play.frames(1);
  for (int i = 0; i < 12; ++i) play.press(Key::right);
  play.frames(60);
  EXPECT_NEAR(button(8).x, 160 - 16 - 20, 60);
  play.press(Key::enter);
  untilNextPage();
  EXPECT_EQ(variable(GameSlot::VARIABLE_WORLD_MAP_ID), 1);
}

TEST_F(MapStateTest, UpLeadsToTheLevelAboveAndPicksUpItsCoins) {
  reach(5);
  slot.levelSeqUnlocked[250] = slot.levelUnlocked[250] = true;
  Utils::CurrentLevel = 4;
  visitLevel(4);
  for (const int level : {251, 5}) map().mapCoins->coins.emplace_back(map(), 400, 100, level);
  for (int i = 0; i < 2; ++i) play.press(Key::up);
  EXPECT_EQ(stored.playerInventory[LevelItems::ITEM_COIN], 1);
  play.press(Key::enter);
  EXPECT_EQ(map().levelIndex, 251);
}

TEST_F(MapStateTest, APanelThatARoomNeverOpenedDoesNotStopAReveal) {
  Utils::CatOn = Utils::RateOn = true;
  visit();
  watch();
  EXPECT_TRUE(button(1).visible);
}

TEST_F(MapStateTest, ALevelBeginsWhereItsStoryStands) {
  const struct {
    int level;
    std::vector<Story::Flag> seen;
    int room, position;
  } cases[] = {{2, {}, RoomIds::LEVEL_1_2_1, 0},
               {2, {Story::crashSite}, RoomIds::LEVEL_1_2_2, 0},
               {9, {Story::bigFin}, RoomIds::LEVEL_2_1_1, 0},
               {9, {Story::shinjiMet}, RoomIds::LEVEL_2_1_2, 1},
               {9, {Story::shinjiMet, Story::bigFin}, RoomIds::LEVEL_2_1_3, 2},
               {17, {}, RoomIds::LEVEL_3_1_4, 0},
               {17, {Story::laalsFarewell}, RoomIds::LEVEL_3_1_5, 4},
               {17, {Story::laalsFarewell, Story::trainTrip}, RoomIds::LEVEL_3_1_1, 0},
               {21, {}, RoomIds::LEVEL_3_5_1, 0},
               {21, {Story::tavernReached}, RoomIds::LEVEL_3_5_2, 9},
               {21, {Story::tavernReached, Story::tavernLeft}, RoomIds::LEVEL_3_5_1, 0},
               {252, {}, RoomIds::LEVEL_2_SECRET_1, 0}};
  reach(253);
  for (const auto& [level, seen, room, position] : cases) {
    slot.gameProgression = {};
    for (const Story::Flag flag : seen) Story::set(flag);
    visitLevel(level);
    tap(button(level));
    EXPECT_EQ(stored.gameVariables[GameSlot::VARIABLE_MAP], camera().xPos());
    play.frames(1);
    EXPECT_EQ(Utils::CurrentLevel, level);
    EXPECT_EQ(variable(GameSlot::VARIABLE_LEVEL), room) << level;
    EXPECT_EQ(variable(GameSlot::VARIABLE_HERO_POSITION_ID), position) << level;
  }
}

TEST_F(MapStateTest, EveryButtonOfThePagesLeadsIntoItsOwnLevel) {
  reach(253);
  slot.worldUnlocked.fill(true);
  for (int level = 1; level <= 253; level = level == 24 ? 251 : level + 1) {
    visitLevel(level);
    tap(button(level));
    play.frames(1);
    EXPECT_EQ(RoomIds::levelOf(variable(GameSlot::VARIABLE_LEVEL)), level);
  }
}

TEST_F(MapStateTest, ArrowsTurnThePageUnderTheSameMusic) {
  reach(8);
  visitLevel(8);
  EXPECT_FALSE(map().mapLevels->pageButtons.at(0)->visible);
  reach(9);
  visitLevel(8);

  // Two fingers on one arrow turn one page.
  const Point arrow = map().mapLevels->pageButtons[0]->localToGlobal({16, 16});
  for (const TouchPhase phase : {TouchPhase::began, TouchPhase::ended})
    for (const int finger : {0, 1}) Utils::rootStage->touch(finger, phase, arrow);
  untilNextPage();
  EXPECT_EQ(stored.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID], 1);
  EXPECT_EQ(camera().xPos(), 48);
  EXPECT_EQ(SoundSystem::LastMusicName, "map");
  EXPECT_TRUE(state()->doNotForceMusic);

  play.frames(25);
  tap(*map().mapLevels->pageButtons.at(0));
  untilNextPage();
  Ear ear;
  play.frames(70);  // the music of a first page would have begun by now
  EXPECT_EQ(ear.heard("MusicMap"), 0);
  EXPECT_EQ(variable(GameSlot::VARIABLE_WORLD_MAP_ID), 0);
  EXPECT_EQ(camera().xPos() + camera().WIDTH, camera().RIGHT_MARGIN);
}

TEST_F(MapStateTest, OnlyTheBackKeyPausesACutscene) {
  const auto pauses = [&] {
    play.frames(1);
    const bool paused = state()->stateMachine.currentState == IS_PAUSED_STATE;
    if (paused) play.press(Key::back);
    until([&] { return state()->stateMachine.currentState == IS_UPDATING_STATE; });
    return paused;
  };
  visit();
  play.frames(25);
  tap(map().mapHud->pauseButton);
  Utils::CheckPause = true;
  EXPECT_FALSE(pauses());
  EXPECT_FALSE(Utils::rootStage->key(Key::back, true));  // and never ends the game
  EXPECT_TRUE(pauses());

  watch();
  EXPECT_FALSE(pauses());
  tap(map().mapHud->pauseButton);
  EXPECT_TRUE(pauses());
  Utils::CheckPause = true;
  EXPECT_TRUE(pauses());
}

TEST_F(MapStateTest, TheMusicWaitsForTheEndOfAReveal) {
  visit();
  watch();
  play.frames(30);
  EXPECT_EQ(SoundSystem::LastMusicName, "");
  play.frames(1);
  EXPECT_EQ(SoundSystem::LastMusicName, "map");
}
}  // namespace
