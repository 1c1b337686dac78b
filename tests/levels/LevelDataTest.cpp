/*
 * Checks how a room's grid of 16-pixel cells is filled, measured and searched. The tests build a
 * small room whose cells start at 0, write codes into it by pixel area or by cell, and read them
 * back; a read outside the grid gives -1.
 */
#include "levels/LevelData.h"

#include <gtest/gtest.h>

namespace {
LevelData room(int width, int height) {
  LevelData data;
  data.START_X = data.START_Y = 0;
  data.END_X = width, data.END_Y = height;
  data.init();
  return data;
}

TEST(LevelData, FillsTheNearestCells) {
  // Position and size are rounded apart: 8 becomes cell 1 and a width of 24 two columns, while a
  // width of 7 fills nothing. The area from -20 starts at column 0 and still fills two columns.
  const struct {
    Rectangle area;
    int left, top, columns, rows;
  } cases[] = {
      {{7, 0, 16, 16}, 0, 0, 1, 1},   {{8, 8, 32, 16}, 1, 1, 2, 1},    {{0, 0, 24, 23}, 0, 0, 2, 1},
      {{-20, 0, 32, 16}, 0, 0, 2, 1}, {{144, 80, 64, 64}, 9, 5, 1, 1},  // the rest lies outside
      {{0, 0, 7, 16}, 0, 0, 0, 0},
  };
  for (const auto& [area, left, top, columns, rows] : cases) {
    LevelData data = room(160, 96);
    data.setTileValueToArea(area, 13);
    data.setTypeTileValueToArea(area, 1);
    for (int column = -1; column <= 10; ++column)
      for (int row = -1; row <= 6; ++row) {
        const bool outside = column < 0 || row < 0 || column == 10 || row == 6;
        const bool filled = left <= column && column < left + columns && top <= row && row < top + rows;
        EXPECT_EQ(data.getTileValueAt(column, row), outside ? -1 : filled ? 13 : 0) << column << " " << row;
        EXPECT_EQ(data.getTypeTileValueAt(column, row), outside ? -1 : filled) << column << " " << row;
      }
  }
}

TEST(LevelData, CountsHalfACellAsOne) {
  EXPECT_EQ(room(160 + 7, 96).T_WIDTH, 10);
  EXPECT_EQ(room(160 + 8, 96).T_WIDTH, 11);
  EXPECT_EQ(room(-160, 96).getTileValueAt(0, 0), -1);
}

TEST(LevelData, LooksForOccupiedCells) {
  LevelData data = room(160, 96);
  // This cell covers x from 48 to 63, so a width of 55, whose last look is at 40, misses it and 56
  // finds it at 48.
  data.setTileValueAt(3, 1, 15);
  EXPECT_FALSE(data.isAreaContainingCollisionTiles({0, 0, 55, 32}));  // looks at x = 0, 8 … 40
  EXPECT_TRUE(data.isAreaContainingCollisionTiles({0, 0, 56, 32}));
  EXPECT_FALSE(data.isAreaContainingCollisionTiles({50, 20, 7, 7}));  // smaller than the step
  EXPECT_TRUE(data.isAreaContainingCollisionTiles({150, 0, 32, 8}));  // outside the room counts as occupied
}
}  // namespace
