#include <stb/stb_image_write.h>

#include "game_utils/SaveManager.h"
#include "orvane/OrvaneServices.h"
#include "platform/Http.h"
#include "platform/Links.h"
#include "states/CrossPromotionState.h"
#include "states/IntroState.h"
#include "states/LogoState.h"
#include "support/Ink.h"
#include "support/MenuPlay.h"
#include "support/TemporaryFolder.h"

namespace {
std::string png(int width, int height) {
  std::string file;
  const auto append = [](void* to, void* bytes, int size) {
    static_cast<std::string*>(to)->append(static_cast<char*>(bytes), size);
  };
  stbi_write_png_to_func(append, &file, width, height, 1, std::string(width * height, 'x').data(), width);
  return file;
}

std::string slot(const std::string& name) {
  return "<slot image='" + name + "' url='https://" + name + "' packageName='com.orvane." + name + "'/>";
}

struct Promotion : testing::Test {
  Http::Text feed = "<feed frequency='1'>" + slot("A") + "</feed>", banner = png(196, 196);
  std::vector<std::string> fetched, opened;
  const Subscription links = Links::asked.listen([this](const std::string& url) { opened.push_back(url); });

  Promotion() {
    OrvaneServices::getInstance().address = "https://orvane.test";
    Http::steppedNetwork = [this](const std::string& url) {
      fetched.push_back(url);
      return url.starts_with("https://orvane.test/services/crosspromotion/xml/index.xml?") ? feed : banner;
    };
  }
  ~Promotion() override {
    OrvaneServices::getInstance().address = Settings::serviceAddress;
    Http::steppedNetwork = {};
  }

  // None if the intro follows the logo.
  static CrossPromotionPanel* afterLogo(MenuPlay& play) {
    play.waitFor<LogoState>();
    play.until([&] { return !play.in<LogoState>(); });
    play.frames(25);
    return play.in<IntroState>() ? nullptr : play.waitFor<CrossPromotionState>(0).panel.get();
  }
};

TEST_F(Promotion, NothingIsFetchedWhileThereIsNoService) {
  OrvaneServices::getInstance().address = "https://services.orvane.example";
  MenuPlay play;
  EXPECT_FALSE(afterLogo(play));
  EXPECT_TRUE(fetched.empty());
}

TEST_F(Promotion, TheSlotsTakeTurnsAndBeginAnewAfterAnHour) {
  feed = "<feed frequency='1' start='1'>" + slot("A") + slot("B") + slot("Tindera2") + "</feed>";
  const TemporaryFolder storage;
  std::string shown;
  for (int start = 1; start <= 5; ++start) {
    MenuPlay play({.storage = storage});
    if (start == 5) Utils::Slot.gameDate1 -= std::chrono::minutes(70);
    shown += afterLogo(play) ? fetched.back() : "-";
  }
  EXPECT_EQ(shown, "-ABAA");
}

TEST_F(Promotion, OnlyTheBannerOpensItsLinkAndEveryWayLeadsToTheIntro) {
  using Use = std::function<void(MenuPlay&, CrossPromotionPanel&)>;
  const std::pair<Use, size_t> cases[] = {
      {[](auto& play, auto& panel) { play.tapOn(panel.bannerButton), play.tapOn(panel.bannerButton); }, 1},
      {[](auto& play, auto& panel) { play.tapOn(panel.frameButton); }, 0},
      {[](auto& play, auto&) { play.press(Key::enter); }, 0},
      {[](auto& play, auto&) { play.press(Key::left), play.press(Key::enter); }, 1},
      {[](auto& play, auto&) { play.press(Key::back), play.frames(10), play.press(Key::back); }, 0}};
  for (const auto& [use, links] : cases) {
    MenuPlay play;
    opened.clear();
    CrossPromotionPanel* panel = afterLogo(play);
    ASSERT_TRUE(panel);
    use(play, *panel);
    play.waitFor<IntroState>(21);
    EXPECT_EQ(opened, std::vector<std::string>(links, "https://A"));
  }
}

TEST_F(Promotion, WhatIsDamagedLeavesItOut) {
  const std::string good = *feed, picture = *banner;
  std::string deep;
  for (int i = 0; i < 50000; ++i) deep += "<a>";
  const std::pair<Http::Text, Http::Text> cases[] = {
      {{}, picture},
      {good.substr(0, 40), picture},
      {deep, picture},
      {"<feed frequency='1'/>", picture},
      {"<feed frequency='1x'>" + slot("A") + "</feed>", picture},
      {"<feed frequency='1' start='1e99'>" + slot("A") + "</feed>", picture},
      {good, {}},
      {good, "<html/>"},
      {good, picture.substr(0, 60)},
      {good, png(3000, 1)}};
  for (const auto& answers : cases) {
    std::tie(feed, banner) = answers;
    MenuPlay play;
    EXPECT_FALSE(afterLogo(play)) << &answers - cases;
  }
}

TEST_F(Promotion, AHostileOneOpensNoProgramAndCanAlwaysBeClosed) {
  feed = "<feed frequency='1e99'><slot image='A' url='file:///bin/sh'/></feed>";
  for (const auto& [width, height] : {std::pair{2048, 1}, {1, 2048}, {1, 1}, {2048, 2048}}) {
    banner = png(width, height);
    MenuPlay play;
    Utils::Slot.gameDate1 = Runtime::now();
    Utils::Slot.gameVariables[GameSlot::VARIABLE_CROSS_PROMOTION_SLOT] = -7;
    CrossPromotionPanel* panel = afterLogo(play);
    ASSERT_TRUE(panel);
    const Rectangle close = inkOf(panel->frameButton, play.game());
    EXPECT_TRUE(liesIn(close, {0, 0, 1280, 720}));
    EXPECT_GE(close.width, 32);
    panel->bannerButton.triggered.send(panel->bannerButton);
    EXPECT_TRUE(opened.empty());
  }
}

TEST_F(Promotion, ALateFeedTouchesNothing) {
  MenuPlay play;
  const GameSlot before = Utils::Slot;
  play.game().jumpTo(std::make_unique<IntroState>());
  play.frames(10);
  EXPECT_EQ(fetched.size(), 1u);
  EXPECT_TRUE(Utils::Slot == before && SaveManager::LocalData.slot[0] == before);
}
}  // namespace
