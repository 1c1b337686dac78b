#include <gtest/gtest.h>

#include "game_utils/LevelItems.h"
#include "interfaces/panels/CounterPanels.h"
#include "interfaces/panels/TextPanel.h"
#include "interfaces/texts/GameTextArea.h"
#include "support/TestRoom.h"

struct TextsTest : TestStage, testing::Test {};

TEST_F(TextsTest, ALineIsAsWideAsItsGlyphsAndSymbols) {
  const struct {
    const char* text;
    Font::Type type;
    TextOptions options;
    int width;
    size_t glyphs;
  } cases[] = {{"Ab", Font::TYPE_SMALL_WHITE, {}, 13, 2},
               {"mi", Font::TYPE_BIG, {}, 30, 2},
               {"Iíé", Font::TYPE_SMALL_DARK, {}, 13, 3},
               {"", Font::TYPE_BIG, {}, 1, 0},
               {"", Font::TYPE_SMALL_DARK, {.coin = true, .bell = true}, 7, 0},
               {" \u00A0", Font::TYPE_SMALL_DARK, {}, 6, 0},
               {"&", Font::TYPE_SMALL_DARK, {}, 16, 1},
               {"a\n猫a", Font::TYPE_SMALL_DARK, {}, 14, 2},  // what the font lacks takes no room
               {"a", Font::TYPE_SMALL_DARK, {.key = true}, 33, 1}};
  for (const auto& [text, type, options, width, glyphs] : cases) {
    GameText line("something else", type, options);
    line.updateText(text);
    EXPECT_EQ(line.WIDTH, width) << text;
    EXPECT_EQ(line.images.size(), glyphs) << text;
  }
  Utils::Lang = "_fr";
  EXPECT_EQ(GameText("mi").WIDTH, 28);
}

TEST_F(TextsTest, LettersFillTheHeightThatTheirOwnersReckonWith) {
  for (const Font::Type type : {Font::TYPE_BIG, Font::TYPE_SMALL_DARK}) {
    const GameText text("b", type);
    const Image& glyph = *text.images[0];
    EXPECT_EQ(glyph.picture.drawn.y - glyph.pivotY, 0);
    EXPECT_EQ(glyph.picture.drawn.height, text.HEIGHT);
  }
}

TEST_F(TextsTest, TheDeviceFontIsOnePictureBehindTheSymbol) {
  GameText text("250", Font::TYPE_SMALL_WHITE, {.coin = true, .forceFonts = true});
  text.setColor(0x123456);
  ASSERT_EQ(text.images.size(), 1u);
  EXPECT_EQ(text.images[0]->tint, 0x123456u);
  EXPECT_EQ(text.coinIcon.tint, 0xFFFFFFu);
  const Rectangle letters = text.images[0]->boundsInParent();
  EXPECT_NEAR(letters.x, 9, 0.01);
  EXPECT_NEAR(letters.right(), text.WIDTH - 3, 1);
}

TEST_F(TextsTest, AnAreaBreaksBeforeTheWordThatWouldReachItsEdge) {
  const GameTextArea narrow("aa bb cc", Font::TYPE_SMALL_DARK, 40, 64, true);
  EXPECT_EQ(narrow.LINES_WIDTH, std::vector({30, 12}));
  EXPECT_EQ(narrow.WIDTH, 36);
  EXPECT_EQ(narrow.getLinesHeight(), 20);
  EXPECT_EQ(narrow.containers[0].x, 5);
  EXPECT_EQ(narrow.containers[1].x, 14);
  EXPECT_EQ(narrow.images.back()->y, 10);
  EXPECT_EQ(GameTextArea("aa bb cc", Font::TYPE_SMALL_DARK, 50).LINES_AMOUNT, 1);
  EXPECT_EQ(GameTextArea("aa bb cc", Font::TYPE_SMALL_DARK, 51).LINES_WIDTH, std::vector({50}));
  EXPECT_EQ(GameTextArea("aabbccdd", Font::TYPE_SMALL_DARK, 20).LINES_AMOUNT, 0);

  Utils::EnableFontStrings = true;
  const GameTextArea device("aa bb cc", Font::TYPE_SMALL_DARK, 20);
  EXPECT_EQ(device.LINES_AMOUNT, 2);
  EXPECT_NEAR(device.getLinesHeight(), device.height(), 3);
}

TEST_F(TextsTest, APlateFitsItsTitleOrSqueezesIt) {
  const TextPanel free("aaaa");
  EXPECT_EQ(free.boundsInParent().width, 57 + 32);
  EXPECT_EQ(free.HEIGHT, 26);
  EXPECT_EQ(Point(free.gameText.x, free.gameText.y), Point(16, 6));

  TextPanel plate("aaaa", 65, 26);
  EXPECT_EQ(plate.gameText.scaleX, 1);
  plate.updateText("aaaaaaaa");
  EXPECT_EQ(plate.gameText.x, 8);
  EXPECT_NEAR(plate.gameText.width(), 65 - 16, 1);
  plate.updateText("aa");
  EXPECT_EQ(plate.gameText.scaleX, 1);
}

TEST_F(TextsTest, APanelsPiecesCloseIntoOneBox) {
  BluePanel panel(100, 40);
  double area = 0;
  for (const DisplayObject* piece : panel.children()) area += piece->width() * piece->height();
  EXPECT_EQ(area, 100 * 40);
  panel.drawLine(8, 18, 84);
  EXPECT_EQ(panel.boundsInParent(), Rectangle(0, 0, 100, 40));
  EXPECT_EQ(panel.children().back()->boundsInParent().right(), 92);
}

TEST_F(TextsTest, CountersFollowTheInventory) {
  auto& owned = Utils::Slot.playerInventory;
  owned[LevelItems::ITEM_COIN] = 7;
  CoinsPanel coins;
  KuroCoinsPanel kuro;
  const auto kurosDigits = [&] {
    kuro.update();
    std::string digits;
    for (const auto& glyph : dynamic_cast<GameText&>(*kuro.childAt(1)).images)
      for (const char digit : std::string("0123456789/"))
        if (glyph->picture.source == "dialogChar_{47..57}"_hud(digit).operator TextureRegion().source)
          digits += digit;
    return digits;
  };
  EXPECT_EQ(coins.WIDTH, 21);
  EXPECT_EQ(kurosDigits(), "007/500");
  owned[LevelItems::ITEM_COIN] = 1250;
  coins.updateAmount();
  EXPECT_EQ(coins.WIDTH, 36);
  EXPECT_EQ(kurosDigits(), "500/500");

  const std::pair<int, std::vector<double>> bells[] = {
      {7, {0, 20, 34}}, {10, {0, 20, 31}}, {117, {0, 20, 31, 42}}};
  for (const auto& [count, places] : bells) {
    owned[LevelItems::ITEM_BELL] = count;
    const MapItemsPanel panel;
    std::vector<double> found;
    for (const DisplayObject* picture : panel.children()) found.push_back(picture->x);
    EXPECT_EQ(found, places);
  }
}
