/*
 * Builds texts in the device's fonts and checks their widths, line breaks and colour.
 * Runtime::start sets the language before each text is measured, as letters and breaks depend on
 * it. The first two tests only read sizes and line counts; the last one draws through an
 * Application.
 */
#include "platform/DeviceText.h"

#include <gtest/gtest.h>

#include "platform/Application.h"
#include "support/Pixels.h"

namespace {
double widthOf(const char* text, const TextFormat& format = {.size = 30}) {
  return DeviceText(text, format).width();
}

// Letters that no font has are drawn as boxes of another width than these.
TEST(DeviceText, HasTheLettersOfTheLanguagesThatNeedIt) {
  Runtime::start({.language = "ja-JP", .stepped = true});
  EXPECT_EQ(widthOf("六つの鈴、ベル"), 7 * 30);
  Runtime::start({.language = "zh-CN", .stepped = true});
  EXPECT_EQ(widthOf("六只猫，铃铛"), 6 * 30);
  Runtime::start({.language = "ru-RU", .stepped = true});
  EXPECT_GT(widthOf("Ж"), widthOf("Г"));
  EXPECT_GT(widthOf("Шесть", {.size = 30, .bold = true}), widthOf("Шесть"));
  EXPECT_EQ(widthOf(""), 0);
}

TEST(DeviceText, BreaksLinesWhereTheLanguageAllowsIt) {
  Runtime::start({.language = "ja-JP", .stepped = true});
  // Six of the eight letters would fit into 200, but the break comes after five, 5 × 30 = 150, and
  // leaves 木だ。 for the second line.
  const DeviceText one("とげとげの木だ。", {.size = 30}),
      two("とげとげの木だ。", {.size = 30, .wrapWidth = 200});
  EXPECT_EQ(one.numLines(), 1);
  EXPECT_EQ(two.numLines(), 2);
  EXPECT_EQ(two.width(), 150);  // the tree stays whole
  EXPECT_EQ(two.height(), 2 * one.height());
  EXPECT_EQ(DeviceText("とげとげとげとげ", {.size = 30, .wrapWidth = 130}).numLines(),
            2);  // must break somewhere
  EXPECT_EQ(DeviceText("Шесть котов", {.size = 30, .wrapWidth = 120}).numLines(), 2);
}

TEST(DeviceText, IsDrawnInItsColour) {
  Application application({.width = 8, .height = 4, .stepped = true});
  application.stage.color = 0;
  DeviceText block("█", {.size = 20, .color = 0xFF0000});
  // Raised by half its height, the block has its middle on the top row, so a gap above the glyph
  // can't reach the pixels compared.
  block.y = -block.height() / 2;
  application.stage.addChild(block);
  EXPECT_EQ(drawn(application.stage).substr(0, 8), "RRRRRRRR");
}
}  // namespace
