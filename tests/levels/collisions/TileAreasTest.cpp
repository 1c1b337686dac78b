/*
 * Checks how area markers turn into tile codes in the level's grid of 16-pixel cells. Each row
 * builds a room from one marker, writes out the cells that are not empty as text and compares it
 * with the expected text. A second test lets areas overlap to show which one wins.
 */
#include "levels/collisions/TileAreas.h"

#include <gtest/gtest.h>

#include "levels/LevelData.h"
#include "support/TestRoom.h"

namespace {
// The cells that are not empty: "column,row=code", with a * for icy ones.
std::string cells(const LevelData& data) {
  std::string text;
  for (int row = 0; row < data.T_HEIGHT; ++row)
    for (int column = 0; column < data.T_WIDTH; ++column) {
      const int code = data.getTileValueAt(column, row);
      if (code == 0) continue;
      // An icy slope cell at column 2, row 1 reads "2,1=6* ". The blank after each cell separates
      // them, so expected texts end with one too.
      text += std::to_string(column) + "," + std::to_string(row) + "=" + std::to_string(code) +
              (data.getTypeTileValueAt(column, row) == 1 ? "* " : " ");
    }
  return text;
}

TEST(TileAreas, WriteTheCellsThatTheyCover) {
  // Areas are fitted to the grid and the room: 8 wide still fills a column, -20 starts at column
  // 0, and 624, 304 keeps only the corner cell 39,19. At x 40, in mid-cell, CloudSlopeArea1 takes
  // column 3 but CloudSlopeArea2 takes column 2, and one only 8 wide writes nothing.
  const struct {
    const char* type;
    Rectangle area;
    const char* cells;
  } areas[] = {
      {"CollisionArea", {8, 8, 16, 16}, "1,1=1 "},
      {"CollisionArea", {32, 16, 8, 24}, "2,1=1 2,2=1 "},
      {"CollisionArea", {-20, 16, 32, 16}, "0,1=1 1,1=1 "},
      {"CollisionArea", {624, 304, 64, 64}, "39,19=1 "},
      {"CloudArea", {32, 16, 16, 16}, "2,1=2 "},
      {"TopCollisionArea", {32, 16, 16, 16}, "2,1=10 "},
      {"NoClimbCollisionArea", {32, 16, 16, 16}, "2,1=11 "},
      {"SmallCollisionArea", {32, 16, 16, 16}, "2,1=14 "},
      {"FooCollisionArea", {32, 16, 16, 16}, "2,1=15 "},
      {"IceArea", {32, 16, 16, 16}, "2,1=13 "},
      {"CloudSlopeArea1", {40, 16, 16, 16}, "3,1=4 "},
      {"CloudSlopeArea2", {40, 16, 16, 16}, "2,1=5 "},
      {"CloudSlopeArea2", {40, 16, 8, 24}, ""},
      {"CloudSlopeArea3", {40, 16, 48, 16}, "2,1=6 3,1=7 4,1=7 "},
      {"CloudSlopeArea4", {40, 16, 48, 16}, "2,1=8 3,1=9 4,1=9 "},
      {"CloudSlopeArea5", {40, 16, 32, 16}, "2,1=6* 3,1=7* "},
      {"CloudSlopeArea6", {40, 16, 32, 16}, "2,1=8* 3,1=9* "},
      {"CloudSlopeArea7", {40, 16, 16, 16}, "3,1=4* "},
      {"CloudSlopeArea8", {40, 16, 16, 16}, "2,1=5* "},
  };
  for (const auto& [type, area, expected] : areas) {
    TestRoom room(marker(type, area));
    EXPECT_EQ(cells(*room.levelData), expected) << type;
    room.exitLevel();
  }
}

TEST(TileAreas, TheLastOneDecides) {
  // The cloud comes last and takes column 3 from the first ice area. The ice type is that of the
  // second, "ice_2".
  TestRoom room(marker("IceArea", {32, 16, 32, 16}, "ice_1") + marker("IceArea", {64, 16, 16, 16}, "ice_2") +
                marker("CloudArea", {48, 16, 16, 16}));
  EXPECT_EQ(cells(*room.levelData), "2,1=13 3,1=2 4,1=13 ");
  EXPECT_EQ(Utils::ICE_TYPE, 2);
}
}  // namespace
