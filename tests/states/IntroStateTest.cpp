#include "states/IntroState.h"

#include "SoundSystem.h"
#include "support/MenuPlay.h"

TEST(IntroState, KeepsItsTimetableAndEndsInTheTitlesEntrance) {
  MenuPlay play({.width = 2400, .height = 1080});
  IntroState& intro = play.waitFor<IntroState>();
  EXPECT_EQ(SoundSystem::LastMusicName, "intro");
  const std::pair<int, std::function<bool()>> events[] = {
      {15, [&] { return intro.tapestryPanel.x < 0; }},
      {713, [&] { return intro.tapestryPanel.stone.visible; }},
      {718, [&] { return !intro.tapestryPanel.stone.visible; }},
      {928, [&] { return intro.introCatPanels[0].visible; }},
      {935, [&] { return intro.introCatPanels[0].clip->height == intro.introCatPanels[0].HEIGHT; }},
      {1068, [&] { return intro.introCatPanels[7].visible; }},
      {1098, [&] { return intro.lightSource.visible; }},
      {1108, [&] { return !intro.introCatPanels[7].visible; }},
      {1308, [&] { return intro.choice == IntroState::ENDED; }}};
  int update = 0;
  for (const auto& [when, happened] : events) EXPECT_EQ(update += play.until(happened), when);
  EXPECT_TRUE(intro.lightSource.IS_SPINNING);
  EXPECT_TRUE(intro.tapestryPanel.stone.visible);
  EXPECT_NEAR(intro.lightSource.x, Utils::WIDTH / 2, 1);

  play.tap(100, 100);  // too late to skip
  EXPECT_EQ(play.until([&] { return play.in<SplashState>(); }), 20);
  EXPECT_EQ(play.in<SplashState>()->stateMachine.currentState, IS_INTRO_STATE);
}

TEST(IntroState, IsSkippedByATapAfterASecondAndByTheBackKeyAtOnce) {
  const struct {
    int wait, key;  // a tap without a key
    bool skips;
  } cases[] = {{59, 0, false},          {60, 0, true},          {0, Key::back, true},
               {59, Key::enter, false}, {60, Key::enter, true}, {930, 0, true}};  // while a cat slides in
  for (const auto& test : cases) {
    SCOPED_TRACE(test.wait);
    MenuPlay play;
    play.waitFor<IntroState>();
    play.frames(test.wait);
    test.key ? play.press(test.key) : play.tap(100, 100);
    play.frames(2);
    ASSERT_EQ(play.in<SplashState>() != nullptr, test.skips);
    if (!test.skips) continue;
    const StateMachine& title = play.in<SplashState>()->stateMachine;
    EXPECT_EQ(play.until([&] { return title.currentState == IS_NORMAL_STATE; }), 27);
    EXPECT_EQ(play.until([&] { return SoundSystem::LastMusicName == "splash"; }), 1);
  }
}

TEST(LightSource, GrowsSpinsAndGoesOut) {
  Play play;
  LightSource light(0, 0, 64);
  const auto after = [&](int updates) {
    while (updates-- > 0) light.update();
    return light.stateMachine.currentState;
  };
  for (int round = 0; round < 2; ++round) {
    EXPECT_EQ(after(50), IS_OFF_STATE);
    light.start(), light.end();
    EXPECT_EQ(after(15), IS_GROWING_STATE);  // the quickest ray has long been done
    EXPECT_EQ(after(200), IS_SPINNING_STATE);
    light.end();
    EXPECT_EQ(after(15), IS_VANISHING_STATE);
  }
}
