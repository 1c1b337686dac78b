/*
 * Starts the whole game through Play and checks what a player meets first: the language, the count
 * of sessions, the black entry and the logo with the ways to leave it. The later tests count
 * frames exactly; the logo state appears in frame 31.
 */
#include <gtest/gtest.h>

#include "SoundSystem.h"
#include "Utils.h"
#include "platform/MobileServices.h"
#include "play/Play.h"
#include "support/TemporaryFolder.h"

// Region matters for Portuguese, where only pt-BR gets its own table here. Both separators are
// accepted, and an unknown language or a tag as short as "f" falls back to English.
TEST(Start, PicksTheLanguageOfTheDevice) {
  const struct {
    const char* tag;
    const char* table;
    bool deviceFont;
  } cases[] = {{"pt-PT", "_en", false}, {"pt-BR", "_pt", false}, {"zh-Hant", "_zh", true},
               {"ru-RU", "_ru", true},  {"ja", "_ja", true},     {"de_AT", "_de", false},
               {"nl-NL", "_en", false}, {"f", "_en", false}};
  for (const auto& expected : cases) {
    const Play play({.language = expected.tag});
    EXPECT_EQ(Utils::Lang, expected.table) << expected.tag;
    EXPECT_EQ(Utils::EnableFontStrings, expected.deviceFont) << expected.tag;
  }
}

TEST(Start, KeepsToTheFontsOfAnOldPhone) {
  // Both values must be set before Play is made, because the language is chosen during its
  // construction.
  MobileServices::supported = true;
  MobileServices::systemVersion = "7.1.2";
  const Play play({.phone = true, .language = "ja-JP"});
  EXPECT_EQ(Utils::Lang, "_en");
  EXPECT_FALSE(Utils::EnableFontStrings);
}

TEST(Start, CountsTheStarts) {
  const TemporaryFolder storage;
  for (int start = 1; start <= 2; ++start) {
    // Each round makes a new game on the same folder, so the second can reach 2 only by reading
    // what the first has stored.
    const Play play({.storage = storage});
    EXPECT_EQ(Utils::Slot.gameVariables[GameSlot::VARIABLE_GAME_SESSIONS], start);
  }
}

namespace {
// Cuts the name out of the state line: "state=LogoState room" has " room" at 15, and 15 - 0 - 6
// leaves the nine letters of LogoState.
std::string stateAfter(Play& play, int frames) {
  play.frames(frames);
  const std::string line = play.state();
  return line.substr(line.find("state=") + 6, line.find(" room") - line.find("state=") - 6);
}
// With an even number of rows, the middle of the buffer is the first pixel of a row.
unsigned leftEdge(Play& play) {
  const std::vector<uint8_t> pixels = play.pixels();
  const size_t at = pixels.size() / 2;
  return pixels[at] << 16 | pixels[at + 1] << 8 | pixels[at + 2];
}
}  // namespace

TEST(Start, LeadsThroughBlackToTheLogo) {
  Play play;
  EXPECT_EQ(stateAfter(play, 30), "GameEntryState");
  EXPECT_EQ(leftEdge(play), 0x000000u);
  EXPECT_EQ(stateAfter(play, 1), "LogoState");
  play.frames(19);
  EXPECT_EQ(leftEdge(play), 0x83769Cu);  // the fade removes itself in its 20th update
}

TEST(Start, ATapEndsTheLogoFromItsThirtiethUpdateOn) {
  Play play;
  play.frames(31 + 29);
  play.tap(100, 100);
  // Leaving takes 21 frames, as the second tap shows, so an accepted first tap would have changed
  // the state by now.
  EXPECT_EQ(stateAfter(play, 21), "LogoState");
  play.tap(100, 100);
  const IState* logo = play.game().state();
  play.frames(20);
  EXPECT_EQ(play.game().state(), logo);
  play.frames(1);
  EXPECT_NE(play.game().state(), logo);
}

TEST(Start, EscapeEndsTheLogoAndNotTheGame) {
  Play play;
  EXPECT_FALSE(Stage::instance().key(Key::back, true));  // before there is a logo
  play.frames(31 + 30);
  EXPECT_FALSE(Stage::instance().key(Key::back, true));
  EXPECT_NE(stateAfter(play, 21), "LogoState");
}
