#include "SoundSystem.h"
#include "game_utils/SaveManager.h"
#include "interfaces/panels/ExitPanel.h"
#include "interfaces/panels/SensitivityPanel.h"
#include "interfaces/panels/SettingsPanel.h"
#include "platform/GamesService.h"
#include "states/IntroState.h"
#include "states/LevelState.h"
#include "states/MapState.h"
#include "support/MenuPlay.h"
#include "support/TemporaryFolder.h"

namespace {
struct Title : testing::Test {
  MenuPlay play;
  SplashState& title = play.showTitle();

  State state() { return title.stateMachine.currentState; }
  SettingsPanel& openSettings() {
    play.tapOn(title.splashHudPanel.settingsButton);
    play.frames(20);
    return dynamic_cast<SettingsPanel&>(*title.panel);
  }
  void finger(TouchPhase phase, double x, double y) { Stage::instance().touch(0, phase, {x, y}); }
};

TEST(Flow, AKeyboardAloneLeadsFromTheLogoIntoARoomAndAllTheWayOut) {
  MenuPlay play;
  play.waitFor<IntroState>();
  play.keys({Key::back});
  play.frames(20);
  play.keys({Key::enter});
  play.waitFor<MapState>();
  EXPECT_NE(play.until([&] { return play.press(Key::enter), play.in<LevelState>(); }), Play::kNever);

  play.frames(400);
  play.game().enterMap();
  play.frames(60);
  play.keys({Key::back, Key::left, Key::down, Key::down, Key::enter});
  EXPECT_EQ(play.waitFor<SplashState>().stateMachine.currentState, IS_NORMAL_STATE);
  play.frames(20);
  EXPECT_EQ(SoundSystem::LastMusicName, "splash");

  play.keys({Key::back, Key::enter, Key::back, Key::back});  // "no", and no answer
  EXPECT_FALSE(Runtime::exiting());
  play.keys({Key::back, Key::left, Key::enter});
  EXPECT_TRUE(Runtime::exiting());
}

TEST(Flow, TheEntranceKeepsItsTimetable) {
  MenuPlay play;
  SplashState& title = play.waitFor<SplashState>(1600);
  const double middle = title.gameTitle.y;
  const std::pair<int, std::function<bool()>> events[] = {
      {122, [&] { return title.gameTitle.visible; }},
      {138, [&] { return !title.gameTitle.filter; }},
      {191, [&] { return SoundSystem::LastMusicName == "splash"; }},
      {213, [&] { return title.gameTitle.y < middle; }},
      {232, [&] { return title.playPanel.alpha == 1; }},
      {241, [&] { return title.stateMachine.currentState == IS_NORMAL_STATE; }}};
  int update = 0;
  for (const auto& [when, happened] : events) EXPECT_EQ(update += play.until(happened), when);
  const double early = title.gameTitle.y;
  play.frames(30);
  EXPECT_LT(title.gameTitle.y, early);  // it rises on to its place
}

TEST(Flow, ATapCutsTheEntranceShortAndStartsNoGame) {
  MenuPlay play;
  SplashState& title = play.waitFor<SplashState>(1600);
  play.frames(30);
  play.tap(640, 360), play.tap(640, 360);
  EXPECT_TRUE(title.gameTitle.visible && title.splashHudPanel.BUTTONS_IN);
  play.frames(28);
  EXPECT_EQ(title.stateMachine.currentState, IS_NORMAL_STATE);
  EXPECT_EQ(SoundSystem::LastMusicName, "splash");
}

TEST_F(Title, ATapPlaysExceptBesideTheButtons) {
  play.tap(1200, 120);
  EXPECT_EQ(state(), IS_NORMAL_STATE);
  play.tap(1200, 130);
  EXPECT_EQ(play.until([&] { return state() == IS_QUIT_STATE; }), 60);
  play.waitFor<MapState>(21);
}

TEST_F(Title, ATapOnTheLabelPlaysAlsoWhenItSlips) {
  const Point label = title.playPanel.localToGlobal({10, 5});
  finger(TouchPhase::began, label.x, label.y), finger(TouchPhase::ended, label.x - 90, label.y);
  EXPECT_EQ(state(), IS_PLAY_STATE);
}

TEST_F(Title, GoesBackToTheIntroWhenNothingHappens) {
  play.frames(800);
  openSettings();
  play.frames(1000);
  play.press(Key::back);
  play.until([&] { return state() == IS_NORMAL_STATE; });
  EXPECT_EQ(play.until([&] { return state() == IS_QUIT_STATE; }), 900);
  play.waitFor<IntroState>(21);
}

TEST_F(Title, TheLabelWinksAndTheGlintsRunBothWays) {
  TapToPlayPanel label;
  std::vector<int> changes;
  for (int update = 1; update < 190; ++update) {
    const bool was = label.gameText.visible;
    label.update();
    if (label.gameText.visible != was) changes.push_back(update);
  }
  EXPECT_EQ(changes, (std::vector{30, 40, 100, 106, 112, 119, 178, 188}));

  const auto &first = title.gameTitle.letters.front(), &last = title.gameTitle.letters.back();
  play.until([&] { return first.visible; });
  EXPECT_EQ(play.until([&] { return last.visible; }), 24);
  play.frames(30);
  play.until([&] { return last.visible; });
  EXPECT_EQ(play.until([&] { return first.visible; }), 24);
}

TEST_F(Title, SignsInByItselfOnlyOnce) {
  SplashHudPanel& hud = title.splashHudPanel;
  const double& stored = SaveManager::LocalData.slot[0].gameVariables[GameSlot::VARIABLE_GOOGLE_SIGN_IN];
  EXPECT_EQ(stored, 1);
  play.tapOn(hud.scoresButton);
  EXPECT_EQ(state(), IS_SCORES_STATE);
  play.frames(1);
  play.tapOn(hud.googlePlayButton);
  openSettings();
  play.keys({Key::back});
  EXPECT_EQ(stored, 2);
  EXPECT_EQ(hud.scoresButton.alpha, 0.5);

  play.tapOn(hud.achievementsButton);
  EXPECT_EQ(state(), IS_NORMAL_STATE);
  play.frames(1);
  EXPECT_TRUE(GamesService::isSignedIn());
  EXPECT_EQ(hud.scoresButton.alpha, 1);
}

TEST_F(Title, TheCreditsWaitScrollForEverAndFollowAFinger) {
  SettingsCreditsPanel& credits = openSettings().creditsPanel;
  EXPECT_EQ(play.until([&] { return credits.yPos < 32; }), 92 - 20);
  EXPECT_NE(play.until([&] { return credits.yPos > credits.HEIGHT; }, 900), Play::kNever);

  for (const auto& [x, moved] : {std::pair{20, 0}, {700, -10}}) {  // beside the page, on it
    const double before = credits.yPos;
    finger(TouchPhase::began, x, 400);
    for (const int y : {380, 361, 360}) finger(TouchPhase::moved, x, y);
    play.frames(1);
    EXPECT_NEAR(credits.yPos - before, moved, 0.5);
    finger(TouchPhase::ended, x, 360);
  }
  EXPECT_EQ(state(), IS_SETTINGS_STATE);
}

TEST(Erasing, AsksFirstAndThenLeavesANewGameWithTheOldSettings) {
  const TemporaryFolder storage;
  {
    MenuPlay play({.storage = storage});
    Utils::Slot.levelSeqUnlocked[9] = Utils::Slot.levelUnlocked[9] = true;
    Utils::Slot.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID] = 1;
    SaveManager::LocalData.MusicOn = false;
    SaveManager::SaveSlot();
    SplashState& title = play.showTitle();
    play.keys({Key::up, Key::right, Key::right, Key::right, Key::enter});
    auto& settings = dynamic_cast<SettingsPanel&>(*title.panel);
    play.keys({Key::up, Key::enter});
    EXPECT_TRUE(settings.resetPanel.visible);
    play.keys({Key::enter});  // once too often
    EXPECT_TRUE(settings.creditsPanel.visible);
    play.tapOn(settings.resetPanel.yesButton);  // where it was
    EXPECT_TRUE(SaveManager::LocalData.slot[0].levelUnlocked[9]);

    play.keys({Key::up, Key::enter, Key::left, Key::enter});
    EXPECT_FALSE(Utils::Slot.levelUnlocked[9]);
    play.keys({Key::enter});
    EXPECT_EQ(title.stateMachine.currentState, IS_NORMAL_STATE);
  }
  const Play again({.storage = storage});
  EXPECT_EQ(Utils::Slot.levelSeqUnlocked, GameSlot().levelSeqUnlocked);
  EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_WORLD_MAP_ID], 0);
  EXPECT_FALSE(Utils::MusicOn);
}

