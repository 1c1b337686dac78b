/*
 * Keeps the codes and types of a room's cells in two flat grids of equal size, row after row.
 * Until init() has sized them from the bounds, writes have no effect.
 */
#include "levels/LevelData.h"

#include "Utils.h"

void LevelData::init() {
  LEVEL_WIDTH = END_X - START_X, LEVEL_HEIGHT = END_Y - START_Y;
  // A missing first corner makes the difference negative, which becomes 0 cells.
  T_WIDTH = std::max(0.0, rounded(double(LEVEL_WIDTH) / Utils::TILE_WIDTH));
  T_HEIGHT = std::max(0.0, rounded(double(LEVEL_HEIGHT) / Utils::TILE_HEIGHT));
  TOP_MARGIN = START_Y, BOTTOM_MARGIN = END_Y;
  tiles_.assign(T_WIDTH * T_HEIGHT, 0);
  types_ = tiles_;
}

bool LevelData::isAreaContainingCollisionTiles(const Rectangle& area, int spacing) const {
  // A width of 40 at spacing 8 is probed at 0 to 32, not at the far edge. Points outside the room
  // read -1 and so count as occupied.
  const int columns = area.width / spacing, rows = area.height / spacing;
  for (int i = 0; i < columns; ++i)
    for (int j = 0; j < rows; ++j)
      if (getTileValueAt((area.x + spacing * i) / Utils::TILE_WIDTH,
                         (area.y + spacing * j) / Utils::TILE_HEIGHT))
        return true;
  return false;
}

void LevelData::fill(Grid& grid, const Rectangle& area, int value) {
  // The corner goes to the nearest cell.
  const int left = (area.x + Utils::TILE_WIDTH / 2) / Utils::TILE_WIDTH;
  // With cells of 16, y = 23 gives row 1 and y = 24 gives row 2.
  const int top = (area.y + Utils::TILE_HEIGHT / 2) / Utils::TILE_HEIGHT;
  const int columns = rounded(area.width / Utils::TILE_WIDTH),
            rows = rounded(area.height / Utils::TILE_HEIGHT);
  for (int row = top; row < top + rows; ++row)
    for (int column = left; column < left + columns; ++column) set(grid, column, row, value);
}
