/*
 * Checks how tile records turn into placed images, and that a room's solid ground has art drawn on
 * it. The fixture supplies an empty back and top world; its tests build Tiles from records and
 * compare images and backImages with expected rectangles in creation order. The last test builds a
 * whole room instead and looks for a point of its solid tiles in both lists.
 */
#include "levels/backgrounds/Tiles.h"

#include <gtest/gtest.h>

#include "TextureManager.h"
#include "Utils.h"
#include "levels/LevelData.h"
#include "levels/TestLevel.h"
#include "levels/backgrounds/BackgroundsManager.h"
#include "support/TestRoom.h"

namespace {
class TilesTest : public testing::Test {
 protected:
  void SetUp() override {
    TextureManager::Init();
    // gtest makes a fresh fixture for each test, so these global pointers must be turned to the
    // new containers before a test builds its Tiles.
    Utils::backWorld = &backWorld;
    Utils::topWorld = &topWorld;
  }

  Container backWorld, topWorld;
};

constexpr int kTop = 121, kRail = 158, kWall = 129, kShifted = 42, kRing = 44;  // kWall is drawn behind

TEST_F(TilesTest, StandWhereTheirMarkersSay) {
  // The two values after the size mirror across and up. A size of 15.5 by 32.4 becomes 16 by 32,
  // and -2.5 becomes -2, where std::round would give -3.
  const struct {
    GenericScript tile;
    Rectangle covered;
  } cases[] = {
      {{kTop, 32, 48, 16, 16}, {32, 48, 16, 16}},        {{kTop, 32, 48, 15.5, 32.4}, {32, 48, 16, 32}},
      {{kTop, 32, 48, 16, 16, 1}, {16, 48, 16, 16}},     // mirrored it goes to the left
      {{kTop, 32, 48, 16, 16, 0, 1}, {32, 32, 16, 16}},  // or up
      {{kTop, 32, 48, 32, 32, 1}, {16, 48, 16, 32}},     // and is not stretched that way
      {{kRail, 2.5, -2.5, 16, 15}, {3, -2, 16, 15}},     // halves go up
      {{kShifted, 32, 48, 16, 16}, {16, 48, 16, 16}},    // its own place is its right edge
      {{kShifted, 32, 48, 16, 16, 1}, {32, 48, 16, 16}},
  };
  std::vector<GenericScript> records;
  for (const auto& [tile, covered] : cases) records.push_back(tile);
  const Tiles tiles(records);
  ASSERT_EQ(tiles.images.size(), std::size(cases));
  for (std::size_t i = 0; i < std::size(cases); ++i)
    EXPECT_EQ(tiles.images[i]->boundsInParent(), cases[i].covered) << i;
}

TEST_F(TilesTest, RingsCloseBehindAllOtherTiles) {
  std::vector<GenericScript> records{{kRing, 100, 50}, {kWall, 0, 0, 16, 16}, {kRing, 300, 50}};
  const Tiles tiles(records);
  EXPECT_TRUE(tiles.images.empty());
  // Record order holds for the wall and each ring's first corner; the other corners follow round
  // by round. The ring at 100, 50 goes on through 132, 50 and 132, 82 to 100, 82.
  const Rectangle expected[] = {{100, 50, 32, 32}, {0, 0, 16, 16},    {300, 50, 32, 32}, {132, 50, 32, 32},
                                {332, 50, 32, 32},  // the second corners, then the third
                                {132, 82, 32, 32}, {332, 82, 32, 32}, {100, 82, 32, 32}, {300, 82, 32, 32}};
  ASSERT_EQ(tiles.backImages.size(), std::size(expected));
  for (std::size_t i = 0; i < std::size(expected); ++i)
    EXPECT_EQ(tiles.backImages[i]->boundsInParent(), expected[i]) << i;
}

TEST_F(TilesTest, ScrollWithTheCameraUntilTheRoomEnds) {
  std::vector<GenericScript> records{{kTop, 32, 48, 16, 16}, {kWall, 0, 0, 16, 16}};
  {
    Tiles tiles(records);
    tiles.addTile(std::make_unique<Image>("crate_tile_2"_sprite));
    tiles.updateScreenPosition({100, 37});
    EXPECT_EQ(tiles.images[0]->localToGlobal({0, 0}), Point(32 - 100, 48 - 37));
    EXPECT_EQ(tiles.images[1]->localToGlobal({0, 0}), Point(-100, -37));
    EXPECT_EQ(tiles.backImages[0]->localToGlobal({0, 0}), Point(-100, -37));
    // Three tiles make only two children, so the worlds hold groups, which must be gone once the
    // block ends.
    EXPECT_EQ(topWorld.numChildren() + backWorld.numChildren(), 2);
  }
  EXPECT_EQ(topWorld.numChildren() + backWorld.numChildren(), 0);
}

// The build dresses whatever ground a room has.
TEST(RoomArtTest, ShowsWhatIsSolid) {
  TestStage stage;
  TestLevel room;
  const Tiles& tiles = room.backgroundsManager->tiles;
  const auto isDrawn = [&](Point point) {
    const auto covers = [&](const auto& tile) { return tile->boundsInParent().contains(point); };
    return std::ranges::any_of(tiles.images, covers) || std::ranges::any_of(tiles.backImages, covers);
  };
  int solid = 0;
  for (int row = 0; row < room.levelData->T_HEIGHT; ++row)
    for (int column = 0; column < room.levelData->T_WIDTH; ++column) {
      if (room.levelData->getTileValueAt(column, row) == 0) continue;
      // Column 2, row 3 is sampled at 40, 55.
      EXPECT_TRUE(isDrawn({column * 16 + 8.0, row * 16 + 7.0})) << column << ' ' << row;
      ++solid;
    }
  // Without a minimum, a room with no solid tiles would pass unchecked.
  EXPECT_GT(solid, 1000);
  room.exitLevel();
}
}  // namespace
