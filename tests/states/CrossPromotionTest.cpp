/*
 * Plays the start of the game up to the panel that advertises other games, with a feed and a
 * banner chosen by the test. After the logo comes either this panel or, if anything about the
 * answers is wrong, the intro. Most tests answer requests at once from two strings; one uses
 * servers and real time, to show that no answer, however large or slow, holds up the start.
 */
#include <stb/stb_image_write.h>
#include <zlib.h>

#include "game_utils/SaveManager.h"
#include "orvane/OrvaneServices.h"
#include "platform/Http.h"
#include "platform/Links.h"
#include "platform/Mailbox.h"
#include "states/CrossPromotionState.h"
#include "states/IntroState.h"
#include "states/LogoState.h"
#include "support/Ink.h"
#include "support/MenuPlay.h"
#include "support/Server.h"
#include "support/TemporaryFolder.h"

namespace {
std::string png(int width, int height) {
  std::string file;
  // The writer hands over the file in pieces, which are gathered in the string behind the first
  // pointer.
  const auto append = [](void* to, void* bytes, int size) {
    static_cast<std::string*>(to)->append(static_cast<char*>(bytes), size);
  };
  stbi_write_png_to_func(append, &file, width, height, 1, std::string(width * height, 'x').data(), width);
  return file;
}

// One grey pixel, with a hundred megabytes packed behind it.
std::string swollenPng() {
  const std::vector<Bytef> zeros(100 << 20);
  std::string packed(1 << 20, 0);
  // Goes in as the room available and comes back as the bytes used, by which the string is cut
  // below.
  uLongf size = packed.size();
  compress2(reinterpret_cast<Bytef*>(packed.data()), &size, zeros.data(), zeros.size(), Z_BEST_SPEED);
  // PNG stores lengths as four bytes, highest first. The first can be 0, since the packed data
  // fits into one megabyte.
  const std::string pixel = png(1, 1), length = {0, char(size >> 16), char(size >> 8), char(size)};
  // The head is the signature of 8 bytes and the header chunk of 25; the end is a checksum of 4
  // and the closing chunk of 12.
  constexpr int kHead = 33, kEnd = 16;  // the end begins with the sum of the data, which nobody checks
  return pixel.substr(0, kHead) + length + "IDAT" + packed.substr(0, size) +
         pixel.substr(pixel.size() - kEnd);
}

// A progressive JPEG of 2048 × 2048 pixels that asks for so many empty scans.
std::string scannedJpeg(int scans) {
  using namespace std::string_literals;
  // The suffix s keeps the zero bytes, at which a plain literal would be cut off.
  std::string file = "\xFF\xD8\xFF\xDB\0\x43\0"s + std::string(64, 1) +
                     "\xFF\xC2\0\x0B\x08\x08\0\x08\0\1\1\x11\0"s + "\xFF\xC4\0\x14\0\1"s + std::string(16, 0);
  while (scans--) file += "\xFF\xDA\0\x08\1\1\0\0\0\0"s;
  return file + "\xFF\xD9";
}

std::string slot(const std::string& name) {
  return "<slot image='" + name + "' url='https://" + name + "' packageName='com.orvane." + name + "'/>";
}

// Both answers are looked up when a request comes in, so a test may change them before it starts
// the game. Each address asked for and each link opened is noted.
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
  // The network function refers to this object and must not outlive it; the address is shared by
  // all tests and is put back.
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
  // With this address not even the feed is asked for.
  EXPECT_FALSE(afterLogo(play));
  EXPECT_TRUE(fetched.empty());
}

TEST_F(Promotion, TheSlotsTakeTurnsAndBeginAnewAfterAnHour) {
  feed = "<feed frequency='1' start='1'>" + slot("A") + slot("B") + slot("Tindera2") + "</feed>";
  const TemporaryFolder storage;
  std::string shown;
  for (int start = 1; start <= 5; ++start) {
    MenuPlay play({.storage = storage});
    // More than an hour has passed since the noted date, so the turns begin anew.
    if (start == 5) Utils::Slot.gameDate1 -= std::chrono::minutes(70);
    shown += afterLogo(play) ? fetched.back() : "-";
  }
  // start='1' leaves out the first start. Then A, B and A take turns; the fifth would be B, but
  // shows A because of the hour. The third slot does not turn up at all.
  EXPECT_EQ(shown, "-ABAA");
}

TEST_F(Promotion, OnlyTheBannerOpensItsLinkAndEveryWayLeadsToTheIntro) {
  using Use = std::function<void(MenuPlay&, CrossPromotionPanel&)>;
  // The number says how often the link opens. Two taps on the banner open it once, and Enter opens
  // it only after Left has moved to the banner.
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
    // Makes as many copies as links are expected, so 0 stands for an empty list.
    EXPECT_EQ(opened, std::vector<std::string>(links, "https://A"));
  }
}

