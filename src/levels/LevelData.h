#pragma once

#include <array>
#include <vector>

#include "levels/TileCode.h"
#include "platform/Geometry.h"

// The geometry of a room: its bounds, and the TileCode of each cell of 16 by 16 pixels.
class LevelData {
 public:
  int LEVEL_WIDTH = 0, LEVEL_HEIGHT = 0;                                         // in pixels
  int LEFT_MARGIN = -1, RIGHT_MARGIN = -1, TOP_MARGIN = -1, BOTTOM_MARGIN = -1;  // limits of the camera
  int T_WIDTH = 0, T_HEIGHT = 0;                                                 // in cells
  int START_X = kMissing, START_Y = kMissing, END_X = 0, END_Y = 0;
  std::array<Point, 5> butterflyPositions{};

  // Makes the grid, all empty, once the bounds are known.
  void init();

  // Cells outside the room read -1 and are not written.
  int getTileValueAt(int column, int row) const { return at(tiles_, column, row); }
  void setTileValueAt(int column, int row, int code) { set(tiles_, column, row, code); }
  void setTileValueToArea(const Rectangle& area, int code) { fill(tiles_, area, code); }

  // 1 makes a slope or a wall icy.
  int getTypeTileValueAt(int column, int row) const { return at(types_, column, row); }
  void setTypeTileValueAt(int column, int row, int type) { set(types_, column, row, type); }
  void setTypeTileValueToArea(const Rectangle& area, int type) { fill(types_, area, type); }

  bool isCollision(int code) const { return TileCode::solid <= code && code <= TileCode::noClimb; }
  // Whether a cell in the area is occupied, looked at every so many pixels.
  bool isAreaContainingCollisionTiles(const Rectangle& area, int spacing = 8) const;

 private:
  using Grid = std::vector<int>;
  static constexpr int kMissing = 1 << 30;  // a room without its first corner has no cells

  bool holds(int column, int row) const {
    return 0 <= column && column < T_WIDTH && 0 <= row && row < T_HEIGHT;
  }
  int at(const Grid& grid, int column, int row) const {
    return holds(column, row) ? grid[row * T_WIDTH + column] : -1;
  }
  void set(Grid& grid, int column, int row, int value) {
    if (holds(column, row)) grid[row * T_WIDTH + column] = value;
  }
  void fill(Grid& grid, const Rectangle& area, int value);

  Grid tiles_, types_;
};
