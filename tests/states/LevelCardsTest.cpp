#include "states/fading/LevelCompleteFadeState.h"
#include "states/fading/LevelIntroFadeState.h"
#include "support/PanelRoom.h"

namespace {
bool curtainCoversTheScreen(const LevelCard& card) {
  const Rectangle curtain = card.container.childAt(0)->boundsInParent();
  return curtain.x <= 0 && curtain.y <= 0 && curtain.right() >= Utils::WIDTH &&
         curtain.bottom() >= Utils::HEIGHT;
}

TEST(LevelCards, NameALevelByItsWorld) {
  for (const auto& [level, number] : {std::pair{3, "1-3"}, {8, "1-8"}, {9, "2-1"}, {21, "3-*"}, {252, "2-?"}})
    EXPECT_EQ(LevelIntroFadeState::numberOf(level), number);
}

TEST(LevelCards, TheFirstRoomIsBuiltBehindTheCurtain) {
  Play play;
  play.game().enterMap();
  play.frames(900);
  play.press(Key::enter);
  play.until([&] { return play.game().overlay(); });
  const auto& card = dynamic_cast<const LevelIntroFadeState&>(*play.game().overlay());
  EXPECT_FALSE(curtainCoversTheScreen(card));
  EXPECT_NEAR(play.until([&] { return play.room(); }), 68, 1);
  EXPECT_EQ(card.levelTitleText.x, Utils::WIDTH / 2);
  EXPECT_NEAR(play.until([&] { return !curtainCoversTheScreen(card); }), 61, 1);
  EXPECT_NEAR(play.until([&] { return !play.game().overlay(); }), 15, 1);
}

TEST(LevelCards, ARecordBlinksAndStaysLonger) {
  PanelRoom play;
  for (const bool isRecord : {true, false}) {
    play.enterRoom("TestMap");
    play.frames(30);
    Utils::PlayerItems = isRecord ? 1 : 4;
    Utils::PlayerCoins = 50;
    Utils::PERFECT_GAME = isRecord;
    play.room()->LEVEL_WON_FLAG = true;
    play.frames(2);
    const auto& card = dynamic_cast<const LevelCompleteFadeState&>(*play.game().overlay());
    int frames = 0, dark = 0;
    for (; frames < 64; ++frames, play.frames(1)) dark += !card.time.value.visible;
    EXPECT_EQ(dark, isRecord ? 22 : 0);
    EXPECT_EQ(card.perfectText.visible, isRecord);
    EXPECT_EQ(card.itemsPanel.itemsSprite[0]->frame, ItemRow::owned);
    EXPECT_EQ(card.itemsPanel.itemsSprite[2]->frame, isRecord ? ItemRow::hidden : ItemRow::owned);
    EXPECT_EQ(card.coinsPanel.width(), CoinsPanel().width());  // with the coins of this run
    frames += play.until([&] { return !play.game().overlay(); });
    EXPECT_NEAR(frames, isRecord ? 195 : 115, 2);
    EXPECT_FALSE(play.room());
  }
}
}  // namespace