TEST_F(Promotion, WhatIsDamagedLeavesItOut) {
  // Copies, because the loop below overwrites both members.
  const std::string good = *feed, picture = *banner;
  std::string deep;
  // Elements nested this deep would exhaust the stack of a reader that calls itself for each
  // level.
  for (int i = 0; i < 50000; ++i) deep += "<a>";
  // Each pair is the feed and the banner; {} means no answer at all. The first six spoil the feed,
  // the rest the picture.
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
    // The difference of the addresses is the number of the case.
    EXPECT_FALSE(afterLogo(play)) << &answers - cases;
  }
}

TEST_F(Promotion, AHostileOneOpensNoProgramAndCanAlwaysBeClosed) {
  feed = "<feed frequency='1e99'><slot image='A' url='file:///bin/sh'/></feed>";
  // Extreme shapes up to 2048 pixels a side are accepted, and the panel must cope with each.
  for (const auto& [width, height] : {std::pair{2048, 1}, {1, 2048}, {1, 1}, {2048, 2048}}) {
    banner = png(width, height);
    MenuPlay play;
    // With the date set to now the hour is not over, so the turns do not begin anew and the -7 has
    // to be dealt with.
    Utils::Slot.gameDate1 = Runtime::now();
    Utils::Slot.gameVariables[GameSlot::VARIABLE_CROSS_PROMOTION_SLOT] = -7;
    CrossPromotionPanel* panel = afterLogo(play);
    ASSERT_TRUE(panel);
    // The button that closes the panel must lie within the picture and be at least 32 wide,
    // whatever the banner's size.
    const Rectangle close = inkOf(panel->frameButton, play.game());
    EXPECT_TRUE(liesIn(close, {0, 0, 1280, 720}));
    EXPECT_GE(close.width, 32);
    // Triggered directly, so the result does not depend on where the banner can be touched.
    panel->bannerButton.triggered.send(panel->bannerButton);
    EXPECT_TRUE(opened.empty());
  }
}

TEST_F(Promotion, OverTheRealNetworkNothingHoldsUpTheStart) {
  // The small pictures are good; the others are too long, unpack to far too much or take very long
  // to decode.
  const Server pictures({{"good", Server::page(*banner)},
                         {"jpeg", Server::page(scannedJpeg(3))},
                         {"huge", Server::page(*banner + std::string(5 << 20, 0))},
                         {"swollen", Server::page(swollenPng())},
                         {"endless", Server::page(scannedJpeg(300'000))}});
  const auto feedOf = [](const std::string& image) {
    return "<f frequency='1'><slot image='" + image + "'/></f>";
  };
  const std::pair<std::string, bool> cases[] = {
      {feedOf(pictures.url + "good"), true},     {feedOf(pictures.url + "jpeg"), true},
      {feedOf(pictures.url + "huge"), false},    {feedOf(pictures.url + "swollen"), false},
      {feedOf(pictures.url + "endless"), false}, {feedOf("file:///dev/zero"), false},
      {feedOf(pictures.url + "silence"), false}};
  for (const auto& [text, isShown] : cases) {
    const Server service({{"/services/crosspromotion/xml/index.xml", Server::page(text)}});
    OrvaneServices& services = OrvaneServices::getInstance();
    // Empty while the game is set up, so that nothing is asked before the clock has been switched
    // to real time.
    services.address = "";
    MenuPlay play;
    Runtime::start({.storage = Runtime::storageFolder()});  // real time, for its downloads
    services.address = service.url;
    const int askedBefore = pictures.asked;
    services.Init();
    const auto isAnswered = [&] {
      // Nobody answers this one, so neither flag would tell; it is enough that the request has
      // arrived. The server is shared by all cases, hence the count from before.
      if (text.find("silence") != text.npos) return pictures.asked > askedBefore;
      return CrossPromotionPanel::IMAGE_LOADED || CrossPromotionPanel::ERROR_LOADING;
    };
    while (!isAnswered() && Runtime::milliseconds() < 20'000) Mailbox::deliver(), usleep(1000);
    EXPECT_TRUE(isAnswered()) << text;
    EXPECT_EQ(afterLogo(play) != nullptr, isShown) << text;
    // The limit covers the waiting and the way past the logo together.
    EXPECT_LT(Runtime::milliseconds(), 20'000) << text;
  }
}

TEST_F(Promotion, ALateFeedTouchesNothing) {
  MenuPlay play;
  const GameSlot before = Utils::Slot;
  // Leaves the logo early, so the feed's answer finds the intro already there.
  play.game().jumpTo(std::make_unique<IntroState>());
  play.frames(10);
  // The single request is the feed; no banner was asked for after it.
  EXPECT_EQ(fetched.size(), 1u);
  // Neither the slot in use nor the saved one may have changed.
  EXPECT_TRUE(Utils::Slot == before && SaveManager::LocalData.slot[0] == before);
}
}  // namespace