TEST(ExitPanel, StaysOnAWideScreenAndTakesAnAnswerWhileItOpens) {
  MenuPlay play({.width = 2400, .height = 1080, .phone = true});
  SplashState& title = play.showTitle();
  play.press(Key::back);
  play.frames(12);
  auto& panel = dynamic_cast<ExitPanel&>(*title.panel);
  EXPECT_GE(panel.title.y, 0);
  EXPECT_LE(panel.exitTextPanel.boundsInParent().bottom(), Utils::HEIGHT);
  play.tapOn(panel.exitTextPanel.yesButton);
  play.frames(1);
  play.tapOn(panel.exitTextPanel.noButton);
  play.frames(12);
  EXPECT_TRUE(Runtime::exiting());
}

TEST_F(Title, TheSensitivityFollowsItsKnobAndIsStoredOnLeaving) {
  SensitivityPanel slider;
  slider.moveTo(600, 600);
  Utils::rootMovie->addChild(slider);
  finger(TouchPhase::began, 600 - 28, 600), finger(TouchPhase::moved, 614, 100);
  EXPECT_EQ(Utils::DOUBLE_TAP_RATIO, Utils::DOUBLE_TAP_RATIO_NORMAL);
  finger(TouchPhase::moved, 615, 100);
  EXPECT_EQ(Utils::DOUBLE_TAP_RATIO, Utils::DOUBLE_TAP_RATIO_HIGH);
  const double& stored = SaveManager::LocalData.slot[0].gameVariables[GameSlot::VARIABLE_DOUBLE_TAP];
  EXPECT_EQ(stored, 0);
  slider.exit();
  EXPECT_EQ(stored, 2);
}
}  // namespace
